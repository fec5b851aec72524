import { registry } from '../../../core/registry';
import { Prop } from './Prop';

/** The armband that the classroom has given the doll: one model for the best students, one for all others. */
export class Armband extends Prop {
  /** Shows the armband. With `rebuild` its model is created again, even if it is the same one. */
  show(rebuild: boolean) {
    const { bYouXiu, yxModelId, wxModelId } = registry.mgrClassRoom.getXiuBiaoModelData();
    const id = bYouXiu ? yxModelId : wxModelId;
    if (rebuild || id !== this.model?.modelId) this.clear();
    if (id) (this.model ?? this.take(id, 'Guadian_zuobi1')).show();
  }
  hide() {
    this.model?.hide();
  }
}
