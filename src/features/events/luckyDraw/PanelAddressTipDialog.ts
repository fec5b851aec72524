import type { PanelContexts } from '../../../contracts/panels';
import { mgrAlert } from '../../../hub/mgrAlert';
import { PanelBase } from '../../../ui/base/PanelBase';
import { withNodes } from '../../../ui/base/withNodes';

const NODES = {
  cc_descLabel: 'Label',
  cc_buttonNo: 'UIButton',
  cc_buttonYes: 'UIButton',
} as const;

/** Asks whether the player wants to enter the address for her prize. */
export class PanelAddressTipDialog extends withNodes(PanelBase<PanelContexts['PanelAddressTipDialog']>, NODES) {
  override buildUi() {
    this.descLabel.text = this.context.content;
  }
  on_click_buttonYes() {
    const { orderId, data } = this.context;
    this.closeWith(() => mgrAlert.openPanelLoading('PanelAddress', { orderId, data }));
  }
  on_click_buttonNo() {
    this.close();
  }
}
