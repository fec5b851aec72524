import { mgrSuit } from '../../../../avatar/suits/mgrSuit';
import type { SuitId } from '../../../../contracts/rows';
import { PANEL_STYLE } from '../../../../core/panel/PANEL_STYLE';
import { SUITID_NAME_MAP } from '../../../../data/constants/collectIds';
import { mgrAlert } from '../../../../hub/mgrAlert';
import type { Label } from '../../../../platform';
import { PanelBase } from '../../../../ui/base/PanelBase';
import { withNodes } from '../../../../ui/base/withNodes';
import type { UIBarMask } from '../../../../ui/components/UIBarMask';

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
  override openAndCloseAnimEnabled = true;

  override buildUi() {
    showProgress(SUITID_NAME_MAP.DNW, this.barMaskSuitJiaoWei, this.labelProgressSuitJiaoWei);
    showProgress(SUITID_NAME_MAP.WDRQ, this.barMaskSuitRuiQiao, this.labelProgressSuitRuiQiao);
  }

  on_click_buttonSuitJiaoWei() {
    mgrAlert.openPanelLoading('PanelSuitDetailDIY', { suitId: SUITID_NAME_MAP.DNW });
  }
  on_click_buttonSuitRuiQiao() {
    mgrAlert.openPanelLoading('PanelSuitDetailDIY', { suitId: SUITID_NAME_MAP.WDRQ });
  }
}

function showProgress(suit: SuitId, bar: UIBarMask, label: Label) {
  const [owned, all] = mgrSuit.getSuitTypeTitle(suit);
  bar.progress = all ? owned / all : 0;
  label.text = `${owned}/${all}`;
}
