import type { EffectId } from '../../contracts/rows';
import type { Done } from '../../contracts/shared';
import { type Camera, type Sprite, Sprite3D, timer, Vector3, type Vector4 } from '../../platform';
import type { PanelBase3D } from '../../ui/base/PanelBase3D';
import { Effect } from './Effect';
import { Follower } from './Follower';

/**
 * An effect as a separate node, which starts when it has loaded. It is destroyed, not returned to a pool.
 * @public It can do whatever a `Particle` can do, even if nobody needs it yet.
 */
export class ParticleNode extends Sprite3D {
  private readonly effect: Effect;
  private readonly follower = new Follower(
    (place, scale) => {
      this.transform.position = place;
      if (scale) this.transform.localScale = scale;
    },
    () => this.stopAndPutback(),
  );

  /** Adds an effect that follows a node of the panel, `rise` pixels above it. */
  static over(panel: PanelBase3D, id: EffectId, target: Sprite, scale = 1, rise = 0): ParticleNode {
    const effect = panel.scene3DEffect.root.addChild(new ParticleNode(id));
    effect.transform.localScale = new Vector3(scale, scale, scale);
    effect.followTarget(target, panel.cameraEffect, 0, -rise);
    return effect;
  }

  constructor(effectId: EffectId | number) {
    super();
    this.effect = new Effect(`${effectId}`);
    this.effect.setParent(this);
  }
  get effectId(): EffectId {
    return this.effect.effectId;
  }
  get resNode(): Sprite3D {
    return this.effect.resNode;
  }
  callIfLoaded(done: Done) {
    this.effect.callIfLoaded(done);
  }

  play(position?: Vector3 | null, seconds?: number, linger?: number) {
    this.callIfLoaded(() => {
      if (position) this.transform.localPosition = position;
      this.effect.play();
      if (seconds) timer.once(seconds * 1000, this, this.stopAndPutback, linger);
    });
  }
  /** Plays for this many seconds, and destroys the node `linger` seconds later. */
  playAndAutoDestroy(seconds?: number, linger?: number) {
    this.play(null, seconds, linger);
  }
  stopAndPutback(linger?: number) {
    this.stop();
    this.callIfLoaded(() => {
      if (linger) timer.once(linger * 1000, this, this.putBack);
      else this.putBack();
    });
  }
  putBack() {
    this.callIfLoaded(() => this.destroy());
  }
  stop() {
    this.effect.stop();
  }
  simulate(seconds: number, restart?: boolean) {
    this.effect.simulate(seconds, restart);
  }
  setCurrentTime(time: number) {
    this.effect.setCurrentTime(time);
  }
  setColor(color: Vector4) {
    this.effect.setColor(color);
  }
  resetTrail(node?: Sprite3D) {
    this.effect.resetTrail(node);
  }

  followTarget(target: Sprite | Sprite3D, camera?: Camera, offsetX = 0, offsetY = 0) {
    this.callIfLoaded(() => this.follower.start(target, camera, offsetX, offsetY));
  }
  followScale(on: boolean) {
    this.callIfLoaded(() => {
      this.follower.withScale = on;
    });
  }
  stopFollow() {
    this.callIfLoaded(() => {
      this.follower.stop();
      timer.clearAll(this);
    });
  }

  reuse() {
    this.active = true;
  }
  unuse() {
    this.stop();
    this.stopFollow();
    this.removeSelf();
    this.active = false;
  }
  dispose() {
    this.destroy();
  }
  override destroy() {
    if (this.destroyed) return;
    this.follower.stop();
    this.effect.dispose();
    super.destroy();
  }
}
