import type { EffectId } from '../../contracts/rows';
import { _G } from '../../core/_G';
import { registry } from '../../core/registry';
import { removeFrom } from '../../core/tools/lists';
import {
  Camera,
  DirectionLight,
  Scene3D,
  type Sprite,
  type Sprite3D,
  Vector3,
  type XY,
  type XYZ,
} from '../../platform';
import type { Particle } from '../../render/models/Particle';
import { addEffectCamera } from '../effects/effectCamera';
import { global2camera, node2camera } from '../helper/places';
import { PanelBase } from './PanelBase';

/** A panel with 3D in it: models behind its nodes, and effects on its nodes. All of it is destroyed with the panel. */
export class PanelBase3D<Context = unknown> extends PanelBase<Context> {
  /** The rotation of a panel's light, in degrees. */
  static readonly defaultLightEular = new Vector3(-5, -11, 0);
  /** With a closer plane, the depth test would mix up the layers of a face that is some metres away. */
  static readonly nearPlane = 0.1;
  /** `mgrMaterial` hands the stored light to this function, but panels keep the light above. */
  static setDefaultLightEular(_x: number, _y: number, _z: number) {}

  // These fields are set by `createScene3DBack` and `createScene3DEffect`.
  scene3DBack!: Scene3D;
  camera!: Camera;
  lightBack!: DirectionLight;
  scene3DEffect!: Scene3D;
  cameraEffect!: Camera;
  private panelEffects: Particle[] = [];

  /**
   * Creates the scene for models, once. `index` is its place among the children: 0 is behind everything, 1 in front of
   * the background. With a field of view it also gets a camera, at this place and with this turn in degrees, and a
   * light.
   */
  createScene3DBack(index = 0, fieldOfView?: number, place?: XYZ, turn?: XYZ) {
    if (this.scene3DBack) return;
    this.scene3DBack = this.createScene3D(index);
    if (!fieldOfView) return;
    this.camera = this.createCamera(fieldOfView, this.scene3DBack);
    if (place) this.camera.transform.localPosition = place;
    if (turn) this.camera.transform.localRotationEuler = turn;
    this.lightBack = this.camera.addChild(PanelBase3D.createLight());
  }

  /** Creates the scene for effects, once. Without an index it lies in front of all children. */
  createScene3DEffect(index?: number) {
    if (this.scene3DEffect) return;
    // The effects return to their pool before their scene is destroyed.
    this.own({ dispose: () => this.removeEffects() });
    this.scene3DEffect = this.createScene3D(index);
    this.cameraEffect = addEffectCamera(this.scene3DEffect, 0.1, 100);
  }

  protected createScene3D(index = -1) {
    return this.resNode.addChildAt(new Scene3D(), index);
  }
  protected createCamera(fieldOfView: number, scene: Scene3D) {
    const camera = scene.root.addChild(new Camera(0, PanelBase3D.nearPlane));
    camera.fieldOfView = fieldOfView;
    return camera;
  }
  static createLight() {
    const light = new DirectionLight();
    light.transform.localRotationEuler = PanelBase3D.defaultLightEular;
    return light;
  }

  /** The place of a stage point or a node in the effect scene. */
  global2camer(point: XY, out?: Vector3) {
    return global2camera(point, this.cameraEffect, out);
  }
  node2Camera(node: Sprite, out?: Vector3) {
    return node2camera(node, this.cameraEffect, out);
  }

  /** Adds an effect to the panel. It shows nothing until its `play` is called. */
  addEffect(id: EffectId | number, point?: XY): Particle {
    this.createScene3DEffect();
    const effect = _G.poolManager.get(registry.Particle, `${id}`);
    if (point) effect.setPosition(this.global2camer(point));
    effect.setParent(this.scene3DEffect.root);
    this.panelEffects.push(effect);
    return effect;
  }
  /** Plays an effect that follows a node wherever it moves. A positive `offsetY` moves it down, as on the stage. */
  playEffectOn(id: EffectId | number, node: Sprite, offsetX = 0, offsetY = 0): Particle {
    const effect = this.addEffect(id);
    effect.followTarget(node, this.cameraEffect, offsetX, offsetY);
    effect.play();
    return effect;
  }
  /** Plays an effect among the models, until the panel closes. */
  protected playEffectIn(id: EffectId, parent: Sprite3D): Particle {
    const effect = this.takeFromPool(registry.Particle, id);
    effect.setParent(parent);
    effect.play();
    return effect;
  }
  /** The panel's first effect with this id. If there is none, it is added, unless `create` is false. */
  getEffect(id: EffectId | number, create: false): Particle | null;
  getEffect(id: EffectId | number, create?: boolean): Particle;
  getEffect(id: EffectId | number, create = true): Particle | null {
    const found = this.panelEffects.find((effect) => effect.effectId === `${id}`);
    return found ?? (create ? this.addEffect(id) : null);
  }
  removeEffect(id: EffectId | number) {
    const effect = this.getEffect(id, false);
    if (!effect) return;
    removeFrom(this.panelEffects, effect);
    _G.poolManager.put(effect);
  }

  private removeEffects() {
    for (const effect of this.panelEffects.splice(0)) _G.poolManager.put(effect);
  }

  override dispose() {
    registry.KeyboardDebugTool?.remove(this);
    super.dispose();
  }
}
