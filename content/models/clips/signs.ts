/**
 * The show of the star signs: a guardian walks in and conjures up a gift box, or a spirit floats in with it. The box has
 * the same times in `rooms/props/starBox.ts`.
 */
import { ANIMATION_DB_ID } from '../../../src/data/constants/resourceIds';
import type { ClipFile } from '../../../src/platform/files3d/write';
import { TURN } from '../shape/numbers';
import { gesture } from './gesture';
import { arm, arms, body, onRight, sequence, together, turned } from './moves';
import { hold } from './packing';
import { clip, type Pose } from './pose';
import { stand } from './stand';

const repeated = (file: ClipFile): ClipFile => ({ ...file, looping: true });

// The guardian and her box.

const holding = (share: number): Pose => ({ ...stand(share), ...hold(), head: [7, 0, 4] });

const guardian: Readonly<Record<string, ClipFile>> = {
  [ANIMATION_DB_ID.jinchang_jinchang]: gesture(1.6, [
    [0.3, together(arms.chest, body.crouch, body.low)],
    [0.75, { ...arms.up, ...body.up, ...body.tiptoe, ...turned(200) }],
    [1.15, { ...arms.out, ...turned(360) }],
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
  /** The dress flies to her, and she spins in its light. */
  [ANIMATION_DB_ID.xingzuo01_kai_xingzuo]: gesture(1.4, [
    [0.25, together(arms.out, body.up)],
    [0.6, { ...arms.up, ...body.tiptoe, ...turned(180) }],
    [1, { ...arms.out, ...turned(360) }],
    [1.39, { ...arms.skirt, ...turned(360) }],
  ]),
};

// A spirit has no need of the ground. Its home is up on the right. Its legs stay together, for one of the two wears a
// long gown.

const FLOAT = 0.08;
const inAir = (pose: Pose, angle: number, shift: readonly [number, number, number]): Pose => ({
  ...pose,
  root: [0, angle, 0],
  shift,
});
const flying: Pose = arms.up;
const conjuring: Pose = { ...arms.open, ...body.lean };
const hovering = (pose: Pose, seconds = 3): ClipFile =>
  repeated(
    clip(
      seconds,
      (t) => ({ ...stand(t), ...pose, shift: [0, FLOAT + 0.025 * Math.sin(t * TURN), 0] }),
      Math.ceil(seconds * 10),
    ),
  );
const waiting: Pose = { ...onRight(arm.hip), ...arm.open };

const spirit: Readonly<Record<string, ClipFile>> = {
  [ANIMATION_DB_ID.jinchang_nan_jinchang]: gesture(2, [
    [0, inAir(flying, -300, [0.9, 1.5, -0.5])],
    [0.7, inAir(flying, -180, [0.3, 0.8, -0.3])],
    [1.3, inAir(arms.out, -50, [-0.06, 0.3, 0])],
    [2, { ...waiting, shift: [0, FLOAT, 0] }],
  ]),
  [ANIMATION_DB_ID.jinchang_nan_jc_idle]: hovering(waiting),
  [ANIMATION_DB_ID.jinchang_nan_shifa]: gesture(1.6, [
    [0, { ...waiting, shift: [0, FLOAT, 0] }],
    [0.4, { ...arms.chest, ...body.low, shift: [0, FLOAT - 0.03, 0] }],
    [0.9, { ...arms.up, ...body.up, shift: [0, FLOAT + 0.1, 0] }],
    [1.6, { ...conjuring, shift: [0, FLOAT, 0] }],
  ]),
  [ANIMATION_DB_ID.xingzuo01_nan_idle_xingzuo]: hovering(conjuring),
  [ANIMATION_DB_ID.xingzuo01_nan_kai_xingzuo]: gesture(2, [
    [0, { ...conjuring, shift: [0, FLOAT, 0] }],
    [0.4, { ...arms.up, ...body.up, shift: [0, FLOAT + 0.12, 0] }],
    [1.1, { ...arms.out, shift: [0, FLOAT + 0.06, 0] }],
    [2, { ...waiting, shift: [0, FLOAT, 0] }],
  ]),
  [ANIMATION_DB_ID.lichang_nan_lichang]: gesture(2, [
    [0, { ...waiting, shift: [0, FLOAT, 0] }],
    [0.5, { ...onRight(arm.wave), ...arm.hip, ...body.lean, shift: [0, FLOAT, 0] }],
    [0.9, { ...onRight(arm.wave), ...arm.hip, ...body.leanAway, shift: [0, FLOAT, 0] }],
    [1.5, inAir(flying, 200, [0.3, 0.9, -0.2])],
    [2, inAir(flying, 380, [0.9, 2, -0.5])],
  ]),
};

// The dances. Those of the makeup room stand in `games.ts`.

const ready = together(arms.down, body.crouch);
const ears = together(arms.up, { elbowL: [0, 0, 42], elbowR: [0, 0, -42], handL: [0, 0, -30], handR: [0, 0, 30] });
const low = { ...arms.out, armL: [0, 0, -6], armR: [0, 0, 6] } satisfies Pose;

const dances: Readonly<Record<string, ClipFile>> = {
  /** She picks stars from the sky, left and right, and presses them to her heart. */
  'doll_dance-stars': sequence(
    0.45,
    { ...arm.up, ...onRight(arm.hip), ...body.tiptoe, ...body.lean },
    { ...arm.chest, ...onRight(arm.hip), ...body.low },
    { ...onRight(arm.up), ...arm.hip, ...body.tiptoe, ...body.leanAway },
    { ...onRight(arm.chest), ...arm.hip, ...body.low },
    together(arms.up, body.tiptoe, body.up),
    { ...arms.out, ...turned(180) },
    { ...arms.up, ...turned(360) },
    { ...arms.chest, ...body.low, ...turned(360) },
    { ...arms.chest, ...body.lean, ...turned(360) },
  ),
  /** Her hands are ears, and she hops. */
  'doll_dance-rabbit': sequence(
    0.34,
    together(ears, body.crouch),
    together(ears, body.leapt),
    together(ears, body.crouch, body.lean),
    together(ears, body.leapt, body.leanAway),
    together(ears, body.crouch, body.leanAway),
    together(ears, body.leapt, body.lean),
    { ...arms.shrug, ...body.look },
    { ...arms.shrug, ...body.lookAway },
    together(ears, body.crouch),
    { ...ears, ...body.leapt, ...turned(180) },
    { ...ears, ...body.crouch, ...turned(360) },
    { ...arms.cheek, ...body.lean, ...turned(360) },
  ),
  /** Her arms are wings. */
  'doll_dance-butterfly': sequence(
    0.42,
    together(arms.up, body.tiptoe),
    together(low, body.crouch),
    { ...arms.up, ...body.tiptoe, ...turned(60) },
    { ...low, ...body.legBack, ...turned(120) },
    { ...arms.up, ...body.tiptoe, ...turned(200) },
    { ...low, ...body.legBack, ...turned(280) },
    { ...arms.up, ...body.tiptoe, ...turned(360) },
    { ...arms.out, ...body.curtsy, ...turned(360) },
    { ...arms.skirt, ...body.lean, ...turned(360) },
  ),
  /** Her arms roll from side to side like the sea. */
  'doll_dance-waves': sequence(
    0.48,
    { ...arm.out, ...onRight(arm.chest), ...body.lean, ...body.look },
    { ...arm.up, ...onRight(arm.out), ...body.tiptoe },
    { ...arm.chest, ...onRight(arm.out), ...body.leanAway, ...body.lookAway },
    { ...arm.out, ...onRight(arm.up), ...body.tiptoe },
    { ...arm.out, ...onRight(arm.chest), ...body.lean, ...body.look },
    together(arms.ahead, body.crouch),
    together(arms.up, body.up, body.tiptoe),
    together(arms.out, body.curtsy),
  ),
  /** A waltz: she bows, turns on her toes, and bows again. */
  'doll_dance-princess': sequence(
    0.5,
    together(arms.skirt, body.curtsy),
    { ...arm.up, ...onRight(arm.out), ...body.tiptoe, ...turned(90) },
    { ...arm.up, ...onRight(arm.skirt), ...body.tiptoe, ...turned(240) },
    { ...arm.up, ...onRight(arm.out), ...body.tiptoe, ...turned(360) },
    { ...arm.skirt, ...onRight(arm.up), ...body.legBack, ...body.leanAway, ...turned(360) },
    { ...arm.out, ...onRight(arm.up), ...body.tiptoe, ...turned(540) },
    { ...arms.out, ...turned(720) },
    { ...arms.skirt, ...body.curtsy, ...turned(720) },
  ),
  /** She paints a rainbow with both hands, and sways under it. */
  'doll_dance-rainbow': sequence(
    0.42,
    { ...arm.out, ...onRight(arm.hip), ...body.lean },
    { ...arms.up, ...body.tiptoe, ...body.up },
    { ...onRight(arm.out), ...arm.hip, ...body.leanAway },
    { ...arms.up, ...body.lean },
    { ...arms.up, ...body.leanAway },
    { ...arms.up, ...body.lean },
    together(ready, body.low),
    together(arms.up, body.leapt, body.up),
    together(arms.cheek, body.lean),
  ),
};

export default {
  ...guardian,
  ...spirit,
  ...dances,
} satisfies Record<string, ClipFile>;
