/** The chaser on the ice. The game puts her where the skater is, and these clips keep her behind the skater. */
import { ANIMATION_DB_ID } from '../../../src/data/constants/resourceIds';
import type { ClipFile } from '../../../src/platform/files3d/write';
import { mix, smooth, TURN } from '../shape/numbers';
import { flowing } from './gesture';
import { held } from './held';
import { repeated } from './lazyClip';
import { arm, arms, body, onRight, together, turned } from './moves';
import { clip, type Pose } from './pose';

/** Where the chaser flies: to the skater's right, a little behind and above her. */
const ASIDE = -0.72;
const HEIGHT = 0.34;
const BEHIND = 0.42;

/** The chaser lies in the air with a hand stretched out to the skater. Her legs stay straight, in her long dress. */
const flying = (share: number, x: number, up: number, behind: number): Pose => {
  const wave = Math.sin(share * TURN);
  const flutter = Math.sin(3 * share * TURN);
  return {
    root: [46, 16, 10 + 6 * wave],
    ...onRight(arm.out),
    armL: [-112 + 10 * flutter, -8, 14],
    elbowL: [-16 - 12 * flutter, -10, 0],
    thighL: [3 * flutter, 0, 0],
    thighR: [-3 * flutter, 0, 0],
    footL: [34, 0, 0],
    footR: [34, 0, 0],
    neck: [-16, 8, 0],
    head: [-18, 14 + 6 * wave, 4 * wave],
    shift: [x, up + 0.04 * flutter, -behind],
  };
};

/** The chaser comes closer, and falls back a little. */
const weaving = (share: number) =>
  flying(
    share,
    ASIDE + 0.14 * Math.cos(share * TURN),
    HEIGHT + 0.1 * Math.sin(share * TURN),
    BEHIND + 0.16 * Math.sin(share * TURN),
  );

/** The chaser swoops down from behind, to where `weaving` starts. */
const arriving = (share: number) => {
  const near = smooth(0, 1, share);
  const { shift = [0, 0, 0] } = weaving(0);
  return flying(0, mix(-1.5, shift[0], near), mix(1.7, shift[1], near), mix(2.6, -shift[2], near));
};

/** The chaser has caught the skater: beside her she looks back, with a hand on her shoulder. */
const caught = (share: number): Pose => {
  const wave = Math.sin(share * TURN);
  return {
    ...arm.hip,
    ...onRight(arm.out),
    armR: [0, 10, -26 + 3 * wave],
    ...turned(180),
    spine: [0, 0, 3 + 2 * wave],
    chest: [0, 0, 2 * wave],
    head: [4 * Math.sin(2 * share * TURN), -14, 6 + 4 * wave],
    shift: [-0.46, 0.008 * wave, 0.1],
  };
};
const cheers = together(arms.up, body.leapt);
const glad = flowing(1, [...held(0, 0.55, cheers), [0.75, body.leapt]], caught);
/** The chaser flies to the skater with her arms up, leaps for joy, and puts her hands where they stay. */
const catching = (share: number): Pose => {
  const near = smooth(0, 0.7, share);
  const leap = smooth(0.6, 0.75, share) * smooth(1, 0.85, share);
  return {
    ...glad(share),
    ...turned(mix(0, 180, near)),
    shift: [mix(-1.4, -0.46, near), mix(0.9, 0, near) + 0.12 * leap, mix(-0.8, 0.1, near)],
  };
};

export default {
  [ANIMATION_DB_ID.cgz_fei_cgz_fei]: repeated(clip(2.2, weaving, 50)),
  [ANIMATION_DB_ID.cgz_anim_cgz_fjl]: clip(0.8, arriving, 20),
  [ANIMATION_DB_ID.cgz_anim_cgz_zhua01]: clip(1, catching, 24),
  [ANIMATION_DB_ID.cgz_anim_cgz_zhua02]: repeated(clip(2.6, caught, 40)),
} satisfies Record<string, ClipFile>;
