import type { ModelId } from '../../contracts/rows';
import { GModel } from '../../render/models/GModel';

/** The body, the face or the hair of a figure that wears nothing else. It belongs to that figure only. */
export class NpcModel extends GModel {
  constructor(modelId: ModelId) {
    super(modelId);
    this.create();
    this.initAnimator();
    this.initPart();
  }
}
