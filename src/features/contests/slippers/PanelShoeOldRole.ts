import type { PanelContexts } from '../../../contracts/panels';
import { mgrAlert } from '../../../hub/mgrAlert';
import { PanelBase } from '../../../ui/base/PanelBase';
import { withNodes } from '../../../ui/base/withNodes';

const NODES = { cc_buttonGo: 'UIButton' } as const;

/** Shows the first character who could be won with the slipper. No way leads here yet. */
export class PanelShoeOldRole extends withNodes(PanelBase<PanelContexts['PanelShoeOldRole'] | undefined>, NODES) {
  on_click_buttonGo() {
    const { context } = this;
    mgrAlert.openPanelLoading('PanelShoe', { bWanJun: true }, () => {
      if (context?.callback) this.closeWith(context.callback);
    });
  }
}
