/** The places of the dress-up duels: the stairs of the ladder, the opponent's mirror, and two walls for portraits. */
import { type Tone, tones } from '../../kit/theme/color';
import { dice, mix, TURN } from '../../models/shape/numbers';
import { around } from '../arranged';
import { bow, heart, shaded, star, star4 } from '../motifs';
import { backdrop, H, MIDDLE, W } from '../picture';
import {
  at,
  blur,
  box,
  disc,
  down,
  each,
  filled,
  group,
  mirrored,
  moved,
  onBothSides,
  path,
  round,
  times,
} from '../svg';
import { curtain, lamp, lampMirror, pennants, stripes, swag } from './furniture';
import { castle, cloud, sky, sparkles } from './nature';

/**
 * Five exported functions each return a whole background as one SVG string, built from the back to
 * the front. `stairs`, `rivalMirror` and `duelSky` fill the common picture of W x H, while the two
 * portrait walls use the smaller `PORTRAIT_WALL` and differ only in the look and seed they hand to
 * `portraitWall`. Random details take their numbers from one dice per picture, so the order of the
 * rolls is part of the design. The tone `sky` is called `blue` here, because `sky` is also the
 * function that paints the background of the stairs.
 */
const { pink, gold, lilac, sky: blue, mint, peach } = tones;

/** Where the stairs start, and how many steps lead up from there. */
const STAIRS = { top: 560, bottom: H, steps: 11 };

/** A step of the stairs with its carpet. It gets wider and higher towards the front. */
function step(index: number): string {
  // The power of 1.5 makes the steps grow towards the viewer: the first takes about 2.7 percent of
  // the whole height, the last about 13.3 percent. For `STAIRS.steps` the share is 1, so the last
  // step ends at the bottom.
  const place = (at: number) => mix(STAIRS.top, STAIRS.bottom, (at / STAIRS.steps) ** 1.5);
  const y = place(index);
  // The end of a step is the start of the following one. Boxes are still 2 higher than that
  // distance, so that no gap shows; the next step is painted later and covers the overlap.
  const next = place(index + 1);
  // Half the width, from 250 for the top step to 590 for the last.
  const half = 250 + index * 34;
  const carpet = half * 0.52;
  // The upper 34 percent is the tread, marked by a thin line and a paler carpet; the rest is the
  // front of the step.
  const edge = (next - y) * 0.34;
  return (
    box(MIDDLE - half, y, 2 * half, next - y + 2, 6, { fill: down('#ffffff', '#f6e9ff', '#d9c8f8') }) +
    box(MIDDLE - half, y + edge, 2 * half, 3, 0, { fill: lilac.main, opacity: 0.4 }) +
    box(MIDDLE - carpet, y, 2 * carpet, next - y + 2, 0, { fill: down('#ffc3dc', pink.main, pink.deep) }) +
    box(MIDDLE - carpet, y, 2 * carpet, edge, 0, { fill: '#ffe3ef', opacity: 0.75 }) +
    each([4 - carpet, carpet - 12], (x) => box(MIDDLE + x, y, 8, next - y + 2, 0, { fill: gold.main, opacity: 0.9 }))
  );
}

/** A pole with a pennant and a lamp, at the edge of the stairs. */
const pole = (x: number, y: number, size: number, tone: Tone) =>
  at(
    x,
    y,
    size,
    0,
    box(-5, -190, 10, 190, 5, { fill: shaded(gold) }),
    lamp(0, -196, 15),
    path('M5,-172 H74 L58,-142 L74,-112 H5Z', { fill: shaded(tone) }),
    star(32, -142, 30, { fill: '#fff', opacity: 0.9 }),
  );

/**
 * The rays turn from -91 to 91 degrees in steps of 14, a fan over the upper half. The castle's
 * base lies 16 below the top of the stairs, so the steps have to follow it to cover its foot.
 * Poles on the right are the left ones mirrored and then moved by W, which makes their pennants
 * point to the middle as well.
 */
export const stairs = () =>
  sky(W, H) +
  group(
    { opacity: 0.4 },
    times(14, (index) =>
      path('M0,0 L-60,-1100 H60Z', {
        transform: `translate(${MIDDLE} ${STAIRS.top - 40}) rotate(${-91 + index * 14})`,
        fill: down('#fff/0', '#fff6d8/.9'),
      }),
    ),
  ) +
  cloud(110, 210, 120, 0.8) +
  cloud(660, 290, 130, 0.8) +
  cloud(130, 470, 160, 0.9) +
  castle(MIDDLE, STAIRS.top + 16, 400, lilac, 0.95) +
  cloud(640, 560, 200, 0.95) +
  cloud(110, 620, 190, 0.95) +
  times(STAIRS.steps, step) +
  pole(96, 860, 0.9, blue) +
  moved(W, 0, mirrored(pole(96, 860, 0.9, pink))) +
  pole(44, 1130, 1.25, gold) +
  moved(W, 0, mirrored(pole(44, 1130, 1.25, mint))) +
  pennants(0, 96, W, 96, 13, 46) +
  sparkles(23, 50, W, 800, 40);

/** Where the opponent waits: a mirror with lamps behind her head, between curtains. */
export function rivalMirror(): string {
  const cloth = { light: '#e3d8ff', main: '#c3adf8', deep: '#a58bee', line: lilac.line };
  // Each pair is a height and the width of the cloth there: 210 at the top, gathered to 112 at
  // 560, and 150 at the bottom.
  const drape = curtain(
    [
      [0, 210],
      [560, 112],
      [H, 150],
    ],
    6,
    cloth,
  );
  const roll = dice(31);
  // Stars are scattered over the full height, and the floor, painted later, covers those below
  // 1000. The curtains and the swag come last, so they hang in front of everything.
  return (
    backdrop('#b9b4fb', '#cfc4fc', '#e9cff6', '#fbd7ea') +
    stripes(64, H, { fill: '#fff', opacity: 0.13 }) +
    times(46, () => star(roll() * W, roll() * H, 14 + roll() * 18, { fill: '#fff', opacity: 0.35 }, roll() * 72)) +
    lampMirror(MIDDLE, 520, 268) +
    bow(MIDDLE, 214, 128, pink) +
    box(0, 1000, W, H - 1000, 0, { fill: down('#ffe4f1', '#f7cfe6') }) +
    box(0, 994, W, 10, 0, { fill: '#fff' }) +
    sparkles(8, 40, W, 960, 60) +
    onBothSides(drape, W) +
    swag(W, -6, 5, 54, cloth)
  );
}

export const PORTRAIT_WALL = { width: 640, height: 1066 };

/**
 * What distinguishes one wall from another. A motif has to take the arguments of `heart` (x, y,
 * size, paint, turn), which is why `star` fits too.
 */
interface PortraitLook {
  /**
   * Colours the wall and the outer part of the light behind the head.
   */
  readonly tone: Tone;
  /**
   * Used for the motifs that aren't gold.
   */
  readonly accent: Tone;
  /** What flies around her. */
  readonly motif: typeof heart;
}
/** The wall of a portrait: rays behind her head, and a wreath of hearts or stars. */
function portraitWall({ tone, accent, motif }: PortraitLook, seed: number): string {
  const { width, height } = PORTRAIT_WALL;
  const x = width / 2;
  const y = height * 0.39;
  const roll = dice(seed);
  const flying = 34;
  return (
    filled(width, height, shaded(tone)) +
    around(x, y, 18, path('M0,0 L-64,-1000 H64Z', { fill: '#fff', opacity: 0.24 })) +
    disc(x, y, 360, { fill: round(['#ffffff/.95', `${tone.light}/.7`, `${tone.light}/0`]) }) +
    times(flying, (index) => {
      // The motifs are spread evenly, about 10.6 degrees apart, and only their distance is random:
      // from 222 to 306, so their middles stay within the light of radius 360 and leave the centre
      // free for the head.
      const angle = (index / flying) * TURN;
      const away = 222 + roll() * 84;
      // Every third motif is gold, beginning with the first: 12 of the 34, with 22 in the accent.
      const paint = index % 3 ? accent : gold;
      const look = { fill: shaded(paint), stroke: '#fff', 'stroke-width': 8 };
      // The size and then the turn are rolled here, after the distance above; swapping them would
      // change the whole wreath.
      return motif(x + Math.cos(angle) * away, y + Math.sin(angle) * away, 34 + roll() * 46, look, roll() * 60 - 30);
    }) +
    times(40, () => star4(roll() * width, roll() * height, 12 + roll() * 26, '#fff', 0.85))
  );
}
export const myWall = () => portraitWall({ tone: pink, accent: tones.rose, motif: heart }, 17);
export const herWall = () => portraitWall({ tone: blue, accent: lilac, motif: star }, 41);

/** Behind the two portraits: rays from the middle, in the colours of both. */
export function duelSky(): string {
  const y = H / 2;
  // The dividing line runs from 90 right of the middle at the top to 90 left of it at the bottom.
  // The coloured half below uses the same two points, so a new slant has to be set in both places.
  const border = `M${MIDDLE + 90},0 L${MIDDLE - 90},${H}`;
  // The stars need no dice: multiplying the index and keeping the remainder of 100 scatters them
  // in percent. Star 1 is at 97 percent across and 61 down, star 2 at 94 and 22.
  return (
    backdrop('#7f7be8', '#a98df0', '#e39ae0') +
    path(`M${MIDDLE + 90},0 H${W} V${H} H${MIDDLE - 90}Z`, { fill: down('#f58cc0', '#ff9fc4', '#ffc29c') }) +
    around(MIDDLE, y, 24, path('M0,0 L-48,-1100 H48Z', { fill: '#fff', opacity: 0.13 })) +
    path(border, { stroke: '#fff', 'stroke-width': 34, opacity: 0.4, filter: blur(10) }) +
    path(border, { stroke: '#fff', 'stroke-width': 10 }) +
    disc(MIDDLE, y, 420, { fill: round(['#fff/.5', '#fff/0']) }) +
    times(60, (index) =>
      star4(((index * 97) % 100) * (W / 100), ((index * 61) % 100) * (H / 100), 14 + (index % 5) * 7, '#fff', 0.75),
    ) +
    times(12, (index) =>
      star(
        ((index * 53) % 100) * (W / 100),
        ((index * 29 + 7) % 100) * (H / 100),
        30,
        { fill: peach.light, opacity: 0.6 },
        index * 25,
      ),
    )
  );
}
