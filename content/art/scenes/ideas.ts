/** The ideas of the inspiration cards: small scenes of 300 x 170. */

import { type Tone, tones } from '../../kit/theme/color';
import { dice } from '../../models/shape/numbers';
import { bow, heart, pale, shaded, star, star4 } from '../motifs';
import { at, blur, box, contour, disc, down, each, filled, line, oval, path, round, times } from '../svg';
import { castle, cloud, flowerBank, sky, sparkles } from './nature';
import { cupcake, layerCake, lollipop } from './sweets';

/**
 * Each scene is a function that returns a string of SVG shapes, so nothing is drawn until a card
 * calls it. A scene joins its pieces with `+`, and in SVG a later piece covers an earlier one: the
 * order runs from the background to whatever stands in front. The coordinates are written by hand
 * for a canvas of 300 x 170, so a change of `IDEA` alone would leave most shapes where they are.
 * Two of the scenes share the starry background of `night`.
 */
export const IDEA = { width: 300, height: 170 };
const { width: W, height: H } = IDEA;
/**
 * The tone is renamed to `blue` because `sky` is already the imported function that draws a
 * background.
 */
const { pink, lilac, gold, mint, sky: blue, rose, peach } = tones;

/**
 * Stars stay in the upper 70 percent, which ends at 170 * 0.7 = 119, right where the water of
 * `lanterns` begins at 118. Each star takes four rolls in the order x, y, size, opacity, so one
 * more roll or another order would shift the stars after it.
 */
const night = (seed: number) => {
  const roll = dice(seed);
  return (
    filled(W, H, down('#3c2a86', '#6a45b4', '#c07ad6')) +
    times(30, () => star4(roll() * W, roll() * H * 0.7, 4 + roll() * 9, '#fff', 0.5 + roll() * 0.5))
  );
};
/**
 * Drawn around its own middle at size 100 and then scaled: with size 52 the body, 42 to each side,
 * reaches about 22 to each side. The glow comes first so that it shines behind the body.
 */
const lantern = (x: number, y: number, size: number, tone: Tone) =>
  at(
    x,
    y,
    size / 100,
    0,
    disc(0, 0, 90, { fill: round([`${gold.light}/.55`, `${gold.light}/0`]) }),
    path('M0,-62 V-40 M0,40 V66', { stroke: gold.main, 'stroke-width': 5 }),
    oval(0, 0, 42, 38, { fill: shaded(tone) }),
    each([-20, 0, 20], (rib) => oval(0, 0, Math.abs(rib), 38, contour('#fff', 2, { opacity: 0.5 }))),
    box(-20, -44, 40, 9, 4, { fill: gold.main }),
    box(-20, 35, 40, 9, 4, { fill: gold.main }),
  );

/**
 * `satisfies` checks that each entry is a function returning a string, and still keeps the exact
 * names of the scenes in the type.
 */
export const ideas = {
  // The ten awning pieces of 30 fill the width exactly. The upper cake stands at 108 because the
  // lower one starts at 142 and is 34 high.
  candy: () =>
    filled(W, H, down('#ffd9ea', '#fff0dc')) +
    times(10, (i) => path(`M${i * 30},0 h30 V22 a15,15 0 0 1 -30,0Z`, { fill: i % 2 ? '#fffaf6' : pink.main })) +
    lollipop(40, 118, 74, blue, -8) +
    lollipop(260, 118, 74, pink, 8) +
    box(0, 140, W, 30, 0, { fill: pale(pink) }) +
    layerCake(150, 142, 92, 34, pink) +
    layerCake(150, 108, 66, 30, gold) +
    heart(150, 66, 28, { fill: rose.main }) +
    cupcake(88, 142, 44, mint) +
    cupcake(212, 142, 44, lilac),
  // The two flower banks end at 96 and begin again at 206, which leaves the table between them
  // uncovered.
  garden: () =>
    sky(W, H) +
    cloud(60, 42, 30) +
    cloud(244, 34, 34) +
    path('M0,112 Q75,84 150,108 T300,100 V170 H0Z', { fill: down('#bdebcf', '#8fd9b1') }) +
    path('M116,118 h68 l-8,36 h-52Z', { fill: '#fffaff' }) +
    oval(150, 118, 40, 9, { fill: pink.light }) +
    path('M134,92 h32 v14 q-2,12 -16,12 q-14,0 -16,-12Z M166,96 q14,0 10,10 q-4,6 -12,4', {
      fill: '#fff',
      stroke: rose.main,
      'stroke-width': 3,
    }) +
    heart(150, 104, 13, { fill: rose.main }) +
    flowerBank(4, 0, 96, 158, 38) +
    flowerBank(9, 206, 300, 158, 38),
  // The three bands are 11 wide and their radii shrink by 11 (130, 119, 108), so they touch
  // without a gap. The clouds follow because they hide the ends of the bands at 150.
  clouds: () =>
    sky(W, H) +
    line('M20,150 A130,120 0 0 1 280,150', pink.light, 11, { opacity: 0.9 }) +
    line('M31,150 A119,109 0 0 1 269,150', gold.light, 11, { opacity: 0.9 }) +
    line('M42,150 A108,98 0 0 1 258,150', blue.light, 11, { opacity: 0.9 }) +
    cloud(150, 148, 128, 1) +
    cloud(40, 150, 70, 1) +
    cloud(262, 150, 70, 1) +
    box(118, 92, 64, 34, 8, { fill: pale(peach) }) +
    line('M124,94 a26,26 0 0 1 52,0', peach.deep, 6) +
    bow(150, 108, 34, pink) +
    cupcake(206, 128, 34, pink) +
    cupcake(94, 128, 34, mint),
  lanterns: () =>
    night(3) +
    path('M0,118 H300 V170 H0Z', { fill: down('#5a4ab8', '#8a6ad8') }) +
    times(9, (i) => box(14 + i * 32, 128 + (i % 3) * 12, 20, 2.5, 1, { fill: '#fff', opacity: 0.4 })) +
    lantern(56, 54, 52, rose) +
    lantern(244, 48, 56, peach) +
    path('M92,118 H208 Q200,144 180,146 H120 Q100,144 92,118Z', { fill: down(peach.main, rose.deep) }) +
    path('M110,84 Q150,50 190,84 L200,92 H100Z', { fill: rose.main, stroke: gold.main, 'stroke-width': 3 }) +
    each([118, 150, 182], (x) => box(x - 3, 90, 6, 28, 2, { fill: gold.main })) +
    lantern(150, 106, 20, gold),
  // `lean` counts double at the foot of a beam: the one from 60 with lean 18 is centred on 96 at
  // the bottom, and the one from 240 with -18 on 204, so both outer beams point inwards.
  stage: () =>
    filled(W, H, down('#4a2f9c', '#8a4fd0')) +
    each(
      [
        [60, 18, pink],
        [150, 0, blue],
        [240, -18, gold],
      ],
      ([x, lean, tone]) => path(`M${x - 7},0 h14 L${x + lean * 2 + 52},150 h-104Z`, { fill: tone.light, opacity: 0.3 }),
    ) +
    oval(150, 148, 150, 26, { fill: pale(lilac) }) +
    box(147, 78, 6, 68, 3, { fill: gold.main }) +
    oval(150, 146, 24, 6, { fill: gold.deep }) +
    box(139, 50, 22, 32, 11, { fill: down(pink.light, pink.deep) }) +
    star(74, 62, 32, { fill: gold.main }, -12) +
    star(228, 56, 38, { fill: gold.main }, 14) +
    sparkles(8, 9, W, 110),
  // The horns of the moon are about 76 apart, so SVG enlarges the inner radius of 34 to about 38,
  // the smallest that can span them. The clouds come last to cover the foot of the castle.
  moon: () =>
    night(7) +
    disc(212, 52, 50, { fill: '#fff0c0', opacity: 0.55, filter: blur(6) }) +
    path('M196,14 A40,40 0 1 0 248,70 A34,34 0 0 1 196,14Z', { fill: down('#fffbe6', gold.light) }) +
    castle(92, 152, 118, lilac) +
    cloud(40, 154, 66, 0.8) +
    cloud(170, 160, 74, 0.8) +
    cloud(270, 156, 60, 0.8),
} satisfies Record<string, () => string>;
