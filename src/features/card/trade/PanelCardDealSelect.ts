import type { CardId } from '../../../contracts/rows';
import { PROP, scaleTo, tween } from '../../../core/motion/tween';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { randomOne } from '../../../core/tools/picks';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { goToNewDay } from '../../../hub/game/afterGame';
import { mgrAlert } from '../../../hub/mgrAlert';
import { mgrGuide } from '../../../scripts/guide/mgrGuide';
import { AskedAd } from '../../../services/ads/AskedAd';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { mgrVideoRecorder } from '../../../services/share/mgrVideoRecorder';
import { PanelBase } from '../../../ui/base/PanelBase';
import { listOf, withNodes } from '../../../ui/base/withNodes';
import { fadeInEntry } from '../../../ui/effects/entrances';
import { local2local } from '../../../ui/helper/places';
import { mgrCard } from '../mgrCard';
import { CardDealItem } from './CardDealItem';
import { roundOff, showTrader } from './showTrader';

/** The statistics stage of a trade. The table ends it. */
export const TRADE_STAGE = 39013;
/** Statistics event: the page is used. Its value says what the player does. */
const USED = 39012;
const ACT = { changed: 1, changedForAd: 2, chose: 3 } as const;
const CHANGE_AD = 'card_deal_change_enemy_free';

const SHOWN_SCALE = 1.2;
const MASK_ALPHA = 0.5;

const NODES = {
  cc_nodeHead: 'Sprite',
  cc_spriteHead: 'Sprite',
  cc_labelName: 'Label',
  cc_scrollView: listOf<CardDealItem>(),
  cc_buttonChange: 'UIButton',
  cc_labelRemainCount: 'Label',
  cc_buttonChangeAd: 'UIButton',
  cc_buttonSure: 'UIButton',
  cc_spriteMask: 'Sprite',
  cc_nodeCardPos: 'Sprite',
  cc_buttonClose: 'UIButton',
} as const;

/** The trader's cards. The player chooses the one that she wants. */
export class PanelCardDealSelect extends withNodes(PanelBase<void>, NODES) {
  override panelStyle = PANEL_STYLE.fullScreen;

  private cardIds: readonly CardId[] = [];
  private selectedCardId: CardId | null = null;
  private targetCard: CardDealItem | null = null;
  private readonly changeAd = this.own(new AskedAd(CHANGE_AD, () => this.changeTrader()));

  override buildUi() {
    this.refreshChangeButtons();
    this.scrollView.onItemCreate = () =>
      fadeInEntry(new CardDealItem({ bCardSelect: true, fOnClickItem: (cardId) => this.choose(cardId) }));
    this.scrollView.onItemChange = (item, index) => {
      const cardId = this.cardIds[index]!;
      item.refreshItem(cardId, cardId === this.selectedCardId);
    };
    roundOff(this.spriteHead);
    this.nodeHead.visible = false;
    if (mgrGuide.isGuiding) mgrGuide.registerGuideNode('PANELCARDDEALSELECT_BUTTONSURE', this.buttonSure.node);
    if (mgrCard.getCardDealEnemyData()) this.showTrader();
    else this.changeTrader();
    mgrVideoRecorder.startRecordGameVideo();
    GameStatistics.statisOnStageStart(TRADE_STAGE);
  }

  private changeTrader() {
    mgrCard.randomDealEnemyData();
    if (this.isDisposed || this.targetCard) return;
    const fOnClose = () => {
      if (!this.isDisposed) this.showTrader();
    };
    mgrAlert.openPanelLoading('PanelCardPvpMatchEnemy', { bDeal: true, fOnClose });
  }
  /** Shows the trader with her cards. One that the player can still use is selected. */
  private showTrader() {
    const trader = mgrCard.getCardDealEnemyData();
    if (!trader) return;
    showTrader(this.spriteHead, this.labelName);
    this.nodeHead.visible = true;
    this.cardIds = trader.cardIds;
    const wanted = trader.cardIds.filter((cardId) => !mgrCard.isFullyEvolved(cardId));
    this.selectedCardId = randomOne(wanted.length > 0 ? wanted : trader.cardIds);
    this.scrollView.updateList(this.cardIds.length, this.cardIds.indexOf(this.selectedCardId!));
  }
  private choose(cardId: CardId) {
    if (cardId === this.selectedCardId || !this.scrollView.enabled) return;
    this.selectedCardId = cardId;
    this.scrollView.updateItems();
  }

  private refreshChangeButtons() {
    const count = mgrCard.dealChangeEnemyCount;
    const hasAd = count <= 0 && mgrAdv.offer(CHANGE_AD);
    this.buttonChange.node.visible = !hasAd;
    this.buttonChangeAd.node.visible = hasAd;
    this.labelRemainCount.text = `今日刷新次数：${count}`;
  }
  on_click_buttonChange() {
    if (mgrCard.dealChangeEnemyCount <= 0) {
      if (!goToNewDay()) mgrAlert.alertText('今日刷新次数已用完，明天再来吧~');
      return;
    }
    GameStatistics.statisCommonEvent(USED, ACT.changed);
    mgrCard.dealChangeEnemyCount -= 1;
    this.refreshChangeButtons();
    this.changeTrader();
  }
  on_click_buttonChangeAd() {
    GameStatistics.statisCommonEvent(USED, ACT.changedForAd);
    if (!goToNewDay()) this.changeAd.play();
  }

  on_click_buttonSure() {
    if (this.selectedCardId === null) return mgrAlert.alertDialog('请先选择一张卡牌哦~');
    if (mgrCard.refuseSpare(this.selectedCardId)) return;
    GameStatistics.statisCommonEvent(USED, ACT.chose);
    for (const { node } of [this.buttonClose, this.buttonChange, this.buttonChangeAd, this.buttonSure]) {
      node.visible = false;
    }
    this.scrollView.enabled = false;
    tween(this.scrollView.node).to(0.3, PROP.ALPHA0).start();
    this.showTarget(this.selectedCardId);
  }
  /** The chosen card flies from the list to the middle, and then lies on the table. */
  private showTarget(targetCardId: CardId) {
    const card = new CardDealItem({});
    this.targetCard = this.own(card);
    card.addTo(this.nodeCardPos);
    card.refreshItem(targetCardId);
    card.callIfLoaded(() => {
      const { node } = card;
      const place = this.scrollView.getItem(this.cardIds.indexOf(targetCardId));
      if (place?.isLoaded) {
        const { x, y } = local2local(place.node, this.nodeCardPos);
        node.pos(x, y);
      }
      const middle = { x: (-node.width / 2) * SHOWN_SCALE, y: (-node.height / 2) * SHOWN_SCALE };
      tween(node)
        .to(0.3, { ...scaleTo(SHOWN_SCALE), ...middle })
        .start();
      this.spriteMask.alpha = 0;
      tween(this.spriteMask).show().to(0.3, { alpha: MASK_ALPHA }).start();
      this.scheduleOnce(1.3, () =>
        mgrAlert.openPanelLoading('PanelCardDealOperation', { targetCardId }, () => this.close()),
      );
    });
  }

  override on_click_buttonClose() {
    mgrVideoRecorder.stopRecordGameVideo();
    GameStatistics.statisOnStageEnd(TRADE_STAGE);
    mgrAlert.openInstead(this, 'PanelCardDealPreview');
  }
}
