import type { Done } from '../../contracts/shared';
import { isDeveloper } from '../../core/isDeveloper';
import { KEY } from '../../core/KEY';
import { Logger } from '../../core/Logger';
import { Timer } from '../../core/Timer';
import { Mathf } from '../../core/tools/Mathf';
import { type Camera, type KeyInput, Script3D, type Sprite3D, stage, Vector3 } from '../../platform';

/** @public For cameras that look at something else than the origin, or stand at a fixed place. */
export const E_CAMERA_MODE = { fixMode: 1, targetDistance: 2, targetPosition: 3, easeMode: 4 };

const UP = new Vector3(0, 1, 0);
const ORIGIN = new Vector3();

/** A movement that takes `lerpValue` seconds, and where it started. */
interface Ease {
  readonly easing: (share: number) => number;
  readonly rotation: Vector3;
  readonly position: Vector3;
  readonly startTime: number;
}

/**
 * Moves its camera softly to where its settings say. Usually that is at `distance` from the target, looking as
 * `endRotation` says, then moved by `offset`.
 */
export class CameraFollow extends Script3D<Camera> {
  /** @public For cameras in another mode. */
  lookMode: number = E_CAMERA_MODE.targetDistance;
  /**
   * The node that the camera looks at. If there is none, or it is destroyed, the camera looks at the origin.
   * @public For cameras that follow a figure.
   */
  __target: Sprite3D | null = null;
  fov = 60;
  /** The rotation that the camera turns to, in degrees. */
  endRotation = new Vector3();
  /** The position that the camera moves to, in the modes without a distance. @public For cameras at a fixed place. */
  position = new Vector3();
  /** The share of the distance covered in each frame; in `easeMode` the seconds for all of it. */
  lerpValue = 0.025;
  /** How far one press of a developer's key moves the camera. */
  stepDelta = 0.05;

  private oldDistance = 5;
  private newDistance = 5;
  private oldOffset = new Vector3();
  private newOffset = new Vector3();
  private ease: Ease | null = null;

  constructor() {
    super();
    stage.on('keydown', this, this.onKeyDown);
  }
  protected override onDestroy() {
    stage.offCaller(this);
  }

  get distance(): number {
    return this.newDistance;
  }
  /** Sets the distance. The movement starts from the distance that was set before. */
  set distance(distance: number) {
    if (Mathf.fuzzyEquals(distance, this.newDistance)) return;
    this.oldDistance = this.newDistance;
    this.newDistance = distance;
  }
  /** The offset from the camera's position. Changing one of its numbers takes effect at once. */
  get offset(): Vector3 {
    return this.newOffset;
  }
  set offset(offset: Vector3) {
    if (offset.distance(this.newOffset) < Mathf.EPSILON) return;
    this.oldOffset = this.newOffset.clone();
    this.newOffset = offset.clone();
  }

  /**
   * Makes the camera move from its current place to its goal in `lerpValue` seconds.
   * @public For a camera that jumps to another figure.
   */
  setEaseMode(easing = (share: number) => share) {
    const { localRotationEuler: rotation, position } = this.owner.transform;
    this.ease = { easing, rotation, position, startTime: Timer.now };
    this.lookMode = E_CAMERA_MODE.easeMode;
  }
  /** Puts the camera at its goal at once. */
  updateToEnd() {
    const { lerpValue } = this;
    this.lerpValue = 1;
    this.onLateUpdate();
    this.lerpValue = lerpValue;
  }

  protected override onLateUpdate() {
    const { lerpValue: share, lookMode } = this;
    if (lookMode === E_CAMERA_MODE.easeMode) return this.moveByTime();
    if (lookMode === E_CAMERA_MODE.targetDistance) this.moveToDistance(share);
    else {
      const { transform } = this.owner;
      transform.position = transform.position.lerp(this.position, share);
      if (lookMode === E_CAMERA_MODE.targetPosition) this.lookAtTarget(share);
      else this.turn(transform.localRotationEuler, share);
    }
    this.zoom(share);
  }
  private get targetPoint(): Vector3 {
    return this.__target && !this.__target.destroyed ? this.__target.transform.position : ORIGIN;
  }
  private turn(from: Vector3, share: number) {
    this.owner.transform.localRotationEuler = from.lerp(this.endRotation, share);
  }
  private zoom(share: number) {
    this.owner.fieldOfView = Mathf.lerp(this.owner.fieldOfView, this.fov, share);
  }
  /** The position this far back from the target along the view, moved by the offset. */
  private placeAt(distance: number, offset: Vector3) {
    return this.targetPoint.add(this.owner.transform.getForward().mul(-distance)).add(offset);
  }

  private moveToDistance(share: number) {
    const { transform } = this.owner;
    this.turn(transform.localRotationEuler, share);
    this.oldDistance = Mathf.lerp(this.oldDistance, this.newDistance, share);
    this.oldOffset.lerp(this.newOffset, share, this.oldOffset);
    transform.position = this.placeAt(this.oldDistance, this.oldOffset);
  }
  private lookAtTarget(share: number) {
    const { transform } = this.owner;
    const { rotation } = transform;
    transform.lookAt(this.targetPoint.add(this.newOffset), UP);
    transform.rotation = rotation.lerp(transform.rotation, share);
  }
  private moveByTime() {
    if (!this.ease) return;
    const { easing, rotation, position, startTime } = this.ease;
    const share = easing(Mathf.clamp01((Timer.now - startTime) / this.lerpValue));
    this.turn(rotation, share);
    this.owner.transform.position = position.lerp(this.placeAt(this.newDistance, this.newOffset), share);
    this.zoom(share);
  }

  /** Developers look for a view with the keys; P prints it. */
  private onKeyDown({ keyCode }: KeyInput) {
    if (!isDeveloper()) return;
    const { stepDelta, offset, endRotation } = this;
    const changes: Record<number, Done> = {
      [KEY.one]: () => (this.distance += stepDelta),
      [KEY.two]: () => (this.distance -= stepDelta),
      [KEY.three]: () => (this.stepDelta += 0.01),
      [KEY.four]: () => (this.stepDelta -= 0.01),
      [KEY.seven]: () => (this.fov += 1),
      [KEY.eight]: () => (this.fov -= 1),
      [KEY.I]: () => (offset.y += stepDelta),
      [KEY.K]: () => (offset.y -= stepDelta),
      [KEY.L]: () => (offset.x += stepDelta),
      [KEY.J]: () => (offset.x -= stepDelta),
      [KEY.numpad8]: () => (offset.z += stepDelta),
      [KEY.numpad2]: () => (offset.z -= stepDelta),
      [KEY.up]: () => (endRotation.x += 1),
      [KEY.down]: () => (endRotation.x -= 1),
      [KEY.left]: () => (endRotation.y += 1),
      [KEY.right]: () => (endRotation.y -= 1),
      [KEY.P]: () => this.logView(),
    };
    changes[keyCode]?.();
  }
  private logView() {
    const round = (value: number) => Mathf.round(value, 2);
    const all = ({ x, y, z }: Vector3) => [x, y, z].map(round).join(', ');
    Logger.log('fov:', Math.round(this.fov));
    Logger.log('dis:', round(this.distance));
    Logger.log('rot:', all(this.endRotation));
    Logger.log('off:', all(this.offset));
  }
}
