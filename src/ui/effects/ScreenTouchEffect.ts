import type { EffectId } from '../../contracts/rows';
import { _G } from '../../core/_G';
import { registry } from '../../core/registry';
import { stage, timer } from '../../platform';
import type { Particle } from '../../render/models/Particle';

/** Milliseconds that an effect plays at the place of the touch. */
const LENGTH = 500;
/** Seconds for the last sparks to die out. */
const LINGER = 1;

/** Plays an effect under the finger at every press. */
export class ScreenTouchEffect {
  enable = true;
  private clickEffect: Particle | null = null;
  private readonly offset = { x: 0, y: 0 };

  /** With `bKeepWhenMove` the effect follows the finger until it is lifted. */
  constructor(
    readonly effectId: EffectId,
    private readonly bKeepWhenMove = false,
  ) {
    stage.on('mousedown', this, this.show);
    stage.on('mousemove', this, this.follow);
    stage.on('mouseup', this, this.clear);
    stage.on('mouseout', this, this.clear);
  }
  /** Sets the offset from the finger to the effect. @public For an effect beside the finger. */
  setOffset(x = 0, y = 0) {
    Object.assign(this.offset, { x, y });
  }

  private show() {
    if (!this.enable) return;
    this.clear();
    this.clickEffect = _G.poolManager.get(registry.Particle, this.effectId);
    this.clickEffect.setParent(registry.mgrAlert.scene3dfont.root);
    this.place(this.clickEffect);
    this.clickEffect.play();
    if (!this.bKeepWhenMove) timer.once(LENGTH, this, this.clear);
  }
  private follow() {
    if (this.enable && this.clickEffect && this.bKeepWhenMove) this.place(this.clickEffect);
  }
  private place(effect: Particle) {
    const point = { x: stage.mouseX + this.offset.x, y: stage.mouseY + this.offset.y, z: 0 };
    effect.setPosition(registry.mgrAlert.global2camera(point));
  }
  private clear() {
    timer.clear(this, this.clear);
    this.clickEffect?.stopAndPutback(LINGER);
    this.clickEffect = null;
  }

  dispose() {
    this.clear();
    stage.offCaller(this);
  }
}
