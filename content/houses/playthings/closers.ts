/** The curtain in front of a closed floor, its locks and their key, and the floor on which things stand. */
import { staggered } from '../../art/arranged';
import { edged, flower, heart, rimmed, shaded, star, star4 } from '../../art/motifs';
import { at, box, disc, down, each, filled, line, mirrored, moved, path, times } from '../../art/svg';
import { type Tone, tones } from '../../kit/theme/color';
import { STOREY } from '../rooms';
import type { Theme } from '../themes';
import { block, gleam, inlaid, knob, lit, outlined, type Piece, type Plaything, slot, top } from './plaything';

/**
 * Builds the SVG drawings that cover a closed storey, plus the items that go with it, coloured
 * from the theme and a few fixed tones. One builder turns two functions, a leaf and a strip along
 * its top, into four pieces; both are drawn for the left side only and reflected for the right, so
 * the sides match. The pieces carry the picture, which is why such a closer has an empty list of
 * looks. Terms joined with + are painted in order, so moving one changes what covers what. The key
 * and the padlock are drawn upwards from the middle of their foot, with negative y.
 */
const { gold, mint, pearl, peach, pink, rose } = tones;

/**
 * Width of one leaf, counted from 0 at the outer edge to HALF at the seam. Several rows have fixed
 * steps that add up to 384: eight scallops of 48, or thirteen pearls 32 apart, from 0 to 384. The
 * drape closes its outline where the last scallop ends, so with another width its lower edge would
 * no longer meet x = 0.
 */
const HALF = STOREY.width / 2;

/** The lower edge, from right to left. */
const scallops = times(8, () => 'q-24,26 -48,0 ');
/** The left half, with its top left corner at 0, 0. */
const drape = ({ cloth, trim }: Theme) =>
  path(`M0,8 H${HALF} V440 ${scallops}V8Z`, rimmed(cloth, 3)) +
  times(8, (i) =>
    path(
      `M${i * 48 + 12},12 C${i * 48 + 4},160 ${i * 48 + 18},300 ${i * 48 + 8},436 h20 C${i * 48 + 36},300 ${i * 48 + 20},160 ${i * 48 + 30},12Z`,
      { fill: '#fff', opacity: 0.2 },
    ),
  ) +
  line(`M${HALF},410 ${scallops}`, trim.light, 9) +
  staggered(40, 90, 96, 110, 4, 3, (x, y) => star4(x, y, 30, '#fff', 0.75));

/** Half of the rod, with its knob on the left. */
const rod = ({ trim }: Theme) =>
  outlined(`M26,20 H${HALF + 12}`, gold, 20, 15) +
  line(`M26,16 H${HALF + 12}`, '#fff', 4, { opacity: 0.7 }) +
  knob(24, 20, 17, trim);
/**
 * Reflects a left drawing and shifts it back by HALF, so that x becomes HALF - x. With a half of
 * 384, a knob at 24 lands at 360, and what touched the seam still touches it.
 */
const otherHalf = (drawing: string) => moved(HALF, 0, mirrored(drawing));

/** Two halves that open, and what stays above them for a moment. */
const twoHalves = (half: Piece['draw'], above: Piece['draw']): Plaything => ({
  ...STOREY,
  looks: [],
  places: { lock1: slot(-96, -170, 84), lock2: slot(0, -150, 84), lock3: slot(96, -170, 84) },
  // The code that opens the floor moves these.
  pieces: {
    view_l: { x: -HALF, y: -STOREY.height, width: HALF, height: STOREY.height, draw: half },
    view_r: { x: 0, y: -STOREY.height, width: HALF, height: STOREY.height, draw: (theme) => otherHalf(half(theme)) },
    view_gan_l: { x: -HALF, y: -STOREY.height, width: HALF, height: 44, draw: above },
    view_gan_r: { x: 0, y: -STOREY.height, width: HALF, height: 44, draw: (theme) => otherHalf(above(theme)) },
  },
});
/**
 * The hem lies at y 440 and each scallop sinks 13 lower, half the depth of its control point, so
 * the cloth reaches 453. The trim follows the same curve from y 410 and therefore stays 30 above
 * the edge. The cloth begins at y 8, behind the rod at y 20.
 */
export const floorCurtain = twoHalves(drape, rod);

/**
 * x is the left edge. The corner radius of 42 is half the width of 84, which makes both ends full
 * half circles. Panes 102 apart leave gaps of 18, and the star on a pane belongs at x + 42, so the
 * pane at 44 has its star at 86.
 */
const pane = (x: number, tone: Tone) =>
  box(x, 58, 84, 200, 42, { fill: down('#fff6cf', tone.light, tone.main), stroke: gold.deep, 'stroke-width': 6 }) +
  line(`M${x + 24},92 V158`, '#fff', 8, { opacity: 0.8 });
/** The gate of a palace, with panes of amber. */
export const amberGate = twoHalves(
  ({ cloth, trim }) =>
    box(-8, 0, HALF + 8, STOREY.height, 0, { fill: shaded(cloth) }) +
    box(20, 30, HALF - 34, STOREY.height - 54, 26, {
      fill: down('#ffffff/.35', '#ffffff/.1'),
      stroke: cloth.light,
      'stroke-width': 5,
    }) +
    each(
      [
        [44, gold],
        [146, peach],
        [248, gold],
      ],
      ([x, tone]) => pane(x, tone),
    ) +
    each([86, 188, 290], (x) => star(x, 108, 34, lit(gold, { 'stroke-width': 6 }))) +
    times(3, (i) => box(44 + i * 102, 286, 84, 118, 18, { fill: cloth.main, stroke: cloth.light, 'stroke-width': 4 })) +
    times(3, (i) => heart(86 + i * 102, 346, 44, { fill: trim.light })) +
    path(`M${HALF - 3},0 V${STOREY.height}`, { ...edged(cloth, 6) }),
  ({ trim }) =>
    box(0, 0, HALF, 30, 0, lit(gold)) + times(8, (i) => knob(24 + i * 48, 16, 9, trim)) + gleam(10, 5, HALF - 30, 4),
);

/** A huge shell, which opens in the middle. */
export const shellGate = twoHalves(
  ({ cloth }) =>
    filled(HALF, STOREY.height, down('#c4f1fb', '#a3dcf5', '#8fc6f0')) +
    times(9, (i) =>
      disc(20 + ((i * 61) % 150), 40 + ((i * 97) % 380), 7 + (i % 3) * 4, {
        fill: '#fff',
        'fill-opacity': 0.3,
        stroke: '#fff',
        'stroke-width': 2,
      }),
    ) +
    path(
      `M${HALF},${STOREY.height - 6} H290 C250,420 250,408 246,400 C90,372 -2,250 34,150 q10,-54 66,-52 q14,-50 76,-44 q30,-40 92,-24 q44,-30 116,-14Z`,
      rimmed(cloth, 4),
    ) +
    each(
      [
        [44, 190],
        [104, 116],
        [184, 70],
        [274, 44],
      ],
      ([x, y]) =>
        line(`M${HALF - 40},418 Q${(x + HALF) / 2 - 20},${y + 130} ${x + 16},${y + 6}`, '#fff', 12, { opacity: 0.45 }),
    ) +
    path(`M${HALF - 3},14 V${STOREY.height - 6}`, { ...edged(cloth, 6), opacity: 0.6 }),
  () =>
    line(`M0,14 Q${HALF / 2},34 ${HALF},14`, pearl.deep, 3) +
    times(13, (i) => knob(i * 32, 14 + Math.sin((i / 12) * Math.PI) * 10, 11, pearl)),
);

/**
 * Each leaf is drawn upright from its stalk at 0, 0 and then turned about that point: near 0 it
 * stands above the stem, at 160 or 170 it hangs below. The leaf positions are not computed from d,
 * so whoever bends the stem must move its leaves too. They are painted after the stem and cover it
 * where they join.
 */
const vine = (d: string, leaves: [x: number, y: number, turn: number][]) =>
  inlaid(d, mint.line, 11, mint.deep, 7) +
  each(leaves, ([x, y, turn]) =>
    at(
      x,
      y,
      1,
      turn,
      path('M0,0 C-16,-10 -18,-30 0,-42 C18,-30 16,-10 0,0Z', lit(mint)),
      line('M0,-4 V-32', '#fff', 2, { opacity: 0.6 }),
    ),
  );
/** The wooden gate of a castle, overgrown with roses. */
export const vineGate = twoHalves(
  ({ wood }) =>
    box(-8, 0, HALF + 8, STOREY.height, 0, { fill: shaded(wood) }) +
    times(7, (i) => path(`M${i * 56 + 40},0 V${STOREY.height}`, { ...edged(wood, 3), opacity: 0.45 })) +
    times(7, (i) => line(`M${i * 56 + 22},${60 + (i % 3) * 90} v${70 + (i % 2) * 40}`, '#fff', 7, { opacity: 0.35 })) +
    each(
      [92, 348],
      (y) => box(-8, y, HALF - 26, 30, 12, lit(gold)) + times(6, (i) => knob(26 + i * 58, y + 15, 7, pearl)),
    ) +
    vine('M30,470 C70,380 10,300 60,220 C100,150 50,90 90,20', [
      [46, 400, 70],
      [38, 320, -70],
      [62, 236, 70],
      [80, 170, -60],
      [72, 100, 60],
      [84, 50, -50],
    ]) +
    vine('M-10,60 C90,30 170,80 250,44 S360,40 390,30', [
      [60, 48, 10],
      [130, 60, 160],
      [196, 58, 0],
      [262, 42, 170],
      [326, 46, 10],
    ]) +
    vine('M250,470 C290,420 230,380 280,330', [
      [262, 424, 70],
      [262, 376, -70],
      [280, 336, 20],
    ]) +
    each(
      [
        [58, 216, 56],
        [92, 24, 50],
        [24, 340, 44],
        [250, 46, 48],
        [280, 322, 50],
        [160, 66, 36],
      ],
      ([x, y, size]) => flower(x, y, size, x, x % 4 ? rose : pink),
    ) +
    path(`M${HALF - 3},0 V${STOREY.height}`, { ...edged(wood, 6) }),
  ({ trim }) =>
    box(0, 0, HALF, 28, 0, lit(gold)) + times(8, (i) => knob(24 + i * 48, 14, 8, trim)) + gleam(10, 5, HALF - 30, 4),
);

/** Invisible. Things that nothing else takes fall onto it. */
export const ground: Plaything = { width: 576, height: 96, looks: [], places: { floor: top(-92, 576, 88) } };

/** The reward for a riddle of a floor. */
export const key: Plaything = {
  width: 50,
  height: 76,
  looks: [
    ({ trim }) =>
      outlined('M0,-42 V-6 M0,-8 H13 M0,-20 H10', gold, 12, 8) +
      heart(0, -56, 40, lit(gold, { 'stroke-width': 6 })) +
      heart(0, -57, 18, lit(trim, { 'stroke-width': 8 })) +
      gleam(-12, -64, 9, 6, 0.9),
  ],
};

/**
 * The bow of the lock is painted first and runs down to y -46, while the body starts at -52, so 6
 * units of each end vanish behind it. The arch peaks at -78, and half of its 13 wide stroke takes
 * it to -84.5, just within the height of 86. Its width of 70 fits the slots of 84 on a closer.
 */
export const padlock: Plaything = {
  width: 70,
  height: 86,
  looks: [
    ({ trim }) =>
      inlaid('M-18,-46 V-60 C-18,-84 18,-84 18,-60 V-46', gold.line, 13, gold.light, 8) +
      block(0, -52, 64, 52, 18, lit(trim)) +
      gleam(-22, -46, 30) +
      heart(0, -24, 26, { fill: '#fff' }) +
      disc(0, -26, 4, { fill: trim.line }) +
      line('M0,-25 v8', trim.line, 4) +
      each([-24, 24], (x) => disc(x, -8, 2.5, { fill: '#fff', opacity: 0.8 })),
  ],
};
