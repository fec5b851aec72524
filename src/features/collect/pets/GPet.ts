import type { AnimationId, ModelId } from '../../../contracts/rows';
import { mgrRes } from '../../../core/load/mgrRes';
import { registry } from '../../../core/registry';
import { Timer } from '../../../core/Timer';
import { Mathf } from '../../../core/tools/Mathf';
import { MODEL_ANIM } from '../../../data/constants/MODEL_ANIM';
import { ANIMATION_DB_ID, MODEL_DB_ID } from '../../../data/constants/resourceIds';
import { Material, Vector4 } from '../../../platform';
import { CartoonMaterial } from '../../../render/materials/CartoonMaterial';
import { MATERIAL_STATE } from '../../../render/materials/MATERIAL_STATE';
import { GModel } from '../../../render/models/GModel';

const DEER = MODEL_DB_ID.bxcl;
/** The shortest and the longest time, in seconds, between two of the deer's livelier idles. */
const LIVELY_PAUSE = [3, 6] as const;

const {
  wymx_zjmidle_wymx_idle01,
  wymx_zjmidle_wymx_idle02,
  hl_zjmidle_hl_idle01,
  hl_zjmidle_hl_idle02,
  poyuque_chuchang_idle,
  poyuque_chuchang_idle02,
  twd_chushang_twd_idle01,
  twd_chushang_twd_idle02,
} = ANIMATION_DB_ID;
/**
 * What follows the end of a clip. The deer also has a livelier idle; clips that are missing here hold their last pose.
 */
const FOLLOWING: Readonly<Record<AnimationId, AnimationId>> = {
  [MODEL_ANIM.BXCL_IDLE1]: MODEL_ANIM.BXCL_IDLE1,
  [MODEL_ANIM.BXCL_IDLE2]: MODEL_ANIM.BXCL_IDLE1,
  [wymx_zjmidle_wymx_idle01]: wymx_zjmidle_wymx_idle01,
  [wymx_zjmidle_wymx_idle02]: wymx_zjmidle_wymx_idle01,
  [hl_zjmidle_hl_idle01]: hl_zjmidle_hl_idle01,
  [hl_zjmidle_hl_idle02]: hl_zjmidle_hl_idle01,
  [poyuque_chuchang_idle]: poyuque_chuchang_idle,
  [poyuque_chuchang_idle02]: poyuque_chuchang_idle,
  [twd_chushang_twd_idle01]: twd_chushang_twd_idle02,
  [twd_chushang_twd_idle02]: twd_chushang_twd_idle02,
};

/** A pet in 3D. Without a model, it is the deer. */
export class GPet extends GModel {
  /** When the deer may next play its livelier idle. */
  private nextIdle2Time = 0;

  constructor(modelId: ModelId = DEER) {
    super(modelId);
    // The pet is an ornament: if it fails to load, the character stands alone and the game goes on.
    mgrRes.markOrnament(this.resourceName);
    this.create();
    this.initPart();
    if (modelId === DEER) this.changeToRim();
    this.initAnimator();
  }

  /** Gives the pet the blue light that the deer has at its edges. */
  changeToRim() {
    this.eachMaterial((material) => {
      material.setState(MATERIAL_STATE.waterRim);
      material.rimColor = new Vector4(0.3, 0.3, 0.8, 1);
      material.alphaLimitOffset = 2;
      material.rimAlpha = 0.8;
    });
  }
  /** Makes the pet's materials transparent, so that it can fade out. */
  setTransparent() {
    this.eachMaterial((material) => {
      Object.assign(material, {
        renderQueue: Material.RENDERQUEUE_TRANSPARENT,
        alphaTest: false,
        depthWrite: false,
      });
    });
  }
  private eachMaterial(change: (material: CartoonMaterial) => void) {
    this.callIfLoaded(() => {
      for (const material of this.sharedMaterials) if (material instanceof CartoonMaterial) change(material);
    });
  }

  /** From now on the pet plays its idle clips by itself. */
  initRandomAnim() {
    this.off('Exit', this, this.goOn);
    this.on('Exit', this, this.goOn);
  }
  private goOn(ended: AnimationId) {
    let next = FOLLOWING[ended];
    if (ended === MODEL_ANIM.BXCL_IDLE1 && Timer.time >= this.nextIdle2Time) {
      this.nextIdle2Time = Timer.time + Mathf.random(...LIVELY_PAUSE);
      next = MODEL_ANIM.BXCL_IDLE2;
    }
    if (next) this.playAnim(next, 0, false);
  }
}

registry.GPet = GPet;
declare module '../../../core/registry' {
  interface Registry {
    GPet: typeof GPet;
  }
}
