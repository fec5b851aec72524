/*
 * Shows how far three suits are collected, with a bar and a label for each, and opens a suit's
 * detail panel on a tap. A row number from 0 to 2 holds it together: it picks the bar and label,
 * the entry of `COMPANION_SUITS`, and the value sent to the statistics.
 */
import { mgrSuit } from '../../../avatar/suits/mgrSuit';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { COMPANION_SUITS } from '../../../data/constants/collectIds';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { mgrAlert } from '../../../hub/mgrAlert';
import { PanelBase } from '../../../ui/base/PanelBase';
import { withNodes } from '../../../ui/base/withNodes';
import { showCount } from '../../../ui/helper/showCount';

/** Statistics event: a suit is looked at. Its value is the row. */
const LOOKS = 20913;

const NODES = {
  cc_barMaskSuitRuanXiao: 'UIBarMask',
  cc_labelSuitProgressRuanXiao: 'Label',
  cc_buttonDetailSuitRuanXiao: 'UIButton',
  cc_barMaskSuitNRDT: 'UIBarMask',
  cc_labelSuitProgressNRDT: 'Label',
  cc_buttonDetailSuitNRDT: 'UIButton',
  cc_barMaskSuitZKHD: 'UIBarMask',
  cc_labelSuitProgressZKHD: 'Label',
  cc_buttonDetailSuitZKHD: 'UIButton',
} as const;

/** How many parts of the three suits the player has. No way leads here yet. */
export class PanelAccompanyReward extends withNodes(PanelBase<void>, NODES) {
  override panelStyle = PANEL_STYLE.overlay;

  override buildUi() {
    const bars = [this.barMaskSuitRuanXiao, this.barMaskSuitNRDT, this.barMaskSuitZKHD];
    const labels = [this.labelSuitProgressRuanXiao, this.labelSuitProgressNRDT, this.labelSuitProgressZKHD];
    // A suit finds its bar and label by position alone, so both arrays must keep the order of
    // `COMPANION_SUITS`. The `!` checks nothing at run time: a fourth suit would need its own
    // nodes first.
    for (const [row, suit] of COMPANION_SUITS.entries()) {
      showCount(bars[row]!, labels[row]!, ...mgrSuit.getSuitTypeTitle(suit));
    }
  }

  on_click_buttonDetailSuitRuanXiao() {
    this.look(0);
  }
  on_click_buttonDetailSuitNRDT() {
    this.look(1);
  }
  on_click_buttonDetailSuitZKHD() {
    this.look(2);
  }
  /**
   * `row` must be the suit's position in `COMPANION_SUITS`: the second button logs 1 and opens the
   * entry at index 1.
   */
  private look(row: number) {
    GameStatistics.statisCommonEvent(LOOKS, row);
    mgrAlert.openPanelLoading('PanelSuitDetailAccompany', { suitId: COMPANION_SUITS[row]! });
  }
}
