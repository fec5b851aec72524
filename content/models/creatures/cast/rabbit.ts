/** The pomelo rabbit, who is always a little sleepy. */
import { MODEL_ANIM } from '../../../../src/data/constants/MODEL_ANIM';
import { ball, bow, flower, tube } from '../../shape/forms';
import { ringOf } from '../../shape/ringOf';
import { Shape } from '../../shape/Shape';
import { axesOf, v } from '../../shape/vectors';
import { act, CLOUD, type Keys, type Pose, type Rig, type Spot, together } from '../acting';
import { both, chain, chainBones, limb, lump, pressed, skeletonOf } from '../body';
import { cloudSeat } from '../cloudSeat';
import { near, patch, spots } from '../coat';
import { type Creature, skeletonWithFace } from '../creature';
import type { Face } from '../face';
import { floatsIn, glad, hop, looks, stageClips } from '../moves';

/**
 * Skin and bones of the ear are both made from these rows, so a change bends them together. The
 * pink patch in the coat does not follow: its middle at 0.092, 0.49 is set by hand between the
 * second and third rows.
 */
const EAR = [
  [0.05, 0.37, -0.005, 0.026],
  [0.078, 0.46, -0.012, 0.036],
  [0.108, 0.54, -0.02, 0.034],
  [0.142, 0.598, -0.02, 0.018],
] as const;
const ears = both(...chain('ear_L', EAR).map((piece) => pressed(piece, -0.01, 0.55)));
/**
 * Kept by name because the coat's `near` patch measures its distance to these same pieces. The
 * pale colour follows the muzzle and fades out about 0.01 beyond it: reach 0.004 plus edge 0.006.
 */
const muzzle = both(lump('head', [0.021, 0.242, 0.112], [0.028, 0.024, 0.028], 0.016));
/**
 * The pale patch on its front has a place of its own in the coat, so whoever moves the belly must
 * move that patch too.
 */
const belly = lump('body', [0, 0.105, 0.01], [0.095, 0.1, 0.085], 0.02);

/**
 * The face bones take their depth from `head`, here 0.01, and the seat hangs on the cloud bone, so
 * both must stay.
 */
const bones = skeletonOf({
  root: [null, 0, 0, 0],
  body: ['root', 0, 0.06, 0],
  head: ['body', 0, 0.195, 0.01],
  ...chainBones('ear_L', 'head', EAR),
  arm_L: ['body', 0.068, 0.16, 0.045],
  foot_L: ['root', 0.06, 0.03, 0.03],
  [CLOUD]: ['root', 0, 0, 0],
});
/**
 * Without `lashes`, `shapeFace` draws two flicks beside each eye. The lid bones sit at the top of
 * the eye, 0.28 + 0.043 = 0.323.
 */
const face: Face = { eye: [0.076, 0.28, 0.033, 0.043], mouth: [0.232, 0.016], nose: [0.256, 0.0095, 0.0068] };
/**
 * Clips move face bones too, so they are joined here by the same call that `shapeCreature` uses
 * for the model. Looseness grows towards the tips of the ears.
 */
const rig: Rig = {
  skeleton: skeletonWithFace(bones, face),
  loose: { ear_L1: 0.4, ear_L2: 0.9, ear_L3: 1, ear_R1: 0.4, ear_R2: 0.9, ear_R3: 1 },
};

/** A blossom with two leaves behind one ear, and the collar that ties it all together. */
const blossom = () => flower(v(-0.052, 0.392, 0.062), v(-0.3, 0.55, 1), 0.034).on('head');
/**
 * Lies 0.015 in front of the blossom's middle, shifted the way the flower faces. It is separate
 * because a thing has only one coat.
 */
const heart = () => ball(v(-0.0555, 0.4, 0.077), 0.0105).on('head');
/**
 * Both middles lie a little behind the blossom's depth of 0.062, one to each side, so the petals
 * overlap them.
 */
const leaves = () =>
  Shape.join(
    ball(v(-0.094, 0.39, 0.05), v(0.034, 0.005, 0.015), {
      columns: 12,
      rows: 8,
      axes: axesOf(v(-0.2, 0.5, 1), v(0.3, 1, 0)),
    }),
    ball(v(-0.02, 0.405, 0.058), v(0.028, 0.005, 0.013), {
      columns: 12,
      rows: 8,
      axes: axesOf(v(0.1, 0.6, 1), v(-0.35, 1, 0)),
    }),
  ).on('head');
/**
 * The ring dips towards the front: 0.176 high at angle 0, 0.192 at the back. It hangs on the body,
 * so a nodding head does not drag it along.
 */
const scarf = () =>
  Shape.join(
    tube(
      ringOf(16, (angle) =>
        v(Math.sin(angle) * 0.077, 0.184 - 0.008 * Math.cos(angle), 0.008 + Math.cos(angle) * 0.072),
      ),
      0.0165,
      { rings: 41, sides: 10, isClosed: true },
    ),
    bow(v(0, 0.172, 0.1), v(0, 0.1, 1), 0.042),
  ).on('body');

/** On its cloud above the doll's left hand. The hub shows the rabbit at 0.7 of its size, and a little higher. */
const HUB: Spot = { at: [0.35, 0.74, 0.18], turn: -8, size: 1.3, isOnCloud: true };

/** The left ear hangs down. */
const drowsy: Pose = { lids: 0.28, turn: { ear_L1: [0, 0, -8], ear_L2: [16, 0, -34], ear_L3: [20, 0, -46] } };
/**
 * Built on `drowsy`, so the left ear keeps hanging while the lids shut and the head sinks.
 */
const nodsOff = together(drowsy, { lids: 1, turn: { head: [20, 0, 8], body: [5, 0, 0] } });

/**
 * Each clip ends in `drowsy`, and the first two also start there, so they can follow one another
 * without a jump. A hop's last key comes 0.56 seconds after its start: the one at 2 ends at 2.56,
 * just before the next begins at 2.6.
 */
const motions: Creature['clips'] = {
  /** The rabbit falls asleep, and wakes with a start. */
  [MODEL_ANIM.TUZI_IDEO01]: act(rig, {
    seconds: 7,
    spot: HUB,
    blinks: [1.1],
    breath: 0.3,
    keys: [
      [0, drowsy],
      [1.6, drowsy],
      [3.2, nodsOff],
      [4.2, nodsOff],
      [4.4, { turn: { head: [-8, 0, 0] }, move: { root: [0, 0.012, 0] } }],
      [4.9, {}],
      [5.4, looks.toDoll],
      [5.9, looks.toDoll],
      [7, drowsy],
    ],
  }),
  /** With the doll it is wide awake: it claps its paws and hops. Its ears lean away from her face. */
  [MODEL_ANIM.TUZI_IDEO02]: act(rig, {
    seconds: 4,
    spot: HUB,
    keys: [
      [0, drowsy],
      [0.5, { turn: { head: [-6, -28, -8] } }],
      ...[0.8, 1.1, 1.4, 1.7].map((at, i): Keys[number] => [
        at,
        together(glad, { turn: { head: [0, -10, -8], arm_L: [0, i % 2 ? 0 : 34, 0], arm_R: [0, i % 2 ? 0 : -34, 0] } }),
      ]),
      ...hop(2, 0.09, glad),
      ...hop(2.6, 0.09, glad),
      [4, drowsy],
    ],
  }),
  [MODEL_ANIM.TUZI_CHUCHANG]: act(rig, {
    seconds: 3.2,
    spot: HUB,
    keys: [...floatsIn, ...hop(2.1, 0.08, glad), [3.2, drowsy]],
  }),
};

/**
 * Left and right mirror each other: the first angle is the same on both sides, the last changes
 * its sign.
 */
const yawn: Pose = {
  lids: 1,
  laugh: 1.4,
  turn: { head: [-16, 0, 4], arm_L: [-60, 0, -20], arm_R: [-60, 0, 20], ear_L1: [-10, 0, -14], ear_R1: [-10, 0, 14] },
};
/** The sleeping rabbit's face is still visible. */
const asleep = together(nodsOff, { turn: { head: [4, 0, 9] } });
/**
 * The wave swings the left arm between -10 and -50 every 0.4 seconds. Unlike the hub clips, this
 * one ends asleep, holding the pose from 5.2 on.
 */
export const onStage = {
  ...stageClips(rig),
  /** On its cloud it waves, yawns and falls asleep. */
  nodsOff: act(rig, {
    seconds: 6.6,
    spot: { isOnCloud: true },
    breath: 0.3,
    keys: [
      [0, glad],
      ...[0.4, 0.8, 1.2, 1.6].map((at, i): Keys[number] => [
        at,
        together(glad, { turn: { head: [0, 0, 9], arm_L: [-120, 0, i % 2 ? -50 : -10] } }),
      ]),
      [2.1, drowsy],
      [2.9, yawn],
      [3.7, yawn],
      [4.4, drowsy],
      [5.2, asleep],
      [6.6, asleep],
    ],
  }),
};

/**
 * `bones` goes in without the face, which `shapeCreature` adds. The first patch colours what is
 * high up: it starts at 0.35, is full at 0.59, and later patches lie over it. The box from `from`
 * to `to` must hold the whole skin; the last ear row, at 0.598, stays below its top of 0.64.
 */
export default {
  id: 'tuzi',
  bones,
  body: [
    belly,
    lump('head', [0, 0.285, 0.01], [0.142, 0.112, 0.112], 0.014),
    ...both(lump('head', [0.088, 0.25, 0.045], [0.06, 0.048, 0.05], 0.02)),
    ...muzzle,
    ...ears,
    ...both(
      limb('arm_L', [0.068, 0.165, 0.045], [0.034, 0.118, 0.1], 0.026, 0.024, 0.012),
      lump('foot_L', [0.066, 0.026, 0.085], [0.033, 0.026, 0.056], 0.012, [0, 10, 0]),
    ),
    lump('root', [0, 0.075, -0.098], [0.04, 0.04, 0.04], 0.01),
  ],
  coat: {
    color: '#fff2c2',
    shade: '#e6a06c',
    patches: [
      patch('#ffe39a', (_x, y) => 0.47 - y, { edge: 0.12 }),
      near('#fffdf2', muzzle, 0.004, { edge: 0.006 }),
      spots('#fffdf2', [0, 0.095, 0.1], [0.062, 0.07, 0.05], { edge: 0.01 }),
      spots('#ffb9c6', [0.092, 0.49, 0.02], [0.019, 0.085, 0.03], { edge: 0.007 }, [0, 0, -20]),
      spots('#ff9fae', [0.112, 0.244, 0.11], [0.026, 0.015, 0.06], { edge: 0.013, strength: 0.8 }),
    ],
  },
  face,
  eyes: { top: '#5a3320', middle: '#c07a3c', glow: '#fff0a0', ink: '#6a3a34' },
  things: [
    { shape: leaves, coat: { color: '#8fe0b4', shade: '#3bbf95' } },
    { shape: blossom, coat: { color: '#ffffff', shade: '#ffd0e0' } },
    { shape: heart, coat: { color: '#ffd25c', shade: '#ffae3d' } },
    cloudSeat('#bfe0ee'),
    { shape: scarf, coat: { color: '#a6ecc8', shade: '#4cc79e' } },
  ],
  height: 0.6,
  from: [-0.2, -0.01, -0.16],
  to: [0.2, 0.64, 0.18],
  clips: motions,
} satisfies Creature;
