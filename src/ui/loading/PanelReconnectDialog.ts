import type { ContextOf } from '../../contracts/panels';
import { PANEL_LAYER } from '../../core/panel/PANEL_LAYER';
import type { Label } from '../../platform';
import { PanelBase } from '../base/PanelBase';

/** Tells the player that a file does not come. It is tried again meanwhile. */
export class PanelReconnectDialog extends PanelBase<ContextOf<'PanelReconnectDialog'> | undefined> {
  override resourceName = 'res/ui/PanelReconnectDialog.json';
  override panelLayer = PANEL_LAYER.TOP;
  override panelStyle = 0 as const;
  override openAndCloseAnimEnabled = true;
  override _exportNodeInfo = {
    cc_mask: 'Sprite',
    cc_bg: 'Box',
    cc_buttonYes: 'UIButton',
    cc_resName: 'Label',
  };
  declare readonly resName: Label;

  override buildUi() {
    this.resName.text = this.context?.resUrl || '.';
  }
  on_click_buttonYes() {
    this.closeWith(this.context?.clickCallback);
  }
}
