import type { Done } from '../../contracts/shared';
import { mgrRes } from '../../core/load/mgrRes';
import { RES_TYPE } from '../../core/load/RES_TYPE';
import { clearTween } from '../../core/motion/tween';
import { mgrGame } from '../../hub/game/mgrGame';
import { Camera, DirectionLight, Scene3D, type Sprite3D } from '../../platform';
import { PanelBase3D } from '../../ui/base/PanelBase3D';

/**
 * A room in 3D with a camera and a place for figures of its own. All rooms of one file share its scene, which stays in
 * memory until that runs short: a subclass gives it back as it was before it disposes itself.
 */
export abstract class RoomBase {
  /** The room that took a scene last; only this one may take it off the screen. */
  private static readonly owners = new WeakMap<Scene3D, RoomBase>();

  abstract readonly resourceName: string;
  // These are set by `load`, `createCamera` and `createRoot`.
  scene!: Scene3D;
  camera!: Camera;
  root!: Sprite3D;
  destroyed = false;

  /** Runs before the callback of `load`. */
  abstract onSceneLoaded(scene: Scene3D): void;

  /** Without her room the player could only sit there, so she goes home. */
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
  /** A marker that the scene file must have. */
  protected child<Node extends Sprite3D>(name: string) {
    return this.scene.root.getChildByName(name) as Node;
  }
  /** Whether the scene has loaded, and no other room has taken it over. */
  protected get isOwner() {
    return !!this.scene && RoomBase.owners.get(this.scene) === this;
  }

  /** Makes the room's camera, with the place and the field of view of the given one. */
  createCamera(pose: Camera): Camera {
    const camera = new Camera(0, PanelBase3D.nearPlane, 100);
    camera.fieldOfView = pose.fieldOfView;
    const { localPosition, localRotation } = pose.transform;
    Object.assign(camera.transform, { localPosition, localRotation });
    const light = camera.addChild(new DirectionLight());
    light.transform.localRotationEuler = PanelBase3D.defaultLightEular;
    this.camera = pose.parent!.addChild(camera);
    return camera;
  }
  /** Makes the root for figures, as a copy of the node in the same place. */
  createRoot(node: Sprite3D): Sprite3D {
    this.root = node.parent!.addChild(node.clone());
    return this.root;
  }

  /** Takes its scene off the panel that owns it, before the panel's nodes go with all below them. */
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
