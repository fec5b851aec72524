import type { PanelContexts } from '../../../contracts/panels';
import { mgrPanel } from '../../../core/panel/mgrPanel';
import { PanelBase } from '../../../ui/base/PanelBase';
import { withNodes } from '../../../ui/base/withNodes';

const NODES = {
  cc_titleLabel: 'Label',
  cc_descLabel: 'Label',
  cc_buttonNo: 'UIButton',
  cc_buttonYes: 'UIButton',
} as const;

/** Asks whether the player wants to enter the address for her prize. */
export class PanelAddressTipDialog extends withNodes(PanelBase<PanelContexts['PanelAddressTipDialog']>, NODES) {
  override buildUi() {
    this.titleLabel.text = this.context.tittle;
    this.descLabel.text = this.context.content;
  }
  on_click_buttonYes() {
    const { orderId, data } = this.context;
    this.closeWith(() => mgrPanel.openPanel('PanelAddress', { orderId, data }));
  }
  on_click_buttonNo() {
    this.close();
  }
}
