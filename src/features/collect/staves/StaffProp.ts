import type { ModelId } from '../../../contracts/rows';
import type { Sprite3D } from '../../../platform';
import { Model } from '../../../render/models/Model';

/** A moving object on the page of a staff, drawn without lighting. */
export class StaffProp extends Model {
  constructor(modelId: ModelId, parent: Sprite3D) {
    super(modelId);
    this.addTo(parent);
    this.initAnimator();
  }
}
