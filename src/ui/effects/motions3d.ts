/** Cameras and 3D nodes that move to other places. Positions and rotations are relative to the parent. */
import type { Done } from '../../contracts/shared';
import type { Easing } from '../../core/motion/Easing';
import { Ease, tween } from '../../core/motion/tween';
import type { Camera, Quaternion, Sprite3D, Transform, Vector3, XYZ } from '../../platform';
import type { VectorOf } from '../helper/nodes';

interface Place {
  readonly localPosition: Vector3;
  readonly localRotation?: Quaternion;
}

/** Moves a transform to a target, and ends its earlier tweens. The target may move meanwhile. */
function moveTransform(
  transform: Transform,
  target: Place,
  seconds: number,
  easing: Easing | null | undefined,
  delay: number,
  done: Done = () => {},
) {
  const position = transform.localPosition;
  const rotation = transform.localRotation;
  const show = (progress: number) => {
    transform.localPosition = position.lerp(target.localPosition, progress);
    if (target.localRotation) transform.localRotation = rotation.lerp(target.localRotation, progress);
  };
  tween(transform, true).delay(delay).during(seconds, show, easing).call(done).start();
}

export function tweenCamera(
  camera: Camera,
  seconds: number,
  localPosition: Vector3,
  localRotation: Quaternion,
  fieldOfView: number,
  easing?: Easing | null,
  done?: Done,
) {
  tween(camera, true).to(seconds, { fieldOfView }).start();
  moveTransform(camera.transform, { localPosition, localRotation }, seconds, easing, 0, done);
}
/** @public For models that move to another one. */
export function tweenPosition(
  node: Sprite3D,
  target: Sprite3D,
  seconds: number,
  easing?: Easing | null,
  delay = 0,
  done?: Done,
) {
  const place = {
    get localPosition() {
      return target.transform.localPosition;
    },
  };
  moveTransform(node.transform, place, seconds, easing, delay, done);
}
/** Like `tweenPosition`, but the node also takes the target's rotation. */
export function tweenTransform(
  node: Sprite3D,
  target: Sprite3D,
  seconds: number,
  easing?: Easing | null,
  delay = 0,
  done?: Done,
) {
  moveTransform(node.transform, target.transform, seconds, easing, delay, done);
}

/** The smallest size of a figure that becomes light. */
const SPARK = 0.01;
function spark({ transform }: Sprite3D, seconds: number, heart: XYZ, wayAt: (progress: number) => number) {
  const show = (way: number) => {
    const size = Math.max(1 - way, SPARK);
    transform.localScale = { x: size, y: size, z: size };
    transform.localPosition = { x: heart.x * way, y: heart.y * way, z: heart.z * way };
  };
  // The first step of a tween comes a frame later.
  show(wayAt(0));
  return tween()
    .during(seconds, (progress) => show(wayAt(progress)), Ease.sineOut)
    .call(() => show(0));
}
/**
 * A step for tweens: a figure shrinks to a spark at this place. If she faded instead, her head would show through her
 * hair. In the next step she has her own size again, so hide her there.
 */
export const becomeSpark = (figure: Sprite3D, seconds: number, heart: XYZ) =>
  spark(figure, seconds, heart, (progress) => progress);
/** A step for tweens: a figure comes out of a spark at this place. */
export const comeFromSpark = (figure: Sprite3D, seconds: number, heart: XYZ) =>
  spark(figure, seconds, heart, (progress) => 1 - progress);

/** @public For models that move to a place. */
export function tweenTransformVec3Prop(
  transform: Transform,
  name: VectorOf<Transform>,
  seconds: number,
  x: number,
  y: number,
  z: number,
) {
  const from = transform[name];
  const show = (progress: number) => {
    transform[name] = from.lerp({ x, y, z }, progress);
  };
  tween(transform).during(seconds, show).start();
}
