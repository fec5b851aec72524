import { type Quaternion, Script3D, type Sprite3D, Vector3 } from '../../platform';
import type { BoneCollider } from './BoneCollider';
import { modelScale } from './modelScale';

/** How far it turns in a frame to where it belongs. */
const TURN_SHARE = 2 / 3;

/**
 * A bone that lags behind the animation: hair, ribbons, skirts. It keeps its distance from its parent and out of the
 * colliders. Sizes are those of the unscaled model, shares count for a frame.
 */
export class Bone extends Script3D {
  /** Which bones have swung below a node. */
  private static readonly swinging = new WeakMap<Sprite3D, Set<Bone>>();

  radius = 0.03;
  colliders: readonly BoneCollider[] = [];
  /** The share of the way back. */
  displacementFactor = 0.3;
  /** The farthest it may lag behind. */
  maxDisplacement = 0.01;
  gravity = new Vector3();

  /** Switched off for good: a node that parts into several chains holds them still. */
  private bIgnoredBone = false;
  private parentBone: Bone | null = null;
  private boneLength = 0;
  /** Where it rests, below its parent. */
  private originRotation!: Quaternion;
  private originPosition!: Vector3;
  /** Where it is, in the world. */
  private lastRotation!: Quaternion;
  private readonly lastPosition = new Vector3();

  protected override onAwake() {
    const { transform, parent } = this.owner;
    this.originRotation = transform.localRotation;
    this.originPosition = transform.localPosition;
    this.lastRotation = transform.rotation;
    this.lastPosition.set(transform.position);
    this.boneLength = this.originPosition.mag() / transform.localScale.x;
    this.parentBone = parent?.getComponent(Bone) ?? null;
  }

  /** One frame. The parent has had its turn. */
  UpdateBone() {
    const { transform, parent } = this.owner;
    if (this.bIgnoredBone || !parent || !this.originRotation) return;
    transform.localRotation = this.originRotation;
    transform.localPosition = this.originPosition;
    if (!this.maySwing(parent) || !this.parentBone) return;

    this.lastRotation.lerp(transform.rotation, TURN_SHARE, this.lastRotation);
    transform.rotation = this.lastRotation;

    const place = this.lastPosition;
    const scale = modelScale(this.owner);
    const target = transform.position.add(this.gravity);
    place.lerp(target, this.displacementFactor, place);
    if (place.distanceSqr(target) > this.maxDisplacement ** 2) moveToDistance(place, target, this.maxDisplacement);
    const start = parent.transform.position;
    const length = this.boneLength * scale;
    if (place.distanceSqr(start) > length ** 2) moveToDistance(place, start, length);
    for (const { center, size } of this.colliders) {
      const reach = this.radius * scale + size;
      if (place.distanceSqr(center) <= reach ** 2) moveToDistance(place, center, reach);
    }
    transform.position = place;
  }

  private maySwing(parent: Sprite3D): boolean {
    const swinging = Bone.swinging.get(parent) ?? new Set();
    Bone.swinging.set(parent, swinging);
    if (swinging.size < 2) {
      swinging.add(this);
      return true;
    }
    for (const child of parent.children) child.getComponent(Bone)?.ignoreWithAncestors();
    return false;
  }
  private ignoreWithAncestors() {
    for (let node: Sprite3D | null = this.owner; node; node = node.parent) {
      const bone = node.getComponent(Bone);
      if (bone?.bIgnoredBone) return;
      if (bone) bone.bIgnoredBone = true;
    }
  }
}

const way = new Vector3();
/** Along the line from the center. */
function moveToDistance(point: Vector3, center: Vector3, distance: number) {
  point.sub(center, way).normalize(way).mul(distance, way);
  center.add(way, point);
}
