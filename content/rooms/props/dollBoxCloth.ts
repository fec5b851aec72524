/** What the dolls' gift box is covered with: satin outside, a quilted lining with pearls inside, lace and ribbons. */
import { softShadow } from '../../art/motifs';
import {
  across,
  at,
  blur,
  box,
  contour,
  disc,
  down,
  downFrom,
  each,
  filled,
  group,
  line,
  moved,
  oval,
  path,
  round,
} from '../../art/svg';
import { tones } from '../../kit/theme/color';
import { Swatches, solid } from '../../models/file/Swatches';
import { satin } from '../../models/sewing/materials';
import { lace, motifs, openLace } from '../../models/sewing/swatches';

/**
 * Draws the cloth, lace and ribbon pictures of a gift box and lays them out as named swatches on
 * one sheet. The sizes come first, because the swatch table and the drawing functions both take
 * their measures from them. The functions return pieces of SVG as strings, stacked from the cloth
 * upwards: base colour, lights, pattern, shadows, trimming, shade. The table boxCloth reserves a
 * named area for a drawing, and boxDrawing at the end fills these areas under the same names. The
 * drawing functions are called only there, once the constants they use exist.
 */
const { rose } = tones;
const GOLD = { light: '#fff6cf', main: '#ffdf86', deep: '#f0ae4e', shade: '#cf7d3e' };
/** The shadow of one thing on another, and the shade in the hollow of the box. */
const SHADOW = '#a8407f';
const HOLLOW = '#d65fa8';

const WALL = { width: 512, height: 456 };
/**
 * As wide as a wall, so the ribbon's shadow, which is placed by fractions of the width, falls at
 * the same x on the rim as on the wall below it.
 */
const LID = { width: 512, height: 96 };
const FLOOR = 448;
const TOP = 320;
const LOOP = 256;
const TAIL = { width: 96, height: 320 };

/**
 * The names must match the keys that boxDrawing fills, and the sizes must match what is drawn. The
 * lace, pipe and line sizes are written out again there, so change both places together.
 */
export const boxCloth = new Swatches({
  wall: [WALL.width, WALL.height],
  wallAside: [WALL.width, WALL.height],
  lining: [WALL.width, WALL.height],
  floor: [FLOOR, FLOOR],
  top: [TOP, TOP],
  loop: [LOOP, LOOP],
  under: [LOOP, LOOP],
  tail: [TAIL.width, TAIL.height],
  ribbon: [TAIL.width, TAIL.height],
  rim: [LID.width, LID.height],
  rimAside: [LID.width, LID.height],
  lace: [256, 96],
  pipe: [32, 32],
  knot: solid,
  line: [32, 32],
});

/** Where the ribbon along the middle starts, as a fraction of the width. */
const RIBBON = 0.41;

/** Broad soft lights on cloth that is pulled tight. */
const sheen = (width: number, height: number, strength: number) =>
  group(
    { filter: blur(height / 16), opacity: strength },
    path(`M${width * 0.06},0 H${width * 0.26} L${width * 0.08},${height} H${-width * 0.14}Z`, { fill: '#fff' }),
    path(`M${width * 0.72},0 H${width * 0.86} L${width * 0.68},${height} H${width * 0.52}Z`, { fill: '#fff' }),
  );
/** The shadow that a ribbon along the middle leaves on both sides. */
const besideRibbon = (width: number, height: number) =>
  box(width * 0.395, -20, width * 0.21, height + 40, 0, softShadow(0.5, 9, SHADOW));

/**
 * Later pieces cover earlier ones. The shade of the lid and the darker sides therefore come last,
 * so that they also tint the hearts, dots and lace.
 */
function wall(): string {
  const { width, height } = WALL;
  const marks = [0, 1, 2, 3, 4].flatMap((row) =>
    [0, 1, 2].flatMap((column) => {
      // Odd rows are shifted by half a step: even rows start at 34, 100 and 166, odd rows at 67,
      // 133 and 199.
      const x = 34 + column * 66 + (row % 2) * 33;
      // Mirrored marks leave the middle free for the ribbon. The 199 of the odd rows is dropped,
      // because the ribbon's shadow starts at 0.395 * 512, about 202. Row plus column decides
      // between a heart (odd) and a dot (even), so the two alternate.
      return x > 180 ? [] : [x, width - x].map((place) => [place, 118 + row * 58, row + column] as const);
    }),
  );
  return [
    filled(width, height, down('#ffc3dd', '#ffa5cd', '#f98dbb')),
    sheen(width, height, 0.42),
    each(marks, ([x, y, count]) =>
      count % 2
        ? motifs.heart(x, y + 2, 25, '#ee78ab') + motifs.heart(x, y, 25, '#ffe4f0')
        : disc(x, y + 2, 7, { fill: '#ee78ab' }) + disc(x, y, 7, { fill: '#fff4f9' }),
    ),
    besideRibbon(width, height),
    box(0, height - 40, width, 30, 0, softShadow(0.4, 6, SHADOW)),
    box(0, height - 24, width, 24, 0, { fill: '#fff' }),
    lace(width, height - 24, 32, '#ffa5cd', true),
    // The lid shades what is below it.
    filled(width, height, downFrom(0, 150, `${SHADOW}/.6`, `${SHADOW}/.28`, `${SHADOW}/0`)),
    filled(
      width,
      height,
      across(`${rose.deep}/.2`, `${rose.deep}/0`, `${rose.deep}/0`, `${rose.deep}/0`, `${rose.deep}/.2`),
    ),
  ].join('');
}
const rim = () =>
  filled(LID.width, LID.height, down('#ffd3e6', '#ffa9cf', '#f583b5')) +
  sheen(LID.width, LID.height, 0.5) +
  besideRibbon(LID.width, LID.height) +
  box(0, 6, LID.width, 3, 0, { fill: '#fff', opacity: 0.7 });
/** The sides that turn away from the light. */
const aside = (drawing: string, { width, height }: typeof WALL) =>
  drawing + filled(width, height, across('#a04fb0/.26', '#a04fb0/.14'));

/** Cushions between crossing seams, with a pearl on each crossing. */
function quilt(width: number, height: number): string {
  // Half the diagonal of a cushion. The cushions are drawn 1 smaller, which leaves the base colour
  // showing between them as the seam.
  const half = 46;
  // One row and one column more than fit, so that cushions cut by the right and lower edges are
  // still there. At 512 by 456 that gives 11 rows of 7, with centres down to y = 460.
  const places = Array.from({ length: Math.ceil(height / half) + 1 }, (_, row) =>
    Array.from({ length: Math.ceil(width / half / 2) + 1 }, (_, column) => [
      (2 * column + (row % 2)) * half,
      row * half,
    ]),
  ).flat() as [number, number][];
  // The pearls are drawn in a second pass, since a cushion of a later row would otherwise cover
  // part of them. A pearl sits at the upper corner of its cushion, where four cushions meet.
  return (
    filled(width, height, '#f79cc4') +
    each(places, ([x, y]) =>
      path(`M${x},${y - half + 1} L${x + half - 1},${y} L${x},${y + half - 1} L${x - half + 1},${y}Z`, {
        fill: round(['#ffffff', '#ffe9f3', '#ffc4de'], 0.42, 0.36, 0.6),
      }),
    ) +
    each(places, ([x, y]) =>
      at(x, y - half, 1, 0, disc(1, 2, 7, { fill: '#d9739f' }), disc(0, 0, 6.4, { fill: '#fff' })),
    )
  );
}
/**
 * The shade deepens towards the bottom and the sides. The white band and its lace come after it,
 * so they stay bright along the upper edge.
 */
const lining = () =>
  quilt(WALL.width, WALL.height) +
  filled(WALL.width, WALL.height, down(`${HOLLOW}/0`, `${HOLLOW}/.08`, `${HOLLOW}/.5`)) +
  filled(WALL.width, WALL.height, across(`${HOLLOW}/.2`, `${HOLLOW}/0`, `${HOLLOW}/0`, `${HOLLOW}/.2`)) +
  box(0, 0, WALL.width, 34, 0, softShadow(0.35, 5, SHADOW)) +
  box(0, 0, WALL.width, 18, 0, { fill: '#fff' }) +
  lace(WALL.width, 18, 32, '#ffa5cd');
const floor = () =>
  quilt(FLOOR, FLOOR) +
  filled(FLOOR, FLOOR, round([`${HOLLOW}/0`, `${HOLLOW}/.1`, `${HOLLOW}/.45`], 0.5, 0.5, 0.72)) +
  oval(FLOOR / 2, FLOOR / 2, 70, 70, softShadow(0.4, 18, '#b0559f'));
/** The lid from above, and the box from below. */
const top = () =>
  filled(TOP, TOP, down('#ffc3dd', '#ffb4d5', '#ffcfe3')) +
  sheen(TOP, TOP, 0.4) +
  besideRibbon(TOP, TOP) +
  at(0, TOP, 1, -90, besideRibbon(TOP, TOP), moved(TOP * RIBBON, 0, ribbon(TOP * (1 - 2 * RIBBON), TOP))) +
  moved(TOP * RIBBON, 0, ribbon(TOP * (1 - 2 * RIBBON), TOP)) +
  disc(TOP / 2, TOP / 2, 80, softShadow(0.3, 14, SHADOW));
/** The lid from below, as if it were hollow. */
const under = () =>
  filled(LOOP, LOOP, '#ffe6f1') +
  filled(LOOP, LOOP, round([`${HOLLOW}/.2`, `${HOLLOW}/.35`, `${HOLLOW}/.8`], 0.5, 0.5, 0.7)) +
  box(0, 0, LOOP, LOOP, 0, contour('#ffa9cf', 16));

/** Around a loop of the bow from its top over the front; the folds start at the knot, which is above. */
function loop(): string {
  // One fold is a dark wedge with a shorter light one beside it, both narrowing downwards. For 40,
  // 176, 9 the dark one spans x 31 to 49 at the top and ends at y = 176; the light one spans 49 to
  // 61.6 and ends at 140.8.
  const fold = (x: number, length: number, wide: number) => {
    const dark = `M${x - wide},0 L${x + wide * 0.5},${length} L${x + wide},0Z`;
    const light = `M${x + wide},0 L${x + wide * 1.4},${length * 0.8} L${x + wide * 2.4},0Z`;
    return (
      path(dark, { fill: GOLD.shade, opacity: 0.55, filter: blur(2.5) }) +
      path(light, { fill: '#fff', opacity: 0.65, filter: blur(2) })
    );
  };
  // The colours across begin and end with the same light gold, so the left and right edges match
  // where the cloth closes around the loop.
  return (
    filled(LOOP, LOOP, across(GOLD.light, GOLD.light, GOLD.main, GOLD.deep, GOLD.deep, GOLD.main, GOLD.light)) +
    filled(LOOP, LOOP, down(`${GOLD.shade}/.6`, `${GOLD.shade}/0`, `${GOLD.shade}/0`, `${GOLD.shade}/.1`)) +
    oval(52, 160, 20, 66, { fill: '#fff', opacity: 0.75, filter: blur(9) }) +
    each(
      [
        [14, 130, 7],
        [40, 176, 9],
        [70, 190, 9],
        [100, 150, 8],
        [160, 120, 8],
        [210, 120, 8],
      ],
      ([x, length, wide]) => fold(x, length, wide),
    )
  );
}
/**
 * The stitches keep 9 from both edges at any width: top asks for a strip of 57.6, the swatch for
 * one of 96. Although top stands above this constant, it is called only from boxDrawing, when the
 * constant is already set.
 */
const ribbon = (width: number, height: number) =>
  filled(width, height, across(GOLD.deep, GOLD.main, GOLD.light, GOLD.main, GOLD.light, GOLD.main, GOLD.deep)) +
  each([9, width - 9], (x) => line(`M${x},0 V${height}`, '#fff', 3, { 'stroke-dasharray': '7 8', opacity: 0.9 }));
/** A loose end, with a notch. */
const tail = () =>
  path(`M0,0 H${TAIL.width} V${TAIL.height} L${TAIL.width / 2},${TAIL.height - 40} L0,${TAIL.height}Z`, {
    fill: across(GOLD.deep, GOLD.light, GOLD.main, GOLD.light, GOLD.deep),
  }) + path('M20,0 L30,170 L44,0Z M60,0 L76,120 L78,0Z', { fill: GOLD.shade, opacity: 0.5, filter: blur(3) });

/**
 * Walls and rims are drawn a second time for the sides in shade, with a violet tint laid over the
 * whole picture.
 */
export const boxDrawing = boxCloth.drawLayer(
  {
    wall: wall(),
    wallAside: aside(wall(), WALL),
    lining: lining(),
    floor: floor(),
    top: top(),
    loop: loop(),
    under: under(),
    tail: tail(),
    ribbon: ribbon(TAIL.width, TAIL.height),
    rim: rim(),
    rimAside: aside(rim(), LID),
    lace: openLace(256, 96, 4, '#f3a9cb'),
    pipe: filled(32, 32, '#ffb0d2'),
    knot: satin(GOLD.main),
    line: filled(32, 32, rose.line),
  },
  1024,
);
