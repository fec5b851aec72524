import type { Done } from '../../contracts/shared';
import { _G } from '../../core/_G';
import { Ease, OPTION, tween } from '../../core/motion/tween';
import type { Camera, Scene3D, Sprite3D } from '../../platform';
import { fieldOfViewFor } from '../../render/camera/fieldOfViewFor';
import { tweenCamera, tweenTransform } from '../../ui/effects/motions3d';
import { CAMERA_VIEW } from './CAMERA_VIEW';
import { resetLightMaps, useLightMaps } from './lightMaps';
import { RoomBase } from './RoomBase';

/** Seconds from one view to another. */
const MOVE = 0.7;

/** On the tallest phones she keeps within the panel, so that the score does not hide her crown. */
const fieldOfViewOf = ({ fieldOfView }: Camera) => fieldOfViewFor(fieldOfView, _G.canvasFitHeight);

/** The bathroom with the large mirror. Makeup, skincare and the contract films take place here. */
export class RoomBath extends RoomBase {
  override readonly resourceName = 'res/_unity/Conventional/map_01.ls';
  /** The `CAMERA_VIEW` of the camera, or -1 before it has moved. */
  private cameraIndex = -1;

  get mainCamera() {
    return this.child<Camera>('MainCamera');
  }
  get skincareCamera() {
    return this.child<Camera>('SkincareCamera');
  }
  get roomCameraMid() {
    return this.child<Camera>('RoomCameraMid');
  }
  get roomCameraFar() {
    return this.child<Camera>('RoomCameraFar');
  }
  get mainNode() {
    return this.child('MainNode');
  }
  get skincareNode() {
    return this.child('SkincareNode');
  }
  get roomNode() {
    return this.child('RoomNode');
  }
  /** @public For a game with the gems of the bath. */
  get gemstoneNode() {
    return this.child('gemstone');
  }
  get mapNode() {
    return this.child('map_01');
  }
  get skybox() {
    return this.child('skybox');
  }
  /** The children of this node are the points of the butterfly's curve. */
  get butteryCurve() {
    return this.child('ButterflyCurve');
  }

  override onSceneLoaded(scene: Scene3D) {
    useLightMaps(scene, this.mapNode, 'map_01_02');
  }

  // The view that is chosen first is kept.

  changeToMain() {
    if (!this.camera) this.showView(this.mainCamera, this.mainNode);
  }
  changeToSkincare() {
    if (this.camera) return;
    this.showView(this.skincareCamera, this.skincareNode);
    this.playMoveIn();
  }
  chagneToRoom() {
    if (!this.camera) {
      const camera = this.showView(this.skincareCamera, this.skincareNode);
      camera.fieldOfView = fieldOfViewOf(this.skincareCamera);
      this.cameraIndex = CAMERA_VIEW.near;
    }
    this.playMoveIn();
  }
  private showView(pose: Camera, root: Sprite3D): Camera {
    const camera = this.createCamera(pose);
    this.createRoot(root);
    const { mainCamera, skincareCamera, roomCameraMid, roomCameraFar, skybox, butteryCurve } = this;
    for (const node of [mainCamera, skincareCamera, roomCameraMid, roomCameraFar, skybox, butteryCurve]) {
      node.active = false;
    }
    return camera;
  }
  private playMoveIn() {
    const { transform } = this.camera;
    const { localPositionZ } = transform;
    transform.localPositionZ += 1;
    tween(transform, true).delay(0.8).to(1, { localPositionZ }, OPTION.SINE_OUT).start();
  }

  // `arrived` runs at once if the camera is already there.

  moveCamerToNear(arrived?: Done, moveRoot = true) {
    this.moveCamera(CAMERA_VIEW.near, this.skincareCamera, moveRoot ? this.skincareNode : null, arrived);
  }
  moveCamerToMid(arrived?: Done) {
    this.moveCamera(CAMERA_VIEW.mid, this.roomCameraMid, this.roomNode, arrived);
  }
  moveCamerToFar(arrived?: Done) {
    this.moveCamera(CAMERA_VIEW.far, this.roomCameraFar, this.roomNode, arrived);
  }
  private moveCamera(index: number, target: Camera, place: Sprite3D | null, arrived?: Done) {
    if (this.cameraIndex === index) return arrived?.();
    this.cameraIndex = index;
    const { localPosition, localRotation } = target.transform;
    tweenCamera(this.camera, MOVE, localPosition, localRotation, fieldOfViewOf(target), Ease.sineInOut, arrived);
    if (place) tweenTransform(this.root, place, MOVE, Ease.sineInOut);
  }

  override dispose() {
    if (this.isOwner) {
      resetLightMaps(this.scene);
      this.mapNode.active = true;
      this.mapNode.transform.localScale = { x: 1, y: 1, z: 1 };
    }
    super.dispose();
  }
}
