/** The tree of fate. It stands at 0, 0 with a ball of light in its branches; code shows it a little flattened. */
import { bow, edged, flower, rimmed, shaded, star } from '../../art/motifs';
import { contour, disc, down, each, moved, oval, path, round, times } from '../../art/svg';
import { tones } from '../../kit/theme/color';
import { TURN } from '../../models/shape/numbers';
import { animationOf } from '../keys';
import type { Puppet } from '../puppet';

const { gold, lilac, pink, rose } = tones;
/**
 * At 30 poses a second, `boneKeys` samples 4 * 30 + 1 = 121 poses, the last one at phase 1.
 */
const SECONDS = 4;

/** The ball, drawn taller so that it is round when the tree is flattened. */
const BALL = { y: -556, width: 170, height: 191 };

const bark = {
  fill: down('#f3d9f6', '#d6b1ea', '#b18bd6'),
  ...edged(lilac, 5),
};
const grain = contour('#fff', 5, { 'stroke-linecap': 'round', opacity: 0.55 });

/**
 * The roots reach down to y 196 and the bone `trunk` is at y -196, so the tree stands on 0. Change
 * both together.
 */
const trunk =
  path(
    'M-30,-200 C-34,-90 -40,20 -66,90 C-84,130 -140,138 -176,168 C-120,176 -92,160 -64,152 C-62,170 -70,186 -84,196 ' +
      'C-40,196 -22,170 0,160 C22,170 40,196 84,196 C70,186 62,170 64,152 C92,160 120,176 176,168 C140,138 84,130 66,90 ' +
      'C40,20 34,-90 30,-200Z',
    bark,
  ) +
  path('M-12,-140 C-14,-60 -18,30 -36,100 M14,-60 C14,10 22,60 34,104', grain) +
  moved(
    0,
    30,
    path('M0,26 C-30,4 -22,-24 0,-10 C22,-24 30,4 0,26Z', { fill: pink.light, stroke: rose.deep, 'stroke-width': 4 }),
  );

/** A branch that reaches around the ball; the other one is its mirror image. */
const bough =
  path(
    'M96,196 C30,166 -62,110 -78,-6 C-88,-82 -70,-150 -24,-206 C-46,-140 -46,-80 -34,-20 C-14,70 56,104 150,126 L150,196Z',
    bark,
  ) + path('M-56,-40 C-46,40 10,104 78,140', grain);

const LEAF = { light: '#fff2f8', main: '#ffd0e6', deep: '#ffa9d0', line: '#e27fb2' };
/** A cloud of blossoms. */
const blossoms = (seed: number) => {
  // Each puff is x, y and radius. Equal seeds must give equal strings, because `packPuppet` stores
  // equal drawings once: seeds 0, 1 and 2 make three pictures for nine clouds.
  const puffs: [number, number, number][] = [
    [-52, 14, 44],
    [50, 16, 42],
    [-24, -26, 48],
    [30, -28, 44],
    [0, 18, 54],
  ];
  // The rims come first, each 4 larger in radius than its puff. The puffs then cover them inside
  // the cloud, and only an outline around the whole cloud stays.
  const rim = { fill: LEAF.line, opacity: 0.75 };
  return (
    each(puffs, ([x, y, size]) => disc(x, y, size + 4, rim)) +
    each(puffs, ([x, y, size]) => disc(x, y, size, { fill: shaded(LEAF) })) +
    each(puffs, ([x, y, size]) => oval(x - 6, y - 12, size * 0.6, size * 0.5, { fill: '#fff', opacity: 0.35 })) +
    times(5, (i) => {
      // The flowers stand on an ellipse, and the seed shifts them along it. It also varies their
      // sizes from 30 to 43: flower 3 of seed 1 gets 30 + (21 + 3) % 14 = 40.
      const angle = (i / 5) * TURN + seed;
      const petal = i % 2 ? { ...pink, line: rose.deep } : undefined;
      return flower(Math.cos(angle) * 48, Math.sin(angle) * 32, 30 + ((i * 7 + seed * 3) % 14), i * 31, petal);
    })
  );
};

/**
 * The string starts at 0, 0, where the lamp's bone is, so a rotation swings the lamp from its top
 * like a pendulum.
 */
const lamp =
  path('M0,0 V46', { ...edged(gold, 3) }) +
  disc(0, 74, 46, { fill: round([`${gold.light}/.8`, `${gold.light}/0`]) }) +
  star(0, 72, 52, rimmed(gold, 7));

/** The fairy's world in the ball: a rosy evening with a little moon. */
const ball =
  oval(0, 0, BALL.width + 12, BALL.height + 13, { fill: gold.main, ...edged(gold, 4) }) +
  oval(0, 0, BALL.width, BALL.height, { fill: down('#8f7cf0', '#c99df6', '#ffc0e2', '#fff0da') }) +
  oval(0, 96, 128, 64, { fill: round(['#ffffff/.9', '#ffffff/.3', '#ffffff/0']) }) +
  oval(-84, -92, 30, 34, { fill: '#fff6d8' }) +
  oval(-72, -100, 26, 30, { fill: '#a48bf2' }) +
  each(
    [
      [70, -120, 16],
      [110, -46, 12],
      [-120, -10, 12],
      [20, -150, 10],
    ],
    ([x, y, size]) => star(x, y, size, { fill: '#fff6d8' }),
  );

/** The clouds of blossoms: where they grow, and how large. */
const CLOUDS = [
  [-196, -744, 1.12],
  [196, -744, 1.12],
  [-246, -612, 0.84],
  [246, -612, 0.84],
  [-104, -812, 1],
  [104, -812, 1],
  [0, -836, 0.92],
  [-166, -398, 0.5],
  [170, -388, 0.46],
];
const LAMPS = [
  [-226, -566],
  [230, -570],
];

/**
 * `opening` has to be the name of an animation below.
 */
export default {
  opening: 'idle2',
  // Later slots cover earlier ones: clouds 4, 5 and 6 are behind the wood and the ball, the others
  // in front. Slots pick clouds by their position in `CLOUDS`, so a new order there changes the
  // layers, and a tenth cloud would need its own slot.
  make: () => ({
    bones: [
      { name: 'trunk', y: -196 },
      { name: 'boughLeft', x: -130, y: -500 },
      { name: 'boughRight', x: 130, y: -500, scaleX: -1 },
      { name: 'ball', y: BALL.y },
      { name: 'knot', y: -338 },
      ...CLOUDS.map(([x, y, size], i) => ({ name: `cloud${i}`, x, y, scaleX: size, scaleY: size })),
      ...LAMPS.map(([x, y], i) => ({ name: `lamp${i}`, x, y })),
    ],
    slots: [
      ...[0, 1].map((i) => ({ name: `lamp${i}`, bone: `lamp${i}`, show: 'lamp' })),
      ...[4, 5, 6].map((i) => ({ name: `cloud${i}`, bone: `cloud${i}` })),
      { name: 'trunk', bone: 'trunk' },
      { name: 'boughLeft', bone: 'boughLeft', show: 'bough' },
      { name: 'boughRight', bone: 'boughRight', show: 'bough' },
      { name: 'ball', bone: 'ball' },
      { name: 'knot', bone: 'knot' },
      ...[2, 3, 0, 1, 7, 8].map((i) => ({ name: `cloud${i}`, bone: `cloud${i}` })),
    ],
    drawings: {
      trunk,
      bough,
      ball,
      lamp,
      // It hides where the branches leave the trunk.
      knot: bow(0, 0, 150, { ...pink, line: rose.line }),
      ...Object.fromEntries(CLOUDS.map((_, i) => [`cloud${i}`, blossoms(i % 3)])),
    },
    animations: [
      animationOf('idle2', SECONDS, (phase) => {
        // The wave makes one full turn per run, so phases 0 and 1 give the same pose and the loop
        // closes without a jump. A lag delays it: `lamp0` peaks at phase 0.25, `lamp1` at 0.55,
        // which is 2.2 seconds.
        const wave = (lag: number) => Math.sin((phase - lag) * TURN);
        // Bones without an entry, such as `trunk` and `ball`, get no keys and stay at rest. The
        // scale multiplies the bone's own: `cloud0` widens to 1.12 * 1.025 = 1.148 while it gets
        // lower.
        return {
          ...Object.fromEntries(
            CLOUDS.map((_, i) => [
              `cloud${i}`,
              {
                rotate: [2 * wave(i * 0.13)],
                scale: [1 + 0.025 * wave(i * 0.17), 1 - 0.02 * wave(i * 0.17)],
              },
            ]),
          ),
          lamp0: { rotate: [7 * wave(0)] },
          lamp1: { rotate: [7 * wave(0.3)] },
        };
      }),
    ],
  }),
} satisfies Puppet;
