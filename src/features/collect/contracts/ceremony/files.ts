/** The files for the scenes of a ceremony. */
import type { AnimationId, EffectId, ModelId, RoleContractRow } from '../../../../contracts/rows';
import type { ResLoader } from '../../../../core/load/ResLoader';
import { MODEL_ANIM } from '../../../../data/constants/MODEL_ANIM';
import { ANIMATION_DB_ID, MODEL_DB_ID } from '../../../../data/constants/resourceIds';
import { isHuman } from '../../../../data/tables/characters';
import { FINGER_EFFECT } from '../../../../ui/effects/GuideFinger';
import { DOLL_FAREWELL, HUMAN_FAREWELL } from './farewell';

export interface Files {
  readonly clips?: readonly (AnimationId | undefined)[];
  readonly models?: readonly ModelId[];
  readonly effects?: readonly EffectId[];
}

export function addFiles(loader: ResLoader, { clips = [], models = [], effects = [] }: Files) {
  loader.addAnimationId(...clips);
  loader.addModelId(...models);
  loader.addParticleId(...effects);
}

const DOLL_SCENE: Files = {
  clips: [
    MODEL_ANIM.SHENTI_COME,
    MODEL_ANIM.FACE_COME,
    MODEL_ANIM.COME_ZHANSHI,
    MODEL_ANIM.COME_ZHANSHI_QX,
    MODEL_ANIM.SHEXIANGJI_ZHANSHI,
    MODEL_ANIM.SHEXIANGJI_ZHANSHI_QX,
    MODEL_ANIM.FACE_ZHANSHI,
    MODEL_ANIM.FACE_ZHANSHI_QX,
    MODEL_ANIM.SHENTI_IDLE,
    MODEL_ANIM.FACE_IDLE,
    MODEL_ANIM.GEMSTONE_COME,
    MODEL_ANIM.GEMSTONE_IDLE,
    MODEL_ANIM.GEMSTONE_ZHANSHI,
    MODEL_ANIM.WAWAHE_COME01,
    MODEL_ANIM.WAWAHE_COME02,
    MODEL_ANIM.WAWAHE_COME03,
    MODEL_ANIM.SHEXIANGJI_COME01,
    MODEL_ANIM.SHEXIANGJI_COME02,
    MODEL_ANIM.SHEXIANGJI_COME03,
  ],
  models: [MODEL_DB_ID.shexiangji_come, MODEL_DB_ID.come, MODEL_DB_ID.wawahe],
};
const DOOR_SCENE: Files = {
  clips: [
    ANIMATION_DB_ID.shexiangji_rl_ptqy_ptqy01,
    ANIMATION_DB_ID.tmzm_rl_ptqy_ptqy01,
    ANIMATION_DB_ID.tmzm_rl_ptqy_ptqy02,
    ANIMATION_DB_ID.tmzm_rl_ptqy_ptqy03,
    ANIMATION_DB_ID.tmzm_rl_ptqy_ptqy04,
    MODEL_ANIM.MAGICBOOK_LAHUILAI01,
    MODEL_ANIM.MAGICBOOK_LAHUILAI02,
    MODEL_ANIM.MAGICBOOK_LAHUILAI03,
  ],
  models: [MODEL_DB_ID.shexiangji_rl_ptqy, MODEL_DB_ID.tmzm],
  effects: ['256', '257', '258', '259', '261', '270'],
};
/** The clips of a human character whose row names none. */
const USUAL_CLIPS = {
  faceAnimationIds: [ANIMATION_DB_ID.face_rl_ptqy_ptqy02, ANIMATION_DB_ID.face_rl_ptqy_ptqy03],
  bodyAnimationIds: [ANIMATION_DB_ID.rl_ptqy_ptqy02, ANIMATION_DB_ID.rl_ptqy_ptqy03],
  shexiangjiAnimationIds: [ANIMATION_DB_ID.shexiangji_rl_ptqy_ptqy02, ANIMATION_DB_ID.shexiangji_rl_ptqy_ptqy03],
};

/** The files of the scene in which a character arrives. */
export function addArrivalFiles(loader: ResLoader, role?: Readonly<RoleContractRow>) {
  addFiles(loader, { effects: [FINGER_EFFECT] });
  if (!role || !isHuman(role)) {
    addFiles(loader, DOLL_SCENE);
    loader.addParticleId(role?.effectId);
    return;
  }
  for (const list of ['faceAnimationIds', 'bodyAnimationIds', 'shexiangjiAnimationIds'] as const) {
    addFiles(loader, { clips: role[list]?.length ? role[list] : USUAL_CLIPS[list] });
  }
  addFiles(loader, { clips: [role.faceAnimationId, role.bodyAnimationId, role.shexiangjiAnimationId] });
  addFiles(loader, DOOR_SCENE);
}
/** The files of the scene in which the previous character leaves. */
export function addFarewellFiles(loader: ResLoader, role: Readonly<RoleContractRow>) {
  const { carrier, camera, ...farewell } = isHuman(role) ? HUMAN_FAREWELL : DOLL_FAREWELL;
  const { carrierClip, cameraClip, body, face } = farewell;
  addFiles(loader, { models: [carrier, camera], clips: [carrierClip, cameraClip, body, face] });
  if (isHuman(role)) {
    addFiles(loader, { clips: [ANIMATION_DB_ID.mb_jcqy_mb_jcqy, role.gemstoneJieChuAnim], effects: ['280'] });
  } else addFiles(loader, { clips: [MODEL_ANIM.GEMSTONE_JIECHU] });
}
