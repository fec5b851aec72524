/** The doll on the ice: she skates, dodges, jumps, ducks, falls, and is glad at the finish. */
import { ANIMATION_DB_ID } from '../../../src/data/constants/resourceIds';
import type { ClipFile } from '../../../src/platform/files3d/write';
import { ANKLE, SIGN, type Side } from '../doll/bones';
import { degrees, mix, smooth, TURN } from '../shape/numbers';
import { v } from '../shape/vectors';
import { legTo } from './feet';
import { flowing, type Keys, mirroredPose, onBothSides } from './gesture';
import { held } from './held';
import { repeated } from './lazyClip';
import { arm, arms, body, onRight, together, turned } from './moves';
import { clip, type Pose, type Turn } from './pose';

/** The game leans the doll forward by this many degrees while she skates. Her blades stay on the ice even so. */
const LEAN = 15;
/** The height of the doll's ankle above the ice. */
const ON_BLADES = ANKLE + 0.02;

/** Where a foot is: outwards, above the ice and ahead, and how far its heel is lifted. */
type Foot = readonly [out: number, up: number, ahead: number, heel?: number];

interface Stance {
  readonly left: Foot;
  readonly right: Foot;
  readonly shift?: readonly [x: number, y: number, z: number];
  readonly hips?: Turn;
  readonly lean?: number;
}
/** Legs whose feet are at these places on the ice. */
function legs({ left, right, shift = [0, -0.06, -0.06], hips = [0, 0, 0], lean = LEAN }: Stance): Pose {
  const leg = (side: Side, [out, up, ahead, heel = 0]: Foot) => {
    const place = v(SIGN[side] * out, ON_BLADES + up, ahead);
    place.applyAxisAngle(v(1, 0, 0), -degrees(lean));
    return legTo(side, place, heel - lean, hips, v(...shift));
  };
  return { ...leg('L', left), ...leg('R', right), hips, shift };
}

interface Stride {
  readonly seconds: number;
  /** How far a foot pushes out and back, and how deep the knees bend. */
  readonly out: number;
  readonly back: number;
  readonly depth: number;
  readonly arms: (wave: number) => Pose;
}

/** The fraction of the time for which a foot stays on the ice. */
const ON_ICE = 0.6;

/** Strokes with one foot and the other: each glides under the doll, pushes outwards, and comes back through the air. */
function skating({ seconds, out, back, depth, arms: swing }: Stride): ClipFile {
  const foot = (share: number): Foot => {
    const now = share % 1;
    if (now < ON_ICE) {
      const push = smooth(0.35, 1, now / ON_ICE);
      return [mix(0.035, out, push), 0, mix(0.16, -back, push), 14 * push];
    }
    const part = (now - ON_ICE) / (1 - ON_ICE);
    const home = smooth(0, 1, part);
    return [mix(out, 0.035, home), 0.11 * Math.sin(part * Math.PI), mix(-back, 0.16, home), mix(44, 0, home)];
  };
  const at = (share: number): Pose => {
    // The doll is above her left foot while that one glides.
    const wave = Math.sin(share * TURN);
    const stride = Math.cos(share * TURN);
    const hips: Turn = [0, 5 * stride, -3 * wave];
    return {
      ...legs({
        left: foot(share),
        right: foot(share + 0.5),
        shift: [0.05 * wave, -depth - 0.015 * Math.cos(2 * share * TURN), -0.07],
        hips,
      }),
      spine: [12, -6 * stride, 4 * wave],
      chest: [8, -6 * stride, 2 * wave],
      neck: [-14, 0, 0],
      head: [-16, 4 * stride, -3 * wave],
      ...swing(stride),
    };
  };
  return repeated(clip(seconds, at, Math.ceil(seconds * 24)));
}

/** The arms swing from side to side like a dancer's. */
const dancing = (wave: number): Pose => ({
  armL: [6 - 34 * wave, -10 - 12 * wave, 8],
  armR: [6 + 34 * wave, 10 - 12 * wave, -8],
  elbowL: [-16, -18, 12],
  elbowR: [-16, 18, -12],
  handL: [0, 0, 18],
  handR: [0, 0, -18],
});
/** One hand rests on her back, and the other cuts the air. */
const racing = (wave: number): Pose => ({
  armL: [8 - 58 * wave, -8, -16],
  elbowL: [-34, -26, 0],
  ...onRight(arm.back),
});

/** The doll's pose on the ice when a movement starts or ends. */
const ready: Pose = {
  ...legs({ left: [0.05, 0, 0.2], right: [0.07, 0, 0.02], shift: [0, -0.055, -0.06] }),
  spine: [8, 0, 0],
  chest: [5, 0, 0],
  neck: [-10, 0, 0],
  head: [-12, 0, 0],
  ...dancing(0),
};
const onSkates = (seconds: number, keys: Keys): ClipFile =>
  clip(
    seconds,
    flowing(seconds, keys, () => ready),
    Math.ceil(seconds * 24),
  );

/** The doll leans into a curve to her left, with one foot in front of the other. */
const curve: Pose = {
  ...legs({ left: [0.16, 0, 0.2], right: [-0.07, 0, -0.04, 10], shift: [-0.1, -0.09, -0.06], hips: [0, 10, -8] }),
  spine: [10, 8, -12],
  chest: [6, 8, -10],
  neck: [-10, 0, 4],
  head: [-12, 12, 10],
  armL: [0, -10, -14],
  armR: [0, 0, -52],
  elbowL: [-20, -20, 10],
  elbowR: [-8, 8, -6],
};

const tucked = (height: number): Pose => ({
  ...onBothSides({ thighL: [-58, 10, 6], kneeL: [92, 0, 0], footL: [4, 0, 0] }),
  ...arms.out,
  spine: [10, 0, 0],
  head: [-14, 0, 0],
  shift: [0, height, 0],
});
/** A split in the air. */
const leaping = (height: number): Pose => ({
  thighL: [-62, 0, 6],
  kneeL: [24, 0, 0],
  footL: [26, 0, 0],
  thighR: [48, 0, -6],
  kneeR: [34, 0, 0],
  footR: [34, 0, 0],
  armL: [0, 0, 62],
  armR: [0, 0, -62],
  elbowL: [0, 0, 8],
  elbowR: [0, 0, -8],
  spine: [-4, 0, 0],
  head: [-14, 0, 0],
  shift: [0, height, 0],
});

const ducking: Pose = {
  ...legs({ left: [0.07, 0, 0.14], right: [0.07, 0, 0.08, 12], shift: [0, -0.44, -0.1], hips: [10, 0, 0] }),
  spine: [24, 0, 0],
  chest: [14, 0, 0],
  neck: [-16, 0, 0],
  head: [-20, 0, 0],
  ...onBothSides({ armL: [-60, -30, -20], elbowL: [-40, -20, 0] }),
};
/** One leg is stretched out ahead. */
const duckingOnOneFoot: Pose = {
  ...ducking,
  ...legs({ left: [0.05, 0.16, 0.62, -10], right: [0.05, 0, 0.1], shift: [0, -0.43, -0.08], hips: [8, 0, 0] }),
  armL: [-20, -24, 22],
  armR: [-20, 24, -22],
  elbowL: [-10, -10, 6],
  elbowR: [-10, 10, -6],
};

const wobble = (aside: number): Pose => ({
  ...legs({ left: [0.15, 0, 0.24], right: [0.16, 0.05, -0.16, 30], shift: [0.05 * aside, -0.15, -0.12] }),
  spine: [-6, 10 * aside, 12 * aside],
  chest: [-4, 8 * aside, 10 * aside],
  head: [-4, 0, -12 * aside],
  armL: [-20, 0, 46 + 40 * aside],
  armR: [-20, 0, -46 + 40 * aside],
  elbowL: [-20, 0, 20],
  elbowR: [-20, 0, -20],
});

// At the finish the doll stands upright.

const upright = { left: [0.05, 0, 0.03], right: [0.07, 0, -0.14, 46], lean: 0 } as const;
const posing: Pose = {
  ...legs({ ...upright, shift: [0, -0.02, 0] }),
  spine: [-3, 0, -3],
  chest: [-4, 0, -3],
  head: [-2, 0, 8],
  ...arm.hip,
  ...onRight(arm.wave),
};
const cheering = (share: number): Pose => {
  const wave = Math.sin(share * TURN);
  return {
    ...posing,
    ...legs({ ...upright, shift: [0.012 * wave, -0.025 + 0.01 * Math.cos(2 * share * TURN), 0] }),
    head: [-2, 4 * wave, 8 + 4 * wave],
    elbowR: [0, 0, -104 + 18 * Math.sin(3 * share * TURN), -40],
  };
};
const spinning = (angle: number): Pose => ({
  ...turned(angle),
  ...arms.up,
  thighL: [-4, 0, 0],
  kneeL: [6, 0, 0],
  footL: [14, 0, 0],
  thighR: [-34, -24, -14],
  kneeR: [84, 0, 0],
  footR: [34, 0, 0],
  head: [-10, 0, 0],
  shift: [0, 0.01, 0],
});

/** While she waits at the start, the doll rocks from one foot to the other. */
const waiting = (share: number): Pose => {
  const wave = Math.sin(share * TURN);
  return {
    ...ready,
    ...legs({
      left: [0.05, 0, 0.2],
      right: [0.07, 0, 0.02],
      shift: [0.03 * wave, -0.06 - 0.012 * Math.cos(2 * share * TURN), -0.06],
    }),
    spine: [8, 3 * wave, -2 * wave],
    head: [-12, -4 * wave, 3 * wave],
    ...dancing(0.25 * wave),
  };
};

export default {
  [ANIMATION_DB_ID.huabing_idle01]: repeated(clip(2.4, waiting, 40)),
  [ANIMATION_DB_ID.huabing_move01]: skating({ seconds: 1.3, out: 0.27, back: 0.2, depth: 0.06, arms: dancing }),
  [ANIMATION_DB_ID.huabing_move02]: skating({ seconds: 0.84, out: 0.34, back: 0.28, depth: 0.15, arms: racing }),

  [ANIMATION_DB_ID.huabing_left]: onSkates(0.42, [[0.16, curve]]),
  [ANIMATION_DB_ID.huabing_right]: onSkates(0.42, [[0.16, mirroredPose(curve)]]),
  [ANIMATION_DB_ID.huabing_jump]: onSkates(0.56, [
    [0.14, leaping(0.42)],
    [0.28, leaping(0.56)],
    [0.42, tucked(0.4)],
  ]),
  [ANIMATION_DB_ID.huabing_down01]: onSkates(1.05, held(0.14, 0.86, ducking)),
  [ANIMATION_DB_ID.huabing_down02]: onSkates(1.05, held(0.14, 0.86, duckingOnOneFoot)),
  [ANIMATION_DB_ID.huabing_slip]: onSkates(1.1, [
    [0.16, wobble(1)],
    [0.4, wobble(-1)],
    [0.62, wobble(0.8)],
    [0.84, wobble(-0.4)],
  ]),
  // From the top of a ramp.
  [ANIMATION_DB_ID.tgz_jump02_tgz_jump02]: onSkates(1.05, [
    [0.2, together(leaping(0.12), turned(0))],
    [0.55, together(tucked(0.1), arms.up, turned(180))],
    [0.85, together(leaping(0.04), turned(360))],
    [1.04, turned(360)],
  ]),
  [ANIMATION_DB_ID.tgz_move03_tgz_move03]: skating({
    seconds: 1.1,
    out: 0.3,
    back: 0.24,
    depth: 0.1,
    arms: () => arms.out,
  }),

  // The doll curtsies, or turns on one foot and waves.
  [ANIMATION_DB_ID.huabing_ending01]: clip(
    1.6,
    flowing(1.6, held(0.7, 1.1, together(arms.skirt, body.curtsy)), cheering),
    36,
  ),
  [ANIMATION_DB_ID.huabing_ending02]: clip(
    1.5,
    flowing(
      1.5,
      [
        [0, together(ready, turned(0))],
        [0.3, spinning(60)],
        [0.95, spinning(600)],
        ...held(1.3, 1.5, together(posing, turned(720))),
      ],
      () => posing,
    ),
    44,
  ),
  [ANIMATION_DB_ID.huabing_idle02]: repeated(clip(3, cheering, 60)),
} satisfies Record<string, ClipFile>;
