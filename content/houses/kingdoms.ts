/** The places of the detectives' cases: the jade palace, and the land of the setting sun. */

import { flower, star4 } from '../art/motifs';
import { bush, cloud } from '../art/scenes/nature';
import {
  at,
  box,
  contour,
  disc,
  down,
  each,
  filled,
  line,
  moved,
  onBothSides,
  oval,
  path,
  round,
  times,
} from '../art/svg';
import { dice } from '../models/shape/numbers';
import { type Backdrop, band, hills } from './rooms';

const JADE = '#9fdcc3';
/**
 * Used by the lattice windows. The beams of the hall repeat the value in their own gradients, so a
 * new colour has to be set there too.
 */
const WOOD = '#d98a80';

/**
 * A stem with a ring every 44, the first 20 above the foot: a height of 210 gives four, at 20, 64,
 * 108 and 152. In the list of leaves, the first number is the side (-1 is left) and the second the
 * share of the height at which the leaf grows.
 */
const bamboo = (x: number, foot: number, height: number) =>
  line(`M${x},${foot} V${foot - height}`, '#a8dcae', 9) +
  times(Math.floor(height / 44), (i) => line(`M${x - 5},${foot - i * 44 - 20} h10`, '#7fc08f', 3)) +
  each(
    [
      [-1, 0.3],
      [1, 0.5],
      [-1, 0.7],
      [1, 0.9],
    ],
    ([side, share]) =>
      path(`M${x},${foot - height * share} q${side * 16},-18 ${side * 40},-6 q${side * -18},12 ${side * -40},6Z`, {
        fill: '#a8dcae',
      }),
  );
/**
 * `y` is the middle of the row of round tiles, and the roof rises 34 above it. Tiles are 30 wide
 * and 30 apart, so they touch, and the additional one closes the row at the right edge. The roof
 * sticks out by 10 on both sides to keep its round corners out of the picture.
 */
const rooftop = (width: number, y: number) =>
  box(-10, y - 34, width + 20, 36, 10, { fill: down('#b5d9d0', '#8fc2ba') }) +
  times(Math.ceil(width / 30) + 1, (i) =>
    oval(i * 30, y, 15, 13, { fill: down('#c9e8df', '#9ccbc1'), stroke: '#7fb3ab', 'stroke-width': 2 }),
  ) +
  line(`M-10,${y - 34} H${width + 10}`, '#7fb3ab', 5);
/**
 * Stones of 102 by 56 on a grid of 110 by 64 leave joints of 8. Odd rows shift left by half a
 * stone, and the additional column fills the right end that this may leave bare. The opacity runs
 * through 0.28, 0.38 and 0.48, so neighbours in a row differ.
 */
const paving = (width: number, height: number, ground: number, [light, dark]: readonly [string, string]) =>
  band(width, ground, height, light, dark) +
  times(Math.ceil((height - ground) / 64), (row) =>
    times(Math.ceil(width / 110) + 1, (i) =>
      box(i * 110 - (row % 2) * 55 + 4, ground + 10 + row * 64, 102, 56, 14, {
        fill: '#ffffff',
        opacity: 0.28 + ((i + row) % 3) * 0.1,
      }),
    ),
  );

/** A white wall with a round gate and a lake behind it. */
export const palaceGarden: Backdrop = (width, height, ground) => {
  const middle = width / 2;
  const radius = 140;
  // With the ground at 340 the centre is at 194. The opening then ends at 334, while its frame, 16
  // wider, reaches 350. The paving covers that lower rim, so the gate seems to stand in the
  // ground.
  const y = ground - radius - 6;
  // Later shapes cover earlier ones: sky, wall and roof, then the gate's frame, and inside it the
  // view with hills and lake. The view is not clipped, so its shapes must fit the circle
  // themselves: the lake starts 50 below the centre, where the circle is about 130 wide to each
  // side. The paving comes last and cuts off everything that reaches below the ground.
  return (
    band(width, 0, ground, '#bfe0ff', '#e5f1ff', '#fff2ee') +
    cloud(width * 0.2, 60, 54) +
    cloud(width * 0.8, 40, 70) +
    box(0, ground - 330, width, 332, 0, { fill: down('#fffdfa', '#fbf2ee', '#f5e5e4') }) +
    rooftop(width, ground - 322) +
    disc(middle, y, radius + 16, {
      fill: down('#d3e7e1', '#aed3ca'),
      stroke: '#8fbfb5',
      'stroke-width': 3,
    }) +
    disc(middle, y, radius, { fill: down('#cfe8ff', '#fff3ec') }) +
    path(`M${middle - 128},${y + 20} q64,-60 128,-10 t128,-10 V${y + 60} H${middle - 122}Z`, { fill: '#c4e7d2' }) +
    path(
      `M${middle - 130},${y + 50} H${middle + 130} Q${middle + 92},${y + radius} ${middle},${y + radius} Q${middle - 92},${y + radius} ${middle - 130},${y + 50}Z`,
      { fill: down('#bfe6f2', '#a2d8ec') },
    ) +
    each(
      [
        [-40, 76],
        [36, 96],
      ],
      ([x, dy]) => line(`M${middle + x - 24},${y + dy} q12,-7 24,0 t24,0`, '#fff', 4),
    ) +
    each([0.06, 0.13, 0.88, 0.95], (share) => bamboo(width * share, ground + 2, 210 + ((share * 100) % 40))) +
    each([0.02, 0.2, 0.8, 0.98], (share) => bush(width * share, ground + 4, 52, ['#c5ecd0', '#a5dcb5'])) +
    paving(width, height, ground, ['#f1ecf6', '#ddd4ea'])
  );
};

/** Red pillars, a lattice window and a picture on silk. */
export const palaceHall: Backdrop = (width, height, ground) => {
  // A window around `x` at a fixed height. The diamond is a square of 52 that starts at 156, so it
  // turns around 182, its own middle. If it is moved, the centre in `rotate` must move with it.
  const lattice = (x: number) =>
    box(x - 66, 96, 132, 170, 10, { fill: down('#d6ecff', '#fff5ea'), stroke: WOOD, 'stroke-width': 9 }) +
    line(`M${x},100 V262 M${x - 62},154 H${x + 62} M${x - 62},210 H${x + 62}`, WOOD, 5) +
    box(x - 26, 156, 52, 52, 6, contour(WOOD, 5, { transform: `rotate(45 ${x} 182)` }));
  // The flowers and the coloured tiles on the beam have fixed counts, unlike the paving, which
  // follows the width. The last tile ends at 594, so a wider room needs more of them. Pillars come
  // after the windows and before the paving, which hides the ends of their feet.
  return (
    band(width, 0, ground, '#fff3ea', '#ffe9df', '#fbdcd4') +
    times(7, (row) =>
      times(8, (i) =>
        flower(i * 84 + (row % 2) * 42, 40 + row * 74, 18, 0, {
          light: '#fff',
          main: '#fff',
          deep: '#fbd9d0',
          line: '#f7cbc0',
        }),
      ),
    ) +
    lattice(width * 0.24) +
    lattice(width * 0.76) +
    filled(width, 48, down('#e39a8f', '#d98a80')) +
    times(12, (i) => box(i * 50 + 6, 12, 38, 24, 6, { fill: i % 2 ? JADE : '#ffdf9e', opacity: 0.9 })) +
    each(
      [0.02, 0.98],
      (share) =>
        box(width * share - 26, 0, 52, ground + 10, 0, {
          fill: down('#efa79b', '#e0928a'),
          stroke: '#c97a78',
          'stroke-width': 2,
        }) + box(width * share - 38, ground - 22, 76, 36, 10, { fill: down('#f5e9f0', '#d9c8dc') }),
    ) +
    box(0, ground - 18, width, 20, 0, { fill: down('#e7a79d', '#d98a80') }) +
    paving(width, height, ground, ['#fbe9d8', '#f1d3bd'])
  );
};

/**
 * Drawn around the middle of its foot, with negative numbers going up, and then moved into place.
 * The top piece rises 16 above `height`, and the base reaches 4 below the foot. The grooves keep
 * 24 away from both ends so that they stay clear of these pieces.
 */
const pillar = (x: number, foot: number, height: number) =>
  moved(
    x,
    foot,
    box(-24, -height, 48, height, 6, { fill: down('#fff2e2', '#ffdcc2', '#f5c3a8') }),
    each([-12, 0, 12], (dx) => line(`M${dx},${-height + 24} V-24`, '#f3bfa2', 3, { opacity: 0.7 })),
    box(-36, -height - 16, 72, 26, 9, { fill: down('#fff6ea', '#ffd2b0') }),
    box(-36, -20, 72, 24, 8, { fill: down('#ffe6d0', '#f5c3a8') }),
  );
/** A temple on a hill, in front of a large, low sun. */
export const sunTemple: Backdrop = (width, height, ground) => {
  // Made anew for each drawing, so the stars do not depend on what was drawn before. Every star
  // takes three rolls in the order x, y, size, and another roll in between would move all that
  // follow.
  const roll = dice(61);
  // The sun's lower edge is 2 below the ground line, and the hills and the floor are drawn over
  // it. Only the left pillars are given, at 0.09 and 0.23 of the width; their mirror images stand
  // at 0.91 and 0.77. The spots on the floor are spread by remainders, which needs more than 50
  // between the ground and the lower edge.
  return (
    band(width, 0, ground, '#b7a6ee', '#eab5dd', '#ffc6b5', '#ffe3b0') +
    disc(width / 2, ground - 120, 250, { fill: round(['#fffbe0/.9', '#fff0b0/.5', '#ffe7a0/0']) }) +
    disc(width / 2, ground - 110, 112, { fill: down('#fff9d6', '#ffe08c', '#ffbf7a') }) +
    times(14, () => star4(roll() * width, roll() * ground * 0.45, 10 + roll() * 12, '#fff', 0.8)) +
    cloud(width * 0.16, ground * 0.42, 54, 0.7) +
    cloud(width * 0.86, ground * 0.34, 64, 0.7) +
    hills(width, ground, 46, [0.3, 96], [0.5, 44], 66, '#f7b9a7', '#f2aaa0') +
    onBothSides(pillar(width * 0.09, ground + 6, 250) + pillar(width * 0.23, ground + 6, 210), width) +
    band(width, ground, height, '#ffe4c4', '#fbcfae', '#f3bca3') +
    times(22, (i) =>
      oval((i * 131) % width, ground + 30 + ((i * 83) % (height - ground - 50)), 22, 7, {
        fill: '#fff3df',
        opacity: 0.55,
      }),
    ) +
    path(`M${width * 0.36},${ground} H${width * 0.64} L${width * 0.86},${height} H${width * 0.14}Z`, {
      fill: '#fff6e4',
      opacity: 0.4,
    })
  );
};

/** Dunes and palms under the evening sun. */
export const sunDunes: Backdrop = (width, height, ground) => {
  // Drawn at size 1 with its foot at zero, and then scaled as a whole. All leaves are one upright
  // shape, turned around (19, -174), the middle of the trunk's upper end. If the trunk changes,
  // this point has to follow.
  const palm = (x: number, size: number) =>
    at(
      x,
      ground + 8,
      size,
      0,
      path('M-9,0 C-2,-70 -2,-120 14,-176 L24,-172 C14,-118 12,-60 13,0Z', { fill: down('#e9b48c', '#cf926f') }),
      each([-74, -36, 4, 42, 84, -104], (turn) =>
        at(
          19,
          -174,
          1,
          turn,
          path('M0,0 C-20,-20 -22,-70 2,-100 C14,-66 14,-24 0,0Z', { fill: down('#bde7b0', '#8fd0a0') }),
        ),
      ),
    );
  // The pale far dunes come before the near ones, and the sand after the palms, so that it covers
  // the trunks' ends 8 below the ground line. The ripples start up to 40 left of the picture, so
  // some run in from its edge. Their remainders need more than 70 between the ground and the lower
  // edge.
  return (
    band(width, 0, ground, '#a9b8f5', '#e2b9e6', '#ffccb8', '#ffe9b8') +
    disc(width * 0.74, ground * 0.52, 220, { fill: round(['#fffbe0/.9', '#fff0b0/.4', '#ffe7a0/0']) }) +
    disc(width * 0.74, ground * 0.52, 66, { fill: down('#fffbe0', '#ffdc8a') }) +
    cloud(width * 0.22, ground * 0.24, 66, 0.8) +
    hills(width, ground, 90, [0.28, 170], [0.6, 50], 90, '#ffd7a8', '#fbc294') +
    hills(width, ground, 30, [0.4, 90], [0.72, 20], 40, '#ffe2b8', '#ffcf9f') +
    palm(width * 0.12, 1.1) +
    palm(width * 0.92, 0.9) +
    band(width, ground, height, '#ffecc6', '#ffdcae', '#f8c99a') +
    times(16, (i) =>
      line(
        `M${((i * 149) % width) - 40},${ground + 40 + ((i * 97) % (height - ground - 70))} q30,-14 60,0 t60,0`,
        '#fff5dc',
        5,
        { opacity: 0.7 },
      ),
    )
  );
};
