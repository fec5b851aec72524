import { Ease } from '../../../core/motion/tween';
import { registry } from '../../../core/registry';
import type { Camera, Scene3D, Sprite3D } from '../../../platform';
import { useLightMaps } from '../../../room/scenes/lightMaps';
import { RoomBase } from '../../../room/scenes/RoomBase';
import { tweenCamera } from '../../../ui/effects/motions3d';

/** How many seconds the camera takes to return to its first view. */
const MOVE = 0.6;

/** The cosmetics shop: its floor, where games are played, and the corner for painting nails. */
export class RoomInside extends RoomBase {
  override readonly resourceName = 'res/_unity/Conventional/map_03.ls';
  /** The camera of the first view that was used. */
  private home: Camera | null = null;

  get mainCamera() {
    return this.child<Camera>('MainCamera');
  }
  get mainNode() {
    return this.child('MainNode');
  }
  get letterCamera() {
    return this.child<Camera>('LetterCamera');
  }
  /** Where the letter with the customers' orders hangs. */
  get letterNode() {
    return this.child('LetterNode');
  }
  get manicureCamera() {
    return this.child<Camera>('MeijiaCamera');
  }
  get manicureNode() {
    return this.child('MeijiaNode');
  }
  get manicureNpcCamera() {
    return this.child<Camera>('MeijiaNpcCamera');
  }
  get manicureNpcNode() {
    return this.child('MeijiaNpcNode');
  }

  override onSceneLoaded(scene: Scene3D) {
    useLightMaps(scene, scene.root, 'map_03_05');
  }

  // The first view that is used becomes the main one.

  changeToMain() {
    this.showView(this.mainCamera, this.mainNode);
  }
  changeToManicureNpc() {
    this.showView(this.manicureNpcCamera, this.manicureNpcNode);
  }
  private showView(camera: Camera, root: Sprite3D) {
    if (this.home) return;
    this.home = camera;
    this.createCamera(camera);
    this.createRoot(root);
    const { mainCamera, letterCamera, manicureCamera, manicureNpcCamera } = this;
    for (const marker of [mainCamera, letterCamera, manicureCamera, manicureNpcCamera]) marker.active = false;
  }

  /** Shows the nail corner at once. */
  moveToManicure() {
    const { camera, root, manicureCamera, manicureNode } = this;
    const view = manicureCamera.transform;
    const place = manicureNode.transform;
    camera.fieldOfView = manicureCamera.fieldOfView;
    Object.assign(camera.transform, { localPosition: view.localPosition, localRotation: view.localRotation });
    Object.assign(root.transform, { localPosition: place.localPosition, localRotation: place.localRotation });
  }
  /** Moves the camera back to the first view. */
  moveToMain() {
    if (!this.home) return;
    const { fieldOfView, transform } = this.home;
    tweenCamera(this.camera, MOVE, transform.localPosition, transform.localRotation, fieldOfView, Ease.sineInOut);
  }
}

registry.RoomInside = RoomInside;
declare module '../../../core/registry' {
  interface Registry {
    RoomInside: typeof RoomInside;
  }
}
