/** The amber bird, round as a drop of resin. */
import { ANIMATION_DB_ID as clips } from '../../../../src/data/constants/resourceIds';
import type { Triple } from '../../../../src/tables/types';
import { ball, gem, tube } from '../../shape/forms';
import { degrees, TURN } from '../../shape/numbers';
import { ringOf } from '../../shape/ringOf';
import { Shape } from '../../shape/Shape';
import { v } from '../../shape/vectors';
import { act, type Keys, type Pose, type Rig, type Spot, together } from '../acting';
import { both, limb, lump, pressed, skeletonOf } from '../body';
import { near, patch, spots } from '../coat';
import { type Creature, skeletonWithFace } from '../creature';
import type { Face } from '../face';
import { floatsIn, hold, looks, stageClips } from '../moves';

/**
 * Describes the bird as one record: lumps and limbs hung on named bones, a coat that colours them
 * by position, extra shapes, and keyed motions. The same rig goes into the clips in motions and
 * into the stage set, so both move the same skeleton. In each clip flaps gives the steady beat of
 * the wings as a function of time, and the keys lay single gestures such as chirps over it. The
 * constants are evaluated from top to bottom, so bones and face must stand before rig, and rig
 * before the clips.
 */
const wings = both(
  pressed(limb('wing_L', [0.1, 0.165, -0.01], [0.175, 0.12, -0.02], 0.042, 0.036, 0.014), -0.015, 0.45),
  ...(
    [
      [0.225, 0.112, 0.02],
      [0.215, 0.08, 0.02],
      [0.192, 0.056, 0.019],
    ] as const
  ).map(([x, y, thick]) =>
    pressed(limb('wing_L', [0.15, 0.125, -0.02], [x, y, -0.03], 0.03, thick, 0.008), -0.02, 0.45),
  ),
);
/** A curl of feathers on its head. */
const crest = [
  limb('crest', [0, 0.3, 0.01], [0, 0.335, -0.02], 0.02, 0.014, 0.012),
  limb('crest', [0, 0.335, -0.02], [0, 0.352, -0.055], 0.014, 0.006, 0.012),
  limb('crest', [0.015, 0.3, 0], [0.03, 0.325, -0.03], 0.016, 0.006, 0.012),
  limb('crest', [-0.015, 0.3, 0], [-0.03, 0.325, -0.03], 0.016, 0.006, 0.012),
];
/** A fan of feathers, each with an eye in its tip. */
const FAN = [-62, -31, 0, 31, 62];
/**
 * Gives the point at a distance along a feather that leans by an angle from upright. The minus
 * before the sine sends positive angles to negative x, the way a turn about z carries an upright
 * lump, so the same angle can also turn the lump. For 0 and 0.2 the point is [0, 0.32, -0.16].
 */
const feather = (turn: number, far: number): Triple => [
  -Math.sin(degrees(turn)) * far,
  0.12 + Math.cos(degrees(turn)) * far,
  -0.12 - 0.2 * far,
];
const tail = FAN.map((turn) => lump('tail', feather(turn, 0.2), [0.033, 0.105, 0.013], 0.008, [-12, 0, turn]));
/**
 * These lumps are not in the body list; they only tell the coat where to paint. At 0.262 they sit
 * in the outer part of the feathers, which are centred at 0.2, and their depth of 0.05 against
 * 0.013 lets the colour reach through the feather.
 */
const eyes = FAN.map((turn) => lump('', feather(turn, 0.262), [0.019, 0.026, 0.05], 0, [-12, 0, turn]));

/**
 * Places are measured from the model's origin, not from the parent. The wing bone stands exactly
 * where the first wing limb begins, so the wing turns about its shoulder; move both together.
 */
const bones = skeletonOf({
  root: [null, 0, 0, 0],
  body: ['root', 0, 0.06, 0],
  head: ['body', 0, 0.17, 0],
  crest: ['head', 0, 0.3, 0],
  jaw: ['head', 0, 0.203, 0.1],
  wing_L: ['body', 0.1, 0.165, -0.01],
  tail: ['body', 0, 0.085, -0.08],
});
/**
 * Only eyes are given, since the beak does the work of a mouth and opens with the jaw bone.
 */
const face: Face = { eye: [0.066, 0.225, 0.031, 0.04] };
const rig: Rig = {
  skeleton: skeletonWithFace(bones, face),
  loose: { crest: 1, tail: 0.5 },
};

/**
 * Each half is tied to its own bone before joining, so turning the jaw moves the lower half alone.
 * The exponent keeps the upper half full before it narrows: its radius is 0.0205 at the root,
 * about 0.0144 halfway and 0.002 at the tip.
 */
const beak = () =>
  Shape.join(
    tube([v(0, 0.206, 0.1), v(0, 0.205, 0.125), v(0, 0.197, 0.147)], (along) => 0.0185 * (1 - along ** 1.6) + 0.002, {
      rings: 9,
      sides: 12,
    }).on('head'),
    tube([v(0, 0.193, 0.1), v(0, 0.19, 0.118), v(0, 0.19, 0.132)], (along) => 0.0125 * (1 - along ** 1.6) + 0.001, {
      rings: 7,
      sides: 10,
    }).on('jaw'),
  );
/**
 * The middle toe, where x is 0, reaches 0.006 further forward than its neighbours. The feet hang
 * on the root, so a turn of the body bone leaves them standing.
 */
const feet = () =>
  Shape.join(
    ...[-0.012, 0, 0.012].map((x) =>
      ball(v(0.04 + x, 0.008, 0.035 + (x ? 0 : 0.006)), v(0.0065, 0.007, 0.017), { columns: 8, rows: 6 }),
    ),
    tube([v(0.04, 0.05, 0), v(0.04, 0.03, 0.004), v(0.04, 0.01, 0.02)], 0.0055, { rings: 6 }),
  )
    .on('root')
    .withTwin();
/** A drop of amber on a golden chain. */
const chain = () =>
  tube(
    ringOf(20, (angle) => v(Math.sin(angle) * 0.121, 0.152 - 0.022 * Math.cos(angle), Math.cos(angle) * 0.111)),
    0.0035,
    { rings: 49, isClosed: true },
  ).on('body');
/**
 * The chain is lowest in front, at y 0.152 - 0.022 = 0.13, and the drop is centred 0.02 below
 * that. Move one and the other must follow.
 */
const drop = () => gem(v(0, 0.11, 0.113), v(0, -0.15, 1), 0.02, { tall: 1.3, depth: 0.7 }).on('body');

/** Above the doll's left hand. */
const HUB: Spot = { at: [0.36, 0.97, 0.1], turn: -8, size: 1.15 };
const PAGE: Spot = { at: [0, -1.2, 0], size: 7.5 };

/**
 * The settings are fixed first, and the function that comes back is asked for a pose at each
 * moment. Speed counts beats per second: 0.5 gives two whole beats in a clip of 4 seconds, so its
 * end meets its start.
 */
const flaps =
  (speed: number, reach: number, lift = 0) =>
  (now: number): Pose => {
    const beat = Math.sin(now * speed * TURN);
    // The wing swings evenly around the lift: with reach 26 and lift 14 it runs from -12 to 40
    // degrees.
    const wing = lift + reach * beat;
    // The right wing takes the opposite sign to mirror the left. The root moves against the beat,
    // so the bird sinks a little as the wings rise.
    return {
      turn: { wing_L: [0, 0, wing], wing_R: [0, 0, -wing], tail: [4 * beat, 0, 0] },
      move: { root: [0, -0.0006 * reach * beat, 0] },
    };
  };
/** One note: the beak opens, the head goes up. */
const chirp = (at: number): Keys => [
  [at, {}],
  [at + 0.1, { turn: { jaw: [26, 0, 0], head: [-12, 0, 0] } }],
  [at + 0.22, {}],
];
/**
 * The beak starts closed and opens on every odd key. From 0.9 to 2.4 this makes ten keys, the last
 * at 2.25 with the beak open, so the keys after it have to close it. Rounding keeps a tiny error
 * in the division from changing the count.
 */
const sings = (from: number, to: number, pose: Pose): Keys =>
  Array.from({ length: Math.round((to - from) / 0.15) }, (_, i) => [
    from + i * 0.15,
    together(pose, { turn: { jaw: [i % 2 ? 28 : 0, 0, 0] } }),
  ]);

const motions: Creature['clips'] = {
  [clips.poyuque_chuchang_idle]: act(rig, {
    seconds: 4,
    spot: HUB,
    blinks: [0.9, 3.3],
    always: flaps(0.5, 5),
    keys: [...chirp(1.6), ...chirp(2), ...hold(2.75, 3.1, looks.tilted, 0.25)],
  }),
  /** The bird rises, sings for the doll, and lands again. */
  [clips.poyuque_chuchang_idle02]: act(rig, {
    seconds: 4,
    spot: HUB,
    always: flaps(3, 26, 14),
    keys: [
      [0.5, { move: { root: [0.04, 0.1, -0.08] }, joy: 1 }],
      ...sings(0.9, 2.4, { move: { root: [0.04, 0.12, -0.08] }, turn: { head: [-14, -20, 8] }, joy: 1 }),
      [2.5, { move: { root: [0.04, 0.12, -0.08] } }],
      [2.8, { move: { root: [0, 0.13, 0] }, turn: { root: [0, 0, 14] }, joy: 1 }],
      [3.1, { move: { root: [0, 0.13, 0] }, turn: { root: [0, 0, -14] }, joy: 1 }],
      [3.6, { size: { root: [1.05, 0.93, 1.05] }, joy: 1 }],
    ],
  }),
  [clips.poyuque_chuchang_chuchang]: act(rig, { seconds: 2.8, spot: HUB, always: flaps(3, 28, 12), keys: floatsIn }),
  [clips.poyuque_zjm_idle_zjm_idle]: act(rig, {
    seconds: 6,
    spot: PAGE,
    blinks: [1, 4.4],
    always: flaps(0.5, 6),
    keys: [...chirp(1.8), ...chirp(2.2), ...hold(3, 3.6, looks.tilted), ...hold(4.8, 5.2, looks.tiltedAway)],
  }),
};

/**
 * Its own song is added after the shared stage clips and would replace one of the same name. In
 * 2.4 seconds the wings beat exactly three times.
 */
export const onStage = {
  ...stageClips(rig, flaps(3, 26, 14)),
  sings: act(rig, {
    seconds: 2.4,
    always: flaps(1.25, 16, 8),
    keys: sings(0.15, 2.1, { turn: { head: [-14, 0, 6] }, joy: 1 }),
  }),
};

/**
 * A patch colours where its function is below zero, so 0.185 - |x| tints the outer wings. The two
 * eye patches share their lumps, the pale one with the smaller reach coming second to leave a pink
 * rim. The corners from and to enclose the body lumps: the middle feather ends near y 0.42, below
 * the 0.45 limit.
 */
export default {
  id: 'pyq',
  bones,
  body: [
    lump('body', [0, 0.125, 0], [0.122, 0.108, 0.112], 0.03),
    lump('head', [0, 0.21, 0.005], [0.118, 0.1, 0.104], 0.03),
    ...wings,
    ...crest,
    ...tail,
  ],
  coat: {
    color: '#ffd98e',
    shade: '#e88672',
    patches: [
      near(
        '#fff6dc',
        [lump('', [0, 0.1, 0.07], [0.075, 0.075, 0.06]), ...both(lump('', [0.05, 0.205, 0.09], [0.05, 0.045, 0.04]))],
        0.004,
        { edge: 0.008 },
      ),
      patch('#ff9f8c', (x) => 0.185 - Math.abs(x), { edge: 0.035 }),
      patch('#ff8fa8', (x) => 0.222 - Math.abs(x), { edge: 0.02 }),
      // A cap that ends in a point between the eyes.
      patch('#ffbe6e', (x, y, z) => Math.max(0.262 - y + Math.abs(x) * 0.28, -0.3 + Math.abs(z)), { edge: 0.006 }),
      patch('#ff9f8c', (_x, y) => 0.335 - y, { edge: 0.02 }),
      near('#ffb070', tail, 0.001, { edge: 0.008 }),
      near('#ff8fa8', eyes, 0.008, { edge: 0.004 }),
      near('#fff0c0', eyes, -0.002, { edge: 0.003 }),
      spots('#ff9a8e', [0.098, 0.19, 0.1], [0.02, 0.012, 0.06], { edge: 0.012, strength: 0.85 }),
    ],
  },
  face,
  eyes: { top: '#4c2a1c', middle: '#b8642c', glow: '#ffe38a', ink: '#5a3030' },
  things: [
    { shape: beak, coat: { color: '#ffab4d', shade: '#f07a3a' } },
    { shape: feet, coat: { color: '#ff9f5a', shade: '#e06a4a' } },
    { shape: chain, coat: { color: '#fff0a8', shade: '#ffc04a' } },
    {
      shape: drop,
      coat: {
        color: '#ff9a3c',
        shade: '#e0602c',
        patches: [patch('#ffe9a0', (x, y) => Math.hypot(x + 0.006, y - 0.118) - 0.006, { edge: 0.002 })],
      },
    },
  ],
  height: 0.42,
  from: [-0.31, -0.01, -0.24],
  to: [0.31, 0.45, 0.16],
  clips: motions,
} satisfies Creature;
