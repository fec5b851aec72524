import type { ModelId } from '../../contracts/rows';
import { GModel } from './GModel';

/** Creates a thing that can play clips, such as a garment or a balloon. */
export function createPart(modelId: ModelId): GModel {
  const model = new GModel(modelId);
  model.create();
  model.initAnimator();
  model.initPart();
  return model;
}
