/** Jewels for nails and rings. Each is drawn around 0, 0 in a box of 100. */
import { around, onOval } from '../art/arranged';
import { bow, crown, edged, flower, HEART, rimmed, STAR5, shaded, star4 } from '../art/motifs';
import { at, contour, disc, each, line, onBothSides, oval, path, round, scaled } from '../art/svg';
import { type Tone, tones } from '../kit/theme/color';

const { pink, lilac, gold, mint, sky, rose, pearl } = tones;

/** A cut stone in a golden frame. */
function stone(form: string, tone: Tone, frame: Tone = gold): string {
  // The same outline is used at several sizes: full size for the frame, .88 for the stone, .62 for
  // the shine. Scaling works from 0, 0, so a form must be centred there, or the frame would show
  // wider on one side. With a corner at 38, the stone ends at 33.4 and the rest stays golden.
  return (
    path(form, rimmed(frame, 12)) +
    path(form, { fill: shaded(frame), stroke: frame.main, 'stroke-width': 7 }) +
    path(form, { fill: shaded(tone), transform: 'scale(.88)' }) +
    path(form, {
      fill: round(['#ffffff/.9', `${tone.light}/.7`, `${tone.main}/0`], 0.4, 0.3, 0.55),
      transform: 'scale(.62)',
    }) +
    path('M-26,-14 L-6,-30 L4,-16 L-14,0Z', { fill: '#fff', opacity: 0.75 }) +
    star4(20, 16, 26)
  );
}
/**
 * The slanted corners are at 27 because 38 * 0.707 is about 27, which makes the octagon regular. A
 * missing frame is passed on as undefined, so the default of gold applies.
 */
export const roundStone = (tone: Tone, frame?: Tone) =>
  stone('M0,-38 L27,-27 L38,0 L27,27 L0,38 L-27,27 L-38,0 L-27,-27Z', tone, frame);
export const heartStone = (tone: Tone, frame?: Tone) => stone(HEART, tone, frame);
export const starStone = (tone: Tone) => stone(STAR5, tone);
/**
 * The arc adds its height of 28 to 16, so the drop ends at 44 and is as far from the middle as its
 * tip at -44.
 */
const dropStone = (tone: Tone) => stone('M0,-44 C8,-22 30,-4 30,16 A30,28 0 0 1 -30,16 C-30,-4 -8,-22 0,-44Z', tone);
/**
 * The shine follows the radius and sits at the upper left: for a radius of 16 it is 5.6 to the
 * left and 6.4 up. The outline keeps its width of 2.4, so small beads look more strongly edged.
 */
export const bead = (x: number, y: number, r: number, tone: Tone = pearl) =>
  disc(x, y, r, {
    fill: round(['#ffffff', tone.light, tone.main, tone.deep], 0.35, 0.3, 0.8),
    ...edged(tone, 2.4),
  }) + oval(x - r * 0.35, y - r * 0.4, r * 0.26, r * 0.2, { fill: '#fff' });

/**
 * Six beads on a circle of 31 are 31 apart, so with a radius of 15 they nearly touch. They leave
 * 31 - 15 = 16 free in the middle, and the stone fills just that: 38 * 0.42 is about 16.
 */
const pearlFlower = (middle: Tone) =>
  onOval(0, 0, 31, 31, 6, (x, y) => bead(x, y, 15)) + scaled(0.42, roundStone(middle));
const pearlRow = () => bead(0, -30, 11) + bead(0, -3, 16) + bead(0, 29, 11);
/**
 * The wings are given for the right side and mirrored. The body comes afterwards and covers the
 * seam in the middle.
 */
export const butterflyJewel = (tone: Tone, other: Tone) =>
  onBothSides(
    path('M2,2 C4,-30 34,-48 46,-34 C54,-18 36,4 2,4Z', { fill: shaded(tone), stroke: gold.main, 'stroke-width': 5 }) +
      path('M2,4 C24,4 42,18 34,34 C24,46 4,28 2,6Z', { fill: shaded(other), stroke: gold.main, 'stroke-width': 5 }) +
      oval(28, -22, 7, 6, { fill: '#fff', opacity: 0.85 }) +
      disc(20, 22, 5, { fill: '#fff', opacity: 0.7 }),
  ) + path('M-4,-24 Q0,-30 4,-24 L5,26 Q0,34 -5,26Z', rimmed(gold, 2));
const moonJewel = () =>
  path(
    'M14,-42 C-26,-40 -42,-6 -28,20 C-14,44 20,46 36,24 C10,28 -10,10 -8,-10 C-6,-28 4,-38 14,-42Z',
    rimmed(gold, 3),
  ) +
  at(20, -10, 0.36, 10, starStone(sky)) +
  bead(-18, 20, 6);
/**
 * The blue arms are all drawn before the white ones, so no blue lies over white near the middle.
 * The white lines are half as wide, which leaves a blue rim of 2.25 on both sides. The stone hides
 * the place where the arms meet.
 */
const snowJewel = () =>
  around(0, 0, 6, line('M0,0 V-42 M0,-24 L-11,-34 M0,-24 L11,-34', sky.main, 9)) +
  around(0, 0, 6, line('M0,0 V-41 M0,-24 L-10,-33 M0,-24 L10,-33', '#fff', 4.5)) +
  scaled(0.36, roundStone(sky, pearl));

/** Jewels for nails, in the order of the list. */
export const nailJewels: readonly (() => string)[] = [
  () => heartStone(rose),
  () => bow(0, 0, 108, { ...gold, line: '#b9742e' }) + scaled(0.3, roundStone(pink)),
  () => pearlFlower(pink),
  () => starStone(gold),
  pearlRow,
  () => roundStone(sky),
  () => crown(0, 2, 100),
  () => butterflyJewel(pink, lilac),
  () => dropStone(lilac),
  () => flower(0, 0, 104) + scaled(0.24, roundStone(rose)),
  moonJewel,
  () => heartStone(sky, pearl),
  snowJewel,
  () =>
    bead(-18, 12, 19, rose) +
    bead(20, 16, 19, rose) +
    path('M-18,-6 C-14,-26 0,-36 14,-40 C16,-24 18,-12 20,-2', contour(mint.deep, 5)) +
    path('M14,-40 C30,-46 42,-36 44,-28 C32,-24 20,-28 14,-40Z', rimmed(mint, 2)),
  () => butterflyJewel(sky, mint),
  () =>
    each([pink, gold, mint, sky, lilac], (tone, i) =>
      at(24 * Math.sin((i * Math.PI) / 2.5), -24 * Math.cos((i * Math.PI) / 2.5), 0.4, i * 72, dropStone(tone)),
    ) + bead(0, 0, 10),
];

/** A ring: its band lies across a finger that is 76 wide, and 0, 0 is the finger's middle. */
const ring =
  (top: () => string, band: Tone = gold, size = 0.5) =>
  () =>
    path('M-40,-6 Q0,12 40,-6 L40,6 Q0,25 -40,6Z', { fill: '#a84a52', opacity: 0.22, transform: 'translate(0 5)' }) +
    path('M-40,-8 Q0,10 40,-8 Q42,-2 40,3 Q0,21 -40,3 Q-42,-2 -40,-8Z', rimmed(band, 1.8)) +
    line('M-34,-3 Q-20,5 -6,6.5', '#fff', 2.6, { opacity: 0.85 }) +
    at(0, 6, size, 0, top());
const roseGold: Tone = { light: '#ffe3da', main: '#f5b3a4', deep: '#dd8a80', line: '#a0524e' };

/**
 * Jewels are passed as functions and drawn inside the ring at its size, 0.5 unless given. Wide
 * tops need a smaller one: the outer stones of the ring with three reach 52 + 38 * 0.55, about 73,
 * and 73 * 0.44 is 32, within the finger's half width of 38. Their middle stone comes last, as it
 * overlaps its neighbours.
 */
export const rings: readonly (() => string)[] = [
  ring(() => heartStone(pink)),
  ring(() => flower(0, 0, 110), roseGold, 0.46),
  ring(() => bead(0, 0, 34) + bead(-44, -4, 13) + bead(44, -4, 13), gold, 0.42),
  ring(() => bow(0, 0, 120, pink), pearl, 0.48),
  ring(() => starStone(sky)),
  ring(() => crown(0, 0, 104)),
  ring(() => butterflyJewel(lilac, pink), roseGold, 0.56),
  ring(moonJewel, pearl),
  ring(
    () => at(-52, -4, 0.55, 0, roundStone(pink)) + at(52, -4, 0.55, 0, roundStone(pink)) + roundStone(mint),
    gold,
    0.44,
  ),
  ring(() => pearlFlower(sky), gold, 0.52),
];
