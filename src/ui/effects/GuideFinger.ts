import type { EffectId } from '../../contracts/rows';
import { _G } from '../../core/_G';
import { registry } from '../../core/registry';
import { Sprite, timer } from '../../platform';
import { isShown } from '../helper/places';

/** The tapping finger. Its tip is at the position of the effect. */
export const FINGER_EFFECT: EffectId = '135';

/** A finger that taps where this node is, in front of all panels. It is visible as long as the node is. */
export class GuideFinger extends Sprite {
  private readonly clickFinger = _G.poolManager.get(registry.Particle, FINGER_EFFECT);
  private isPlaying = true;

  constructor() {
    super();
    const { scene3dfont, camerafont } = registry.mgrAlert;
    this.clickFinger.setParent(scene3dfont.root);
    this.clickFinger.followTarget(this, camerafont);
    this.clickFinger.play();
    timer.frameLoop(1, this, this.update);
  }

  show() {
    this.visible = true;
  }
  hide() {
    this.visible = false;
  }
  /** Makes the hand come from the left. @public For a button at the right edge. */
  flipFinger() {
    this.clickFinger.setScale(-1, 1, 1);
  }

  private update() {
    const shouldPlay = isShown(this);
    if (shouldPlay === this.isPlaying) return;
    this.isPlaying = shouldPlay;
    if (shouldPlay) {
      this.clickFinger.show();
      this.clickFinger.play();
    } else {
      this.clickFinger.stop();
      this.clickFinger.hide();
    }
  }

  override destroy() {
    if (this.destroyed) return;
    timer.clear(this, this.update);
    _G.poolManager.put(this.clickFinger);
    super.destroy();
  }
}
