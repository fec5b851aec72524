/** The satin fox, whose fur runs through all colours of the evening. */
import { ANIMATION_DB_ID as clips } from '../../../../src/data/constants/resourceIds';
import { bow } from '../../shape/forms';
import { TURN } from '../../shape/numbers';
import { v } from '../../shape/vectors';
import { act, CLOUD, type Keys, type Pose, type Rig, type Spot, together } from '../acting';
import { both, chain, chainBones, limb, lump, pressed, skeletonOf } from '../body';
import { cloudSeat } from '../cloudSeat';
import { near, patch, spots } from '../coat';
import { type Creature, skeletonWithFace } from '../creature';
import type { Face } from '../face';
import { floatsIn, glad, hold, hop, looks, stageClips } from '../moves';

/** The tail curls around on the doll's side. */
const TAIL = [
  [0, 0.06, -0.07, 0.026],
  [-0.1, 0.07, -0.13, 0.055],
  [-0.2, 0.15, -0.14, 0.08],
  [-0.235, 0.28, -0.12, 0.066],
  [-0.165, 0.385, -0.09, 0.014],
] as const;
/**
 * The same points make the lumps here and the bones further down, so the tail can be reshaped in
 * one place. Five points give four links, tail1 to tail4.
 */
const tail = chain('tail', TAIL);
const ears = both(pressed(limb('ear_L', [0.082, 0.366, 0], [0.116, 0.47, -0.005], 0.052, 0.013, 0.024), 0, 0.5));
/**
 * The front leg and its paw share one bone and move as one stiff piece, while the hind foot has a
 * bone of its own. The thigh hangs on the root, so the haunches stay seated when the body leans.
 */
const legs = both(
  limb('arm_L', [0.036, 0.12, 0.05], [0.037, 0.035, 0.07], 0.024, 0.022, 0.012),
  lump('arm_L', [0.038, 0.021, 0.083], [0.029, 0.022, 0.035], 0.01),
  lump('thigh_L', [0.076, 0.054, 0], [0.043, 0.052, 0.06], 0.014),
  lump('foot_L', [0.092, 0.019, 0.058], [0.027, 0.02, 0.044], 0.01, [0, 20, 0]),
);
/**
 * Chest, cheeks and muzzle are named because the coat paints all of them white in a single patch
 * that follows their shape.
 */
const chest = lump('body', [0, 0.158, 0.042], [0.062, 0.052, 0.045], 0.02);
const cheeks = both(limb('head', [0.09, 0.25, 0.025], [0.166, 0.236, 0.005], 0.044, 0.015, 0.03));
const muzzle = lump('head', [0, 0.243, 0.105], [0.05, 0.032, 0.04]);

/**
 * The tail starts from the root and not from the body, so leaning towards the doll does not swing
 * it along. The names made by the chain are the ones that loose and wag use.
 */
const bones = skeletonOf({
  root: [null, 0, 0, 0],
  body: ['root', 0, 0.07, 0],
  head: ['body', 0, 0.2, 0.01],
  ear_L: ['head', 0.088, 0.36, 0],
  arm_L: ['body', 0.036, 0.12, 0.05],
  thigh_L: ['root', 0.076, 0.054, 0],
  foot_L: ['thigh_L', 0.085, 0.02, 0.03],
  ...chainBones('tail', 'root', TAIL),
  [CLOUD]: ['root', 0, 0, 0],
});
const face: Face = { eye: [0.074, 0.285, 0.037, 0.046], mouth: [0.227, 0.018], nose: [0.254, 0.0105, 0.0075] };
/**
 * Looseness grows from 0.3 at the base of the tail to 0.8 at the tip.
 */
const rig: Rig = {
  skeleton: skeletonWithFace(bones, face),
  loose: { ear_L: 1, ear_R: 1, tail1: 0.3, tail2: 0.5, tail3: 0.7, tail4: 0.8 },
};

/** On its cloud beside the doll's left hand. */
const HUB: Spot = { at: [0.34, 0.9, 0.08], turn: -6, isOnCloud: true };
/** On its own page, where it is shown large. */
const PAGE: Spot = { at: [0.25, -0.95, 0], size: 4 };
/**
 * With its defaults it can be handed over as it is and needs only the time. Speed comes second, so
 * a caller that wants other values wraps it in a function.
 */
const wag = (now: number, speed = 0.5, reach = 7): Pose => {
  // At the usual speed of 0.5 this makes two whole wags in 4 seconds and three in 6, so the
  // waiting clips close smoothly.
  const way = Math.sin(now * speed * TURN);
  // The base swings sideways about y and the tip tilts about z, more towards the end: with reach 7
  // the tilts are 0, 4, 7 and 9.8 degrees. The 4 is fixed and does not grow with the reach.
  return {
    turn: {
      tail1: [0, reach * way, 0],
      tail2: [0, reach * way, 4 * way],
      tail3: [0, 0, reach * way],
      tail4: [0, 0, 1.4 * reach * way],
    },
  };
};
/**
 * Two twitches, the second weaker. A negative turn about z leans the left ear outwards.
 */
const flick: Keys = [
  [2.1, {}],
  [2.2, { turn: { ear_L: [0, 0, -16] } }],
  [2.32, {}],
  [2.42, { turn: { ear_L: [0, 0, -12] } }],
  [2.55, {}],
];
/**
 * The turn of -16 faces the head towards negative x, the side where the tail curls and the doll
 * stands.
 */
const nuzzle = together(glad, { turn: { head: [4, -16, 20], body: [0, -6, 6] } });
const rubs = together(nuzzle, { turn: { head: [8, -16, 12] } });

const motions: Creature['clips'] = {
  [clips.hl_zjmidle_hl_idle01]: act(rig, { seconds: 4, spot: HUB, blinks: [1, 3.2], keys: flick, always: wag }),
  /** The fox snuggles up to the doll, who strokes it, and hops with joy. Its tail stays behind her face. */
  [clips.hl_zjmidle_hl_idle02]: act(rig, {
    seconds: 4,
    spot: HUB,
    // Three times the usual speed but a smaller swing, with an extra turn at the tail's base that
    // the plain wag does not have.
    always: (now) => together(wag(now, 1.5, 5), { turn: { tail1: [0, -12, 0] } }),
    keys: [
      [0.5, looks.toDoll],
      [0.9, nuzzle],
      [1.3, rubs],
      [1.7, nuzzle],
      [2.1, rubs],
      ...hop(2.5, 0.07, glad),
      ...hop(3.06, 0.05, glad),
    ],
  }),
  [clips.hl_zjmidle_hl_come]: act(rig, {
    seconds: 3,
    spot: HUB,
    always: (now) => wag(now, 1.5, 10),
    keys: [...floatsIn, ...hop(2.1, 0.06, glad)],
  }),
  [clips.hl_zjm_daiji_hl_zjm_daiji]: act(rig, {
    seconds: 6,
    spot: PAGE,
    blinks: [0.8, 3.4],
    always: wag,
    keys: [...hold(1.4, 2.4, looks.tilted), ...hold(4, 5, looks.tiltedAway)],
  }),
  /** The fox waits to be called: it looks around, and hopes. */
  [clips.huli_dengdai_huli_dengdai]: act(rig, {
    seconds: 6,
    spot: PAGE,
    blinks: [2.6, 5],
    always: wag,
    keys: [
      ...hold(0.8, 1.5, looks.aside),
      ...hold(2.4, 3.1, looks.toDoll),
      ...hold(4, 5, together(looks.down, { turn: { ear_L: [0, 0, -22], ear_R: [0, 0, 22] } })),
    ],
  }),
};

export const onStage = stageClips(rig, wag);

/**
 * Math.max joins conditions: a spot on the tail is pink only where x is below -0.1, y above 0.22
 * and z below -0.05. At [-0.235, 0.28, -0.12] the largest value is -0.06, so it is coloured; the
 * right ear's tip gives 0.045 and stays clear. The pale tip comes later with a higher limit of
 * 0.36. The corners are uneven because the tail reaches to about x -0.3, on one side only.
 */
export default {
  id: 'dndh',
  bones,
  body: [
    lump('body', [0, 0.1, 0], [0.074, 0.09, 0.068], 0.02),
    chest,
    lump('head', [0, 0.288, 0.01], [0.148, 0.114, 0.116], 0.02),
    muzzle,
    ...cheeks,
    ...ears,
    ...legs,
    ...tail,
  ],
  coat: {
    color: '#aebfff',
    shade: '#8f76e6',
    patches: [
      patch('#c9b0ff', (_x, y) => y - 0.13, { edge: 0.1 }),
      patch('#ffb0dc', (x, y, z) => Math.max(0.1 + x, 0.22 - y, z + 0.05), { edge: 0.08 }),
      patch('#fff4fb', (x, y, z) => Math.max(0.1 + x, 0.36 - y, z + 0.05), { edge: 0.02 }),
      near('#fff8ff', [chest, muzzle, ...cheeks], 0.004, { edge: 0.007 }),
      spots('#fff8ff', [0, 0.318, 0.13], [0.013, 0.05, 0.06], { edge: 0.005 }),
      spots('#ffc4e2', [0.098, 0.408, 0.04], [0.026, 0.05, 0.04], { edge: 0.007 }, [0, 0, -18]),
      spots('#ff9ec4', [0.116, 0.246, 0.1], [0.026, 0.014, 0.06], { edge: 0.013, strength: 0.8 }),
    ],
  },
  face,
  eyes: { top: '#3d2a92', middle: '#7068ec', glow: '#a6f4ff', ink: '#42286a' },
  things: [
    {
      // The bow is tied to the body, so it stays at the chest when the head turns or nuzzles.
      shape: () => bow(v(0, 0.186, 0.098), v(0, 0.1, 1), 0.05).on('body'),
      coat: { color: '#ff86bd', shade: '#e0488c' },
    },
    cloudSeat(),
  ],
  height: 0.48,
  from: [-0.33, -0.01, -0.24],
  to: [0.2, 0.52, 0.18],
  clips: motions,
} satisfies Creature;
