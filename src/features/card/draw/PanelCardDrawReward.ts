import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { PanelBase } from '../../../ui/base/PanelBase';
import { withNodes } from '../../../ui/base/withNodes';
import { SpecialRewards } from './SpecialRewards';

const NODES = {
  cc_nodeRewardCard1: 'Sprite',
  cc_nodeRewardCard2: 'Sprite',
  cc_barMask: 'UIBarMask',
  cc_labelProgress: 'Label',
} as const;

/** The cards that special draws buy. No way leads here yet. */
export class PanelCardDrawReward extends withNodes(PanelBase<void>, NODES) {
  override panelStyle = PANEL_STYLE.overlay;

  override buildUi() {
    const rewards = this.own(
      new SpecialRewards([this.nodeRewardCard1, this.nodeRewardCard2], this.barMask, this.labelProgress),
    );
    const refresh = () => rewards.refresh();
    this.registerMsg({ CARD_SPECIAL_DRAW_NUM_CHANGE: refresh, CARD_NUM_CHANGE: refresh });
  }
}
