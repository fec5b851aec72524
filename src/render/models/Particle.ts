import { _G } from '../../core/_G';
import { isUnused } from '../../core/pool/unusedFiles';
import { registry } from '../../core/registry';
import { type Camera, type Prefab3D, type Sprite, type Sprite3D, timer, type Vector3 } from '../../platform';
import { getSelfGlobalPos, global2camera } from '../../ui/helper/places';
import { Effect } from './Effect';
import { Follower } from './Follower';

/**
 * A pooled effect. It starts when told to, and returns to the pool after its time, or when the node that it follows is
 * gone.
 */
export class Particle extends Effect {
  private readonly follower = new Follower(
    (place, scale) => {
      this.setWorldPosition(place);
      if (scale) this.setScale(scale);
    },
    () => this.stopAndPutback(),
  );

  protected override onResourceLoaded(prefab: Prefab3D) {
    super.onResourceLoaded(prefab);
    for (const system of this.systems) system.playOnAwake = false;
  }

  /** Plays for this many seconds, or until it is stopped. `linger` seconds later it returns to the pool. */
  override play(position?: Vector3 | null, seconds?: number, linger?: number, parent?: Sprite3D) {
    if (parent) this.setParent(parent);
    if (position) this.setPosition(position);
    super.play();
    if (seconds) this.callIfLoaded(() => timer.once(seconds * 1000, this, this.stopAndPutback, linger));
  }
  stopAndPutback(linger?: number) {
    this.stop();
    this.callIfLoaded(() => {
      if (linger) timer.once(linger * 1000, this, this.putBack);
      else this.putBack();
    });
  }
  putBack() {
    this.callIfLoaded(() => {
      // The pool cannot use an effect that was destroyed with its scene.
      if (this.isResNodeDestroyed) this.dispose();
      else _G.poolManager.put(this);
    });
  }

  /** Keeps the effect at a node. A 2D node needs an orthographic camera, and its offset is in the parent's units. */
  followTarget(target: Sprite | Sprite3D, camera?: Camera, offsetX = 0, offsetY = 0) {
    this.callIfLoaded(() => this.follower.start(target, camera, offsetX, offsetY));
  }
  followScale(on: boolean) {
    this.callIfLoaded(() => {
      this.follower.withScale = on;
    });
  }
  /** Stops following, and cancels the timer that would return the effect to the pool. */
  stopFollow() {
    this.callIfLoaded(() => {
      this.follower.stop();
      timer.clearAll(this);
    });
  }
  /** Places the effect once, over a node or over a point of it. */
  align(target: Sprite, camera: Camera, x?: number, y = 0) {
    this.callIfLoaded(() => {
      const point = x === undefined ? getSelfGlobalPos(target) : target.localToGlobal({ x, y });
      this.setWorldPosition(global2camera(point, camera));
    });
  }

  reuse() {
    this.tryCreate();
    this.show();
  }
  unuse() {
    this.stop();
    this.stopFollow();
    this.removeFromParent();
    this.callIfLoaded(() => this.prefab?.putBack(this.resNode));
    this.hide();
    this.clearDelayCalls();
  }
  /** The file is freed with the last pooled effect that uses it. */
  override dispose() {
    const { prefab } = this;
    this.follower.stop();
    timer.clearAll(this);
    super.dispose();
    if (prefab && isUnused(prefab)) prefab.destroy();
  }
}

registry.Particle = Particle;
declare module '../../core/registry' {
  interface Registry {
    Particle: typeof Particle;
  }
}
