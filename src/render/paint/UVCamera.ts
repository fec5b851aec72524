import { Camera, type Ray, RenderTexture, Vector2, type XY } from '../../platform';
import { MATERIAL_STATE } from '../materials/MATERIAL_STATE';
import type { PaintMaterialTest } from '../materials/PaintMaterialTest';
import type { GModel } from '../models/GModel';

const UP = { x: 0, y: 1, z: 0 };

/**
 * Sees a single pixel of the painted model. Its colour tells the point of the picture there: with a precision of 1/255,
 * and only if nothing is in front.
 */
export class UVCamera extends Camera {
  static readonly LAYER = 2;
  readonly pixel = Object.assign(new RenderTexture(1, 1), { lock: true });

  constructor() {
    super(1, -50, 50);
    this.orthographic = true;
    this.orthographicVerticalSize = 0.001;
    this.cullingMask = 1 << UVCamera.LAYER;
    this.renderTarget = this.pixel;
    this.clearFlag = 'color';
    this.clearColor.w = 0;
  }

  /** Where the ray hits the picture of that material, 0 to 1. */
  pick(ray: Ray, model: GModel, painted: PaintMaterialTest): XY | null {
    this.transform.position = ray.origin;
    this.transform.lookAt(ray.origin.add(ray.direction), UP);
    setStates(model, MATERIAL_STATE.hidden);
    painted.setState(MATERIAL_STATE.showsUv);
    this.render();
    setStates(model, MATERIAL_STATE.normal);
    painted.setState(MATERIAL_STATE.masked);
    const [isHit, u = 0, v = 0] = this.pixel.getPixels();
    return isHit ? new Vector2(u / 255, v / 255) : null;
  }

  override destroy(destroyChildren = true) {
    this.pixel.destroy();
    super.destroy(destroyChildren);
  }
}

function setStates({ sharedMaterials }: GModel, state: number) {
  for (const material of sharedMaterials) material.setState(state);
}
