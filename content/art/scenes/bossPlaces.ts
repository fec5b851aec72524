/** The places where three opponents wait side by side, each on a pedestal. */

import * as draw from '../../films/backdrops/drawings';
import { type Shades, type Tone, tones } from '../../kit/theme/color';
import { dice } from '../../models/shape/numbers';
import { alongFront, onArch } from '../arranged';
import { iceLotus } from '../items/cardGoods';
import { chain } from '../items/chains';
import { heart, star, star4 } from '../motifs';
import { H, MIDDLE, W } from '../picture';
import {
  at,
  blur,
  box,
  disc,
  down,
  each,
  filled,
  group,
  line,
  moved,
  onBothSides,
  oval,
  path,
  round,
  scaled,
  times,
} from '../svg';
import { curtain, swag } from './furniture';
import { castle, cloud, sparkles } from './nature';

const HORIZON = 560;
/** Where the opponents' feet are, and how far they stand from each other. */
const FEET = { y: H / 2 + 52, apart: 190 };
const { gold, lilac, mint, pink, rose, sky } = tones;

interface Place {
  /** From the top down to the horizon. */
  readonly sky: readonly string[];
  readonly ground: readonly [far: string, middle: string, near: string];
  readonly glow: string;
  /** Distant things; they stand on 0, 0, in the middle of the horizon. */
  readonly far: string;
  /** Stands on both sides, and again closer and larger. */
  readonly sides: string;
  readonly near: string;
  /** The top of a pedestal lies at 0, 0. */
  readonly pedestal: string;
  readonly over?: string;
}

const place = ({ sky: heaven, ground, glow, far, sides, near, pedestal, over = '' }: Place) =>
  filled(W, HORIZON + 20, down(...heaven)) +
  oval(MIDDLE, HORIZON - 110, 460, 380, { fill: round([`${glow}/.8`, `${glow}/.35`, `${glow}/0`]) }) +
  moved(MIDDLE, HORIZON, far) +
  box(0, HORIZON, W, H - HORIZON, 0, { fill: down(...ground) }) +
  box(0, HORIZON - 24, W, 60, 0, { fill: down(`${ground[0]}/0`, ground[0], `${ground[0]}/0`) }) +
  onBothSides(at(20, HORIZON + 60, 1.5, 0, sides) + at(118, HORIZON + 20, 0.9, 0, sides), W) +
  each([0, -1, 1], (column) =>
    moved(
      MIDDLE + column * FEET.apart,
      FEET.y,
      path('M-16,-330 L-88,0 H88 L16,-330Z', { fill: down(`${glow}/0`, `${glow}/.55`), filter: blur(4) }),
      oval(0, 16, 108, 30, { fill: '#4b2c8a', opacity: 0.18 }),
      scaled(0.88, pedestal),
    ),
  ) +
  onBothSides(at(-4, H - 130, 1.9, 0, near) + at(118, H - 34, 1.5, 0, near), W) +
  over +
  sparkles(29, 34, W, 700, 20);

/** A round block with a lit top. */
const block = (top: string, main: string, deep: string) =>
  path('M-86,0 V30 A86,24 0 0 0 86,30 V0Z', { fill: down(main, deep), stroke: '#fff', 'stroke-width': 3 }) +
  oval(0, 0, 86, 24, { fill: down('#fff', top), stroke: '#fff', 'stroke-width': 4 });
const garland = (grow: (index: number) => string) =>
  alongFront(0, 15, 86, 24, 7, (x, y, index) => moved(x, y, grow(index)));

/** A frozen lake under northern lights, with open lotus flowers of ice. */
export const lotusLake = () =>
  place({
    sky: ['#35449f', '#5673cf', '#8fb8f4', '#d6ecff'],
    ground: ['#e4f3ff', '#b4d4fa', '#8cacec'],
    glow: '#d2f0ff',
    far:
      group(
        { filter: blur(15), opacity: 0.55 },
        each(['#8affd8', '#7cc4ff', '#c4a0ff', '#ff9cd6'], (color, index) =>
          line(
            `M-420,${-440 + index * 50} C-240,${-560 + index * 60} -60,${-330 + index * 40} 120,${-470 + index * 54} S340,-500 430,${-400 + index * 40}`,
            color,
            54,
          ),
        ),
      ) +
      moved(-500, -1000, draw.hills(190, 5, '#c4dcff', '#eaf6ff')) +
      times(9, (index) =>
        at(
          -400 + index * 100,
          8,
          0.36 + (index % 3) * 0.12,
          0,
          draw.pine({ light: '#fff', main: '#bcd8fa', deep: '#8cb0ec' }),
        ),
      ),
    sides: draw.crystals(sky, 170),
    near: draw.waterLily({ light: '#ffffff', main: '#b4dcff', deep: '#7cacf0' }),
    pedestal: block('#d4ecff', '#a4ccfa', '#7c9cec') + garland((index) => scaled(index % 2 ? 0.34 : 0.46, iceLotus())),
  });

/** The stage of a theatre, with lights on three stars. */
export const starStage = () =>
  place({
    sky: ['#6a3ca8', '#a864d4', '#f09cd0', '#ffd8dc'],
    ground: ['#ffe2c4', '#f8b8c0', '#d890d8'],
    glow: '#fff0c0',
    far:
      path('M-330,0 V-300 A330,250 0 0 1 330,-300 V0Z', {
        fill: down('#ffe9f6', '#ffcfe4'),
        stroke: gold.main,
        'stroke-width': 12,
      }) +
      onArch(0, -300, 330, 250, 13, (x, y) => draw.light(x, y, 30, '#fff0b0') + disc(x, y, 11, { fill: '#fffbe0' })) +
      star(0, -330, 190, { fill: down('#fffbe0', gold.light, gold.main), stroke: '#fff', 'stroke-width': 5 }) +
      moved(0, -210, draw.sunRays('#fff6d0')),
    sides: draw.column(pink),
    near: scaled(0.9, draw.roseBush(rose)),
    pedestal:
      block('#fff0c4', '#ffd478', '#f09c5c') +
      garland((index) =>
        star(0, 0, 26, { fill: index % 2 ? '#fff' : rose.main, stroke: '#fff', 'stroke-width': 8 }, index * 15),
      ),
    over:
      onBothSides(
        curtain(
          [
            [0, 114],
            [330, 84],
            [HORIZON + 70, 62],
          ],
          5,
          rose,
        ),
        W,
      ) + swag(W, 0, 5, 78, rose),
  });

/** A hall where cards sleep in golden chains. */
export const sealHall = () =>
  place({
    sky: ['#3c2c88', '#6450bc', '#a488e4', '#e4c8fa'],
    ground: ['#ecdcff', '#c4a8f4', '#9478d8'],
    glow: '#f4dcff',
    far:
      each([-330, -165, 0, 165, 330], (x) => at(x, 0, x ? 1.3 : 1.55, 0, draw.archedWindow('#fff0c8'))) +
      each([-248, -84, 84, 248], (x) => at(x, 10, 2.1, 0, draw.column(lilac))),
    sides: draw.crystals(lilac, 150),
    near: draw.crystals(pink, 120),
    pedestal:
      block('#f4e4ff', '#c4a4f4', '#8c68d4') +
      garland((index) =>
        heart(0, 0, index % 2 ? 20 : 27, { fill: index % 2 ? '#fff' : gold.main, stroke: '#fff', 'stroke-width': 8 }),
      ),
    over:
      chain(-20, 150, 300, 96, 70) +
      chain(300, 96, 468, 96, 42) +
      chain(468, 96, W + 20, 150, 70) +
      chain(-20, 300, 150, 40, 30) +
      chain(W - 150, 40, W + 20, 300, 30) +
      swag(W, 0, 6, 58, { light: '#8c6cd8', main: '#6c4cbc', deep: '#4c3494', line: '#2c1c64' }),
  });

/** A village on a winter evening. */
export const snowVillage = () => {
  const roll = dice(17);
  const snow: Shades = { light: '#fff', main: '#c4dcfa', deep: '#88acdf' };
  const house = (tone: Tone, size: number) =>
    scaled(
      size,
      box(-52, -74, 104, 74, 6, { fill: down('#fff6ec', tone.light) }),
      box(20, -128, 18, 34, 3, { fill: tone.main }),
      path('M-68,-68 L0,-132 L68,-68Z', { fill: tone.main }),
      path(
        'M-74,-62 Q-66,-78 -56,-82 L0,-140 L56,-82 Q66,-78 74,-62 Q56,-54 44,-66 Q30,-56 16,-70 Q0,-58 -16,-70 Q-32,-56 -44,-66 Q-58,-54 -74,-62Z',
        { fill: '#fff' },
      ),
      each(
        [-26, 26],
        (x) =>
          draw.light(x, -36, 30, '#ffe9a0') +
          box(x - 12, -50, 24, 26, 5, { fill: '#ffe08c', stroke: '#fff', 'stroke-width': 3 }),
      ),
      path('M-11,0 V-26 a11,11 0 0 1 22,0 V0Z', { fill: tone.deep }),
    );
  return place({
    sky: ['#4c50ac', '#8480d8', '#dca8e0', '#ffd8d4'],
    ground: ['#ffffff', '#e4ecff', '#b8ccf6'],
    glow: '#fff0dc',
    far:
      moved(-500, -1000, draw.hills(260, 4, '#d8d4fa', '#ffffff')) +
      castle(0, -92, 190, lilac, 0.85) +
      // Without the snow, the castle's gate would look like a cap on the head of the figure in front of it.
      oval(0, -66, 200, 86, { fill: down('#ffffff', '#f0eeff') }) +
      moved(-270, 6, house(rose, 0.95)) +
      moved(-110, 12, house(sky, 0.74)) +
      moved(112, 12, house(gold, 0.76)) +
      moved(268, 6, house(mint, 0.95)),
    sides: draw.pine(snow),
    near: at(0, 10, 1.1, 0, draw.cloud('#ffffff', '#e0eaff')) + at(0, -12, 0.5, 0, draw.pine(snow)),
    pedestal:
      block('#ffffff', '#dce8ff', '#a4bcf2') +
      garland((index) => star4(0, 0, index % 2 ? 20 : 32, index % 2 ? '#fff' : '#ffe9a0')),
    over:
      cloud(110, 210, 70, 0.5) +
      cloud(650, 170, 84, 0.5) +
      times(90, () =>
        oval(roll() * W, roll() * H, 2 + roll() * 5, 2 + roll() * 5, { fill: '#fff', opacity: 0.5 + roll() * 0.5 }),
      ),
  });
};
