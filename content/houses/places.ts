/**
 * The places of stages. Like rooms they are plain and pale, so that the things in them stand out. Small shapes are
 * translucent through their fill or stroke, because the renderer fails on groups outside a cut.
 */
import { around, inCircle } from '../art/arranged';
import { edged, flower, heart, pale, star4 } from '../art/motifs';
import { pennants, stripes } from '../art/scenes/furniture';
import { bush, castle, cloud, sunGlow } from '../art/scenes/nature';
import { archedWindow } from '../art/scenes/school';
import {
  at,
  box,
  contour,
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
  ring,
  round,
  times,
} from '../art/svg';
import { tones } from '../kit/theme/color';
import { dice, mix } from '../models/shape/numbers';
import { type Backdrop, band, grass, hills, outdoors } from './rooms';
import { type ThemeName, themes } from './themes';

/**
 * Draws count shapes at places taken from dice. The range gives the right limit for x, which
 * starts at 0, and both limits for y, so a shape near a side can be cut by the edge of the
 * picture. With rolls from 0 to 1 the size lies between 0.6 and 1.2, and draw may ignore it, as
 * the waves of the beach do.
 */
const scattered = (
  seed: number,
  count: number,
  [width, top, bottom]: readonly [number, number, number],
  draw: (x: number, y: number, size: number) => string,
) => {
  // One roll serves the whole group, and a shape takes three numbers from it in the order x, y,
  // size. Another roll in between, or another order, would shift the shapes that follow. The calls
  // here have different seeds, so that two groups in one picture do not repeat the same places.
  const roll = dice(seed);
  return times(count, () => draw(roll() * width, mix(top, bottom, roll()), 0.6 + roll() * 0.6));
};

/**
 * Later strings paint over earlier ones, so the order runs from the sky to the shells. The sea
 * reaches down to ground + 10 because the edge of the sand dips about 5 below the ground right of
 * the middle; a sea ending at the ground would leave a gap there. The sand runs 20 beyond the
 * sides and the bottom, which keeps its white stroke out of sight except along the shore. The
 * shells use their x as their turn too, so they lie at different angles without another roll.
 */
export const beach: Backdrop = (width, height, ground) =>
  band(width, 0, ground, '#a9d8ff', '#d5eeff', '#fff2ec') +
  sunGlow(width * 0.2, ground * 0.22, 170) +
  cloud(width * 0.72, ground * 0.2, 80) +
  cloud(width * 0.3, ground * 0.42, 50) +
  box(0, ground - 120, width, 130, 0, { fill: down('#9fdcf2', '#8ccff0', '#b6ecf2') }) +
  scattered(7, 12, [width, ground - 108, ground - 22], (x, y) =>
    line(`M${x - 24},${y} q12,-9 24,0 t24,0`, '#ffffff', 4, { 'stroke-opacity': 0.8 }),
  ) +
  path(
    `M-20,${ground} Q${width * 0.2},${ground - 26} ${width * 0.45},${ground - 4} T${width + 20},${ground - 16} V${height + 20} H-20Z`,
    {
      fill: down('#fff4d8', '#ffe9bf', '#fbdca6'),
      stroke: '#ffffff',
      'stroke-width': 10,
    },
  ) +
  scattered(21, 34, [width, ground + 30, height - 10], (x, y, size) =>
    oval(x, y, 5 * size, 2.4 * size, { fill: '#efc98d', 'fill-opacity': 0.7 }),
  ) +
  scattered(5, 6, [width, ground + 40, height - 10], (x, y, size) =>
    at(
      x,
      y,
      0.2 * size,
      x,
      path('M0,40 C-50,30 -46,-20 0,-40 C46,-20 50,30 0,40Z', { fill: '#ffd3c9' }),
      line('M0,34 V-30 M-8,32 L-24,-16 M8,32 L24,-16', '#fff', 6),
    ),
  );

/**
 * The foot is at 0, 0 and the branches grow upwards into negative y, the highest to -80. They are
 * strokes of one line and not filled shapes, so one colour and one width hold for the whole coral.
 */
const coral = (x: number, y: number, size: number, color: string) =>
  at(
    x,
    y,
    size,
    0,
    line(
      'M0,0 V-60 M0,-20 Q-26,-26 -28,-62 M0,-30 Q28,-36 26,-80 M-26,-40 Q-42,-44 -44,-60 M24,-54 Q42,-58 42,-72',
      color,
      15,
    ),
  );
/**
 * The water fills the full height, not just the part above the ground, because the edge of the
 * floor dips almost 10 below the ground on the right and water has to show there. In the shafts of
 * light, from is the upper left corner but to is the lower right one: 0.1 and 0.34 give a shaft
 * from 0.1 to 0.22 of the width at the top and from 0.12 to 0.34 at the ground. So they widen
 * downwards while they fade. The bubbles come last and float in front of the corals.
 */
export const seabed: Backdrop = (width, height, ground) =>
  band(width, 0, height, '#c4f1fb', '#a3dcf5', '#8fc6f0') +
  each(
    [
      [0.1, 0.34],
      [0.42, 0.6],
      [0.72, 1.02],
    ],
    ([from, to]) =>
      path(`M${width * from},0 H${width * (from + 0.12)} L${width * to},${ground} H${width * (to - 0.22)}Z`, {
        fill: down('#fff/.55', '#fff/0'),
      }),
  ) +
  path(
    `M0,${ground} V${ground - 120} Q${width * 0.16},${ground - 190} ${width * 0.34},${ground - 80} T${width * 0.7},${ground - 60} T${width},${ground - 130} V${ground}Z`,
    { fill: down('#a2d0f2', '#9bd9e8') },
  ) +
  each(
    [
      [0.08, 1, '#f9b9cf'],
      [0.27, 0.7, '#cdbdf6'],
      [0.78, 0.8, '#ffd0ae'],
      [0.94, 1.1, '#f9b9cf'],
    ],
    ([x, size, color]) => coral(width * x, ground + 6, size, color),
  ) +
  path(`M0,${ground} Q${width * 0.3},${ground - 22} ${width * 0.55},${ground} T${width},${ground - 6} V${height} H0Z`, {
    fill: down('#fdf3d9', '#f0e3c6', '#d8d2d2'),
  }) +
  scattered(3, 30, [width, ground + 26, height - 12], (x, y, size) =>
    oval(x, y, 6 * size, 2.6 * size, { fill: '#d9c39a', 'fill-opacity': 0.6 }),
  ) +
  scattered(9, 18, [width, 20, ground - 40], (x, y, size) =>
    disc(x, y, 9 * size, {
      fill: '#fff',
      'fill-opacity': 0.25,
      stroke: '#fff',
      'stroke-width': 2,
      opacity: 0.8,
    }),
  );

/**
 * Stands on 0, 0 and is 142 high at size 1. The value called top is the height of a tier's lower
 * edge, and its tip is 56 above that: the first tier goes from -20 to -76 and the second from -54
 * to -110, so they overlap by 22. The snow starts halfway up, where the straight sides are half as
 * far apart: for a half of 46 it reaches from -23 to 23. The minus signs stand in the path itself,
 * so half has to be positive.
 */
const pine = (x: number, y: number, size: number) =>
  at(
    x,
    y,
    size,
    0,
    box(-7, -20, 14, 22, 3, { fill: '#c9a58c' }),
    each(
      [
        [-20, 46],
        [-54, 37],
        [-86, 27],
      ],
      ([top, half]) =>
        path(`M${-half},${top} Q0,${top + 14} ${half},${top} L0,${top - 56}Z`, { fill: down('#c9efe4', '#9fd8cf') }) +
        path(
          `M${-half * 0.5},${top - 28} L0,${top - 56} L${half * 0.5},${top - 28} q-${half * 0.25},10 -${half * 0.5},0 q-${half * 0.25},10 -${half * 0.5},0Z`,
          { fill: '#fff' },
        ),
    ),
  );
/** The hills extend below the ground, whose edge curves down. */
export const snow: Backdrop = (width, height, ground) =>
  filled(width, ground + 30, down('#b9c8ff', '#d8dcff', '#fbe9f6')) +
  path(
    `M0,${ground * 0.3} Q${width * 0.3},${ground * 0.1} ${width * 0.6},${ground * 0.28} T${width},${ground * 0.16}`,
    contour('#c7ffe9', 46, { opacity: 0.4 }),
  ) +
  hills(width, ground + 20, 130, [0.25, 230], [0.5, 110], 150, '#ffffff', '#e3e6ff') +
  each(
    [
      [0.06, 1.1],
      [0.2, 0.8],
      [0.84, 0.85],
      [0.96, 1.2],
    ],
    ([x, size]) => pine(width * x, ground + 4, size),
  ) +
  path(
    `M0,${ground} Q${width * 0.3},${ground - 26} ${width * 0.6},${ground - 2} T${width},${ground - 12} V${height} H0Z`,
    { fill: down('#ffffff', '#eef1ff', '#d9e1ff') },
  ) +
  scattered(13, 14, [width, ground + 40, height - 20], (x, y, size) =>
    line(`M${x - 26 * size},${y} q${26 * size},-9 ${52 * size},0`, '#c7d2fb', 4),
  ) +
  scattered(17, 40, [width, 0, ground + 60], (x, y, size) =>
    disc(x, y, 4 * size, { fill: '#fff', 'fill-opacity': 0.9 }),
  );

/**
 * The moon is a crescent between two arcs with the same ends: the long way round with radius 44,
 * and back with radius 36. The ends are about 70.7 apart, so the inner radius must stay above
 * 35.4, or SVG would enlarge it and change the crescent. The castle comes before the hills, so
 * that they can cover its foot. The moon pond is painted on top of this picture, so changes here
 * show there too.
 */
export const night: Backdrop = (width, height, ground) =>
  band(width, 0, ground, '#7f7fd6', '#a99be6', '#dcb9ec', '#ffd7e4') +
  disc(width * 0.78, ground * 0.24, 120, { fill: round(['#fff6d2/.8', '#fff6d2/0']) }) +
  path(`M${width * 0.78 + 10},${ground * 0.24 - 44} a44,44 0 1 0 34,62 a36,36 0 0 1 -34,-62Z`, { fill: '#fff3bd' }) +
  scattered(11, 26, [width, 10, ground * 0.75], (x, y, size) => star4(x, y, 20 * size, '#fff', 0.85)) +
  castle(width * 0.24, ground - 30, 190, tones.lilac, 0.6) +
  hills(width, ground, 70, [0.3, 130], [0.6, 50], 90, '#b4b1ea', '#a5b4e0') +
  band(width, ground, height, '#a9c6e6', '#8fb0dd') +
  scattered(29, 26, [width, ground + 24, height - 20], (x, y) => grass(x, y, '#7f9fd2')) +
  scattered(31, 14, [width, ground - 60, height - 60], (x, y, size) =>
    disc(x, y, 12 * size, { fill: round(['#fffbc0', '#fff3a0/.5', '#fff3a0/0']) }),
  );

/**
 * Size changes the thickness and not the height, which is why this computes its coordinates
 * instead of scaling with at: the trunk has to run from above the upper edge of the picture, at
 * -10, down to 14 below the given ground. The opacity is set on the group, so the lines of the
 * bark fade together with the wood under them.
 */
const trunk = (x: number, ground: number, size: number, opacity: number) =>
  group(
    { opacity },
    path(
      `M${x - 30 * size},${ground + 14} Q${x - 18 * size},${ground - 90} ${x - 22 * size},-10 H${x + 22 * size} Q${x + 18 * size},${ground - 90} ${x + 34 * size},${ground + 14} Q${x},${ground} ${x - 30 * size},${ground + 14}Z`,
      { fill: down('#e9c9a8', '#dcb592', '#cfa280') },
    ),
    line(`M${x - 8 * size},60 V${ground - 70} M${x + 9 * size},140 V${ground - 40}`, '#c2916f', 4, {
      'stroke-opacity': 0.5,
    }),
  );
/**
 * Depth comes from the order and the opacity: pale thin trunks, bushes, two thick trunks at the
 * sides, and leaves along the upper edge. The lawn is painted after the thick trunks and hides
 * their feet, which reach 44 below the ground. The bushes divide by one less than their number, so
 * the first stands at 0 and the last at the full width. In the last group the size picks the
 * shape: above 0.9, the middle of its range, it is a flower of fixed size, otherwise grass.
 */
export const forest: Backdrop = (width, height, ground) =>
  band(width, 0, ground, '#cdeede', '#e6f8da', '#fff9df') +
  sunGlow(width * 0.5, ground * 0.5, 230) +
  each(
    [
      [0.22, 0.6],
      [0.42, 0.5],
      [0.64, 0.55],
      [0.8, 0.6],
    ],
    ([x, size]) => trunk(width * x, ground - 20, size, 0.35),
  ) +
  times(6, (i) => bush((i / 5) * width, ground - 10, 70 + (i % 2) * 20, ['#cdf0cf', '#aadfb4'])) +
  each(
    [
      [0.02, 1.4],
      [0.97, 1.5],
    ],
    ([x, size]) => trunk(width * x, ground + 30, size, 1),
  ) +
  times(7, (i) => bush((i / 6) * width, -6, 74 + (i % 3) * 22, ['#a9e0b2', '#8fd4a4'])) +
  path(`M0,${ground} Q${width * 0.5},${ground - 22} ${width},${ground} V${height} H0Z`, {
    fill: down('#c5ebb4', '#a2dba4'),
  }) +
  path(
    `M${width * 0.42},${ground - 10} C${width * 0.6},${ground + 140} ${width * 0.2},${ground + 260} ${width * 0.36},${height} H${width * 0.8} C${width * 0.6},${ground + 240} ${width * 0.8},${ground + 120} ${width * 0.55},${ground - 10}Z`,
    { fill: '#fbe9c2', opacity: 0.75 },
  ) +
  scattered(41, 18, [width, ground + 24, height - 16], (x, y, size) =>
    size > 0.9 ? flower(x, y, 20) : grass(x, y, '#7cc98d'),
  );

/**
 * The front is 178 wide with x at its left side, so x + 89 is the middle, where the tip of the
 * roof is and where the sign goes. The sign is a function of its place, so a caller can choose its
 * shape without knowing these measures. The roof juts out by 6 on both sides, and the awning has
 * six strips of 32 from x - 6 to x + 186. A change of the width has to be made in the roof, the
 * strips and the middle as well.
 */
const shop = (x: number, ground: number, name: ThemeName, sign: (x: number, y: number) => string) => {
  const { cloth, wall, trim } = themes[name];
  return (
    box(x, ground - 300, 178, 302, 10, { fill: pale(wall), stroke: wall.deep, 'stroke-width': 3 }) +
    path(`M${x - 6},${ground - 300} L${x + 89},${ground - 372} L${x + 184},${ground - 300}Z`, {
      fill: pale(cloth),
      stroke: wall.deep,
      'stroke-width': 3,
    }) +
    each([24, 104], (dx) =>
      box(x + dx, ground - 274, 50, 58, 25, { fill: down('#cfeaff', '#fff5f9'), stroke: '#fff', 'stroke-width': 7 }),
    ) +
    box(x + 16, ground - 140, 76, 100, 10, { fill: down('#cfeaff', '#fff5f9'), stroke: '#fff', 'stroke-width': 7 }) +
    path(`M${x + 110},${ground} v-110 q26,-36 52,0 v110Z`, {
      fill: pale(trim),
      stroke: '#fff',
      'stroke-width': 6,
    }) +
    times(6, (i) =>
      path(`M${x - 6 + i * 32},${ground - 196} h32 v34 q-16,18 -32,0Z`, {
        fill: i % 2 ? '#fff' : cloth.light,
        stroke: wall.deep,
        'stroke-width': 2,
      }),
    ) +
    sign(x + 89, ground - 324)
  );
};
/**
 * The outer shops are cut by 14 on both sides, and the middle one is centred by half its width of
 * 178. Paving stones of 86 x 48 lie in steps of 92 x 54, so the band below shows through as
 * joints. Odd rows move left by half a step, and the extra stone in a row fills the gap this
 * leaves: at a width of 460, five stones would end at 411, while the sixth reaches 503. The sum of
 * column and row makes the darker stones run diagonally.
 */
export const street: Backdrop = (width, height, ground) =>
  band(width, 0, ground, '#b9dbff', '#e3efff', '#fff0f4') +
  cloud(width * 0.3, ground * 0.1, 66) +
  group(
    { opacity: 0.9 },
    shop(-14, ground, 'candy', (x, y) => heart(x, y, 34, { fill: '#fff' })),
    shop(width / 2 - 89, ground, 'meadow', (x, y) => flower(x, y, 38)),
    shop(width - 164, ground, 'moon', (x, y) => star4(x, y, 40)),
  ) +
  pennants(0, ground - 380, width, ground - 380, 12) +
  band(width, ground, height, '#f6e9f7', '#e6d7f0') +
  times(Math.ceil((height - ground) / 54), (row) =>
    times(Math.ceil(width / 92) + 1, (i) =>
      box(i * 92 - (row % 2) * 46 + 3, ground + 8 + row * 54, 86, 48, 16, {
        fill: (i + row) % 3 ? '#fbf3fb' : '#f3e4f4',
      }),
    ),
  );

/** The lines between the planks of a floor. */
const planks = (width: number, height: number, ground: number, color: string, opacity: number) =>
  times(9, (i) =>
    line(`M${width / 2 + (i - 4) * 70},${ground} L${width / 2 + (i - 4) * 130},${height}`, color, 2.5, {
      'stroke-opacity': opacity,
    }),
  );

/**
 * The curtain is drawn for the left edge and handed to onBothSides with the width. The floor is
 * painted after the curtains and the beams of light, so it cuts them off at the ground although
 * they reach below it.
 */
export const theatre: Backdrop = (width, height, ground) => {
  // Five folds side by side, starting at -4 so that the outer stroke falls outside the picture.
  // They are 22 apart at the top and 17 at the foot, equal to their widths there, so neighbours
  // touch.
  const drape = times(5, (i) => {
    const top = i * 22 - 4;
    // The control points for the waist are just 15 apart, which pulls the curtain towards the edge
    // in its lower half. For the last fold the left side starts at 84, bends towards 56 and ends
    // at 64.
    const waist = i * 15 - 4;
    return path(
      `M${top},0 C${top - 5},${ground * 0.4} ${waist},${ground * 0.7} ${i * 17 - 4},${ground + 20} h17 C${waist + 19},${ground * 0.7} ${top + 26},${ground * 0.4} ${top + 22},0Z`,
      { fill: down('#ffa3c2', '#ff8ab2', '#f47aa6'), stroke: '#e26695', 'stroke-width': 1.5 },
    );
  });
  // The valance follows the curtains to cover their upper ends. Its six swags have seven gold
  // knobs, because both outer edges get one as well as the seams between. The beams are 32 wide at
  // the top and 220 at the bottom, around the middles given by from and to. The pool of light lies
  // over the planks, and the bright strip comes last to cover the line where wall and floor meet.
  return (
    band(width, 0, ground, '#b8a5ee', '#d6c5f7', '#f5dff6') +
    scattered(23, 20, [width, 70, ground - 40], (x, y, size) => star4(x, y, 22 * size, '#fff', 0.7)) +
    each(
      [
        [0.3, 0.18],
        [0.7, 0.82],
      ],
      ([from, to]) =>
        path(`M${width * from - 16},0 h32 L${width * to + 110},${ground + 60} h-220Z`, {
          fill: down('#fff4fc/.75', '#ffe6f6/0'),
        }),
    ) +
    onBothSides(drape, width) +
    times(6, (i) =>
      path(`M${(i * width) / 6},0 h${width / 6} v34 q-${width / 12},52 -${width / 6},0Z`, {
        fill: down('#ff8ab2', '#ffb0cb'),
        stroke: '#e26695',
        'stroke-width': 2,
      }),
    ) +
    times(7, (i) => disc((i * width) / 6, 38, 8, { fill: tones.gold.main, stroke: '#fff', 'stroke-width': 3 })) +
    band(width, ground, height, '#f9dcbd', '#efc7a2') +
    planks(width, height, ground, '#d9a47c', 0.6) +
    oval(width / 2, ground + 190, width * 0.44, 130, { fill: round(['#fffbe6/.9', '#fffbe6/0']) }) +
    box(0, ground - 4, width, 14, 0, { fill: down('#fff', '#f4d7b6') })
  );
};

/** A tiled wall with a window, for kitchens and bathrooms. */
export const tiled =
  (name: ThemeName): Backdrop =>
  (width, height, ground) => {
    const { wall, cloth, wood } = themes[name];
    // The step from tile to tile. A tile is 4 smaller, which leaves the joints.
    const size = 62;
    // White lies below the tinted box because that box is translucent. The tiles are laid upwards
    // from the top of the wooden ledge at ground - 30, so cut tiles end up at the upper edge of
    // the picture: with a ground of 400, seven rows reach up to -64. The extra column makes up for
    // the start at -8. One tile in seven is coloured, where i * 3 + row * 5 is divisible by 7:
    // columns 0 and 7 in row 0, column 3 in row 1, column 6 in row 2. The squares of the floor
    // alternate, and the empty string leaves the pale floor visible.
    return (
      filled(width, ground, '#ffffff') +
      box(0, 0, width, ground, 0, { fill: wall.deep, opacity: 0.65 }) +
      times(Math.ceil(ground / size), (row) =>
        times(Math.ceil(width / size) + 1, (i) =>
          box(i * size - 8, ground - 30 - (row + 1) * size, size - 4, size - 4, 8, {
            fill: (i * 3 + row * 5) % 7 ? down('#ffffff', wall.light) : down(wall.main, cloth.light),
          }),
        ),
      ) +
      archedWindow(width * 0.5, ground * 0.34, 150) +
      box(0, ground - 30, width, 34, 0, { fill: pale(wood), stroke: wood.deep, 'stroke-width': 2 }) +
      box(0, ground + 4, width, height - ground, 0, { fill: pale(wall) }) +
      times(Math.ceil((height - ground) / 76), (row) =>
        times(Math.ceil(width / 76) + 1, (i) =>
          (i + row) % 2 ? box(i * 76 - 10, ground + 4 + row * 76, 76, 76, 0, { fill: wall.deep, opacity: 0.4 }) : '',
        ),
      )
    );
  };

/** On the clouds, with a rainbow. */
export const heaven: Backdrop = (width, height, ground) =>
  band(width, 0, height, '#a9c6ff', '#cfd6ff', '#f3dcfa', '#ffe9f1') +
  each(['#ffc2d4', '#ffe2a8', '#c8f2d2', '#c3daff', '#dccbff'], (color, i) => {
    // The feet of a stripe are 20 further in than those of the stripe before it, and its top is 20
    // lower.
    const left = 20 + 20 * i;
    // The horizontal radius is half the distance between the feet, so the arc is exactly half an
    // ellipse. At a width of 600 the first stripe goes from 20 to 580 with radius 280, the last
    // from 100 to 500 with radius 200. The width has to be more than 200 for the last radius to
    // stay positive.
    const d = `M${left},${ground} A${width / 2 - left},${ground * 0.8 - 20 * i} 0 0 1 ${width - left},${ground}`;
    // The stroke is 1 wider than the step of 20, so no sky shows between the stripes.
    return path(d, contour(color, 21, { opacity: 0.7 }));
  }) +
  scattered(37, 16, [width, 10, ground], (x, y, size) => star4(x, y, 22 * size, '#fff', 0.9)) +
  box(0, ground + 10, width, height - ground, 0, { fill: down('#ffffff', '#f7f3ff', '#e9e6ff') }) +
  times(5, (i) => cloud((i / 4) * width, ground + (i % 2) * 16, 110, 1)) +
  scattered(43, 12, [width, ground + 90, height - 30], (x, y, size) =>
    line(`M${x - 40 * size},${y} q${20 * size},-18 ${40 * size},-4 q${20 * size},-12 ${40 * size},6`, '#cfc9f6', 5, {
      'stroke-opacity': 0.8,
    }),
  );

/**
 * The foot is at 0, 0 and the tip at -92, so a turn tilts the crystal on its foot. The cave sets
 * the foot 14 below the ground and paints its floor afterwards, which hides the slanted lower
 * edge.
 */
const crystal = (x: number, y: number, size: number, turn: number, color: string) =>
  at(
    x,
    y,
    size,
    turn,
    path('M-16,0 L-20,-60 L0,-92 L20,-60 L16,0Z', { fill: down('#fff', color), stroke: '#fff', 'stroke-width': 3 }),
    line('M0,-88 V-4', '#fff', 3, { 'stroke-opacity': 0.7 }),
  );
/** A cave full of crystals. */
export const cave: Backdrop = (width, height, ground) =>
  band(width, 0, height, '#a99ae0', '#c3b4ec', '#dccbf4') +
  oval(width / 2, ground * 0.55, width * 0.5, ground * 0.6, { fill: round(['#fff3df', '#ffe6f0/.7', '#ffe6f0/0']) }) +
  path(
    `M0,0 H${width} V${ground + 40} Q${width * 0.86},${ground - 60} ${width * 0.88},${ground * 0.5} Q${width * 0.8},${ground * 0.14} ${width * 0.5},${ground * 0.12} Q${width * 0.2},${ground * 0.14} ${width * 0.12},${ground * 0.5} Q${width * 0.14},${ground - 60} 0,${ground + 40}Z`,
    { fill: down('#9f8fd8', '#b09fe2') },
  ) +
  times(6, (i) =>
    path(`M${width * (0.2 + i * 0.11)},${ground * 0.1} h34 l-17,${50 + (i % 3) * 22}Z`, {
      fill: down('#9f8fd8', '#c0b0ec'),
    }),
  ) +
  each(
    [
      [0.08, 1, -14, '#9fe4f2'],
      [0.17, 0.7, 12, '#f7b6dc'],
      [0.86, 0.8, -10, '#ffdf9a'],
      [0.94, 1.1, 12, '#9fe4f2'],
    ],
    ([x, size, turn, color]) => crystal(width * x, ground + 14, size, turn, color),
  ) +
  path(`M0,${ground} Q${width * 0.4},${ground - 20} ${width},${ground} V${height} H0Z`, {
    fill: down('#e9dcf7', '#d2c2ee'),
  }) +
  scattered(47, 22, [width, ground + 24, height - 16], (x, y, size) =>
    oval(x, y, 16 * size, 6 * size, { fill: '#bda9e2', 'fill-opacity': 0.5 }),
  );

/** A hall with arches, banners and a carpet. */
export const castleHall =
  (name: ThemeName): Backdrop =>
  (width, height, ground) => {
    const { wall, cloth, trim } = themes[name];
    // The windows stand at 0, half and the full width, so the outer two are cut in half by the
    // edges, and the pillars with their banners fit between them. The carpet widens from 0.28 to
    // 0.8 of the width to look as if it came towards the viewer. Its trimmings have to spread with
    // it: they are 0.02 of the width inside its edge at the back and 0.05 at the front.
    return (
      band(width, 0, ground, wall.main, wall.light) +
      times(3, (i) => archedWindow(width * (i * 0.5), ground * 0.42, 150)) +
      each(
        [0.25, 0.75],
        (x) =>
          box(width * x - 26, 0, 52, ground, 0, {
            fill: down('#fff', wall.main),
            stroke: wall.deep,
            'stroke-width': 2,
          }) +
          box(width * x - 38, ground - 34, 76, 36, 8, { fill: down('#fff', wall.deep) }) +
          path(`M${width * x - 30},60 h60 v130 l-30,-26 l-30,26Z`, {
            fill: pale(cloth),
            stroke: '#fff',
            'stroke-width': 5,
          }) +
          heart(width * x, 110, 32, { fill: trim.light }),
      ) +
      band(width, ground, height, wall.light, wall.deep) +
      path(`M${width * 0.36},${ground} H${width * 0.64} L${width * 0.9},${height} H${width * 0.1}Z`, {
        fill: pale(cloth),
        opacity: 0.55,
      }) +
      line(
        `M${width * 0.38},${ground} L${width * 0.15},${height} M${width * 0.62},${ground} L${width * 0.85},${height}`,
        trim.light,
        6,
        { 'stroke-opacity': 0.9 },
      )
    );
  };

/** A classroom. The topic of the lesson is drawn in chalk on its board, around 0, 0 in a box of 340 x 170. */
export const lesson =
  (name: ThemeName, chalk: string): Backdrop =>
  (width, height, ground) => {
    const { wall, wood } = themes[name];
    // The green board lies 16 inside its frame on all sides, and its middle is at ground - 197,
    // where the chalk drawing gets its 0, 0. A drawing of 340 x 170 keeps 14 free at the sides and
    // 12 above and below. If the board moves, that middle has to move too. The pieces of chalk lie
    // on the lower bar of the frame, between ground - 92 and ground - 84. The skirting comes last
    // and covers the upper ends of the planks.
    return (
      band(width, 0, ground, wall.light, wall.main) +
      stripes(76, ground, { fill: '#fff', opacity: 0.4 }, width) +
      pennants(0, 14, width, 14, 11) +
      box(width / 2 - 200, ground - 310, 400, 226, 20, {
        fill: pale(wood),
        ...edged(wood, 3),
      }) +
      box(width / 2 - 184, ground - 294, 368, 194, 10, { fill: down('#6fc0a6', '#58aa96') }) +
      moved(width / 2, ground - 197, chalk) +
      box(width / 2 - 120, ground - 92, 50, 8, 4, { fill: '#fff' }) +
      box(width / 2 - 60, ground - 92, 30, 8, 4, { fill: tones.pink.main }) +
      band(width, ground, height, wood.light, wood.main) +
      planks(width, height, ground, wood.deep, 0.5) +
      box(0, ground - 24, width, 26, 0, { fill: down('#ffffff', wall.main), stroke: wall.deep, 'stroke-width': 1 })
    );
  };

/**
 * The three heads have their own list of places, which must match the ends of the stems: the
 * middle stem ends at -110, inside a head from -134 to -100. From x the plant takes up 20 to the
 * left and 40 to the right.
 */
const reeds = (x: number, y: number) =>
  line(`M${x},${y} q-4,-60 -14,-90 M${x + 8},${y} V${y - 110} M${x + 16},${y} q6,-50 18,-76`, '#8fd0a4', 6) +
  each(
    [
      [-14, -96],
      [8, -116],
      [34, -84],
    ],
    ([dx, dy]) => box(x + dx - 6, y + dy - 18, 12, 34, 6, { fill: '#d9a97e' }),
  );
/**
 * The shape runs 20 beyond the sides and the bottom, so its stroke shows just as the shore. The
 * shore sinks to about ground + 42 at its lowest, and the ripples begin at ground + 50 to stay in
 * the water. Fill and shore are parameters because the pond needs them by day and by night.
 */
const water = (width: number, height: number, ground: number, fill: string, shore: string) =>
  path(
    `M-20,${ground + 40} Q${width * 0.3},${ground - 4} ${width * 0.6},${ground + 26} T${width + 20},${ground + 30} V${height + 20} H-20Z`,
    { fill, stroke: shore, 'stroke-width': 9 },
  ) +
  scattered(53, 16, [width, ground + 50, height - 20], (x, y, size) =>
    line(`M${x - 30 * size},${y} q${15 * size},-8 ${30 * size},0 t${30 * size},0`, '#ffffff', 4, {
      'stroke-opacity': 0.65,
    }),
  );
/** Most of it is water. */
export const pond: Backdrop = (width, height, ground) =>
  outdoors(width, height, ground) +
  water(width, height, ground, down('#c3eef5', '#a5def2', '#93cdee'), '#f6fff4') +
  reeds(30, ground + 60) +
  reeds(width - 60, ground + 56);
/**
 * The night has to come first, since the water covers most of its meadow. What lies above the
 * shore stays visible.
 */
export const moonPond: Backdrop = (width, height, ground) =>
  night(width, height, ground) +
  water(width, height, ground, down('#a9b8ee', '#8ea3e4', '#7f93da'), '#d9dcff') +
  reeds(width - 60, ground + 56);

/**
 * Drawn around the middle of its foot. The wall has six strips of 30, from -90 to 90, and the roof
 * six of 36, from -108 to 108, so the roof juts out by 18 on both sides. At the fair the middle is
 * 66 from the edge, so the outer part of the tent is cut off.
 */
const tent = (x: number, ground: number, name: ThemeName) => {
  const { cloth } = themes[name];
  // The roof follows the wall because it covers the upper 4 of it, and the entrance comes last to
  // lie over the stripes. Both use the same parity, so white strips of the roof are above white
  // strips of the wall.
  return moved(
    x,
    ground,
    times(6, (i) => box(-90 + i * 30, -120, 30, 120, 0, { fill: i % 2 ? '#fff' : cloth.light })),
    times(6, (i) => path(`M0,-214 L${-108 + i * 36},-116 q18,16 36,0Z`, { fill: i % 2 ? '#fff' : cloth.main })),
    line('M0,-214 V-244', '#fff', 6),
    path('M0,-244 l34,12 l-34,12Z', { fill: cloth.main }),
    path('M-24,0 V-52 C-24,-92 24,-92 24,-52 V0Z', { fill: down(cloth.main, cloth.light) }),
  );
};
/** Tents and a big wheel. */
export const fair: Backdrop = (width, height, ground) =>
  band(width, 0, ground, '#b3d4ff', '#dfe9ff', '#fff0f1') +
  cloud(width * 0.2, ground * 0.18, 70) +
  group(
    { opacity: 0.75 },
    moved(
      width * 0.5,
      ground - 200,
      line('M0,0 L-80,210 M0,0 L80,210', '#ffffff', 12),
      ring(0, 0, 150, '#ffffff', 12),
      around(0, 0, 8, line('M0,0 V-150', '#ffffff', 5)),
      inCircle(8, (i) =>
        disc(0, -150, 21, {
          fill: [tones.pink, tones.gold, tones.mint, tones.sky][i % 4]!.light,
          stroke: '#fff',
          'stroke-width': 5,
        }),
      ),
    ),
  ) +
  group({ opacity: 0.85 }, tent(66, ground + 6, 'candy'), tent(width - 66, ground + 6, 'moon')) +
  pennants(0, 20, width, 20, 11) +
  band(width, ground, height, '#c9edc0', '#a5dfb0') +
  path(`M${width * 0.3},${ground} H${width * 0.7} L${width * 1.05},${height} H${-width * 0.05}Z`, {
    fill: '#fbeccb',
    opacity: 0.8,
  });

/** Hills of cream with sweets on them. */
export const candyHills: Backdrop = (width, height, ground) => {
  // A lollipop with the foot of its stick at 0, 0. The disc reaches down to -106 and is drawn
  // after the stick, so it covers the upper 14 of it.
  const sweet = (x: number, y: number, size: number, color: string) =>
    at(
      x,
      y,
      size,
      0,
      line('M0,0 V-120', '#ffffff', 10),
      disc(0, -146, 40, { fill: color, stroke: '#fff', 'stroke-width': 6 }),
      line('M0,-146 q16,-14 20,4 q-2,22 -24,16 q-24,-12 -14,-36 q16,-20 38,-10', '#fff', 7, { 'stroke-opacity': 0.9 }),
    );
  // The sweets follow the hills they stand on. The edge of the cream has nine scallops of 64 from
  // -10, which end at 566, so a wider picture needs more of them. The sprinkles get turn and
  // colour from their x instead of further rolls: 7 degrees for one unit makes close neighbours
  // lie differently, and the whole part of x modulo 4 picks one of four colours, which needs an x
  // of at least 0.
  return (
    band(width, 0, ground, '#cfd8ff', '#f0dcff', '#ffe9f2') +
    sunGlow(width * 0.5, ground * 0.4, 210) +
    cloud(width * 0.22, ground * 0.2, 74) +
    cloud(width * 0.82, ground * 0.32, 58) +
    hills(width, ground, 110, [0.25, 220], [0.5, 90], 150, '#ffe6f1', '#ffd0e3') +
    sweet(width * 0.12, ground - 60, 0.9, '#ffc2d8') +
    sweet(width * 0.32, ground - 70, 0.6, '#ffe6a6') +
    sweet(width * 0.74, ground - 50, 0.7, '#c9f0dd') +
    sweet(width * 0.92, ground - 50, 1, '#d6caff') +
    path(`M-10,${ground + 4} ${times(9, () => 'q32,-34 64,0 ')} V${height} H-10Z`, {
      fill: down('#fff6fa', '#ffe3ee', '#ffd5e6'),
    }) +
    scattered(61, 60, [width, ground + 30, height - 10], (x, y, size) =>
      at(
        x,
        y,
        size,
        x * 7,
        box(-9, -3, 18, 6, 3, { fill: ['#ffb0cb', '#ffdf94', '#b5ecd4', '#bcd3ff'][Math.floor(x) % 4] }),
      ),
    )
  );
};

/** The school with its yard. */
export const schoolyard: Backdrop = (width, height, ground) =>
  filled(width, ground + 12, down('#b6d9ff', '#deeeff', '#fff3ee')) +
  cloud(width * 0.14, ground * 0.16, 56) +
  cloud(width * 0.88, ground * 0.24, 64) +
  group(
    { opacity: 0.9 },
    box(40, ground - 190, width - 80, 192, 12, {
      fill: down('#fff6e8', '#ffe5cb'),
      stroke: '#f0c79f',
      'stroke-width': 3,
    }),
    path(`M22,${ground - 186} L70,${ground - 244} H${width - 70} L${width - 22},${ground - 186}Z`, {
      fill: down('#ffb3c4', '#ff93ac'),
    }),
    box(width / 2 - 70, ground - 300, 140, 302, 10, {
      fill: down('#fffaf0', '#ffecd6'),
      stroke: '#f0c79f',
      'stroke-width': 3,
    }),
    path(`M${width / 2 - 88},${ground - 296} L${width / 2},${ground - 376} L${width / 2 + 88},${ground - 296}Z`, {
      fill: down('#ffb3c4', '#ff93ac'),
    }),
    disc(width / 2, ground - 238, 34, { fill: '#fff', stroke: tones.gold.main, 'stroke-width': 7 }),
    line(`M${width / 2},${ground - 238} v-20 M${width / 2},${ground - 238} l14,8`, '#8a6b9e', 5),
    path(`M${width / 2 - 38},${ground} v-86 a38,40 0 0 1 76,0 v86Z`, {
      fill: down('#bfe0ff', '#e2f2ff'),
      stroke: '#fff',
      'stroke-width': 7,
    }),
    each([80, 150, width - 196, width - 126], (x) =>
      box(x, ground - 146, 46, 66, 20, { fill: down('#bfe0ff', '#e2f2ff'), stroke: '#fff', 'stroke-width': 6 }),
    ),
  ) +
  times(5, (i) => bush((i / 4) * width, ground + 6, 44)) +
  box(0, ground + 10, width, height - ground, 0, { fill: down('#bfe9bb', '#9bdcae') }) +
  oval(width / 2, ground + 290, width * 0.62, 170, { fill: '#fde9d2', 'fill-opacity': 0.8 }) +
  oval(width / 2, ground + 290, width * 0.5, 128, contour('#fff', 6, { opacity: 0.9 }));

/** Hedges of roses around a lawn. */
export const roseGarden: Backdrop = (width, height, ground) =>
  band(width, 0, ground, '#c3d5ff', '#e9e0ff', '#ffeaf0') +
  sunGlow(width * 0.3, ground * 0.3, 180) +
  castle(width * 0.72, ground - 40, 230, tones.pink, 0.65) +
  times(6, (i) => bush((i / 5) * width, ground - 22, 86 + (i % 2) * 16, ['#bdeac4', '#95d8a8'])) +
  scattered(67, 34, [width, ground - 100, ground - 6], (x, y, size) =>
    at(
      x,
      y,
      size,
      x,
      around(0, 0, 5, oval(0, -7, 6, 8, { fill: ['#ffb3c9', '#fff0f5', '#ffd9a8'][Math.floor(x) % 3] })),
      disc(0, 0, 5, { fill: '#ffe08a' }),
    ),
  ) +
  band(width, ground, height, '#c6ecc0', '#a3dfb2') +
  times(4, (i) =>
    path(`M${-40 + i * 180},${ground} h90 L${-190 + i * 250},${height} h-125Z`, { fill: '#fff', opacity: 0.2 }),
  );
