import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { PanelBase } from '../../../ui/base/PanelBase';
import { withNodes } from '../../../ui/base/withNodes';

const NODES = { cc_mask: 'Sprite', cc_bg: 'Sprite', cc_buttonSure: 'UIButton', cc_buttonClose: 'UIButton' } as const;

/** Tells that a contract is still closed. */
export class PanelContractLock extends withNodes(PanelBase<void>, NODES) {
  override resourceName = 'res/ui/PanelContractLock.json';
  override panelStyle = PANEL_STYLE.overlay;
  override openAndCloseAnimEnabled = true;

  on_click_buttonSure() {
    this.close();
  }
  on_click_buttonClose() {
    this.close();
  }
}
