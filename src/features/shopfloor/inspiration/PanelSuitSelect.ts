import { Timer } from '../../../core/Timer';
import { PanelBase } from '../../../ui/base/PanelBase';
import { listOf, withNodes } from '../../../ui/base/withNodes';
import { mgrOutside } from '../mgrOutside';
import { LingGanItem } from './LingGanItem';

const NODES = {
  cc_reuseScrollView: listOf<LingGanItem>(),
  cc_emptyLabel: 'Label',
} as const;

/** The suits from which one is chosen for a slot of `PanelLingGan`. */
export class PanelSuitSelect extends withNodes(PanelBase, NODES) {
  override buildUi() {
    const { reuseScrollView: list } = this;
    const { unusedSuits } = mgrOutside;
    this.emptyLabel.visible = unusedSuits.length === 0;
    list.onItemCreate = () => new LingGanItem('choice');
    list.onItemChange = (card, index) => card.setData(unusedSuits[index] ?? null, index);
    if (unusedSuits.length > 0) list.updateList(unusedSuits.length);
    // Closes one frame later, because the other panel first takes the picture of the chosen card.
    this.registerMsg({ UI_CLICK_LING_GAN_ITEM: () => Timer.callLaterFrame(1, () => this.close(), this) });
  }
}
