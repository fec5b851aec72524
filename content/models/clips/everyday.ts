/** Idles, moods and small scenes: in the hub, during skincare, after a level. */
import { MODEL_ANIM } from '../../../src/data/constants/MODEL_ANIM';
import { ANIMATION_DB_ID } from '../../../src/data/constants/resourceIds';
import type { ClipFile } from '../../../src/platform/files3d/write';
import { GONE } from '../doll/bones';
import { gesture, type Keys, onBothSides } from './gesture';
import { held } from './held';
import { lazyClip } from './lazyClip';
import {
  adores,
  adoresBack,
  arm,
  arms,
  body,
  cheer,
  onRight,
  ready,
  resting,
  sequence,
  soaring,
  together,
  turned,
  waves,
  wavesBack,
} from './moves';
import { clip, type Pose } from './pose';
import { stand, WAITING, waiting } from './stand';

/**
 * A pose for a clip's end rather than a clip: MAIN_MEIJIA_SHOW2 finishes with it, after the arms
 * have been open and the body has leaned away.
 */
const shy = together(arms.chest, body.low, body.lean);
/**
 * The base of the sad and tired clips, so a change here shows in LOSE, three of the PIJUAN clips
 * and xz_nanguo_nanguo. The shift sets her 0.012 lower. Where a clip writes `{ ...droop, head:
 * [28, 0, 8] }`, the three head angles are replaced as a whole, while arms and shift stay as they
 * are here.
 */
const droop = together(arms.down, body.low, { shift: [0, -0.012, 0] });
/**
 * `arm` poses one arm and `onRight` puts such a pose on the right one, so the two parts do not
 * compete for the same bones. In PIJUAN02 the first and last poses are this one, and the middle
 * one differs in the head angles, which makes the rubbing.
 */
const rubEyes = together(onRight(arm.shrug), arm.down, { head: [8, 0, -10] });
/**
 * PIJUAN01 starts with this pose, and CHEN_SHUI reaches it at 0.7 seconds, before the doll curls
 * up. A change has to suit both clips.
 */
const yawn = together(onRight(arm.shrug), arm.up, body.up);
/** So the knees stay under long skirts, and the face does not look dark from above. */
const curled: Pose = {
  thighL: [-26, 0, 0],
  kneeL: [64, 0, 0],
  thighR: [-18, 0, 0],
  kneeR: [52, 0, 0],
  spine: [6, 0, 0],
  head: [6, 0, -12],
  ...arms.chest,
};

/** The doll cannot stand still: she stays in the pose `hold`, and every two seconds she does the next of the acts. */
const restless = (hold: Pose, ...acts: readonly Pose[]): ClipFile =>
  gesture(
    2 * acts.length,
    acts.flatMap(
      (act, i): Keys => [
        [2 * i + 0.6, act],
        [2 * i + 1.5, act],
      ],
    ),
    (share) => ({ ...stand((share * acts.length) / 2), ...hold }),
  );

/** The clips of skincare. The camera is close to the doll's face, so only her head moves much. */
const skincare: Readonly<Record<string, ClipFile>> = {
  [MODEL_ANIM.HUFU_IDLE]: resting(arms.down),
  [MODEL_ANIM.HUFU_KAISHI]: sequence(0.5, { ...arms.down, head: [-6, 0, 3] }, { ...arms.down, head: [4, 0, -3] }),
  [MODEL_ANIM.HUFU_ZANTONG1]: sequence(0.4, { head: [12, 0, 2] }, { head: [-3, 0, 2] }, { head: [11, 0, 2] }),
  [MODEL_ANIM.HUFU_ZANTONG2]: sequence(0.5, { head: [0, 6, 13] }, { head: [0, -6, -11] }, { head: [0, 4, 9] }),
  [MODEL_ANIM.HUFU_ZANTONG3]: sequence(
    0.6,
    together(arms.cheek, { head: [3, 0, 9] }),
    together(arms.cheek, { head: [3, 0, -9] }),
  ),
  [MODEL_ANIM.HUFU_WANCHENG]: sequence(
    0.55,
    together(arms.cheek, body.up),
    together(arms.up, body.up, body.tiptoe),
    adores,
  ),
  [MODEL_ANIM.HUFU_ZAMAO_L]: sequence(0.14, { head: [-6, 14, 12] }, { head: [2, -4, -3] }),
  [MODEL_ANIM.HUFU_ZAMAO_R]: sequence(0.14, { head: [-6, -14, -12] }, { head: [2, 4, 3] }),
};

/**
 * Clips made with `restless` get their length from the number of acts. Four acts give 8 seconds:
 * the first is held from 0.6 to 1.5, the second from 2.6 to 3.5, the last from 6.6 to 7.5, so 0.9
 * seconds of holding alternate with 1.1 seconds of moving. The number given to `stand` then ends
 * at 4 / 2 = 2, and with two acts at 1; three acts would end it at 1.5, halfway through a unit. In
 * SHENGJI the last pose repeats turned(360), so her angle stays the same while her hands go to her
 * cheeks.
 */
const moods: Readonly<Record<string, ClipFile>> = {
  [MODEL_ANIM.IDLE1]: sequence(1.2, together(arm.hip, body.lean), together(arm.hip, body.look)),
  [MODEL_ANIM.IDLE2]: sequence(1.2, together(arms.back, body.leanAway), together(arms.back, body.lookAway)),
  [MODEL_ANIM.IDLE_T1]: sequence(0.5, arms.back),
  [MODEL_ANIM.IDLE_T2]: sequence(0.5, arm.hip),
  [MODEL_ANIM.WIN]: sequence(0.4, ready, cheer, ready, cheer, adores),
  [MODEL_ANIM.LOSE]: sequence(
    0.8,
    droop,
    together(droop, { head: [18, 12, 4] }),
    together(droop, { head: [18, -12, 4] }),
  ),
  [MODEL_ANIM.SHENGJI]: sequence(
    0.4,
    ready,
    cheer,
    together(arms.up, turned(180)),
    together(arms.up, turned(360)),
    together(arms.cheek, turned(360), body.lean),
  ),
  [MODEL_ANIM.PIJUAN01]: sequence(0.9, yawn, together(yawn, { head: [-16, 0, 6] }), droop),
  [MODEL_ANIM.PIJUAN02]: sequence(0.7, rubEyes, together(rubEyes, { head: [10, 6, -4] }), rubEyes),
  [MODEL_ANIM.PIJUAN03]: sequence(
    0.8,
    droop,
    { ...droop, head: [28, 0, 8] },
    { ...arms.down, head: [-8, 0, 0] },
    droop,
  ),
  [MODEL_ANIM.PIJUAN_IDLE]: sequence(1.6, droop, { ...droop, head: [22, 0, 8] }),
  [MODEL_ANIM.LAOYU_IDLE]: resting(together(arms.back, body.lean)),
  [MODEL_ANIM.LAOYU_LOOK]: sequence(
    0.9,
    together(arms.back, body.look),
    together(arms.back, body.lookAway),
    together(arms.back, body.up),
  ),
  [MODEL_ANIM.ZBS_XI_HUAN]: sequence(0.5, adores, adoresBack, cheer),
  [MODEL_ANIM.ZBS_BU_XI_HUAN]: sequence(
    0.45,
    together(arms.shrug, { head: [0, 18, 0] }),
    together(arms.shrug, { head: [0, -18, 0] }),
    together(arms.shrug, { head: [0, 14, 0] }),
  ),
  [ANIMATION_DB_ID.xz_gaoxin_gaoxin]: sequence(0.4, ready, cheer, adores),
  [ANIMATION_DB_ID.xz_nanguo_nanguo]: sequence(0.8, droop, rubEyes, droop),
  [ANIMATION_DB_ID.qidai_qidai_idle01]: restless(
    arms.chest,
    together(body.up, body.tiptoe),
    together(body.lean, body.crouch),
    together(body.up, body.tiptoe),
    body.leanAway,
  ),
  [ANIMATION_DB_ID.idle_ningheng_idle01]: restless(
    arms.skirt,
    body.lean,
    together(onRight(arm.wave), body.lean, body.legBack),
    together(onRight(arm.wave), body.leanAway, body.legBack),
    adoresBack,
  ),
  /** The doll asks to be taken along. */
  [ANIMATION_DB_ID.wpx_daiji_wpx_daiji]: gesture(8, [
    [1, together(arms.skirt, body.lean)],
    [2, together(arms.skirt, body.curtsy)],
    [3, waves],
    [3.6, wavesBack],
    [4.2, waves],
    [5.4, adoresBack],
    [6.6, adores],
  ]),
  [ANIMATION_DB_ID.guke_gk_idle01]: restless(
    arms.skirt,
    together(arms.chest, body.lean),
    together(body.up, body.tiptoe),
  ),
  [ANIMATION_DB_ID.guke_gk_idle02]: resting(together(arm.hip, body.lean)),
  [ANIMATION_DB_ID.guke_gk_idle03]: resting(together(arms.back, body.look)),
  [ANIMATION_DB_ID.guke_daiji01]: restless(
    arms.chest,
    body.look,
    body.lean,
    together(arms.cheek, body.up),
    body.leanAway,
  ),
};

/** Both hands are raised beside her face, with their backs to the player. */
const nailsShown = onBothSides({ armL: [-20, -10, -26], elbowL: [-34, 0, 128, 30], handL: [0, 0, 10, 72] });
/** The doll looks at the nails of both hands, or of one. */
const nails = {
  both: together(nailsShown, { head: [6, 0, 6] }),
  left: together(nailsShown, { handL: [0, 0, 30, 72], handR: [0, 0, -4, -72], head: [4, 10, 8] }),
  right: together(nailsShown, { handL: [0, 0, 4, 72], handR: [0, 0, -30, -72], head: [4, -10, -8] }),
};

/**
 * Angles in `turned` count from the start of the clip, not from the pose before: SHOW02 goes 120,
 * 240, 360, and the curtsy repeats 360 so that she does not turn during it. Clips that show an
 * object change the holding arm by a few degrees: for the armband, armL goes from -30 to -34 while
 * the head moves from 20 to 6. In xiaodongzuo01 the first and third poses have the same arm
 * angles, so the right hand goes out and comes back once. In SHOW01 the head's second angle runs
 * from -26 to 22, and the raised arm changes sides on the way.
 */
const shows: Readonly<Record<string, ClipFile>> = {
  // The armband, the nails, a bottle of polish.
  [MODEL_ANIM.MAIN_XIUBIAO]: sequence(
    0.7,
    { armL: [0, -30, 6], elbowL: [0, 0, 96], armR: [0, 72, -36], elbowR: [0, 0, -30], head: [4, 20, 4] },
    { armL: [0, -34, 10], elbowL: [0, 0, 92], armR: [0, 78, -40], elbowR: [0, 0, -26], head: [0, 6, -4] },
  ),
  [MODEL_ANIM.MAIN_MEIJIA_SHOW1]: sequence(0.9, nails.both, nails.left, nails.right, nails.both, nails.left),
  [MODEL_ANIM.MAIN_MEIJIA_SHOW2]: sequence(
    0.7,
    together(onRight(arm.shrug), arm.hip, body.look),
    together(arms.open, body.leanAway),
    shy,
  ),
  [MODEL_ANIM.MEIJIA_ZHANSHI]: sequence(0.7, together(arms.ahead, body.low), together(arms.shrug, body.lean)),
  [MODEL_ANIM.MEIJIA_ZHANSHI_IDLE]: resting(together(arms.shrug, body.lean)),
  [ANIMATION_DB_ID.xiaodongzuo01_xiaodongzuo01]: sequence(
    0.75,
    { armL: [0, -60, 10], elbowL: [0, 0, 62], armR: [-14, 40, 0], elbowR: [-60, 20, -30], head: [14, 16, 4] },
    { armL: [0, -64, 14], elbowL: [0, 0, 60], armR: [-18, 46, -4], elbowR: [-66, 26, -30], head: [16, 18, 0] },
    { armL: [0, -60, 10], elbowL: [0, 0, 62], armR: [-14, 40, 0], elbowR: [-60, 20, -30], head: [12, 16, 6] },
    together(arms.shrug, body.up),
  ),
  // Luck falls into the doll's hands.
  [ANIMATION_DB_ID.zjm_chunjie04_zjm_chunjie04]: sequence(
    0.8,
    together(arms.up, body.up),
    together(arms.chest, body.low),
    together(arms.chest, body.lean),
    together(arms.chest, body.leanAway),
    cheer,
  ),
  // The doll holds up the couplets of the new year.
  [ANIMATION_DB_ID.zjm_chunjie05_zjm_chunjie05]: sequence(
    0.85,
    together(arms.chest, body.bow),
    together(arms.up, body.up),
    together(arms.out, body.up),
    together(arms.out, body.lean),
    together(arms.chest, body.bow),
  ),
  // A butterfly flies around her.
  [MODEL_ANIM.SHOW01]: sequence(
    0.8,
    { ...onRight(arm.out), head: [-14, -26, -6] },
    { ...onRight(arm.up), head: [-20, -6, 4] },
    { ...arm.up, head: [-18, 20, 8] },
    { ...arm.open, head: [2, 22, 8] },
    adores,
  ),
  [MODEL_ANIM.SHOW02]: sequence(
    0.7,
    together(arms.skirt, turned(120)),
    together(arms.skirt, turned(240)),
    together(arms.skirt, turned(360)),
    together(arms.skirt, body.curtsy, turned(360)),
  ),
  [ANIMATION_DB_ID.songli_songli]: sequence(
    0.6,
    together(arms.back, body.lean),
    together(arms.ahead, body.bow),
    together(arms.ahead, body.up),
    adores,
  ),
};

/** A pose for a portrait: the picture of a result shows the middle of the clip. */
const posing = (pose: Pose) => sequence(0.8, pose, pose);
/**
 * `posing` gives the same pose twice, so a picture taken between the two keys does not catch a
 * movement. Use it for a still portrait; REALLY has two different poses, because there the
 * movement matters. In tzzs_tz_idle03 the poses are spread instead of joined: the cheek is for the
 * right arm and the hip for the other, so neither replaces the other's arm, and the head angles
 * come last so that they win.
 */
const portraits: Readonly<Record<string, ClipFile>> = {
  [MODEL_ANIM.PTJS00]: posing(together(arms.skirt, body.lean)),
  [MODEL_ANIM.PTJS01]: posing(together(arm.wave, onRight(arm.hip), body.lean)),
  [MODEL_ANIM.PTJS02]: posing(adoresBack),
  [MODEL_ANIM.PTJS03]: posing(together(arms.chest, body.lean, body.up)),
  [MODEL_ANIM.REALLY]: sequence(0.6, together(arms.shrug, body.up), together(arms.shrug, { head: [4, 0, 12] })),
  [ANIMATION_DB_ID.tzzs_tz_idle01]: resting(together(arm.hip, body.lean)),
  [ANIMATION_DB_ID.tzzs_tz_idle02]: resting(together(arms.skirt, body.leanAway)),
  [ANIMATION_DB_ID.tzzs_tz_idle03]: resting({ ...onRight(arm.cheek), ...arm.hip, head: [2, -4, -8] }),
  [ANIMATION_DB_ID.tzzs_tz_idle04]: resting(together(arms.back, body.lean, body.up)),
};

/** The doll turns around at each change of her clothes. */
const twirls: Keys = [
  [2.3, together(arms.out, turned(360))],
  [2.8, together(arms.chest, turned(360))],
  [3.2, together(arms.out, turned(540))],
  [3.7, together(arms.skirt, turned(720))],
  [5, together(arms.cheek, turned(720), body.lean)],
  [5.6, together(arms.up, turned(900), body.tiptoe)],
  [6.3, together(arms.up, turned(1080), body.up)],
  [6.99, turned(1080)],
];
/**
 * The third number of the shift is depth, and negative is behind her usual place. She is held here
 * until 0.7, comes forward by 1.2 to -0.3 at 1.35, and the key at 1.75 names no shift any more.
 * That key has turned(0), so the first full turn of `twirls` takes 2.3 - 1.75 = 0.55 seconds; in
 * GJ_JIESUAN it starts at 1.6 and takes 0.7. Keys put before `twirls` must stay earlier than 2.3,
 * and its final 1080 degrees are three whole turns, so she ends facing the front.
 */
const behindDoor: Pose = { ...arms.chest, shift: [0, 0.05, -1.5] };

/** For three photos of the doll in her new clothes. */
export const threePoses = gesture(6, [
  ...held(0.02, 1.3, together(arm.wave, onRight(arm.hip), body.lean)),
  ...held(1.7, 3.2, adoresBack),
  ...held(3.7, 5.4, together(arms.skirt, body.legBack, body.lean)),
]);

/** The photo shoot: three changes of clothes at their times in 7 seconds, then three poses in 6 seconds. */
const photos: Readonly<Record<string, ClipFile>> = {
  [MODEL_ANIM.GJ_JIESUAN]: gesture(7, [
    [0.9, together(arms.skirt, body.curtsy)],
    [1.6, together(arms.out, turned(0))],
    ...twirls,
  ]),
  /** A human character waits behind the magic door, and floats through it when it has opened. */
  [ANIMATION_DB_ID.rl_gjjiesuan_rl_gjjiesuan]: gesture(7, [
    ...held(0, 0.7, behindDoor),
    [1.35, { ...arms.out, ...body.tiptoe, shift: [0, 0.12, -0.3] }],
    [1.75, together(arms.skirt, body.curtsy, turned(0))],
    ...twirls,
  ]),
  [MODEL_ANIM.SANLIANPAI]: threePoses,
};

/** The whole doll changes her size between two moments, around her hips. */
const resized = (film: ClipFile, moments: readonly [number, number], from: number, to: number) =>
  lazyClip(film.duration, () => {
    // A scale track needs three numbers for each time, so two moments take six values: `from` on
    // three axes, then `to` on three axes. Equal axes keep her proportions. CHEN_SHUI shrinks her
    // from 1.8 to 3.9 seconds, just before its end at 4, and XING_LAI lets her grow from 0 to 0.8.
    // The film's tracks are copied into a new array, so the film itself stays unchanged, and they
    // are read inside the function, while its duration is needed at once.
    const values = Float32Array.of(from, from, from, to, to, to);
    return [...film.tracks, { path: ['Bip001'], part: 'scale', times: Float32Array.from(moments), values }];
  });

/** The doll goes into her gem, and comes out of it. */
const sleep: Readonly<Record<string, ClipFile>> = {
  [MODEL_ANIM.CHEN_SHUI]: resized(
    gesture(4, [
      [0.7, yawn],
      [1.5, together(arms.chest, body.low)],
      [2.6, soaring(curled, 120, [0, 0.2, 0])],
      [3.98, soaring(curled, 360, [0, 0.3, 0])],
    ]),
    [1.8, 3.9],
    1,
    GONE,
  ),
  [MODEL_ANIM.XING_LAI]: resized(
    gesture(4, [
      [0.02, soaring(curled, -360, [0, 0.06, -0.3])],
      [1.3, soaring(curled, -140, [0, 0.14, -0.15])],
      [2, soaring(together(arms.out, body.up), 0, [0, 0.1, -0.05])],
      [2.6, together(arms.out, body.crouch)],
      [3, together(arms.up, body.tiptoe, body.up)],
      [3.5, adores],
    ]),
    [0, 0.8],
    GONE,
    1,
  ),
};

/**
 * The ids must differ between the maps: with spreading, a later map silently replaces a clip of
 * the same id from an earlier one, and the type `Record<string, ClipFile>` does not reveal it.
 * `satisfies` checks that the values are clips.
 */
export default {
  'zjm-idle_01': clip(WAITING, waiting),
  ...skincare,
  ...moods,
  ...shows,
  ...portraits,
  ...photos,
  ...sleep,
} satisfies Record<string, ClipFile>;
