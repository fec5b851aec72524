/**
 * The halls of the card game: the collection, the shop for packs, and the sky in which a card appears. They are dark
 * enough for the lights of the cards.
 */

import * as draw from '../../films/backdrops/drawings';
import { palette, type Tone, tones } from '../../kit/theme/color';
import { dice } from '../../models/shape/numbers';
import { around, inCircle } from '../arranged';
import { pale, rimmed, shaded, softShadow, star, star4 } from '../motifs';
import { backdrop, H, MIDDLE, W } from '../picture';
import { at, box, disc, down, each, group, onBothSides, oval, path, ring, round, times } from '../svg';
import { curtain, joints, swag } from './furniture';
import { sparkles } from './nature';

const { gold, pink, sky } = tones;
const VIOLET: Tone = { light: '#a98cf4', main: '#7f5cdc', deep: '#5b3cb4', line: '#43288a' };
const PLUM: Tone = { light: '#ff9fd0', main: '#e0609f', deep: '#a83a86', line: '#7d2a6a' };

const stars = (seed: number, count: number, bottom: number) => {
  const roll = dice(seed);
  return times(count, () => {
    const x = roll() * W;
    const y = roll() * bottom;
    const size = 4 + roll() * 14;
    return star4(x, y, size, '#fff', 0.35 + 0.6 * roll());
  });
};

/** The back of a card that floats in the air. */
export const floatingCard = (x: number, y: number, size: number, turn: number, opacity = 1) =>
  at(
    x,
    y,
    size / 100,
    turn,
    group(
      { opacity },
      box(-37, -46, 74, 104, 12, softShadow(0.45, 6, palette.night)),
      box(-36, -52, 72, 104, 11, rimmed(gold, 2)),
      box(-30, -46, 60, 92, 7, { fill: shaded(VIOLET) }),
      ring(0, 0, 21, gold.light, 2.5),
      star(0, 0, 34, { fill: pale(gold) }),
      star4(0, -34, 12),
      star4(0, 34, 12),
    ),
  );

/** A magic circle on the floor, seen from the side. */
const circle = (y: number, radius: number, glow: string) =>
  group(
    { transform: `translate(${MIDDLE} ${y}) scale(1 0.26)` },
    disc(0, 0, radius * 1.35, { fill: round([`${glow}/.95`, `${glow}/.45`, `${glow}/0`]) }),
    each([1, 0.94, 0.72], (share, i) => ring(0, 0, radius * share, '#fff', 6 - 2 * i, { opacity: 0.9 })),
    inCircle(10, () => star(0, -radius * 0.83, radius * 0.15, { fill: '#fff' })),
  );

/** The hall of the collection: high windows to the night, and a floor that shines. */
export function cardHall(): string {
  const horizon = 800;
  const window = (x: number) => at(x, horizon - 70, 1.7, 0, draw.archedWindow('#d9c6ff'));
  return [
    backdrop('#2d1d78', '#4a2fa4', '#7a55d0', '#c08ae6'),
    stars(7, 90, horizon),
    disc(MIDDLE, 240, 190, { fill: round(['#fff6d8/.95', '#ffe9b8/.45', '#ffe9b8/0']) }),
    disc(MIDDLE, 240, 92, { fill: round(['#fffdf0', '#fff0c0', '#ffdd94'], 0.4, 0.35, 0.75) }),
    group({ opacity: 0.6 }, each([MIDDLE - 300, MIDDLE - 190, MIDDLE + 190, MIDDLE + 300], window)),
    oval(MIDDLE, 560, 440, 330, { fill: round(['#ffc9f4/.6', '#c79bff/.3', '#c79bff/0']) }),
    box(0, horizon, W, H - horizon, 0, { fill: down('#d7b0f6', '#9c74e2', '#6a46c0') }),
    joints(horizon, 9, { back: 70, front: 260 }, { 'stroke-width': 2, opacity: 0.22 }),
    circle(horizon + 60, 300, '#ffd9fb'),
    onBothSides(
      curtain(
        [
          [0, 190],
          [360, 92],
          [horizon + 24, 132],
        ],
        5,
        VIOLET,
      ),
      W,
    ),
    swag(W, -6, 5, 74, VIOLET),
    onBothSides(floatingCard(172, 300, 74, -18, 0.9) + floatingCard(226, 196, 50, 12, 0.75), W),
    sparkles(5, 46, W, horizon, 90),
  ].join('');
}

/** Where packs are sold and torn open: a stage between curtains, with beams of light. */
export function packStage(): string {
  const floor = 930;
  const beam = (i: number) =>
    path('M0,0 L-50,-1100 L50,-1100Z', {
      transform: `translate(${MIDDLE} ${floor - 140}) rotate(${-84 + i * 24})`,
      fill: down('#ffe9ff/0', '#ffd9ff/.3'),
    });
  return [
    backdrop('#5a2f9e', '#8a48bc', '#c866c0', '#f59ac0'),
    times(8, beam),
    oval(MIDDLE, 600, 420, 460, { fill: round(['#fff0fb/.75', '#ffc4ec/.4', '#ffc4ec/0']) }),
    stars(31, 60, floor),
    box(0, floor, W, H - floor, 0, { fill: down('#ffcfe6', '#e58ac2', '#a952a8') }),
    circle(floor + 70, 290, '#fff2d0'),
    onBothSides(
      curtain(
        [
          [0, 150],
          [420, 62],
          [900, 84],
          [1010, 78],
        ],
        4,
        PLUM,
      ),
      W,
    ),
    sparkles(13, 50, W, floor, 120),
  ].join('');
}

/** The sky in which a card appears: dark in the corners, and light behind the card. */
export function cardSky(): string {
  const middle = H / 2 - 50;
  return [
    backdrop('#1f1460', '#3a2290', '#54309f', '#2d1a74'),
    oval(MIDDLE, middle, 620, 720, { fill: round(['#8a5be0/.95', '#5f38b4/.6', '#5f38b4/0']) }),
    around(MIDDLE, middle, 18, path('M0,0 L-78,-997 H78Z', { fill: '#fff', opacity: 0.05 })),
    stars(53, 110, H),
    onBothSides(floatingCard(70, 250, 70, -24, 0.3) + floatingCard(44, 920, 96, 18, 0.26), W),
    oval(MIDDLE, H + 60, 520, 210, { fill: round([`${pink.main}/.5`, `${sky.main}/.2`, `${sky.main}/0`]) }),
  ].join('');
}
