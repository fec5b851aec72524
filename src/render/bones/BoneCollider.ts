import { Script3D, Vector3 } from '../../platform';

/** If a node's name contains one of these digits, its ball is smaller by this factor. */
const SMALLER = { '1': 0.5, '2': 0.8, '3': 0.7 };

/** A ball that swinging bones stay out of. Sizes are those of the unscaled model. */
export class BoneCollider extends Script3D {
  radius = 0.05;
  /** The size that follows from the node's name, before any setting. */
  preRadius = 0.05;
  /** The ball's centre and radius in the world, at the last `measure`. */
  readonly center = new Vector3();
  size = 0;

  /** This must run before the manager's start, which sets the configured sizes. */
  protected override onAwake() {
    for (const [digit, factor] of Object.entries(SMALLER)) if (this.owner.name.includes(digit)) this.radius *= factor;
    this.preRadius = this.radius;
  }
  measure() {
    const { transform } = this.owner;
    transform.getPosition(this.center);
    this.size = this.radius * transform.worldScale;
  }
  /** @public For a body that grows. */
  SetScale(scale: number) {
    this.radius = this.preRadius * scale;
  }
}
