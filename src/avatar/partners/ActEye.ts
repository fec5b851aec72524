import { clearTween, tween } from '../../core/motion/tween';
import { type Camera, Sprite3D, Vector3 } from '../../platform';
import { type FreeSpace, frameFigure } from '../../render/camera/frameFigure';
import type { ActCamera } from './cameras';

/** Where the camera starts to glide in. */
const START = { x: 0.02, y: 0.7, z: 3.04, tilt: -11 };
const GLIDE = 1;
/** Seconds until the camera starts to circle, and seconds for one round. */
const CIRCLE = { delay: 1, round: 15 };

/** The camera of an act. It hangs on a pivot between the feet of the two. */
export class ActEye {
  readonly pivot: Sprite3D;

  constructor(
    root: Sprite3D,
    readonly camera: Camera,
  ) {
    this.pivot = root.addChild(new Sprite3D());
    this.pivot.addChild(camera);
    this.reset();
  }
  /** Shows somebody who stands alone at the pivot, from head to toe. */
  lookAtOne(space: FreeSpace) {
    this.pivot.transform.localRotationEuler = new Vector3();
    frameFigure(this.camera, space);
  }
  reset() {
    this.camera.transform.localPosition = new Vector3(START.x, START.y, START.z);
    this.camera.transform.localRotationEuler = new Vector3();
    this.pivot.transform.localRotationEuler = new Vector3(START.tilt, 0, 0);
  }

  /** Glides to the place from which the act looks best. */
  lookAt({ bRotate, cameraX, cameraY, cameraZ, cameraNodeEulerX, cameraNodeEulerY }: ActCamera) {
    const { transform } = this.pivot;
    transform.localRotationEuler = new Vector3(cameraNodeEulerX, cameraNodeEulerY, 0);
    if (bRotate) {
      const turn = tween(transform).by(CIRCLE.round, { localRotationEulerY: -360 });
      tween(transform).delay(CIRCLE.delay).repeatForever(turn).start();
    }
    const place = this.camera.transform;
    place.localPosition = new Vector3(cameraX, cameraY, START.z);
    tween(place).to(GLIDE, { localPositionZ: cameraZ }).start();
  }

  dispose() {
    clearTween(this.pivot.transform);
  }
}
