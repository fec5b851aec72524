/** What the small models on the face share: they come from the pool, and can fade away. */
import type { ModelId } from '../../../contracts/rows';
import { _G } from '../../../core/_G';
import { tween } from '../../../core/motion/tween';
import type { Sprite3D } from '../../../platform';
import { MATERIAL_STATE } from '../../../render/materials/MATERIAL_STATE';
import { mgrMaterial } from '../../../render/materials/mgrMaterial';
import { PaintMaterialTest } from '../../../render/materials/PaintMaterialTest';
import { GModel } from '../../../render/models/GModel';

const FADE_SECONDS = 0.5;

/** Takes a model from the pool and attaches it to a node of the face. */
export function putOnFace(id: ModelId, node: Sprite3D): GModel {
  const model = _G.poolManager.get(GModel, id);
  model.initPaint();
  model.setParent(node);
  return model;
}

/** The next user of the model must find it fully visible. */
export function takeOffFace(model: GModel) {
  undoFade(model);
  _G.poolManager.put(model);
}

/** Null until the model has loaded. */
export function paintMaterialOf(model: GModel | null | undefined): PaintMaterialTest | null {
  const material = model?.sharedMaterials[0];
  return material instanceof PaintMaterialTest ? material : null;
}

/** At 0 the model is fully visible, at 1 it is gone. */
export function setFaded(model: GModel | null | undefined, share: number) {
  const material = paintMaterialOf(model);
  if (!material) return;
  material.newTexture = mgrMaterial.EMPTY_TEX2D;
  material.setState(MATERIAL_STATE.fading);
  material.transition = share;
}
export function fadeOut(model: GModel | null | undefined) {
  setFaded(model, 0);
  const material = paintMaterialOf(model);
  if (material) tween(material, true).to(FADE_SECONDS, { transition: 1 }).start();
}
/** Makes a model fully visible again, at once. */
export function undoFade(model: GModel | null | undefined) {
  const material = paintMaterialOf(model);
  if (!material) return;
  material.setToNormal();
  material.transition = 0;
}
