/*
 * Shows the progress of two suits as bars with labels, and opens the detail panel of the suit
 * whose button is tapped. The counts are read once, when the UI is built. Each suit id appears
 * both at its bar and in its click handler, and the two have to agree.
 */
import { mgrSuit } from '../../../../avatar/suits/mgrSuit';
import { PANEL_STYLE } from '../../../../core/panel/PANEL_STYLE';
import { SUITID_NAME_MAP } from '../../../../data/constants/collectIds';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { PanelBase } from '../../../../ui/base/PanelBase';
import { withNodes } from '../../../../ui/base/withNodes';
import { showCount } from '../../../../ui/helper/showCount';

const NODES = {
  cc_barMaskSuitJiaoWei: 'UIBarMask',
  cc_labelProgressSuitJiaoWei: 'Label',
  cc_buttonSuitJiaoWei: 'UIButton',
  cc_barMaskSuitRuiQiao: 'UIBarMask',
  cc_labelProgressSuitRuiQiao: 'Label',
  cc_buttonSuitRuiQiao: 'UIButton',
} as const;

/**
 * The two suits whose parts are won in the crafting games, and how many parts the player has.
 * No way leads here yet.
 */
export class PanelDIYSuit extends withNodes(PanelBase<void>, NODES) {
  override panelStyle = PANEL_STYLE.overlay;

  override buildUi() {
    const { DNW, WDRQ } = SUITID_NAME_MAP;
    // The result of getSuitTypeTitle is spread into the last arguments of showCount, so the order
    // of its values matters: a change to either function must keep them matched.
    showCount(this.barMaskSuitJiaoWei, this.labelProgressSuitJiaoWei, ...mgrSuit.getSuitTypeTitle(DNW));
    showCount(this.barMaskSuitRuiQiao, this.labelProgressSuitRuiQiao, ...mgrSuit.getSuitTypeTitle(WDRQ));
  }

  on_click_buttonSuitJiaoWei() {
    mgrAlert.openPanelLoading('PanelSuitDetailDIY', { suitId: SUITID_NAME_MAP.DNW });
  }
  on_click_buttonSuitRuiQiao() {
    mgrAlert.openPanelLoading('PanelSuitDetailDIY', { suitId: SUITID_NAME_MAP.WDRQ });
  }
}
