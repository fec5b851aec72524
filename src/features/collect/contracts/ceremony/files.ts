/** The files of the scenes of a ceremony. */
import type { AnimationId, EffectId, ModelId, RoleContractRow } from '../../../../contracts/rows';
import type { ResLoader } from '../../../../core/load/ResLoader';
import { MODEL_ANIM } from '../../../../data/constants/MODEL_ANIM';
import { MODEL_DB_ID } from '../../../../data/constants/resourceIds';
import { FINGER_EFFECT } from '../../../../ui/effects/GuideFinger';

interface Files {
  readonly clips?: readonly (AnimationId | undefined)[];
  readonly models?: readonly ModelId[];
  readonly effects?: readonly EffectId[];
}

function add(loader: ResLoader, { clips = [], models = [], effects = [] }: Files) {
  for (const clip of clips) if (clip) loader.addAnimationId(clip);
  for (const model of models) loader.addModelId(model);
  for (const effect of effects) loader.addParticleId(effect);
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
const DOLL_FAREWELL: Files = {
  clips: [
    MODEL_ANIM.WAWAHE_JIECHU,
    MODEL_ANIM.SHEXIANGJI_JIECHU,
    MODEL_ANIM.GEMSTONE_JIECHU,
    MODEL_ANIM.SHENTI_JIECHU,
    MODEL_ANIM.FACE_JIECHU,
  ],
  models: [MODEL_DB_ID.wawahe, MODEL_DB_ID.shexiangji_jiechu],
};

/** The scene in which a character comes. */
export function addArrivalFiles(loader: ResLoader, role?: Readonly<RoleContractRow>) {
  add(loader, DOLL_SCENE);
  add(loader, { effects: role?.effectId ? [FINGER_EFFECT, role.effectId] : [FINGER_EFFECT] });
}
/** The scene in which the one before leaves. */
export function addFarewellFiles(loader: ResLoader, _role: Readonly<RoleContractRow>) {
  add(loader, DOLL_FAREWELL);
}
