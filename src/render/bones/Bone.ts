import { Quaternion, Script3D, type Sprite3D, type Transform, Vector3 } from '../../platform';
import type { BoneCollider } from './BoneCollider';

/** The share of the rotation to its resting pose that a bone covers in each frame. */
const TURN_SHARE = 2 / 3;

/**
 * A bone that lags behind the animation: hair, ribbons, skirts. It keeps its distance from its parent and stays out of
 * the colliders. Sizes are those of the unscaled model, and shares are per frame.
 */
export class Bone extends Script3D {
  /** How many bones below a node have swung. */
  private static readonly swinging = new WeakMap<Sprite3D, { count: number }>();

  radius = 0.03;
  colliders: readonly BoneCollider[] = [];
  /** The share of the distance to its resting place that the bone covers in each frame. */
  displacementFactor = 0.3;
  /** How far the bone may lag behind at most. */
  maxDisplacement = 0.01;
  gravity = new Vector3();

  /** Whether the bone is switched off for good: where a chain splits into several, the bones are held still. */
  private bIgnoredBone = false;
  private parentBone: Bone | null = null;
  /** The parent's entry in `swinging`. Null until the bone has woken. */
  private siblings: { count: number } | null = null;
  private hasSwung = false;
  private ownScale = 1;
  /** The bone's resting pose, relative to its parent. */
  private originRotation!: Quaternion;
  private originPosition!: Vector3;
  /** The bone's current pose in the world. */
  private lastRotation!: Quaternion;
  private readonly lastPosition = new Vector3();

  protected override onAwake() {
    const { transform, parent } = this.owner;
    this.originRotation = transform.localRotation;
    this.originPosition = transform.localPosition;
    this.lastRotation = transform.rotation;
    this.lastPosition.set(transform.position);
    this.ownScale = transform.localScale.x;
    if (!parent) return;
    this.parentBone = parent.getComponent(Bone);
    this.siblings = Bone.swinging.get(parent) ?? { count: 0 };
    Bone.swinging.set(parent, this.siblings);
  }

  /** Moves the bone for one frame. Its parent must have been moved first. */
  UpdateBone() {
    const { transform, parent } = this.owner;
    if (this.bIgnoredBone || !parent || !this.siblings) return;
    if (this.maySwing(parent, this.siblings) && this.parentBone) {
      this.lagBehind(parent.transform);
      transform.rotation = this.lastRotation;
      transform.position = this.lastPosition;
    } else {
      transform.localRotation = this.originRotation;
      transform.localPosition = this.originPosition;
    }
  }
  /** Follows the pose in which it would rest. */
  private lagBehind(parent: Transform) {
    parent.getRotation(restTurn).mul(this.originRotation, restTurn);
    this.lastRotation.lerp(restTurn, TURN_SHARE, this.lastRotation);

    const place = this.lastPosition;
    parent.toWorld(this.originPosition, target).add(this.gravity, target);
    place.lerp(target, this.displacementFactor, place);
    keepWithin(place, target, this.maxDisplacement);
    const scale = parent.worldScale;
    keepWithin(place, parent.getPosition(start), this.originPosition.mag() * scale);
    const radius = this.radius * this.ownScale * scale;
    for (const { center, size } of this.colliders) keepOutside(place, center, radius + size);
  }

  private maySwing(parent: Sprite3D, siblings: { count: number }): boolean {
    if (siblings.count < 2) {
      if (!this.hasSwung) siblings.count += 1;
      this.hasSwung = true;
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

const restTurn = new Quaternion();
const target = new Vector3();
const start = new Vector3();
const way = new Vector3();

function keepWithin(point: Vector3, center: Vector3, radius: number) {
  if (point.distanceSqr(center) > radius * radius) moveToDistance(point, center, radius);
}
function keepOutside(point: Vector3, center: Vector3, radius: number) {
  if (point.distanceSqr(center) <= radius * radius) moveToDistance(point, center, radius);
}
/** Moves a point along the line from the centre, to this distance from it. */
function moveToDistance(point: Vector3, center: Vector3, distance: number) {
  point.sub(center, way).normalize(way).mul(distance, way);
  center.add(way, point);
}
