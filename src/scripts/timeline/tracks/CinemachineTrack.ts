/*
 * Gives each clip a camera of its own, made at reset below the holder node in its data and active
 * only while the clip runs. A start without such a camera just logs an error, so a reset has to
 * come first. During the clip, updates move the camera to suit the screen's shape and keep it
 * turned to its target, if it has one.
 */
import { Logger } from '../../../core/Logger';
import { Mathf } from '../../../core/tools/Mathf';
import { Camera, type Sprite3D, stage, Vector3 } from '../../../platform';
import { NARROWEST, WIDEST } from '../shapes';
import { TimelineTools } from '../TimelineTools';
import { TimelineClip } from './TimelineClip';
import { type ClipInfo, TrackBase } from './TrackBase';

const NEAR = 0.01;
const FAR = 1000;
const target = new Vector3();
const place = new Vector3();

/** The shots of a film. The scene's own camera stays off, and only the current shot's camera draws. */
export class CinemachineTrack extends TrackBase {
  declare clips: readonly CinemachineClip[];

  override getClipInfo(): ClipInfo {
    return { makeClip: (data) => new CinemachineClip(this, data), clipList: this.data.clipList };
  }
  override reset() {
    const mainCamera = this.findOwner('CinemachineTrack: 缺少Camera! owner:');
    this.genericBinding(mainCamera);
    if (mainCamera) mainCamera.active = false;
    super.reset();
  }
}

export class CinemachineClip extends TimelineClip {
  camera: Camera | null = null;
  lookAt: Sprite3D | null = null;
  private near: Sprite3D | null = null;

  override onReset() {
    const { director } = this.track;
    const holder = director.findChildPath(this.data.camera);
    if (!holder) return Logger.error('找不到VirtualCamera.', this.data.camera);
    this.lookAt = director.findChildPath(this.data.lookAt);
    this.near = this.data.near ? director.findChildPath(this.data.near) : null;
    // Later resets reuse the camera, and only a destroyed one is replaced, so cameras do not pile
    // up below the holder.
    if (!this.camera || this.camera.destroyed) this.camera = holder.addChild(this.createCamera());
    this.camera.active = false;
  }
  private createCamera(): Camera {
    const camera = new Camera(0, NEAR, FAR);
    camera.name = `auto_create_${this.data.displayName ?? ''}`;
    camera.fieldOfView = this.data.fov ?? camera.fieldOfView;
    // The nodes of a film look along +z, and cameras along -z.
    camera.transform.localRotationEulerY = 180;
    return camera;
  }

  protected override onStart() {
    if (!this.camera) return Logger.error('CinemachineClip.start: 没有镜头.', this.data.camera);
    this.camera.active = true;
    // The update that starts a clip does not call `onUpdate` itself, so without this the first
    // picture would show the camera unplaced.
    this.onUpdate();
  }
  protected override onUpdate() {
    // Moving comes first, since the turn depends on where the camera stands.
    this.comeNear();
    if (this.lookAt) this.camera?.transform.lookAt(this.lookAt.transform.getPosition(target), TimelineTools.UP);
  }
  /** The wider the screen, the closer the camera comes. */
  private comeNear() {
    if (!this.camera || !this.near) return;
    // Height over width runs from about 2.17 (share 0) to 1.33 (share 1). A screen of 1000 by 1750
    // gives 1.75, so the camera goes about halfway from its holder's origin to the position of
    // `near`.
    const share = Mathf.inverseLerp(1 / NARROWEST, 1 / WIDEST, stage.height / stage.width);
    this.camera.transform.localPosition = this.near.transform.localPosition.mul(share, place);
  }
  protected override onEnd() {
    if (!this.camera) return Logger.error('CinemachineClip.end: 没有镜头.');
    this.camera.active = false;
  }
}
