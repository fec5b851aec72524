import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { goToNewDay, whenInFront } from '../../../hub/game/afterGame';
import { mgrAlert } from '../../../hub/mgrAlert';
import { mgrGuide } from '../../../scripts/guide/mgrGuide';
import { AskedAd } from '../../../services/ads/AskedAd';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { PanelBase } from '../../../ui/base/PanelBase';
import { withNodes } from '../../../ui/base/withNodes';
import { mgrCard } from '../mgrCard';
import type { Trader } from '../saved';
import { FIRST_TRADE } from './CardDealItem';

/** Statistics event: the page is used. Its value says what the player does. */
const USED = 39011;
const ACT = { opened: 0, left: 1, started: 2, watchedAd: 3 } as const;
const MORE_AD = 'card_deal_count_add';

const NODES = {
  cc_buttonStart: 'UIButton',
  cc_labelRemainCount: 'Label',
  cc_nodeAd: 'Sprite',
  cc_buttonCancel: 'UIButton',
  cc_buttonStartAd: 'UIButton',
} as const;

/** The page before trading, which says how many trades are left today. */
export class PanelCardDealPreview extends withNodes(PanelBase<void>, NODES) {
  override panelStyle = PANEL_STYLE.overlay;

  private readonly moreAd = this.own(
    new AskedAd(MORE_AD, () => {
      mgrCard.dealCount += 1;
      whenInFront(this, () => this.startTrade());
    }),
  );

  override buildUi() {
    const count = mgrCard.dealCount;
    const hasAd = count <= 0 && mgrAdv.offer(MORE_AD);
    this.buttonStart.node.visible = !hasAd;
    this.nodeAd.visible = hasAd;
    this.labelRemainCount.text = `今日换卡次数：${count}`;
    GameStatistics.statisCommonEvent(USED, ACT.opened);
  }
  /** A player who has never traded is guided through her first trade, if its card is of any use to her. */
  override regGuide() {
    const trader = mgrCard.getCardDealEnemyData();
    if (mgrCard.dealCount <= 0 || (trader && !wasCutOff(trader))) return;
    if (mgrCard.isFullyEvolved(FIRST_TRADE.wanted)) return;
    mgrGuide.registerGuideNode('PANELCARDDEALPREVIEW_BUTTONSTART', this.buttonStart.node);
    mgrGuide.dispatchGuide('CARD_DEAL');
  }

  /** The trader stays until the player changes her, or until the day ends. Without one, a search comes first. */
  private startTrade() {
    const choose = () => {
      if (!this.isDisposed) mgrAlert.openPanelLoading('PanelCardDealSelect', undefined, () => this.close());
    };
    if (mgrCard.getCardDealEnemyData()) return choose();
    mgrCard.randomDealEnemyData();
    const search = { bDeal: true, fOnClose: choose };
    mgrAlert.openPanelLoading('PanelCardPvpMatchEnemy', search);
  }

  on_click_buttonStart() {
    GameStatistics.statisCommonEvent(USED, ACT.started);
    if (mgrCard.dealCount > 0) this.startTrade();
    else if (!goToNewDay()) mgrAlert.alertDialog('今日换卡次数已用完，明天再来吧~');
  }
  on_click_buttonStartAd() {
    GameStatistics.statisCommonEvent(USED, ACT.watchedAd);
    if (!goToNewDay()) this.moreAd.play();
  }
  override on_click_buttonClose() {
    this.leave();
  }
  on_click_buttonCancel() {
    this.leave();
  }
  private leave() {
    GameStatistics.statisCommonEvent(USED, ACT.left);
    this.close();
  }
}

/** Whether the first trade ended before the player got the cards for it. Its trader is still there. */
function wasCutOff({ cardIds }: Trader) {
  const { wanted, offered, copies } = FIRST_TRADE;
  return cardIds.includes(wanted) && mgrCard.getSpareCardNum(offered, []) < copies;
}
