/** Dances, games and ceremonies. */
import { MODEL_ANIM } from '../../../src/data/constants/MODEL_ANIM';
import { ANIMATION_DB_ID } from '../../../src/data/constants/resourceIds';
import type { ClipFile } from '../../../src/platform/files3d/write';
import { threePoses } from './everyday';
import { gesture } from './gesture';
import {
  adores,
  adoresBack,
  arm,
  arms,
  body,
  cheer,
  onRight,
  ready,
  sequence,
  soaring,
  together,
  turned,
} from './moves';
import type { Pose } from './pose';

/**
 * Each half sets only the body, so a dance can pair it with different arms. The dances alternate
 * left and right, so the weight passes from one side to the other.
 */
const step = { left: together(body.lean, body.legBack), right: together(body.leanAway, body.crouch) };

/** The dance steps. Each is two bars long, so that any can follow any. */
const dances: readonly (readonly Pose[])[] = [
  [together(arms.out, step.left), together(arms.out, step.right), together(arms.out, step.left)],
  [together(arms.up, body.lean), together(arms.up, body.leanAway), together(arms.up, body.lean)],
  [
    together(arm.up, onRight(arm.hip), body.lean),
    together(arm.hip, onRight(arm.up), body.leanAway),
    together(arm.up, onRight(arm.hip), body.lean),
  ],
  [ready, cheer, ready],
  [together(arms.skirt, turned(120)), together(arms.out, turned(240)), together(arms.up, turned(360))],
  [together(arms.chest, body.crouch), together(arms.open, body.tiptoe), together(arms.chest, body.crouch)],
  [
    together(arm.ahead, onRight(arm.back), step.left),
    together(arm.back, onRight(arm.ahead), step.right),
    together(arm.ahead, onRight(arm.back), step.left),
  ],
  [together(arms.hip, body.lean), together(arms.hip, body.leanAway), together(arms.hip, body.lean, body.tiptoe)],
  [adores, together(arms.up, body.tiptoe), adoresBack],
  [
    together(arm.wave, onRight(arm.hip), step.right),
    together(onRight(arm.wave), arm.hip, step.left),
    together(arm.wave, onRight(arm.hip), step.right),
  ],
  [together(arms.down, body.bow), together(arms.up, body.up), together(arms.out, body.curtsy)],
  [together(arms.ahead, body.crouch), together(arms.out, body.tiptoe), together(arms.ahead, body.crouch)],
  [together(arms.out, turned(-120)), together(arms.chest, turned(-240)), together(arms.out, turned(-360))],
  [
    together(arm.out, onRight(arm.up), body.legBack),
    together(arm.out, onRight(arm.up), body.legBack, body.lean),
    together(arms.out, body.tiptoe),
  ],
  [together(arms.shrug, body.lean), together(arms.shrug, body.leanAway), cheer],
  [together(arms.up, body.crouch), together(arms.skirt, body.curtsy), adores],
];
/**
 * A dance gets its id from its place in the list: the first becomes dance_xiandai-dance_xiandai01
 * and the sixteenth dance_xiandai-dance_xiandai16. Add new dances at the end, because one put in
 * between would shift the ids of those after it.
 */
const dancing = Object.fromEntries(
  dances.map((poses, i) => [`dance_xiandai-dance_xiandai${String(i + 1).padStart(2, '0')}`, sequence(0.45, ...poses)]),
);

/**
 * The tucked pose in which she enters, before she opens her arms in the air.
 */
const curled = together(arms.chest, body.crouch, body.low);
/**
 * The first key is at 0.02 and not at 0, so gesture still puts its standing pose at 0. With 64
 * steps in 3.2 seconds the samples are 0.05 seconds apart, so she stands only in the first one and
 * is already past the curled key in the second. After the last key she has 0.7 seconds to return
 * to standing.
 */
const arriving = gesture(3.2, [
  [0.02, soaring(curled, -360, [0, 0.3, -0.1])],
  [1.2, soaring(together(arms.out, body.up), 0, [0, 0.14, 0])],
  [1.8, together(arms.out, body.crouch)],
  [2.5, adores],
]);
/**
 * Clips that are played under fixed ids from the resource table, not under numbered ones.
 */
const ceremonies: Readonly<Record<string, ClipFile>> = {
  [ANIMATION_DB_ID.rl_ruchang_rl_ruchang]: arriving,
  [ANIMATION_DB_ID.rl_gjjiesuan_rl_sanlianpai]: threePoses,
  [ANIMATION_DB_ID.jiesuo_jiesuo]: sequence(0.5, together(arms.chest, body.up), cheer, adores),
};

/**
 * Where two entries share an id, the later one wins, so the ceremonies come last and override. The
 * medley under sjyn_sjyn picks dances by index, which counts from 0: 0, 8 and 5 are the clips
 * numbered 01, 09 and 06, nine poses in a row. Reordering the list changes this medley too, and a
 * list with fewer than nine dances would fail on loading.
 */
export default {
  ...dancing,
  [MODEL_ANIM.LAJI_CUO]: sequence(
    0.4,
    together(arms.shrug, { head: [6, 18, 0] }),
    together(arms.shrug, { head: [6, -18, 0] }),
  ),
  [MODEL_ANIM.LAJI_WANCHENG]: sequence(0.4, ready, cheer, together(arms.hip, body.lean)),
  [ANIMATION_DB_ID.sjyn_sjyn]: sequence(0.5, ...dances[0]!, ...dances[8]!, ...dances[5]!),
  [ANIMATION_DB_ID.guzhang_xingzuo_guzhang]: sequence(0.25, arms.chest, arms.open, arms.chest, arms.open, arms.chest),
  [ANIMATION_DB_ID.shifa_xingzuo_shifa]: sequence(
    0.6,
    together(onRight(arm.chest), body.low),
    together(onRight(arm.up), body.up),
    together(onRight(arm.ahead), body.lean),
  ),
  ...ceremonies,
} satisfies Record<string, ClipFile>;
