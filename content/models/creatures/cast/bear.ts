/** The cotton bear from the misty cliffs: a large soft cloud with a warm heart. */
import { ANIMATION_DB_ID as clips } from '../../../../src/data/constants/resourceIds';
import { tube } from '../../shape/forms';
import { ringOf } from '../../shape/ringOf';
import { Shape } from '../../shape/Shape';
import { v } from '../../shape/vectors';
import { act, type Keys, type Pose, type Rig, type Spot, together } from '../acting';
import { both, limb, lump, skeletonOf } from '../body';
import { near, patch, spots } from '../coat';
import { type Creature, skeletonWithFace } from '../creature';
import type { Face } from '../face';
import { asleep, glad, hold, hop, looks, stageClips } from '../moves';

/**
 * Only the left ear is written down. The mirrored piece moves with ear_R, so a change here reaches
 * both sides.
 */
const ears = both(lump('ear_L', [0.112, 0.398, 0], [0.045, 0.044, 0.024], 0.012, [0, 0, -30]));
/**
 * The muzzle, the collar and the tuft have names because they are used twice: as pieces of the
 * body, and in the coat, where the white patch is laid near these same forms. Moving one moves its
 * white along.
 */
const muzzle = lump('head', [0, 0.262, 0.105], [0.056, 0.042, 0.042], 0.02);
const belly = lump('body', [0, 0.12, 0.01], [0.122, 0.118, 0.102], 0.02);
/**
 * The second thickness is the larger one, so the arms widen from 0.036 at the shoulder to 0.044 at
 * the paw.
 */
const arms = both(limb('arm_L', [0.1, 0.188, 0.012], [0.172, 0.108, 0.04], 0.036, 0.044, 0.01));
const soles = both(lump('foot_L', [0.092, 0.05, 0.128], [0.047, 0.051, 0.03], 0.012, [-12, 14, 0]));
/** Cotton that gathers in puffs: around the neck, on the head, and as a tail. */
const puff = (bone: string, x: number, y: number, z: number, size: number) =>
  lump(bone, [x, y, z], [size, size, size], 0.009);
/**
 * The ring dips in front: at angle 0 a puff sits at height 0.196 and z 0.09, and half a turn
 * further at 0.22 and z -0.09. All puffs hang on the body, so they stay in place when the head
 * turns.
 */
const collar = ringOf(11, (angle) =>
  puff('body', Math.sin(angle) * 0.105, 0.208 - 0.012 * Math.cos(angle), Math.cos(angle) * 0.09, 0.034),
);
const tuft = [
  puff('head', 0, 0.42, 0.045, 0.034),
  puff('head', 0.038, 0.413, 0.03, 0.027),
  puff('head', -0.04, 0.411, 0.032, 0.029),
  puff('head', 0.005, 0.424, -0.005, 0.03),
];

/** A knitted scarf with one end over its belly. */
const scarf = () =>
  Shape.join(
    tube(
      ringOf(16, (angle) => v(Math.sin(angle) * 0.112, 0.203 - 0.016 * Math.cos(angle), 0.012 + Math.cos(angle) * 0.1)),
      0.025,
      { rings: 41, sides: 12, isClosed: true },
    ),
    tube([v(0.05, 0.19, 0.105), v(0.062, 0.15, 0.122), v(0.066, 0.1, 0.124)], (along) => 0.021 + 0.006 * along, {
      rings: 12,
      sides: 12,
    }),
  ).on('body');
/**
 * One stripe and its gap take 2π / 210, about 0.03 in height. The share of |x| bends the stripes
 * into a V that is the same on both sides, and the added 0.004 keeps the value above zero for
 * about 63% of each period, so the two bands differ in width.
 */
const stripes = patch('#ffffff', (x, y) => Math.sin((y + 0.35 * Math.abs(x)) * 210) * 0.01 + 0.004, { edge: 0.002 });

/**
 * The feet hang on the root and not on the body, so they stay put when the body leans, while the
 * head and arms go with it.
 */
const bones = skeletonOf({
  root: [null, 0, 0, 0],
  body: ['root', 0, 0.06, 0],
  head: ['body', 0, 0.22, 0.01],
  ear_L: ['head', 0.1, 0.375, 0],
  arm_L: ['body', 0.09, 0.19, 0.03],
  foot_L: ['root', 0.07, 0.045, 0.03],
});
const face: Face = { eye: [0.07, 0.302, 0.029, 0.037], mouth: [0.245, 0.02], nose: [0.276, 0.0165, 0.0115], lashes: 0 };
/**
 * Bones get their twins from skeletonOf, but this list is not mirrored, so both ears are named.
 * Each name must be a bone of the skeleton, since the swing looks up its parent.
 */
const rig: Rig = { skeleton: skeletonWithFace(bones, face), loose: { ear_L: 0.4, ear_R: 0.4 } };

/** Behind the doll's left shoulder, so large that it could carry her. */
const HUB: Spot = { at: [0.52, 0.68, -0.5], turn: -12, size: 2.35 };
/** In the ice of its cave, where the player wakes it. */
const CAVE: Spot = { at: [0, -0.45, 0], size: 7 };

/**
 * The empty pose at 2.2 holds the head still until then; without it the head would drift towards
 * the first sniff from the start of the clip. Each sniff tips the head by 6 degrees and back
 * within about a quarter of a second.
 */
const sniff: Keys = [
  [2.2, {}],
  [2.32, { turn: { head: [-6, 0, 0] } }],
  [2.44, {}],
  [2.56, { turn: { head: [-6, 0, 0] } }],
  [2.7, {}],
];
/**
 * Turns are merged bone by bone: the four bones named here replace those of the glad pose, and its
 * other values stay.
 */
const cuddle = together(glad, {
  turn: { head: [6, -8, 16], body: [0, -4, 5], arm_L: [-46, 0, -16], arm_R: [-40, 0, 30] },
});
/**
 * Only the root and the head differ from the cuddle. The root's tilt is added to the turn of the
 * spot, so in the hub it becomes [0, -12, 4], and the whole bear leans, feet included.
 */
const rocks = together(cuddle, { turn: { root: [0, 0, 4], head: [4, -8, 8] } });
const slumped = together(asleep, { turn: { head: [20, 0, 10], body: [8, 0, 0] } });
/**
 * A laugh above 1 stretches the mouth beyond its usual size: 1.5 gives a width of 1.15 and a
 * height of 1.5, and the smile is hidden. The body is left out, so it straightens up from its
 * slump.
 */
const yawn: Pose = { lids: 1, laugh: 1.5, turn: { head: [-18, 0, 0], arm_L: [-110, 0, -40], arm_R: [-110, 0, 40] } };
/**
 * The left lid at 0.25 is drawn only 0.1 down, because lids up to a half are scaled by 0.4; the
 * right one stays fully shut.
 */
const peek = together(slumped, { lids: [0.25, 1], turn: { head: [4, 12, 8], body: [4, 0, 0] } });
const cheers = together(glad, { turn: { arm_L: [-140, 0, -30], arm_R: [-140, 0, 30] } });
/** The bear sleeps deeply, and breathes slowly. */
const sleeping = (seconds: number, keys: Keys) =>
  act(rig, { seconds, spot: CAVE, breath: 0.25, keys: [[0, slumped], ...keys, [seconds, slumped]] });

/**
 * Moves of the root are multiplied by the size of the spot before its place is added: the bear
 * that comes to the hub starts at 0.68 - 0.5 * 2.35 = -0.495 and rises from there. Where a pose is
 * spread and a turn follows, that turn replaces all turns of the pose, whereas together() merges
 * them. Clips made by sleeping() start and end in the same slump, so they join in any order; the
 * waking clip starts there too, but ends at rest.
 */
const motions: Creature['clips'] = {
  [clips.wymx_zjmidle_wymx_idle01]: act(rig, { seconds: 4.4, spot: HUB, blinks: [1.2, 3.5], breath: 0.3, keys: sniff }),
  /** The bear hugs the doll from behind, and rocks with her. */
  [clips.wymx_zjmidle_wymx_idle02]: act(rig, {
    seconds: 4.4,
    spot: HUB,
    keys: [
      [0.5, { turn: { head: [-4, -12, 6] } }],
      [1, cuddle],
      [1.6, rocks],
      [2.2, cuddle],
      [2.8, rocks],
      [3.4, cuddle],
    ],
  }),
  [clips.wymx_zjmidle_wymx_come]: act(rig, {
    seconds: 3.2,
    spot: HUB,
    keys: [
      [0, { move: { root: [0.05, -0.5, 0] } }],
      [0.5, { move: { root: [0.05, -0.34, 0] }, turn: { head: [-10, -10, 0] } }],
      [1, { move: { root: [0.05, -0.34, 0] }, turn: { head: [-10, 10, 0] } }],
      [1.5, { move: { root: [0, 0.05, 0] }, ...glad, turn: { arm_L: [-140, 0, -20], arm_R: [-140, 0, 20] } }],
      [1.8, { size: { root: [1.05, 0.94, 1.05] }, ...glad, turn: { arm_L: [-120, 0, -20], arm_R: [-120, 0, 20] } }],
      [2.5, glad],
    ],
  }),

  // The bear sleeps, and each magic ball wakes it a little more.
  [clips.wymx_chenshui_wymx_cs_idle01]: sleeping(4, []),
  [clips.wymx_chenshui_wymx_cs_idle02]: sleeping(4.8, [
    [2, slumped],
    [2.2, together(slumped, { turn: { ear_L: [0, 0, -20] } })],
    [2.4, slumped],
    [3, peek],
    [3.6, peek],
    [4.2, slumped],
  ]),
  /** Something tickles its ears. */
  [clips.wymx_chenshui_wymx_suxing01]: sleeping(3, [
    [0.4, slumped],
    ...[0.6, 1, 1.4].flatMap(
      (at): Keys => [
        [at, together(slumped, { turn: { head: [14, 0, 4], body: [8, 0, 0], ear_L: [0, 0, -26], ear_R: [0, 0, 26] } })],
        [at + 0.2, slumped],
      ],
    ),
    [2.4, slumped],
  ]),
  /** One eye opens, looks, and falls shut. */
  [clips.wymx_chenshui_wymx_suxing02]: sleeping(3.6, [
    [0.7, peek],
    [1.2, together(peek, { turn: { head: [2, -14, 2] } })],
    [1.8, together(peek, { lids: [0.1, 0.5], turn: { head: [0, 4, 0] } })],
    [2.8, slumped],
  ]),
  /** The bear yawns and stretches, and falls asleep once more. */
  [clips.wymx_chenshui_wymx_suxing03]: sleeping(4, [
    [0.6, { lids: 0.6 }],
    [1.2, yawn],
    [2.1, yawn],
    [2.6, { lids: 0.5 }],
    [3.3, { lids: 0.8, turn: { head: [12, 0, 6] } }],
  ]),
  /** The bear is awake, and happy about it. */
  [clips.wymx_chenshui_wymx_suxing04]: act(rig, {
    seconds: 4,
    spot: CAVE,
    blinks: [1.7, 2],
    keys: [
      [0, slumped],
      [0.6, { lids: 0.5 }],
      [1.1, yawn],
      [1.6, {}],
      ...hop(2.2, 0.09, cheers),
      ...hop(2.8, 0.07, cheers),
    ],
  }),
  [clips.wymx_zhjm_wymx_daizhaohuan01]: act(rig, {
    seconds: 4,
    spot: CAVE,
    blinks: [1, 2.9],
    keys: hold(1.8, 2.4, looks.tilted),
  }),
  [clips.wymx_zhjm_wymx_daizhaohuan02]: act(rig, {
    seconds: 4,
    spot: CAVE,
    keys: [
      ...[0.5, 0.9, 1.3, 1.7].map((at, i): Keys[number] => [
        at,
        { ...glad, turn: { arm_L: [-150, 0, i % 2 ? 14 : -34], head: [0, 0, 8] } },
      ]),
      [2.3, glad],
      ...hop(2.5, 0.06, glad),
    ],
  }),
};

/**
 * These clips share the rig with the motions above, so a change to the bones or the loose ears
 * reaches both.
 */
export const onStage = stageClips(rig);

/**
 * Every piece must name a bone that exists above, twins included. The tail puff is on the root, so
 * it stays with the feet when the body leans. The scarf is a shape of its own and does not melt
 * into the body.
 */
export default {
  id: 'wymx',
  bones,
  body: [
    belly,
    lump('head', [0, 0.302, 0.01], [0.152, 0.122, 0.12], 0.014),
    muzzle,
    ...both(lump('head', [0.09, 0.262, 0.045], [0.065, 0.05, 0.055], 0.02)),
    ...both(limb('foot_L', [0.07, 0.045, 0.03], [0.09, 0.048, 0.11], 0.045, 0.044, 0.014)),
    ...ears,
    ...arms,
    ...soles,
    ...collar,
    ...tuft,
    puff('root', 0, 0.09, -0.115, 0.045),
  ],
  coat: {
    color: '#ffeede',
    shade: '#d49ac8',
    patches: [
      patch('#f3dcff', (_x, y) => y - 0.1, { edge: 0.1 }),
      near('#ffffff', [muzzle, ...collar, ...tuft], 0.003, { edge: 0.006 }),
      spots('#ffffff', [0, 0.1, 0.1], [0.075, 0.07, 0.05], { edge: 0.012 }),
      spots('#ffb6d2', [0.116, 0.4, 0.03], [0.027, 0.026, 0.03], { edge: 0.006 }),
      spots('#ffa6c4', [0.112, 0.262, 0.11], [0.026, 0.015, 0.06], { edge: 0.013, strength: 0.8 }),
      // The pads of the soles.
      spots('#ffa9cb', [0.095, 0.036, 0.17], [0.022, 0.018, 0.05], { edge: 0.003 }),
      spots('#ffa9cb', [0.068, 0.07, 0.16], [0.0085, 0.0095, 0.05], { edge: 0.003 }),
      spots('#ffa9cb', [0.094, 0.078, 0.16], [0.0085, 0.0095, 0.05], { edge: 0.003 }),
      spots('#ffa9cb', [0.12, 0.069, 0.16], [0.0085, 0.0095, 0.05], { edge: 0.003 }),
    ],
  },
  face,
  eyes: { top: '#4a2b52', middle: '#a25f86', glow: '#ffd9b0', ink: '#54304f' },
  things: [{ shape: scarf, coat: { color: '#86bcff', shade: '#5a7fe0', patches: [stripes] } }],
  height: 0.45,
  from: [-0.23, -0.01, -0.18],
  to: [0.23, 0.47, 0.18],
  clips: motions,
} satisfies Creature;
