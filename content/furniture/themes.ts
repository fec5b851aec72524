/** The six themes of the doll's room. Each has its own colours, silhouette, emblem, print and animal. */
import { bow, crown, edged, flower, heart, star, star4 } from '../art/motifs';
import { at, disc, down, each, group, line, oval, path, round } from '../art/svg';
import { knob, lit } from '../houses/playthings/plaything';
import { leafGreen, type Theme, walnut } from '../houses/themes';
import { type Tone, tones } from '../kit/theme/color';
import { toneOf } from '../kit/theme/toneOf';

/**
 * Holds what tells the doll's rooms apart: colours, and functions that return SVG text for shapes.
 * The functions share a convention: y grows downwards, so backs and ears rise into negative y,
 * while crests and prints are drawn about the point they are given. Callers pass sizes and tones,
 * and the theme decides the outline. The shared tones and most emblems are made once, when the
 * module loads, and the entries of roomThemes pick from them.
 */
export interface RoomTheme extends Theme {
  /** The colour of what is printed on its cloth. */
  readonly mark: string;
  /** The animal's fur. */
  readonly fur: Tone;
  /** The shape of headboards, backrests and mirrors. It stands on 0, 0. */
  readonly back: (width: number, height: number, tone: Tone) => string;
  /** The emblem, about x, y. */
  readonly crest: (x: number, y: number, size: number) => string;
  /** The small sign for printed cloth and paper, in one colour. */
  readonly print: (x: number, y: number, size: number, color: string) => string;
  /** The ears of the animal, behind a head around 0, 0 with a radius of 40. */
  readonly ears: (fur: Tone, inside: Tone) => string;
}

const { pink, lilac, gold, mint, rose, peach, pearl } = tones;
/**
 * Several themes share these tones. Honey, for one, is the bear's cloth, the garden's wood and the
 * colour of the bear's emblem, so a change here shows in all three.
 */
const honey = toneOf('#fff0d4', '#ffd8a1', '#ecb074', '#a5653f');
const cream = toneOf('#ffffff', '#fff6ea', '#f3dcc4', '#a9784e');
const lagoon = toneOf('#d8faf6', '#8fe3e0', '#54c3cb', '#2f8296');
const dusk = toneOf('#d9d0ff', '#a99bf2', '#8270d8', '#5643a0');
const satin = toneOf('#ffffff', '#fff0f6', '#ffd2e3', '#c77f9f');
const gilt = toneOf('#fff3bd', '#ffdb83', '#f2b455', '#a9632b');

/** An arch whose edge bulges out this many times. */
const scalloped = (width: number, height: number, shoulder: number, count: number) => {
  // The points go from left to right over half an ellipse that sits on the shoulders. The factor
  // 0.9 keeps them below the full height, since the bulges rise above them. With a width and
  // height of 100, a shoulder of 45 and 4 bulges, they are about -50,-45, then -35,-80, then
  // 0,-94.5, and the same mirrored.
  const points = Array.from({ length: count + 1 }, (_, i) => {
    const angle = Math.PI * (1 - i / count);
    return [(Math.cos(angle) * width) / 2, -(shoulder + (height - shoulder) * 0.9 * Math.sin(angle))] as const;
  });
  // slice(1) shifts the index, so points[i] is the point before x, y. A radius of 0.56 of the
  // distance is just over the half that an arc needs to reach, which makes nearly half a circle.
  // The last flag, 1, turns the arc clockwise, so that it bulges outwards.
  const arcs = points.slice(1).map(([x, y], i) => {
    const [fromX, fromY] = points[i]!;
    const radius = Math.hypot(x - fromX, y - fromY) * 0.56;
    return `A${radius},${radius} 0 0 1 ${x},${y}`;
  });
  return `M${-width / 2},0 V${-shoulder} ${arcs.join(' ')} V0Z`;
};
/** Straight sides and a top that is defined for half a width and a height of 1. */
const topped = (width: number, height: number, top: string) => {
  // Each "x,y" pair is scaled, and the command letters stay. For 200 by 100, "-1,-0.6" becomes
  // -100,-60. Only pairs with a comma are found, so a top has to be written with commands like L
  // and C, not H, V or A.
  const numbers = top.replace(
    /(-?[\d.]+),(-?[\d.]+)/g,
    (_, x, y) => `${(Number(x) * width) / 2},${Number(y) * height}`,
  );
  // The outline starts and ends at the feet, so a top has to lead from the left side at x = -1 to
  // the right side at x = 1.
  return `M${-width / 2},0 ${numbers} L${width / 2},0Z`;
};

/** A drawing around 0, 0 in a box of 100. */
const emblem =
  (...pieces: string[]) =>
  (x: number, y: number, size: number) =>
    at(x, y, size / 100, 0, ...pieces);
/**
 * The pieces are fixed text, and a call only places and scales them. An emblem therefore keeps its
 * own colours, whatever tones the furniture gets.
 */
const strawberry = emblem(
  path(
    'M0,46 C-22,40 -44,8 -38,-14 C-32,-32 -12,-32 0,-24 C12,-32 32,-32 38,-14 C44,8 22,40 0,46Z',
    lit(rose, { 'stroke-width': 4 }),
  ),
  each(
    [
      [-20, -6],
      [0, -8],
      [20, -6],
      [-11, 12],
      [11, 12],
      [0, 28],
    ],
    ([sx, sy]) => oval(sx, sy, 2.6, 4, { fill: gold.light }),
  ),
  path(
    'M0,-22 C-12,-10 -26,-14 -32,-24 C-22,-26 -18,-30 -14,-36 C-6,-34 -4,-32 0,-46 C4,-32 6,-34 14,-36 C18,-30 22,-26 32,-24 C26,-14 12,-10 0,-22Z',
    lit(leafGreen, { 'stroke-width': 4 }),
  ),
  oval(-22, 2, 5, 9, { fill: '#fff', opacity: 0.6 }),
);
/**
 * The outer ribs end lower, to follow the round top: the one at 26 ends at y -23.6, the one at 9
 * at -30.4.
 */
const shell = emblem(
  path(
    'M-12,42 H12 L15,30 C44,18 52,-6 42,-20 C36,-46 14,-48 0,-44 C-14,-48 -36,-46 -42,-20 C-52,-6 -44,18 -15,30Z',
    lit(peach, { fill: down('#fff3ea', '#ffc9b4', '#ff9fae'), 'stroke-width': 4 }),
  ),
  each([-26, -9, 9, 26], (sx) =>
    line(`M${sx * 0.3},28 L${sx},${-34 + Math.abs(sx) * 0.4}`, '#e97f95', 4, { opacity: 0.7 }),
  ),
  disc(0, 34, 9, {
    fill: round(['#ffffff', '#f3e6ff', '#cdb9ee'], 0.35, 0.3, 0.8),
    ...edged(pearl, 3),
  }),
);
const moon = emblem(
  path(
    'M16,-44 C-20,-46 -44,-20 -40,10 C-36,42 4,54 34,30 C8,32 -10,14 -8,-8 C-7,-24 2,-36 16,-44Z',
    lit(gold, { 'stroke-width': 4 }),
  ),
  star(22, -10, 42, { fill: down('#fffbe0', gold.main), ...edged(gold, 8) }, 10),
);
/**
 * The ears come first, so that the head covers their lower parts.
 */
const bearFace = emblem(
  each([-30, 30], (ex) => disc(ex, -26, 16, lit(honey, { 'stroke-width': 4 })) + disc(ex, -26, 7, { fill: pink.main })),
  oval(0, 4, 42, 37, lit(honey, { 'stroke-width': 4 })),
  oval(0, 16, 17, 12, { fill: '#fffaf0' }),
  each([-18, 18], (ex) => oval(ex, 0, 4.5, 6, { fill: walnut.line })),
  oval(0, 11, 6, 4, { fill: walnut.line }),
  each([-29, 29], (ex) => oval(ex, 13, 7, 4.5, { fill: '#ff8fa8', opacity: 0.7 })),
);
/**
 * Unlike the emblems above, this is built anew at each call, because flower takes a place and size
 * of its own. Only the leaves need the transform, and they come first to lie behind the petals.
 */
const daisy = (x: number, y: number, size: number) =>
  each([-1, 1], (side) =>
    path(
      `M0,6 C${side * 14},26 ${side * 40},28 ${side * 50},12 C${side * 36},2 ${side * 14},-2 0,6Z`,
      lit(leafGreen, { 'stroke-width': 4, transform: `translate(${x} ${y}) scale(${size / 100})` }),
    ),
  ) +
  flower(x, y - size * 0.05, size * 0.9, 0, { light: '#ffe9f3', main: '#ffc0da', deep: pink.main, line: pink.line });

/**
 * The colour is known only at the call, so this can't be made with emblem, whose pieces are fixed
 * beforehand.
 */
const pawPrint = (x: number, y: number, size: number, fill: string) =>
  at(
    x,
    y,
    size / 100,
    0,
    oval(0, 16, 26, 21, { fill }),
    each(
      [
        [-30, -8],
        [-11, -27],
        [11, -27],
        [30, -8],
      ],
      ([px, py]) => oval(px, py, 10, 12, { fill }),
    ),
  );

/**
 * satisfies checks each theme against RoomTheme but keeps the exact keys, from which RoomThemeName
 * is made. The order of the keys is also the order in which look.ts and sheet.ts draw the themes
 * when none are named.
 */
export const roomThemes = {
  strawberry: {
    cloth: pink,
    trim: rose,
    wood: cream,
    wall: toneOf('#fff7fa', '#ffe6ef', '#ffd0e0', '#e08fae'),
    mark: '#ffffff',
    fur: satin,
    // Two humps with a dip to 0.8 of the height between them. The control points lie above 1, but
    // the curve itself peaks just below it, so the back stays within its height.
    back: (width, height, tone) =>
      path(topped(width, height, 'L-1,-0.6 C-1,-1.08 -0.14,-1.1 0,-0.8 C0.14,-1.1 1,-1.08 1,-0.6'), lit(tone)),
    crest: strawberry,
    print: (x, y, size, fill) => heart(x, y, size, { fill }),
    // The turn is about 0, 0, the middle of the head, so the ears lean outwards. They start at 32
    // from it, inside the radius of 40, and the head hides their feet.
    ears: (fur, inside) =>
      each([-1, 1], (side) =>
        group(
          { transform: `rotate(${side * 13})` },
          oval(side * 17, -66, 13, 34, lit(fur)),
          oval(side * 17, -64, 6, 24, { fill: inside.main }),
        ),
      ),
  },
  mermaid: {
    cloth: lagoon,
    trim: peach,
    wood: pearl,
    wall: toneOf('#f4fffe', '#ddf6f4', '#bdeaea', '#74b8c0'),
    mark: '#ffffff',
    fur: toneOf('#f6fbff', '#d5e6fb', '#a9c6ee', '#6684b8'),
    // The ribs fan out from near the foot. The outer ones are shorter, to stay inside the arch:
    // the middle one reaches 0.9 of the height, those at 0.62 only about 0.66.
    back: (width, height, tone) =>
      path(scalloped(width, height, height * 0.38, 7), lit(tone)) +
      each([-0.62, -0.32, 0, 0.32, 0.62], (share) =>
        line(
          `M${share * width * 0.16},-6 L${(share * width) / 2},${-height * (0.9 - share * share * 0.62)}`,
          tone.deep,
          3,
          { opacity: 0.45 },
        ),
      ),
    crest: shell,
    print: (x, y, size, fill) =>
      disc(x, y, size * 0.3, { fill }) + disc(x + size * 0.36, y - size * 0.3, size * 0.13, { fill }),
    // These stand out sideways and have no inner part, so the second tone is left out.
    ears: (fur) =>
      each([-1, 1], (side) =>
        path(
          `M${side * 30},-10 C${side * 62},-22 ${side * 66},4 ${side * 52},22 C${side * 44},16 ${side * 36},14 ${side * 30},14Z`,
          lit(fur),
        ),
      ),
  },
  starry: {
    cloth: dusk,
    trim: gold,
    wood: pearl,
    wall: toneOf('#f6f2ff', '#e6defc', '#d2c6f6', '#8d79c4'),
    mark: '#ffffff',
    fur: toneOf('#ffffff', '#ece4ff', '#c9b8f2', '#7a63b4'),
    // With an even number of bulges two of them meet in the middle; the mermaid's seven put one
    // there.
    back: (width, height, tone) => path(scalloped(width, height, height * 0.45, 4), lit(tone)),
    crest: moon,
    print: (x, y, size, fill) => star(x, y, size, { fill }),
    ears: (fur, inside) =>
      each(
        [-1, 1],
        (side) =>
          path(`M${side * 10},-32 L${side * 40},-62 C${side * 46},-44 ${side * 46},-26 ${side * 38},-8Z`, lit(fur)) +
          path(`M${side * 20},-34 L${side * 36},-50 C${side * 40},-38 ${side * 40},-28 ${side * 36},-18Z`, {
            fill: inside.main,
          }),
      ),
  },
  bear: {
    cloth: honey,
    trim: rose,
    wood: walnut,
    wall: toneOf('#fffaf1', '#fff0db', '#fbdfbd', '#c99a68'),
    mark: '#ffffff',
    fur: toneOf('#ffe9cc', '#f2c594', '#d99f69', '#94593a'),
    back: (width, height, tone) => {
      // The smaller side sets the size, so that a wide, low backrest doesn't get huge ears. At 200
      // by 100 the radius is 17, and the ears' tops come out a little above the height, at about
      // -100.9.
      const ear = Math.min(width, height) * 0.17;
      // The ears are drawn first, so that the arch covers their lower halves and they seem to grow
      // from behind it.
      return (
        each(
          [-1, 1],
          (side) =>
            disc(side * width * 0.36, -height + ear * 0.95, ear, lit(tone)) +
            disc(side * width * 0.36, -height + ear * 0.95, ear * 0.5, { fill: pink.main }),
        ) + path(topped(width, height, 'L-1,-0.5 C-1,-0.86 -0.6,-0.94 0,-0.94 C0.6,-0.94 1,-0.86 1,-0.5'), lit(tone))
      );
    },
    crest: bearFace,
    print: pawPrint,
    ears: (fur, inside) =>
      each([-1, 1], (side) => disc(side * 29, -32, 17, lit(fur)) + disc(side * 29, -31, 9.35, { fill: inside.main })),
  },
  garden: {
    cloth: mint,
    trim: pink,
    wood: honey,
    wall: toneOf('#fcfff6', '#eefadf', '#d6efc5', '#8db57c'),
    mark: '#ffffff',
    fur: toneOf('#fff1dc', '#f6cfa4', '#dea878', '#94603c'),
    // Three humps: the outer ones reach 0.86 of the height and the middle one all of it, with
    // notches at 0.72 between them.
    back: (width, height, tone) =>
      path(
        topped(
          width,
          height,
          'L-1,-0.5 C-1.04,-0.74 -0.86,-0.84 -0.7,-0.86 C-0.56,-0.82 -0.46,-0.78 -0.4,-0.72 C-0.36,-0.88 -0.2,-0.98 0,-1 C0.2,-0.98 0.36,-0.88 0.4,-0.72 C0.46,-0.78 0.56,-0.82 0.7,-0.86 C0.86,-0.84 1.04,-0.74 1,-0.5',
        ),
        lit(tone),
      ),
    crest: daisy,
    // Five petals, 72 degrees apart. The transform turns each about 0, 0 before moving it to x, y;
    // the other way around, the petals would fly off around the picture's corner. The centre stays
    // white whatever the colour.
    print: (x, y, size, fill) =>
      each([0, 72, 144, 216, 288], (turn) =>
        oval(0, -size * 0.25, size * 0.16, size * 0.22, { fill, transform: `translate(${x} ${y}) rotate(${turn})` }),
      ) + disc(x, y, size * 0.1, { fill: '#fff' }),
    // The antlers keep their brown in any fur, and are drawn first so that the ears lie over them.
    ears: (fur, inside) =>
      each(
        [-1, 1],
        (side) =>
          line(
            `M${side * 14},-34 C${side * 16},-54 ${side * 30},-54 ${side * 30},-70 M${side * 19},-50 L${side * 10},-62`,
            walnut.deep,
            7,
          ) +
          group(
            { transform: `rotate(${side * 56})` },
            oval(0, -52, 11, 22, lit(fur)),
            oval(0, -50, 5, 14, { fill: inside.main }),
          ),
      ),
  },
  princess: {
    cloth: satin,
    trim: lilac,
    wood: gilt,
    wall: toneOf('#fffdfe', '#fff0f7', '#fbdcec', '#d094b4'),
    mark: lilac.main,
    fur: toneOf('#ffffff', '#fff4fb', '#f0d6ec', '#b985b0'),
    // The edge is gilt whatever tone is passed. The knobs grow with the height, but below about
    // 114 they stay at a radius of 4 so that they can still be seen.
    back: (width, height, tone) =>
      path(
        topped(
          width,
          height,
          'L-1,-0.66 C-1.06,-0.78 -0.92,-0.84 -0.8,-0.78 C-0.66,-0.74 -0.6,-0.8 -0.5,-0.88 C-0.36,-0.98 -0.2,-0.9 0,-1 C0.2,-0.9 0.36,-0.98 0.5,-0.88 C0.6,-0.8 0.66,-0.74 0.8,-0.78 C0.92,-0.84 1.06,-0.78 1,-0.66',
        ),
        lit(tone, { stroke: gilt.deep, 'stroke-width': 6 }),
      ) + each([-1, 1], (side) => knob(side * width * 0.47, -height * 0.8, Math.max(4, height * 0.035), gilt)),
    crest: crown,
    print: (x, y, size, fill) => star4(x, y, size * 1.2, fill),
    // The horn's base lies within the head's radius of 40, so the head hides it. The ears come
    // after the horn and its rings.
    ears: (fur, inside) =>
      path('M-9,-34 L0,-80 L9,-34Z', lit(gold)) +
      line('M-6,-46 L7,-52 M-4,-58 L5,-64', gold.line, 2.5, { opacity: 0.6 }) +
      each(
        [-1, 1],
        (side) =>
          path(
            `M${side * 16},-30 C${side * 20},-50 ${side * 32},-58 ${side * 38},-60 C${side * 44},-44 ${side * 42},-28 ${side * 36},-18Z`,
            lit(fur),
          ) +
          path(
            `M${side * 25},-32 C${side * 28},-42 ${side * 32},-48 ${side * 35},-49 C${side * 38},-38 ${side * 37},-30 ${side * 34},-24Z`,
            { fill: inside.main },
          ),
      ),
  },
} as const satisfies Record<string, RoomTheme>;
export type RoomThemeName = keyof typeof roomThemes;

/** The bow that animals and lamps wear. */
export const ribbonOf = ({ trim }: RoomTheme, x: number, y: number, size: number) => bow(x, y, size, trim);
