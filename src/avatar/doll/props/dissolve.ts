/** Props in paint materials come out of thin air and go the same way. */

import { PaintMaterialTest } from '../../../render/materials/PaintMaterialTest';
import type { GModel } from '../../../render/models/GModel';

const paintedOf = (model: GModel | null) =>
  (model?.sharedMaterials ?? []).filter((material) => material instanceof PaintMaterialTest);

export function dissolveIn(model: GModel | null, seconds: number) {
  model?.show();
  for (const material of paintedOf(model)) material.playDissolveIn(seconds);
}
export function dissolveOut(model: GModel | null, seconds: number) {
  for (const material of paintedOf(model)) material.playDissolveOut(seconds);
}
