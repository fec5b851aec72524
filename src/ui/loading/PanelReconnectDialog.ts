import type { PanelContexts } from '../../contracts/panels';
import { PANEL_LAYER } from '../../core/panel/PANEL_LAYER';
import { PANEL_STYLE } from '../../core/panel/PANEL_STYLE';
import { PanelBase } from '../base/PanelBase';
import { withNodes } from '../base/withNodes';

const NODES = {
  cc_buttonYes: 'UIButton',
  cc_resName: 'Label',
} as const;

/** Tells the player that a file does not arrive. Meanwhile the game tries again. */
export class PanelReconnectDialog extends withNodes(PanelBase<PanelContexts['PanelReconnectDialog']>, NODES) {
  override panelLayer = PANEL_LAYER.TOP;
  override blocksWhileLoading = false;
  override panelStyle = PANEL_STYLE.overlay;

  override buildUi() {
    this.resName.text = this.context.resUrl || '.';
  }
  on_click_buttonYes() {
    this.closeWith(this.context.clickCallback);
  }
}
