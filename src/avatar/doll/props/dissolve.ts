/** Props with paint materials appear out of thin air and disappear the same way. */
import { PaintMaterialTest } from '../../../render/materials/PaintMaterialTest';
import type { GModel } from '../../../render/models/GModel';

const paintedOf = ({ sharedMaterials }: GModel) =>
  sharedMaterials.filter((material) => material instanceof PaintMaterialTest);

export function dissolveIn(model: GModel, seconds: number, delay = 0) {
  model.show();
  for (const material of paintedOf(model)) material.playDissolveIn(seconds, delay);
}
export function dissolveOut(model: GModel, seconds: number, delay = 0) {
  for (const material of paintedOf(model)) material.playDissolveOut(seconds, delay);
}
