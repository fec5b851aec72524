/** The customers of the tailor's shop: they walk in from the left and out on the right, and show their new dresses. */
import { ANIMATION_DB_ID } from '../../../src/data/constants/resourceIds';
import type { ClipFile } from '../../../src/platform/files3d/write';
import { smooth, TURN } from '../shape/numbers';
import { faceClip } from './face';
import { gesture } from './gesture';
import { adores, adoresBack, arm, arms, body, cheer, onRight, together, turned, waves } from './moves';
import { clip, type Pose } from './pose';
import { stand } from './stand';
import { walking } from './walking';

/** How far from the middle a customer is off the screen, in metres. */
const OUTSIDE = 1.15;
/** How far a customer turns to walk across the screen, in degrees. */
const ASIDE = 82;
/** The seconds for the turn, in which the customer also walks. */
const TURNS = 0.35;
const STEPS = 2.5;
/** The time for a step with one foot. */
const PACE = 0.33;

interface Stride {
  /** The fraction of the way that is behind her. */
  readonly gone: number;
  /** The length of her steps, from 0 to 1. */
  readonly stride: number;
  /** How far she has turned to the side: 1 to the right of the screen, -1 to the left. */
  readonly turn: number;
  /** Metres from the middle of the screen. */
  readonly place: number;
}
function striding(share: number, { gone, stride, turn, place }: Stride): Pose {
  const swing = Math.sin(gone * STEPS * TURN) * stride;
  const at = stand(share);
  const swung = (bone: 'armL' | 'armR', angle: number): Pose => {
    const [x, y, z] = at[bone]!;
    return { [bone]: [x + angle * swing, y, z] };
  };
  return {
    ...at,
    ...swung('armL', 24),
    ...swung('armR', -24),
    hips: [0, 5 * swing, 0],
    chest: [0, -7 * swing, 0],
    root: [0, ASIDE * turn, 0],
    shift: [place, -0.018 * stride * (1 - 0.4 * Math.abs(swing)), 0],
  };
}

/** The customer comes from one edge of the screen, and turns to the player. */
const comesIn =
  ({ seconds, arrives, from }: { seconds: number; arrives: number; from: 'left' | 'right' }) =>
  (share: number): Pose => {
    const side = from === 'left' ? 1 : -1;
    const second = share * seconds;
    const way = smooth(0, arrives, second);
    return striding(share, {
      gone: second / arrives,
      stride: 1 - smooth(arrives - TURNS, arrives, second),
      turn: side * (1 - smooth(arrives - TURNS, seconds, second)),
      place: -side * OUTSIDE * (1 - way),
    });
  };
const COMES = { seconds: 2.2, arrives: 1.75, from: 'left' } as const;
/** The customer comes back to her own room from the side on which she left it. */
const COMES_HOME = { seconds: 2, arrives: 1.6, from: 'right' } as const;
/** The customer turns to the right, and is off the screen at the end. */
const GOES = { seconds: 1.9, begins: 0.25 };
function goes(share: number): Pose {
  const { begins, seconds } = GOES;
  const second = share * seconds;
  const time = Math.max(0, second - begins) / (seconds - begins);
  return striding(share, {
    gone: time,
    stride: smooth(begins, begins + TURNS, second),
    turn: smooth(0, 2 * TURNS, second),
    place: OUTSIDE * time ** 1.5,
  });
}

const walk = (seconds: number, at: (share: number) => Pose) =>
  clip(seconds, walking(seconds, PACE, at), Math.round(20 * seconds));

/** The customer shows her dress from all sides. */
const shows: Readonly<Record<string, ClipFile>> = {
  [ANIMATION_DB_ID.jiesuan_phzhanshi01]: gesture(4.4, [
    [0.45, together(arms.skirt, body.low)],
    [1.1, together(arms.skirt, body.lean)],
    [1.7, together(arms.skirt, body.tiptoe, turned(180))],
    [2.4, together(arms.out, turned(360))],
    [3.1, together(arms.skirt, body.curtsy, turned(360))],
    [3.8, together(arms.skirt, body.up, turned(360))],
    [4.4, turned(360)],
  ]),
  [ANIMATION_DB_ID.jiesuan_phjiesuan01]: gesture(3.6, [
    [0.5, together(arms.cheek, body.low)],
    [1.1, cheer],
    [1.5, together(arms.cheek, body.crouch)],
    [2.2, together(arm.wave, onRight(arm.hip), body.lean)],
    [2.9, together(arm.wave, onRight(arm.hip), body.leanAway)],
  ]),
  // The customer wants everybody's envy: she strides up and poses like a star.
  [ANIMATION_DB_ID.xianmu_zhujue_xianmu_zhujue_come]: gesture(4, [
    [0.6, together(arm.hip, onRight(arm.out), body.up)],
    [1.3, together(arm.hip, onRight(arm.out), body.lean, turned(-40))],
    [2, together(arms.hip, body.legBack, turned(35))],
    [2.8, together(arms.up, body.tiptoe, turned(180))],
    [3.4, together(arms.hip, turned(360))],
    [4, turned(360)],
  ]),
  [ANIMATION_DB_ID.xianmu_zhujue_xianmu_zhujue_idle]: gesture(3.6, [
    [0.6, together(arms.hip, body.lean, body.legBack)],
    [1.5, together(arms.hip, body.leanAway)],
    [2.3, together(onRight(arm.cheek), arm.hip, body.lean)],
    [3, waves],
  ]),
  // The customer's friend cannot take her eyes off the dress.
  [ANIMATION_DB_ID.xianmu_npc_xianmu_npc_come]: gesture(3.4, [
    [0.5, together(arms.back, body.look)],
    [1.2, together(arms.chest, body.bow, body.look)],
    [2, together(arms.cheek, body.up, body.tiptoe)],
    [2.8, adores],
  ]),
  [ANIMATION_DB_ID.xianmu_npc_xianmu_npc_idle]: gesture(3.6, [
    [0.7, together(arms.chest, body.lean)],
    [1.6, adoresBack],
    [2.6, together(arms.cheek, body.lean, body.tiptoe)],
  ]),
};

const faces: Readonly<Record<string, ClipFile>> = {
  [ANIMATION_DB_ID.guke_lian_zoujinlai]: faceClip({ duration: 2.2, shut: [[0.5, 0.65]], laugh: [[1.4, 2.1]] }),
  'guke-lian_zouchuqu': faceClip({ duration: 1.9, joy: [[0.1, 0.9]] }),
  'face_xianmu-star': faceClip({ duration: 3.6, shut: [[0.4, 0.55]], joy: [[1.2, 2]], laugh: [[2.4, 3.4]] }),
  'face_xianmu-friend': faceClip({ duration: 3.4, laugh: [[0.6, 1.8]], joy: [[2, 3.2]], brows: 'raised' }),
};

export default {
  [ANIMATION_DB_ID.guke_zoujinlai]: walk(COMES.seconds, comesIn(COMES)),
  [ANIMATION_DB_ID.guke_zoujinlai02]: walk(COMES_HOME.seconds, comesIn(COMES_HOME)),
  [ANIMATION_DB_ID.guke_zouchuqu]: walk(GOES.seconds, goes),
  ...shows,
  ...faces,
} satisfies Record<string, ClipFile>;
