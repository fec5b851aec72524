import type { QuestId } from '../../../contracts/rows';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { models } from '../../../data/models/models';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { mgrAlert } from '../../../hub/mgrAlert';
import { PanelBase } from '../../../ui/base/PanelBase';
import { withNodes } from '../../../ui/base/withNodes';
import { stress } from '../../../ui/widgets/inks';
import { SimpleRichText } from '../../../ui/widgets/SimpleRichText';

/** The quest that gives the chips. */
const NING_HENG_QUEST: QuestId = '7047';
/** Statistics event: the card opens (0), or the player goes to the character's quests (1). */
const EVENT = 2720;
const TIP = stress(26, '活动期间登录游戏，即可\n领取', '宁蘅仙子', '碎片！');

const NODES = {
  cc_buttonReceive: 'UIButton',
  cc_nodeLayoutTips: 'Box',
  cc_buttonToGo: 'UIButton',
} as const;

/** Gives chips of character 12 during her event. No way leads here yet. */
export class PanelActiveNingHeng extends withNodes(PanelBase, NODES) {
  override panelStyle = PANEL_STYLE.overlay;

  override buildUi() {
    this.nodeLayoutTips.addChild(new SimpleRichText(TIP, { lineHeight: 8, align: 'center' }));
    this.showReceiveButton();
    GameStatistics.statisCommonEvent(EVENT, 0);
  }
  private showReceiveButton() {
    this.buttonReceive.node.visible = models.mQuest.isCommitable(NING_HENG_QUEST);
  }

  on_click_buttonReceive() {
    const rewards = models.mQuest.commit(NING_HENG_QUEST);
    if (rewards) mgrAlert.alertItems(rewards);
    this.showReceiveButton();
  }
  on_click_buttonToGo() {
    GameStatistics.statisCommonEvent(EVENT, 1);
    mgrAlert.openPanelLoading('PanelNingHengQuest');
    this.close();
  }
}
