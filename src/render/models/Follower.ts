import type { Done } from '../../contracts/shared';
import { type Camera, Sprite, type Sprite3D, timer, type Vector3 } from '../../platform';
import { global2camera } from '../../ui/helper/places';

/** Keeps an effect at a node: in front of a 2D one, as the camera sees it, or at the place of a 3D one. */
export class Follower {
  private target: Sprite | Sprite3D | null = null;
  private camera: Camera | undefined;
  private readonly offset = { x: 0, y: 0 };
  /** Where the effect was last placed on the stage. */
  private readonly shown = { x: Number.NaN, y: Number.NaN };
  /** Whether the effect also uses the scale of a 3D node. */
  withScale = false;

  /** `lost` runs when the node or the camera no longer exists. */
  constructor(
    private readonly move: (place: Vector3, scale: Vector3 | null) => void,
    private readonly lost: Done,
  ) {}

  start(target: Sprite | Sprite3D, camera: Camera | undefined, x: number, y: number) {
    this.target = target;
    this.camera = camera;
    Object.assign(this.offset, { x, y });
    this.shown.x = Number.NaN;
    timer.frameLoop(1, this, this.update);
    this.update();
  }
  stop() {
    this.target = null;
    this.withScale = false;
    timer.clear(this, this.update);
  }

  private update() {
    const { target, camera, offset, shown } = this;
    if (!target) return;
    if (target.destroyed || camera?.destroyed) return this.lost();
    if (!(target instanceof Sprite)) {
      this.move(target.transform.position, this.withScale ? target.transform.localScale : null);
    } else if (target.parent && camera) {
      const point = target.parent.localToGlobal({ x: target.x + offset.x, y: target.y + offset.y });
      // Most 2D nodes stand still, and so do the cameras in front of them.
      if (point.x === shown.x && point.y === shown.y) return;
      Object.assign(shown, point);
      this.move(global2camera(point, camera), null);
    }
  }
}
