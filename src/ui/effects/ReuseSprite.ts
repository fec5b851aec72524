import type { EffectId } from '../../contracts/rows';
import { _G } from '../../core/_G';
import { registry } from '../../core/registry';
import { Sprite } from '../../platform';
import type { Particle } from '../../render/models/Particle';

/** The usual trail behind a flying picture. */
export const TRAIL_EFFECT: EffectId = '131';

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
    const { effectScene, effectCamera } = _G;
    if (!effectScene || !this.effectId || this.effect) return;
    this.effect = _G.poolManager.get(registry.Particle, this.effectId);
    this.effect.setParent(effectScene.root);
    this.effect.play();
    this.effect.followTarget(this, effectCamera);
  }
  unuse() {
    this.removeSelf();
    this.clearEffect();
    this.texture = null;
    Object.assign(this, { visible: false, alpha: 1, scaleX: 1, scaleY: 1, rotation: 0 });
  }
  scaleTrail(scale: number) {
    this.effect?.setScale(scale, scale, scale);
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
    this.loadImage(url, () => {
      this.pivotX = this.width / 2;
      this.pivotY = this.height / 2;
    });
  }
}
