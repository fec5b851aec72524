import { mgrSound } from '../../../core/sound/mgrSound';
import { MODEL_ANIM } from '../../../data/constants/MODEL_ANIM';
import type { OperateBase } from '../../../render/paint/OperateBase';
import type { ShuiDiEffect } from '../effects/ShuiDiEffect';
import { FaceOperation } from './FaceOperation';

/** The towel can be heard again after this many seconds. */
const SOUND_PAUSE = 0.4;
/** The face is dry when this share of the drops has been wiped off. */
const FINISH_CHECK_RATIO = 0.6;

/** The towel wipes off the drops of water. */
export class OptCaGan extends FaceOperation {
  private drops: readonly ShuiDiEffect[] = [];

  constructor(...place: ConstructorParameters<typeof OperateBase>) {
    super(...place);
    this.holdFace(MODEL_ANIM.FACE_IDLE01);
  }
  setShuiDiEffects(drops: readonly ShuiDiEffect[]) {
    this.drops = drops;
    return this;
  }

  protected override onTouchDown() {
    super.onTouchDown();
    if (this.isTouched) this.keepEyesShut();
  }
  /** A move dries at most one drop. If the rinse has left none, the first move is enough. */
  protected override onTouchMove() {
    this.keepEyesShut();
    mgrSound.playSoundIfTimeout('fx_cloth', 'towel', SOUND_PAUSE);
    if (this.drops.length === 0) return this.finish();
    let dry = 0;
    for (const drop of this.drops) {
      if (drop.isClear) dry += 1;
      else if (this.isUnderTip(drop.pos)) return drop.clear();
      if (dry >= FINISH_CHECK_RATIO * this.drops.length) return this.finish();
    }
  }
  protected override onTouchUp() {
    this.holdFace(MODEL_ANIM.FACE_IDLE01);
  }

  protected override onFinish() {
    for (const drop of this.drops) drop.clear();
    this.avatar.playAnimation(MODEL_ANIM.HUFU_ZANTONG2);
    this.sparkleSoon();
  }
}
