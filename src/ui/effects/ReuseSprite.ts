import type { EffectId } from '../../contracts/rows';
import { _G } from '../../core/_G';
import { Sprite } from '../../platform';
import type { Particle } from '../../render/models/Particle';
import { pivotOnMiddle } from '../helper/places';
import { playTrail, TRAIL_EFFECT } from './trail';

/**
 * A picture that flies across the screen with a trail behind it. Pooled by the effect of its trail; "" means no trail.
 */
export class ReuseSprite extends Sprite {
  private effect: Particle | null = null;

  constructor(readonly effectId: EffectId = TRAIL_EFFECT) {
    super();
  }

  reuse() {
    this.visible = true;
    if (this.effectId) this.effect ??= playTrail(this, this.effectId);
  }
  unuse() {
    this.removeSelf();
    this.clearEffect();
    this.texture = null;
    Object.assign(this, { visible: false, alpha: 1, scaleX: 1, scaleY: 1, rotation: 0 });
  }
  scaleTrail(scale: number) {
    this.effect?.setScale(scale);
  }
  clearEffect() {
    if (this.effect) _G.poolManager.put(this.effect);
    this.effect = null;
  }
  dispose() {
    this.clearEffect();
    this.destroy();
  }

  /** Once loaded, the picture turns and scales around its middle. */
  loadUrl(url: string) {
    this.loadImage(url, () => pivotOnMiddle(this));
  }
}
