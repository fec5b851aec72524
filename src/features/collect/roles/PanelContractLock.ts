import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { PanelBase } from '../../../ui/base/PanelBase';
import { withNodes } from '../../../ui/base/withNodes';

const NODES = { cc_buttonSure: 'UIButton' } as const;

/** Says that a contract cannot be made yet. No way leads here yet. */
export class PanelContractLock extends withNodes(PanelBase<void>, NODES) {
  override panelStyle = PANEL_STYLE.overlay;

  on_click_buttonSure() {
    this.close();
  }
}
