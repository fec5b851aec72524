/**
 * The show of the star signs: a guardian walks in and conjures up a gift box, or a spirit floats in with it. The box in
 * `rooms/props/starBox.ts` has the same times.
 */
import { ANIMATION_DB_ID } from '../../../src/data/constants/resourceIds';
import type { ClipFile } from '../../../src/platform/files3d/write';
import { TURN } from '../shape/numbers';
import { gesture } from './gesture';
import { repeated } from './lazyClip';
import { arm, arms, body, onRight, soaring, together, turned, waves, wavesBack } from './moves';
import { hold } from './packing';
import { clip, type Pose } from './pose';
import { stand } from './stand';

// The guardian and her box.

const holding = (share: number): Pose => ({ ...stand(share), ...hold(), head: [7, 0, 4] });

const guardian: Readonly<Record<string, ClipFile>> = {
  [ANIMATION_DB_ID.jinchang_jinchang]: gesture(1.6, [
    [0.3, together(arms.chest, body.crouch, body.low)],
    [0.75, together(arms.up, body.up, body.tiptoe, turned(200))],
    [1.15, together(arms.out, turned(360))],
    [1.6, { ...hold(), ...turned(360), head: [7, 0, 4] }],
  ]),
  [ANIMATION_DB_ID.xingzuo01_idle_xingzuo]: repeated(
    gesture(
      3,
      [
        [0.75, together(hold(0.015), { head: [4, 0, -5] })],
        [1.5, together(hold(), { head: [8, 0, 5] })],
        [2.25, together(hold(0.015), { head: [4, 6, -4] })],
      ],
      holding,
    ),
  ),
  /** The dress flies to the guardian, and she spins in its light. */
  [ANIMATION_DB_ID.xingzuo01_kai_xingzuo]: gesture(1.4, [
    [0.25, together(arms.out, body.up)],
    [0.6, together(arms.up, body.tiptoe, turned(180))],
    [1, together(arms.out, turned(360))],
    [1.39, together(arms.skirt, turned(360))],
  ]),
};

// A spirit does not need the ground. It comes from the top right. Its legs stay together, because one of the two
// spirits wears a long gown.

const FLOAT = 0.08;
const flying: Pose = arms.up;
const conjuring = together(arms.open, body.lean);
const floats = (pose: Pose, higher = 0): Pose => ({ ...pose, shift: [0, FLOAT + higher, 0] });
const hovering = (pose: Pose): ClipFile =>
  repeated(clip(3, (t) => floats({ ...stand(t), ...pose }, 0.025 * Math.sin(t * TURN))));
const waiting = together(onRight(arm.hip), arm.open);

const spirit: Readonly<Record<string, ClipFile>> = {
  [ANIMATION_DB_ID.jinchang_nan_jinchang]: gesture(2, [
    [0, soaring(flying, -300, [0.9, 1.5, -0.5])],
    [0.7, soaring(flying, -180, [0.3, 0.8, -0.3])],
    [1.3, soaring(arms.out, -50, [-0.06, 0.3, 0])],
    [2, floats(waiting)],
  ]),
  [ANIMATION_DB_ID.jinchang_nan_jc_idle]: hovering(waiting),
  [ANIMATION_DB_ID.jinchang_nan_shifa]: gesture(1.6, [
    [0, floats(waiting)],
    [0.4, floats(together(arms.chest, body.low), -0.03)],
    [0.9, floats(together(arms.up, body.up), 0.1)],
    [1.6, floats(conjuring)],
  ]),
  [ANIMATION_DB_ID.xingzuo01_nan_idle_xingzuo]: hovering(conjuring),
  [ANIMATION_DB_ID.xingzuo01_nan_kai_xingzuo]: gesture(2, [
    [0, floats(conjuring)],
    [0.4, floats(together(arms.up, body.up), 0.12)],
    [1.1, floats(arms.out, 0.06)],
    [2, floats(waiting)],
  ]),
  [ANIMATION_DB_ID.lichang_nan_lichang]: gesture(2, [
    [0, floats(waiting)],
    [0.5, floats(waves)],
    [0.9, floats(wavesBack)],
    [1.5, soaring(flying, 200, [0.3, 0.9, -0.2])],
    [2, soaring(flying, 380, [0.9, 2, -0.5])],
  ]),
};

export default {
  ...guardian,
  ...spirit,
} satisfies Record<string, ClipFile>;
