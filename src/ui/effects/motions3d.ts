/** Cameras and 3D nodes that move to other places. Positions and rotations are relative to the parent. */
import type { Done } from '../../contracts/shared';
import type { Easing } from '../../core/motion/Easing';
import { tween } from '../../core/motion/tween';
import type { Camera, Quaternion, Sprite3D, Transform, Vector3 } from '../../platform';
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
