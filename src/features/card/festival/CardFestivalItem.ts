/*
 * Draws one festival card of a list and sells it for lanterns. `refreshItem` tells the entry which
 * card it stands for, and a tap on the button pays for that card, adds it and opens the result.
 * The entry doesn't redraw itself after a purchase: whoever holds it must call `refreshItem`
 * again.
 */
import type { CardId, StatisticsId } from '../../../contracts/rows';
import { models } from '../../../data/models/models';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { db } from '../../../data/tables/db';
import { mgrAlert } from '../../../hub/mgrAlert';
import { ViewBase } from '../../../ui/base/ViewBase';
import { withNodes } from '../../../ui/base/withNodes';
import { addScrollViewClick } from '../../../ui/helper/taps';
import { CARD_ITEM } from '../constants';
import { mgrCard } from '../mgrCard';
import { ownedText, showCard } from '../showCard';
import { festivalCards } from './lanterns';

/** Statistics event: a festival card was chosen. */
const CHOSEN: StatisticsId = 39010;

const NODES = { cc_boxMyCard1: 'Box', cc_labelOwnTips: 'Label', cc_boxGet: 'Box' } as const;

/** A festival card that is bought with lanterns, any number of times. */
export class CardFestivalItem extends withNodes(ViewBase<void>, NODES) {
  private cardId: CardId = 0;

  override onCreateComplete() {
    addScrollViewClick(this.boxGet, () => this.takeCard(), null, true);
  }

  refreshItem(cardId: CardId) {
    // Kept outside the callback, so that a tap concerns the card given last, even if drawing has
    // to wait.
    this.cardId = cardId;
    this.callIfLoaded(() => {
      showCard(this.boxMyCard1, cardId);
      this.boxGet.visible = mgrCard.checkIfRewardSGR();
      this.labelOwnTips.text = ownedText(mgrCard.getCardNum(cardId));
    });
  }
  private takeCard() {
    // Asked before the lanterns are taken, so a refused card costs nothing.
    if (mgrCard.refuseSpare(this.cardId, festivalCards())) return;
    const cost = db.get_card_festival_config_db(1).rewardCost;
    // If the payment fails, the purchase ends here, before the event is sent or a card is added.
    if (!models.mItem.subItem(CARD_ITEM.festivalItem, cost)) return mgrAlert.alertText('还不能领取哦~');
    GameStatistics.statisCommonEvent(CHOSEN, this.cardId);
    mgrCard.addCardNum(this.cardId);
    mgrAlert.openPanelLoading('PanelCardGetResult', { cardIds: [this.cardId] });
  }
}
