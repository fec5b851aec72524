import type { Done } from '../../contracts/shared';
import { mgrRes } from '../../core/load/mgrRes';
import { RES_TYPE } from '../../core/load/RES_TYPE';
import { clearTween } from '../../core/motion/tween';
import { mgrGame } from '../../hub/game/mgrGame';
import { Camera, Scene3D, type Sprite3D } from '../../platform';
import { PanelBase3D } from '../../ui/base/PanelBase3D';

/**
 * A room in 3D with its own camera and its own place for figures. All rooms from one file share one scene, which stays
 * in memory until memory runs short. So a subclass must restore the scene before it disposes of itself.
 */
export abstract class RoomBase {
  /** The room that used a scene last. Only this one may take it off the screen. */
  private static readonly owners = new WeakMap<Scene3D, RoomBase>();

  abstract readonly resourceName: string;
  // These are set by `load`, `createCamera` and `createRoot`.
  scene!: Scene3D;
  camera!: Camera;
  root!: Sprite3D;
  destroyed = false;

  /** Runs before the callback of `load`. */
  abstract onSceneLoaded(scene: Scene3D): void;

  /** Whether the room's file is in memory. */
  get isLoaded(): boolean {
    return mgrRes.tryLoadRes(this.resourceName) !== null;
  }
  /** Without the room the player could not do anything, so the game returns to the hub. */
  load(loaded?: Done) {
    mgrRes.loadRes(this.resourceName, RES_TYPE.PREFAB3D, (scene) => {
      if (this.destroyed) return;
      if (!(scene instanceof Scene3D)) return mgrGame.tryEnterMain();
      this.scene = scene;
      RoomBase.owners.set(scene, this);
      scene.active = true;
      this.onSceneLoaded(scene);
      loaded?.();
    });
  }
  /** A marker node that the scene file must contain. */
  protected child<Node extends Sprite3D>(name: string) {
    return this.scene.root.getChildByName(name) as Node;
  }
  /** Whether the scene has loaded, and no other room has taken it over. */
  protected get isOwner() {
    return !!this.scene && RoomBase.owners.get(this.scene) === this;
  }

  /** Creates the room's camera, with the place and the field of view of the given one. */
  createCamera(pose: Camera): Camera {
    const camera = new Camera(0, PanelBase3D.nearPlane);
    camera.fieldOfView = pose.fieldOfView;
    const { localPosition, localRotation } = pose.transform;
    Object.assign(camera.transform, { localPosition, localRotation });
    camera.addChild(PanelBase3D.createLight());
    this.camera = pose.parent!.addChild(camera);
    return camera;
  }
  /** Creates the root for figures, as a copy of the given node in the same place. */
  createRoot(node: Sprite3D): Sprite3D {
    this.root = node.parent!.addChild(node.clone());
    return this.root;
  }

  /** Takes the scene off the panel that owns it, before the panel destroys its nodes and everything below them. */
  dispose() {
    this.destroyed = true;
    for (const node of [this.camera, this.root]) {
      if (!node) continue;
      clearTween(node);
      clearTween(node.transform);
      node.destroy();
    }
    if (!this.isOwner) return;
    this.scene.removeSelf();
    this.scene.active = false;
  }
}
