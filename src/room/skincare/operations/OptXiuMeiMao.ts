import { _G } from '../../../core/_G';
import { mgrSound } from '../../../core/sound/mgrSound';
import { MODEL_ANIM } from '../../../data/constants/MODEL_ANIM';
import { OperateBase } from '../../../render/paint/OperateBase';
import type { ZaMaoEffect } from '../effects/ZaMaoEffect';
import { FaceOperation } from './FaceOperation';

/** Metres by which the tweezers may miss a hair. */
const REACH = 0.015;
const SOUND_PAUSE = 1;

/** The tweezers pluck the stray hairs of the eyebrows, one with each move. */
export class OptXiuMeiMao extends FaceOperation {
  private hairs: readonly ZaMaoEffect[] = [];

  setZaMao(hairs: readonly ZaMaoEffect[]) {
    this.hairs = hairs;
    for (const hair of hairs) hair.initPos();
    return this;
  }

  protected override onTouchMove() {
    const hair = this.hairs.find(({ checkTransform }) => {
      return checkTransform && this.distanceToTouch(checkTransform.position) <= REACH;
    });
    hair?.clear();
    if (this.hairs.every(({ isClear }) => isClear)) this.finish();
    if (hair) this.flinch();
  }
  private flinch() {
    const isHerLeft = OperateBase.anchorPos.x > _G.centerX;
    this.avatar.playAnimation(isHerLeft ? MODEL_ANIM.HUFU_ZAMAO_L : MODEL_ANIM.HUFU_ZAMAO_R);
    mgrSound.playSoundIfTimeout('zlv_20', 'pluck', SOUND_PAUSE);
  }

  protected override onFinish() {
    this.avatar.playAnimation(MODEL_ANIM.HUFU_ZANTONG3);
  }
}
