import { PANEL_LAYER } from '../../core/panel/PANEL_LAYER';
import { registry } from '../../core/registry';
import { PanelBase } from '../base/PanelBase';
import { withNodes } from '../base/withNodes';
import { showAgeNotice } from './showAgeNotice';

const NODES = {
  cc_descLabel: 'Label',
  cc_badge: 'Sprite',
  cc_buttonYes: 'UIButton',
} as const;

/**
 * Tells for which ages the game is made, in the channel's words. It lies in front of the loading screen that opens it.
 */
export class PanelAgeTipDialog2 extends withNodes(PanelBase, NODES) {
  override panelLayer = PANEL_LAYER.TOP;

  override buildUi() {
    showAgeNotice(this.descLabel, this.badge, registry.mgrSdk.getBaseChannelInfo()?.ageLevelInfo ?? '');
  }
  on_click_buttonYes() {
    this.close();
  }
}
