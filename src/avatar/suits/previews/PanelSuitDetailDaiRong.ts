import type { PanelContexts } from '../../../contracts/panels';
import { registry } from '../../../core/registry';
import { SUITID_NAME_MAP } from '../../../data/constants/collectIds';
import { GARMENT_DROPS } from '../../../data/constants/garmentDrops';
import { models } from '../../../data/models/models';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { AskedAd } from '../../../services/ads/AskedAd';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { showWaysToPay } from '../../../services/ads/showWaysToPay';
import { JUMP_PANEL } from '../../../tables/codes';
import { CURRENCY } from '../../../tables/items';
import { withNodes } from '../../../ui/base/withNodes';
import { SuitPreview } from './SuitPreview';

const AD = 'get_dairong_parts';
/** The drop that gives the suit's parts one after the other. */
const REWARD = GARMENT_DROPS.cakes;
const PRICE = 100;
/** With one button for each choice, the buttons stand closer together. */
const SMALL = 0.7;

/** Statistics event: how the player answers the offer. */
const OFFER_ANSWERED = 20112;
const ANSWER = { pays: 0, leaves: 1, watchesAd: 2 };

const CAT_SLOT = 13;
const SHARE = {
  shareIdx: 21,
  desc: '快让朋友们看看你的歌唱课趣事吧！',
  descWithoutShare: '歌唱课真有趣！',
} as const;

const NODES = {
  cc_spriteTips: 'Sprite',
  cc_layoutBtns: 'UIHVLayout',
  cc_buttonCost: 'UIButton',
  cc_buttonCancel: 'UIButton',
  cc_buttonAdv: 'UIButton',
} as const;

/** The suit of the singing lessons. After a lesson it offers one of the parts. No way leads here yet. */
export class PanelSuitDetailDaiRong extends withNodes(
  SuitPreview<PanelContexts['PanelSuitDetailDaiRong'] | undefined>,
  NODES,
) {
  /** Whether a part is still on offer. It is given only once, however often the player taps. */
  private isOffering = false;
  private readonly ad = this.own(new AskedAd(AD, () => this.isOffering && this.giveReward()));

  protected firstSuit() {
    return SUITID_NAME_MAP.AYDR;
  }
  private get isAfterLesson() {
    return !!this.context?.bReward;
  }

  override buildUi() {
    super.buildUi();
    this.isOffering = this.isAfterLesson && models.mDrop.makeDrop(REWARD, true).length > 0;
    this.spriteTips.visible = this.isOffering;
    this.layoutBtns.node.visible = this.isOffering;
    if (this.isOffering) this.showOffer();
    if (this.isAfterLesson) this.showOtherOffers();
  }
  private showOffer() {
    this.liftList(this.reuseScrollParts.node);
    showWaysToPay(mgrAdv.offer(AD), {
      ad: this.buttonAdv,
      price: this.buttonCost,
      refuse: this.buttonCancel,
      row: this.layoutBtns.node,
      crowded: SMALL,
    });
  }
  private showOtherOffers() {
    registry.PanelDialogCat.tryOpenPanel(CAT_SLOT);
    registry.mgrAlert.offerShare(SHARE, this);
  }

  on_click_buttonCost() {
    if (!this.isOffering) return;
    GameStatistics.statisCommonEvent(OFFER_ANSWERED, ANSWER.pays);
    if (registry.mgrAlert.pay(CURRENCY.diamond, PRICE)) this.giveReward();
  }
  on_click_buttonAdv() {
    GameStatistics.statisCommonEvent(OFFER_ANSWERED, ANSWER.watchesAd);
    this.ad.play();
  }
  /**
   * Ends the offer, and goes back to the classroom, unless the player has moved on while the ad was playing. Returns
   * false if there was nothing left to give.
   */
  private giveReward(): boolean {
    this.isOffering = false;
    const items = models.mDrop.makeDrop(REWARD);
    registry.mgrAlert.addAndAlertItems(items);
    if (this.isClosing) return items.length > 0;
    this.spriteTips.visible = false;
    this.layoutBtns.node.visible = false;
    this.refreshList();
    registry.mgrAlert.whenInFront(this, () => this.enterClassroom());
    return items.length > 0;
  }
  private enterClassroom() {
    registry.mgrJumpPanel.jumpTo(JUMP_PANEL.CLASS_ROOM);
  }

  on_click_buttonCancel() {
    this.on_click_buttonClose();
  }
  override on_click_buttonClose() {
    if (this.isAfterLesson) {
      GameStatistics.statisCommonEvent(OFFER_ANSWERED, ANSWER.leaves);
      this.enterClassroom();
    }
    this.close();
  }
}
