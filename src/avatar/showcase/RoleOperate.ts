import { clearTween, OPTION, tween } from '../../core/motion/tween';
import type { PointerInput, Sprite, Sprite3D } from '../../platform';
import { followPointer } from '../../ui/helper/followPointer';

/** A drag of this many pixels turns the doll around once. */
const TURN = 260;
/** A finger that moves less than this between two events is only trembling. */
const SMALLEST_STEP = 2;
/** Seconds in which the doll turns back. */
const TURN_BACK = 0.6;

/** A drag on a node turns the doll. When released, she faces the player again. */
export class RoleOperate {
  private _enable = true;
  private bTouched = false;
  /** Whether the press has become a drag. */
  private bRot = false;
  private rot = 0;
  private touchX = 0;
  private touchY = 0;

  constructor(
    touchNode: Sprite,
    private readonly avatar: Sprite3D,
    private readonly autoRot = true,
  ) {
    followPointer(touchNode, {
      press: (input) => this.onPress(input),
      drag: (input) => this.onMove(input),
      release: () => this.onRelease(),
    });
  }

  get enable() {
    return this._enable;
  }
  /** Switching it off also ends a drag. */
  set enable(enable: boolean) {
    this._enable = enable;
    if (!enable) this.onRelease();
  }
  /** Stops reacting to the finger, even if the node lives on. */
  dispose() {
    this._enable = false;
    this.bTouched = false;
  }

  private onPress({ stageX, stageY }: PointerInput) {
    if (!this._enable || this.avatar.destroyed) return;
    clearTween(this.avatar.transform);
    this.touchX = stageX;
    this.touchY = stageY;
    this.bTouched = true;
    this.bRot = false;
    this.rot = this.avatar.transform.localRotationEulerY;
  }
  private onMove({ stageX, stageY }: PointerInput) {
    if (!this.bTouched || this.avatar.destroyed) return;
    this.drag(stageX - this.touchX, stageY - this.touchY);
    this.touchX = stageX;
    this.touchY = stageY;
  }
  /** Reacts to a move of this many pixels. */
  protected drag(x: number, y: number) {
    this.bRot ||= Math.hypot(x, y) > SMALLEST_STEP;
    if (!this.bRot) return;
    this.rot += (x / TURN) * 360;
    this.avatar.transform.localRotationEulerY = this.rot % 360;
  }
  private onRelease() {
    if (!this.bTouched) return;
    this.bTouched = false;
    if (!this.autoRot || this.avatar.destroyed) return;
    const { transform } = this.avatar;
    tween(transform, true).to(TURN_BACK, { localRotationEulerY: 0 }, OPTION.SINE_IN_OUT).start();
  }
}
