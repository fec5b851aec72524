import type { EffectId } from '../../contracts/rows';
import { _G } from '../../core/_G';
import { registry } from '../../core/registry';
import { Camera, DirectionLight, Scene3D, type Sprite, Vector3, type XY } from '../../platform';
import type { Particle } from '../../render/models/Particle';
import { addEffectCamera } from '../effects/effectCamera';
import { global2camera, node2camera } from '../helper/places';
import { PanelBase } from './PanelBase';

/** A panel with 3D in it: models behind its nodes, and effects at places of its nodes. All of it goes with the panel. */
export class PanelBase3D<Context = unknown> extends PanelBase<Context> {
  /** The rotation of a panel's light, in degrees. */
  static readonly defaultLightEular = new Vector3(-5, -11, 0);
  /** With a nearer plane the depth test would mix up the layers of a face that is some metres away. */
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
   * Makes the scene for models, once. `index` is its place among the children, where 0 is behind all and 1 over the
   * background. With a field of view it gets a camera and a light too.
   */
  createScene3DBack(index = 0, fieldOfView?: number) {
    if (this.scene3DBack) return;
    this.scene3DBack = this.createScene3D(index);
    if (!fieldOfView) return;
    this.camera = this.createCamera(fieldOfView, this.scene3DBack);
    this.lightBack = this.camera.addChild(this.createLight());
  }

  /** Makes the scene for effects, once. Without an index it lies in front of all children. */
  createScene3DEffect(index?: number) {
    if (this.scene3DEffect) return;
    // The effects go back to their pool before the scene goes in which they play.
    this.own({ dispose: () => this.removeEffects() });
    this.scene3DEffect = this.createScene3D(index);
    this.cameraEffect = addEffectCamera(this.scene3DEffect, 0.1, 100);
  }

  protected createScene3D(index = -1) {
    return this.resNode.addChildAt(new Scene3D(), index);
  }
  protected createCamera(fieldOfView: number, scene: Scene3D) {
    const camera = scene.root.addChild(new Camera(0, PanelBase3D.nearPlane, 100));
    camera.fieldOfView = fieldOfView;
    return camera;
  }
  createLight() {
    const light = new DirectionLight();
    light.transform.localRotationEuler = PanelBase3D.defaultLightEular;
    return light;
  }

  /** Where a stage point or a node lies in the effect scene. */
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
  /** Plays an effect that stays on a node wherever it moves. The offset goes down, as on the stage. */
  playEffectOn(id: EffectId | number, node: Sprite, offsetX = 0, offsetY = 0): Particle {
    const effect = this.addEffect(id);
    effect.followTarget(node, this.cameraEffect, offsetX, offsetY);
    effect.play();
    return effect;
  }
  /** The panel's first effect of this id. A missing one is added, unless `create` is false. */
  getEffect(id: EffectId | number, create: false): Particle | null;
  getEffect(id: EffectId | number, create?: boolean): Particle;
  getEffect(id: EffectId | number, create = true): Particle | null {
    const found = this.panelEffects.find((effect) => effect.effectId === `${id}`);
    return found ?? (create ? this.addEffect(id) : null);
  }
  removeEffect(id: EffectId | number) {
    const effect = this.getEffect(id, false);
    if (!effect) return;
    this.panelEffects.splice(this.panelEffects.indexOf(effect), 1);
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
