/** The striped deer, clear as water and crowned with blossom. */
import { MODEL_ANIM } from '../../../../src/data/constants/MODEL_ANIM';
import type { Triple } from '../../../../src/tables/types';
import { ball, flower, tube } from '../../shape/forms';
import { TURN } from '../../shape/numbers';
import { Shape } from '../../shape/Shape';
import { v } from '../../shape/vectors';
import { act, type Keys, type Pose, type Rig, type Spot, together } from '../acting';
import { both, limb, lump, pressed, skeletonOf } from '../body';
import { near, patch, spots } from '../coat';
import { type Creature, skeletonWithFace } from '../creature';
import type { Face } from '../face';
import { asleep, glad, hold, looks } from '../moves';

/**
 * Describes the deer as lumps on jointed legs, with antlers and blossom added as separate shapes.
 * Ears, muzzle and hooves are set apart from the body list, and the last two also guide the coat,
 * so their colour follows when they move. Poses are built up in steps: small named ones are
 * combined by together, then placed at their times in the clips. Nearly all motion comes from
 * these keys, because the steady part, stands, only sways the tail.
 */
const ears = both(pressed(limb('ear_L', [0.11, 0.455, 0.1], [0.205, 0.485, 0.09], 0.036, 0.016, 0.014), 0.095, 0.5));
const muzzle = lump('head', [0, 0.375, 0.215], [0.05, 0.035, 0.04], 0.024);
/**
 * Front hooves hang on the shin and hind hooves on the calf, so they swing with the lower leg when
 * it bends. The bone here must match the limb above the hoof.
 */
const hooves = both(
  lump('shin_L', [0.043, 0.016, 0.06], [0.024, 0.019, 0.026], 0.005),
  lump('calf_L', [0.05, 0.016, -0.098], [0.024, 0.019, 0.026], 0.005),
);

/**
 * Each lower leg bone stands where the upper limb ends, such as [0.043, 0.1, 0.056] at the front,
 * so the knee bends without opening a gap. All four legs descend from the body, which means a tilt
 * of the body tilts them too unless a pose turns them back.
 */
const bones = skeletonOf({
  root: [null, 0, 0, 0],
  body: ['root', 0, 0.2, -0.02],
  neck: ['body', 0, 0.24, 0.05],
  head: ['neck', 0, 0.33, 0.1],
  ear_L: ['head', 0.105, 0.452, 0.1],
  arm_L: ['body', 0.043, 0.18, 0.05],
  shin_L: ['arm_L', 0.043, 0.1, 0.056],
  thigh_L: ['body', 0.048, 0.18, -0.08],
  calf_L: ['thigh_L', 0.05, 0.1, -0.1],
  tail: ['body', 0, 0.25, -0.12],
});
/**
 * Mouth and nose, at heights 0.357 and 0.388, both fall on the muzzle, which spans 0.34 to 0.41.
 * If the muzzle moves, they have to move with it.
 */
const face: Face = {
  eye: [0.076, 0.425, 0.038, 0.048],
  mouth: [0.357, 0.017],
  nose: [0.388, 0.0125, 0.009],
  lashes: 2,
};
const rig: Rig = {
  skeleton: skeletonWithFace(bones, face),
  loose: { ear_L: 0.7, ear_R: 0.7, tail: 0.8 },
};

/** Golden twigs, in bloom. */
function antlers(): Shape {
  // The radius shrinks evenly to 45 percent at the tip, so the main branch goes from 0.0125 to
  // about 0.0056.
  const branch = (points: readonly Triple[], size: number) =>
    tube(
      points.map((place) => v(...place)),
      (along) => size * (1 - 0.55 * along),
      { rings: 10, sides: 7 },
    );
  // The two side twigs begin almost at the second and third points of the main branch and are
  // thinner than it, so their open ends stay hidden inside. Shift those points and the twigs must
  // shift as well.
  const left = Shape.join(
    branch(
      [
        [0.05, 0.51, 0.1],
        [0.085, 0.57, 0.09],
        [0.08, 0.63, 0.08],
        [0.108, 0.685, 0.08],
      ],
      0.0125,
    ),
    branch(
      [
        [0.083, 0.575, 0.09],
        [0.127, 0.603, 0.1],
        [0.143, 0.643, 0.1],
      ],
      0.0092,
    ),
    branch(
      [
        [0.081, 0.627, 0.08],
        [0.046, 0.66, 0.09],
        [0.036, 0.69, 0.09],
      ],
      0.0082,
    ),
  );
  // Only the left antler is modelled; the twin supplies the right one. Both stay on the head bone.
  return left.on('head').withTwin();
}
/**
 * The places are copied by hand from the antlers: the third flower sits just in front of the outer
 * twig's tip at [0.143, 0.643, 0.1], and the fourth in front of the main tip. They do not follow
 * when a branch is changed.
 */
const blossoms = () =>
  Shape.join(
    flower(v(0.07, 0.525, 0.13), v(0.25, 0.5, 1), 0.03),
    flower(v(0.03, 0.523, 0.135), v(-0.1, 0.55, 1), 0.021),
    flower(v(0.143, 0.648, 0.108), v(0.2, 0.3, 1), 0.021),
    flower(v(0.109, 0.69, 0.088), v(0.1, 0.4, 1), 0.018),
  )
    .on('head')
    .withTwin();
/**
 * Only the first and third flowers get a heart. Each is set off from its flower's centre roughly
 * along the way the flower faces: the first moves by 0.004, 0.008 and 0.012.
 */
const hearts = () =>
  Shape.join(ball(v(0.074, 0.533, 0.142), 0.009), ball(v(0.146, 0.651, 0.117), 0.006, { columns: 8, rows: 6 }))
    .on('head')
    .withTwin();

/** Behind the doll's left shoulder, turned towards her. */
const HUB: Spot = { at: [0.37, 0.46, -0.38], turn: -12, size: 1.4 };

/**
 * One full sway each second, 10 degrees to either side.
 */
const stands = (now: number): Pose => ({ turn: { tail: [0, 10 * Math.sin(now * TURN), 0] } });
/**
 * Two equal keys at 1.55 and 1.9 hold the ear turned between them; the empty keys bring it out of
 * rest and back.
 */
const listens: Keys = [
  [1.4, {}],
  [1.55, { turn: { ear_L: [0, 34, 0] } }],
  [1.9, { turn: { ear_L: [0, 34, 0] } }],
  [2.1, {}],
];
/** Legs stretched out, high in the air. */
const leap: Pose = {
  turn: { body: [-6, 0, 0], arm_L: [-46, 0, 0], arm_R: [-54, 0, 0], thigh_L: [44, 0, 0], thigh_R: [52, 0, 0] },
  joy: 1,
};
/** On its way into the distance, turned away from the camera by this many degrees. */
const away = (turn: number, at: Triple, pose: Pose = {}) =>
  together(pose, { turn: { root: [0, turn, 0] }, move: { root: at }, joy: 1 });
/** A front hoof scrapes the ground. */
const scrape = (at: number): Keys => [
  [at, {}],
  [at + 0.18, { turn: { arm_L: [-34, 0, 0], shin_L: [50, 0, 0], head: [10, 0, 0] } }],
  [at + 0.36, { turn: { arm_L: [14, 0, 0], head: [12, 0, 0] } }],
  [at + 0.5, {}],
];
/** Towards the doll, with a step to the side that keeps its muzzle out of her hair. */
const aside: Pose = { move: { root: [0.07, 0, 0] } };
const toDoll = together(looks.toDoll, aside);
/**
 * Neck and head share the bend, so the cheek comes round in a curve instead of a kink at one
 * joint.
 */
const nuzzles = together(glad, aside, { turn: { neck: [6, -4, 8], head: [6, -4, 10] } });
/**
 * Differs from the pose it is built on only in the neck and head. Going back and forth between the
 * two every half second makes the rubbing.
 */
const rubs = together(nuzzles, { turn: { neck: [8, -4, 4], head: [8, -4, 4] } });
/**
 * The hind legs turn by 24 degrees against the body's -24, so they stay upright on the ground
 * while the front rises. The shins fold back under the raised front legs, and the head bends down
 * by 14 to keep looking ahead.
 */
const rears = together(glad, {
  turn: {
    body: [-24, 0, 0],
    arm_L: [-50, 0, 0],
    arm_R: [-38, 0, 0],
    shin_L: [60, 0, 0],
    shin_R: [70, 0, 0],
    thigh_L: [24, 0, 0],
    thigh_R: [24, 0, 0],
    head: [14, 0, 0],
  },
  move: { root: [0, 0.03, 0] },
});

/**
 * Landings squash the deer and widen it by about as much: 1.05 by 0.92 by 1.05 keeps the volume
 * within two percent. The arrival sets a key at 0 far behind, so the deer is never seen first at
 * its resting place. The departure sets its last key at 3.3, the full length of the clip, so it
 * does not drift back to rest before the end. Equal neighbouring keys, as in the sleep until 1.4,
 * hold a pose.
 */
const motions: Creature['clips'] = {
  [MODEL_ANIM.BXCL_IDLE1]: act(rig, { seconds: 4, spot: HUB, blinks: [0.8, 3.2], always: stands, keys: listens }),
  [MODEL_ANIM.BXCL_IDLE2]: act(rig, {
    seconds: 4.4,
    spot: HUB,
    blinks: [3.4],
    always: stands,
    keys: [...scrape(0.4), ...scrape(0.95), ...hold(2, 2.8, toDoll)],
  }),
  /** The deer puts its cheek into the doll's hand. */
  [MODEL_ANIM.BXCL_HUDONG]: act(rig, {
    seconds: 4,
    spot: HUB,
    always: stands,
    keys: [
      [0.6, toDoll],
      [1.1, nuzzles],
      [1.6, rubs],
      [2.1, nuzzles],
      [2.6, rubs],
      [3.1, glad],
    ],
  }),
  [MODEL_ANIM.BXCL_COME]: act(rig, {
    seconds: 3.2,
    spot: HUB,
    always: stands,
    keys: [
      [0, { move: { root: [0.5, 0.1, -3.2] } }],
      [0.5, together(leap, { move: { root: [0.36, 0.42, -2.2] } })],
      [0.9, { move: { root: [0.26, 0.1, -1.5] }, size: { root: [1.04, 0.94, 1.04] } }],
      [1.4, together(leap, { move: { root: [0.1, 0.42, -0.6] } })],
      [1.9, { size: { root: [1.05, 0.92, 1.05] }, joy: 1 }],
      [2.2, glad],
      [2.7, glad],
    ],
  }),
  /** The deer appears out of light, looks around, and rears with joy. */
  [MODEL_ANIM.BXCL_ZHAO_HUAN]: act(rig, {
    seconds: 5.7,
    always: stands,
    blinks: [2.2],
    keys: [
      [0, asleep],
      [1.4, asleep],
      [2, {}],
      ...hold(2.7, 3.1, looks.aside, 0.3),
      [3.8, rears],
      [4.4, rears],
      [4.9, { size: { root: [1.04, 0.94, 1.04] }, joy: 1 }],
    ],
  }),
  /** The deer nods to the player, and gallops away towards the moon while it turns to light. */
  [MODEL_ANIM.BXCL_XIAO_SHI]: act(rig, {
    seconds: 3.3,
    always: stands,
    keys: [
      [0.25, together(glad, { turn: { neck: [24, 0, 0], head: [12, 0, 0] } })],
      [0.5, glad],
      [0.8, away(50, [0, 0, 0], { size: { root: [1.05, 0.9, 1.05] } })],
      [1.15, away(62, [0.28, 0.36, -0.3], leap)],
      [1.5, away(62, [0.52, 0.2, -0.6])],
      [1.95, away(62, [0.88, 0.62, -1.1], leap)],
      [2.3, away(62, [1.15, 0.55, -1.5])],
      [3.3, away(62, [1.9, 1.2, -2.3], leap)],
    ],
  }),
};

/**
 * The three marks on the brow step down by 0.012 as they go outwards, from 0.515 to 0.491,
 * following the curve of the head. The corners from and to enclose the body lumps and not the
 * added shapes: the head ends near y 0.54, under the 0.56 limit, while the antlers rise to about
 * 0.69, which is what height counts.
 */
export default {
  id: 'bxcl',
  bones,
  body: [
    lump('body', [0, 0.205, -0.025], [0.075, 0.07, 0.112], 0.02),
    limb('neck', [0, 0.24, 0.045], [0, 0.32, 0.09], 0.055, 0.05, 0.03),
    lump('head', [0, 0.425, 0.11], [0.146, 0.114, 0.112], 0.014),
    ...both(lump('head', [0.088, 0.39, 0.15], [0.06, 0.046, 0.05], 0.02)),
    muzzle,
    ...ears,
    ...both(
      limb('arm_L', [0.043, 0.18, 0.05], [0.043, 0.1, 0.056], 0.029, 0.024, 0.014),
      limb('shin_L', [0.043, 0.1, 0.056], [0.043, 0.028, 0.058], 0.024, 0.021, 0.01),
      limb('thigh_L', [0.046, 0.19, -0.08], [0.05, 0.1, -0.1], 0.042, 0.025, 0.014),
      limb('calf_L', [0.05, 0.1, -0.1], [0.05, 0.028, -0.1], 0.025, 0.021, 0.01),
    ),
    ...hooves,
    lump('tail', [0, 0.255, -0.14], [0.027, 0.034, 0.03], 0.012, [30, 0, 0]),
  ],
  // The game shows the deer translucent, which takes a fifth of its light.
  coat: {
    color: '#ecfaff',
    shade: '#a8a4ff',
    patches: [
      patch('#e6dcff', (_x, y) => y - 0.14, { edge: 0.1 }),
      near('#ffffff', [muzzle], 0.004, { edge: 0.007 }),
      near('#8fb4ff', hooves, 0.001, { edge: 0.003 }),
      ...[-0.1, -0.06, -0.02, 0.015].map((z) =>
        spots('#8fdcff', [0.055, 0.255, z], [0.05, 0.035, 0.0075], { edge: 0.003 }, [12, 0, 0]),
      ),
      ...[0.03, 0.062, 0.094].map((x, i) =>
        spots('#8fdcff', [x, 0.515 - i * 0.012, 0.17], [0.0085, 0.0095, 0.04], { edge: 0.003 }),
      ),
      spots('#ffb4d8', [0.16, 0.47, 0.12], [0.04, 0.015, 0.03], { edge: 0.006 }, [0, 0, 20]),
      spots('#ff86c0', [0.118, 0.382, 0.2], [0.026, 0.014, 0.06], { edge: 0.013, strength: 0.85 }),
    ],
  },
  face,
  eyes: { top: '#2f4fb4', middle: '#5aa8ff', glow: '#c4fff6', ink: '#2c3a80' },
  things: [
    { shape: antlers, coat: { color: '#ffe9a8', shade: '#ffc45c' } },
    { shape: blossoms, coat: { color: '#ffc3e0', shade: '#ff8dc0' } },
    { shape: hearts, coat: { color: '#fff3b4', shade: '#ffd25c' } },
  ],
  height: 0.69,
  from: [-0.24, -0.01, -0.24],
  to: [0.24, 0.56, 0.28],
  clips: motions,
} satisfies Creature;
