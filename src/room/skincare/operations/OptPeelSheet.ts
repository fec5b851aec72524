/** The nose strip and the face mask are peeled off in the same way. */
import type { ModelId } from '../../../contracts/rows';
import { mgrSound } from '../../../core/sound/mgrSound';
import { Mathf } from '../../../core/tools/Mathf';
import { MODEL_ANIM } from '../../../data/constants/MODEL_ANIM';
import { stage, type XY } from '../../../platform';
import type { GModel } from '../../../render/models/GModel';
import { fadeOut, undoFade } from '../effects/faceModels';
import { FaceOperation } from './FaceOperation';

const SOUND_PAUSE = 2;

/** Freezes a sheet at a share of its way off the face. */
export function showPeeled(sheet: GModel | null, share: number) {
  const animator = sheet?.getAnimator();
  if (!animator) return;
  animator.speed = 0;
  animator.play(undefined, 0, share);
}

/** A bare finger rolls a sheet off the face. Moving to the right puts it back on. */
abstract class OptPeelSheet extends FaceOperation {
  protected abstract readonly sheetId: ModelId;
  /** How many pixels the finger moves to peel the whole sheet, and the share at which it comes off. */
  protected abstract readonly fullLength: number;
  protected abstract readonly endShare: number;

  private peeled = 0;
  private last: XY = { x: 0, y: 0 };

  protected get sheet() {
    return this.avatar.getModelByModelId(this.sheetId);
  }

  protected override onTouchDown() {
    this.checkEmpty();
    this.last = stage.mouse;
  }
  protected override onTouchMove() {
    mgrSound.playSoundIfTimeout('zlvsd_08', 'peel', SOUND_PAUSE);
    const finger = stage.mouse;
    const step = Mathf.distance(finger, this.last) / this.fullLength;
    this.peeled = Mathf.clamp01(this.peeled + (finger.x > this.last.x ? -step : step));
    this.last = finger;
    showPeeled(this.sheet, this.peeled);
    if (this.peeled >= this.endShare) this.finish();
  }
}

/** Peels off the nose strip. */
export class OptSiHeiTouTie extends OptPeelSheet {
  protected readonly sheetId: ModelId = 'ty_heitou';
  protected readonly fullLength = 200;
  protected readonly endShare = 0.95;

  protected override onFinish() {
    this.avatar.removePart('ty_heitou');
    this.avatar.playAnimation(MODEL_ANIM.HUFU_ZANTONG3);
  }
}

/** Peels off the face mask. */
export class OptSiMianMo extends OptPeelSheet {
  protected readonly sheetId: ModelId = 'ty_mianmo';
  protected readonly fullLength = 300;
  protected readonly endShare = 1;

  protected override onFinish() {
    fadeOut(this.sheet);
    this.avatar.playAnimation(MODEL_ANIM.HUFU_ZANTONG3);
    this.sparkleSoon();
  }

  override dispose() {
    undoFade(this.sheet);
    super.dispose();
  }
}
