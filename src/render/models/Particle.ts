import { _G } from '../../core/_G';
import { registry } from '../../core/registry';
import { type Camera, type Prefab3D, type Sprite, type Sprite3D, timer, type Vector3 } from '../../platform';
import { getSelfGlobalPos, global2camera } from '../../ui/helper/places';
import { Effect } from './Effect';
import { Follower } from './Follower';

/** An effect of the pool. It plays when told, and goes back by itself after its time or when what it follows is gone. */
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

  /** For so many seconds, or until it is stopped; `linger` seconds later it goes back. */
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
      // One that went with its scene is of no use to the pool.
      if (this.isResNodeDestroyed) this.stopFollow();
      else _G.poolManager.put(this);
    });
  }

  /** The offset is one of the target's parent. A 2D target needs an orthographic camera. */
  followTarget(target: Sprite | Sprite3D, camera?: Camera, offsetX = 0, offsetY = 0) {
    this.callIfLoaded(() => this.follower.start(target, camera, offsetX, offsetY));
  }
  followScale(on: boolean) {
    this.callIfLoaded(() => {
      this.follower.withScale = on;
    });
  }
  /** Also stays where it is when its time has passed. */
  stopFollow() {
    this.callIfLoaded(() => {
      this.follower.stop();
      timer.clearAll(this);
    });
  }
  /** Places it once: over the node, or over a point of it. */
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
    this.setScale(1, 1, 1);
    this.hide();
    this.clearDelayCalls();
  }
  override dispose() {
    this.follower.stop();
    timer.clearAll(this);
    super.dispose();
  }
}

registry.Particle = Particle;
declare module '../../core/registry' {
  interface Registry {
    Particle: typeof Particle;
  }
}
