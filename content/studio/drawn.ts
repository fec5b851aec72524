/**
 * Parts that are not clear in a photograph: without a hand in it a glove looks like a limb, and a tiara is a
 * line. They are drawn, around 0, 0 in a box of 100.
 */
import { renderAsync } from '@resvg/resvg-js';
import { bow, flower, shaded, star } from '../art/motifs';
import { at, contour, disc, down, each, line, moved, oval, path, round, toSvg } from '../art/svg';
import { type Tone, tones } from '../kit/theme/color';
import { type ClothColor, clothColors } from '../models/sewing/colors';

/**
 * The outline colour of everything here. It also goes into the tone as `line`, so that helpers
 * such as `flower` and `bow` receive the same colour.
 */
const PLUM = '#7c4686';
const { gold } = tones;

/**
 * One stroke: its path, and its width without the outline. `melted` first draws all strokes 5
 * wider in plum and then all of them in colour, so 2.5 of outline remains around the whole and
 * none where strokes overlap.
 */
type Line = [way: string, width: number];
/** Thick lines that melt into one shape with an outline. */
const melted = (lines: readonly Line[], color: string) =>
  each(lines, ([way, width]) => line(way, PLUM, width + 5)) + each(lines, ([way, width]) => line(way, color, width));

/** An open hand that points up; its wrist is at 0, 26. */
const FINGERS: readonly Line[] = [
  ['M-14,-6 L-20,-27', 10],
  ['M-5,-8 L-8,-37', 11],
  ['M6,-8 L6,-37', 11],
  ['M15,-5 L20,-28', 10],
  ['M16,12 L33,-3', 11],
];
/**
 * Two short strokes, so wide that they fill the palm. They are apart from the fingers because the
 * lacy glove gives the two different colours.
 */
const PALM: readonly Line[] = [['M-3,4 L3,4 M-2,12 L2,12', 36]];
/**
 * Fingers and palm in one list, for a hand of one colour. Melted separately, the palm would draw
 * its outline across the fingers.
 */
const HAND = [...FINGERS, ...PALM];
const SKIN = '#ffe3d6';
const edge = { stroke: PLUM, 'stroke-width': 2.6, 'stroke-linejoin': 'round' };

/** Her hand and sleeve, for what is worn around the wrist. */
const bareArm =
  at(0, -22, 0.74, 0, melted([...HAND, ['M0,12 L0,80', 27]], SKIN)) +
  path('M-13,32 Q0,38 13,32 L21,46 Q16,52 10,47 Q5,53 0,48 Q-5,53 -10,47 Q-16,52 -21,46Z', {
    fill: down('#ffffff', '#e4dcff'),
    ...edge,
  });
/** The front of a band around her wrist. */
const band = (y: number, colors: readonly string[], width: number) =>
  each(
    [
      [PLUM, width + 5],
      [down(...colors), width],
    ],
    ([stroke, size]) => line(`M-14,${y - 3} Q0,${y + 7} 14,${y - 3}`, stroke, size),
  );
/**
 * Light, main and deep, from top to bottom of a golden band.
 */
const golden = [gold.light, gold.main, gold.deep];

const LEAF = '#7cc88a';

/**
 * Each function returns SVG around 0, 0, in which later pieces cover earlier ones. The keys are
 * also what `isDrawn` knows, so a new entry here is enough to have a part drawn, with the usual
 * tilt.
 */
const drawings: Readonly<Record<string, (tone: Tone) => string>> = {
  // The paper comes first, then the leaves, then the flowers. The large flower in the middle is
  // last of the five, so it overlaps its neighbours, and the bow covers the paper below it.
  bouquet: (tone) =>
    path('M-38,-6 L-7,44 Q0,48 7,44 L38,-6 Q0,14 -38,-6Z', { fill: down('#ffffff', tone.light), ...edge }) +
    path('M-14,4 L-3,44 M14,4 L3,44', { stroke: tone.main, 'stroke-width': 2.4, opacity: 0.6 }) +
    each(
      [
        [-38, -14, -50],
        [-22, -36, -24],
        [2, -41, 6],
        [25, -34, 30],
        [39, -12, 58],
      ],
      ([x, y, turn]) => at(x, y, 1, turn, oval(0, 0, 6, 12, { fill: LEAF, ...edge })),
    ) +
    each(
      [
        [-15, -29, 26],
        [15, -29, 26],
        [-29, -12, 27],
        [29, -12, 27],
        [0, -12, 34],
      ],
      ([x, y, size]) => flower(x, y, size, 0, tone),
    ) +
    bow(0, 26, 34, tone),
  // The rod is drawn twice, 8 and 4 wide, which leaves 2 of outline on each side. The ears use
  // their own x as their turn, so they lean apart by 11 degrees each, and they come before the
  // round body, which hides their lower ends.
  lantern: (tone) =>
    line('M-34,44 L18,-44 Q26,-50 30,-40 V-22', PLUM, 8) +
    line('M-34,44 L18,-44 Q26,-50 30,-40 V-22', gold.main, 4) +
    moved(
      14,
      12,
      each([-11, 11], (x) =>
        at(x, -28, 1, x, oval(0, 0, 7, 17, { fill: '#fff', ...edge }) + oval(0, 2, 3, 10, { fill: tone.main })),
      ) +
        oval(0, 0, 28, 24, { fill: round(['#fffdf0', '#fff3c4', tone.light]), ...edge }) +
        each(
          [-10, 10],
          (x) => oval(x, -2, 3.2, 4.4, { fill: PLUM }) + oval(x * 1.7, 7, 4.4, 3, { fill: tone.main, opacity: 0.7 }),
        ) +
        line('M-4,6 Q0,10 4,6', PLUM, 2.4) +
        path('M0,24 V30 M-5,30 H5 L7,40 H-7Z', { fill: tone.deep, ...edge }),
    ),
  // Each thread starts at y -14, with a bead at half its length and a drop at its end: the one of
  // 36 has its bead at 4 and its drop from 22 to 37. The flower swaps its main colour for the
  // light one, so it is paler than the beads.
  hairpin: (tone) =>
    line('M-40,42 L20,-24', PLUM, 9) +
    line('M-40,42 L20,-24', gold.main, 4.6) +
    each(
      [
        [4, 26],
        [18, 36],
        [32, 26],
      ],
      ([x, length]) =>
        path(`M${x},-14 v${length}`, { stroke: gold.deep, 'stroke-width': 2.4 }) +
        disc(x, -14 + length * 0.5, 4, { fill: tone.main, stroke: PLUM, 'stroke-width': 1.8 }) +
        path(`M${x},${-14 + length} q7,10 0,15 q-7,-5 0,-15Z`, { fill: tone.main, stroke: PLUM, 'stroke-width': 2 }),
    ) +
    flower(18, -24, 44, 0, { ...tone, main: tone.light }),
  // Only the stones take the chosen colour; the metal and the stars are the same in every tiara.
  // Stars and stones stand in pairs with opposite x, so a change on one side needs the same on the
  // other.
  tiara: (tone) =>
    path(
      'M-46,19 Q-44,2 -38,-7 Q-33,9 -26,13 Q-25,-10 -18,-21 Q-13,0 -8,7 Q-7,-22 0,-40 Q7,-22 8,7 Q13,0 18,-21 ' +
        'Q25,-10 26,13 Q33,9 38,-7 Q44,2 46,19 Q0,48 -46,19Z',
      { fill: down('#ffffff', '#ececff', '#b4b0e6'), ...edge },
    ) +
    path('M-43,17 Q0,42 43,17', contour('#fff', 2.4, { opacity: 0.9 })) +
    each(
      [
        [0, -38, 24],
        [-18, -21, 18],
        [18, -21, 18],
        [-38, -8, 15],
        [38, -8, 15],
      ],
      ([x, y, size]) => star(x, y, size, { fill: '#fff', stroke: PLUM, 'stroke-width': 9 }),
    ) +
    each(
      [
        [0, 8, 1],
        [-17, 8, 0.62],
        [17, 8, 0.62],
        [-34, 10, 0.46],
        [34, 10, 0.46],
      ],
      ([x, y, size]) =>
        at(
          x,
          y,
          size,
          0,
          path('M0,-19 Q13,0 9,9 Q0,18 -9,9 Q-13,0 0,-19Z', { fill: shaded(tone), ...edge }) +
            oval(-3, 0, 2.2, 4, { fill: '#fff', opacity: 0.9 }),
        ),
    ),
  // The sleeve is drawn before the hand. The small patch after them has no outline and the colour
  // of the sleeve's upper end, so it hides the edges where the two meet and the glove looks like
  // one piece.
  opera: (tone) =>
    path('M-9,-8 L-15,44 Q0,50 15,44 L9,-8Z', { fill: down(tone.main, tone.light), ...edge }) +
    at(0, -22, 0.64, 0, melted(HAND, tone.main)) +
    path('M-8.5,-7 L-9.5,4 H9.5 L8.5,-7Z', { fill: tone.main }) +
    bow(0, 37, 36, tone),
  // The fingers are melted in the colour of skin and the palm afterwards in that of the cloth, so
  // the palm's outline marks where the glove ends and the fingers are bare.
  lacy: (tone) =>
    path('M-14,16 L-30,40 Q-24,48 -18,41 Q-12,50 -6,42 Q0,51 6,42 Q12,50 18,41 Q24,48 30,40 L14,16Z', {
      fill: down(tone.light, '#ffffff'),
      ...edge,
    }) +
    at(0, -8, 0.94, 0, melted(FINGERS, SKIN) + melted(PALM, tone.light)) +
    line('M-17,18 Q0,25 17,18', tone.deep, 6),
  // Thumb and hand are melted together, without an edge between them. The ovals on the cuff have
  // no outline of their own and lie over its band, which makes the edge look fluffy.
  mittens: (tone) =>
    melted(
      [
        ['M22,6 L32,-6', 18],
        ['M-3,-18 L3,-18 M-4,8 L4,8', 46],
      ],
      tone.main,
    ) +
    each([-24, -12, 0, 12], (y) =>
      path(`M-21,${y} l7,6 l7,-6 l7,6 l7,-6 l7,6 l7,-6`, contour(tone.deep, 3, { opacity: 0.5 })),
    ) +
    melted([['M-22,33 L22,33', 16]], tone.light) +
    each([-20, -7, 7, 20], (x) => oval(x, 33, 8, 9, { fill: tone.light })),
  // The beads hang in a curve like the bands: the middle one is at y 25, the outer ones at 25 - 14
  // * 0.3 = 20.8. The ring must stay on its finger, whose x of 6 becomes about 4.4 at the arm's
  // scale of 0.74.
  bangles: (tone) =>
    bareArm +
    each([-14, -7, 0, 7, 14], (x) =>
      disc(x, 25 - Math.abs(x) * 0.3, 5, { fill: shaded(tone), stroke: PLUM, 'stroke-width': 2.4 }),
    ) +
    band(12, golden, 6) +
    band(1, golden, 6) +
    // The ring.
    line('M0,-35 h9', PLUM, 9) +
    line('M0,-35 h9', gold.main, 5) +
    disc(4.5, -41, 7.4, { fill: shaded(tone), stroke: PLUM, 'stroke-width': 2.4 }) +
    disc(2.4, -43.4, 2.2, { fill: '#fff' }),
  wristBows: (tone) => bareArm + band(6, [tone.light, tone.main], 9) + bow(0, 10, 58, tone),
  // The chain runs from the band at the wrist up to a finger, and the stars on it become smaller
  // and lighter on the way.
  starChain: (tone) =>
    bareArm +
    band(12, golden, 6) +
    line('M0,14 L4,-38', gold.deep, 2.4) +
    each(
      [
        [0, 15, 30, gold.main],
        [2, -12, 24, tone.main],
        [4, -38, 18, tone.light],
      ] as const,
      ([x, y, size, fill]) => star(x, y, size, { fill, stroke: PLUM, 'stroke-width': 10 }),
    ),
};

/** How far the drawings are tilted, in degrees. */
const TURNS: Readonly<Record<string, number>> = { opera: 24, bouquet: 14, lantern: 0, hairpin: 0, tiara: 0 };

/**
 * Ask this before `drawingOf`, which throws for a piece without a drawing.
 */
export const isDrawn = (piece: string) => piece in drawings;

/** The drawing of a part, as large as the photographs of the others. */
export function drawingOf(piece: string, color: string, size: number): string {
  // The cast checks nothing, so `color` has to be a key of `clothColors`.
  const { light, main, deep } = clothColors[color as ClothColor];
  const draw = drawings[piece];
  if (!draw) throw new Error(`content/studio/drawn.ts has no drawing of "${piece}"`);
  const thing = draw({ light, main, deep, line: PLUM });
  // Dividing by 112 instead of 100 leaves a margin for outlines and tilt: at a size of 224 the
  // scale is 2, so the box takes 200 and 12 remain on each side. Pieces that `TURNS` does not name
  // are tilted by 10 degrees, while its zeros count, thanks to `??`.
  return toSvg(size, size, at(size / 2, size / 2, size / 112, TURNS[piece] ?? 10, thing));
}
export const drawPart = async (piece: string, color: string, size: number) =>
  (await renderAsync(drawingOf(piece, color, size))).asPng();
