/** How the doll reacts to what she tries on, and where the camera is. */
import type { RoleAvatar } from '../../../avatar/doll/RoleAvatar';
import type { AnimationId, EffectId } from '../../../contracts/rows';
import { _G } from '../../../core/_G';
import { randomOne } from '../../../core/tools/picks';
import { MODEL_ANIM } from '../../../data/constants/MODEL_ANIM';
import { ANIMATION_DB_ID as CLIP } from '../../../data/constants/resourceIds';
import { mgrAlert } from '../../../hub/mgrAlert';
import { Vector3 } from '../../../platform';
import { distanceFor } from '../../../render/camera/distanceFor';

/** The clips of the body and the face. One of `faces` is drawn. */
interface Act {
  readonly body: AnimationId;
  readonly faces: readonly AnimationId[];
}
interface Reaction extends Act {
  /** The effect plays in the middle of the screen, moved down by `below`. */
  readonly effect: EffectId;
  readonly below: number;
}

/** The doll's reactions by step, 1 to 5. */
export const REACTIONS: Readonly<Record<number, Reaction>> = {
  1: {
    body: CLIP.hufu_zantong02,
    faces: [CLIP.face_hufu_face_zamao_you, CLIP.face_hufu_face_zamao_zuo],
    effect: '215',
    below: -100,
  },
  2: { body: CLIP.pt_jiesuan_really, faces: [CLIP.face_pt_jiesuan_face_really], effect: '177', below: -200 },
  3: { body: CLIP.zbs_buxihuan, faces: [CLIP.face_hufu_face_zantong03], effect: '215', below: -200 },
  4: { body: CLIP.zsdh_zsdh, faces: [CLIP.face_zsdh_face_zsdh], effect: '177', below: -50 },
  5: { body: CLIP.zouxiu_show_hxz, faces: [CLIP.face_zbs_face_xihuan], effect: '215', below: 300 },
};
/** What the doll does when she is fully dressed, and hopes for a good result. */
const HOPES: readonly Act[] = [CLIP.shengji_shengji, CLIP.xz_gaoxin_gaoxin].map((body) => ({
  body,
  faces: [CLIP.face_shengji_face_shengji],
}));
const RESULTS = {
  won: { body: CLIP.tzz_shuhuifu_huoqu01, faces: [CLIP.face_tzz_shuhuifu_huoqu01] },
  lost: { body: CLIP.xz_nanguo_nanguo, faces: [CLIP.face_zbs_face_buxihuan] },
} satisfies Record<string, Act>;

/** All clips of the game, for loading. */
export const CLIPS: readonly AnimationId[] = [
  MODEL_ANIM.HUFU_IDLE,
  ...[...Object.values(REACTIONS), ...HOPES, ...Object.values(RESULTS)].flatMap(({ body, faces }) => [body, ...faces]),
];

const FADE = 0.1;
function act(doll: RoleAvatar, { body, faces }: Act, idle: AnimationId = MODEL_ANIM.MAIN_IDLE) {
  doll.playAnimation(body, false, idle, FADE, false);
  const face = randomOne(faces);
  if (face) doll.playFaceAnim(face, FADE, false);
}
export function react(doll: RoleAvatar, step: number) {
  const reaction = REACTIONS[step];
  if (!reaction) return;
  act(doll, reaction, idleOf(step));
  mgrAlert.playParticleEffect(reaction.effect, { x: _G.centerX, y: _G.centerY + reaction.below }, 1, 0.5);
}
export function hope(doll: RoleAvatar) {
  act(doll, randomOne(HOPES)!);
}
export function showResult(doll: RoleAvatar, result: keyof typeof RESULTS) {
  act(doll, RESULTS[result]);
}

/** The close-up is taken from straight ahead, because the doll's face is almost as wide as the screen. */
const CAMERA = {
  face: { x: 0, y: 1.35, distance: 1.875 },
  bust: { x: 0.04, y: 1.3, distance: 3.75 },
  whole: { x: 0, y: 0.75, distance: 6.875 },
};
export type View = keyof typeof CAMERA;
export function placeOf(view: View): Vector3 {
  const { x, y, distance } = CAMERA[view];
  return new Vector3(x, y, distanceFor(distance));
}
export function viewOf(step: number): View {
  if (step === 1) return 'face';
  return step <= 3 ? 'bust' : 'whole';
}
/** In a close-up the doll stands still. Otherwise half of her face would leave the picture. */
export const idleOf = (step: number): AnimationId =>
  viewOf(step) === 'face' ? MODEL_ANIM.HUFU_IDLE : MODEL_ANIM.MAIN_IDLE;
