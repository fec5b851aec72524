/*
 * Shows a reward card with the number the player owns, and exchanges special draws for it. The
 * owner sets the card through refreshItem and the button through setButtonVisible, both of which
 * go through callIfLoaded because the constructor only starts the view. A click checks the draws
 * and then the card before it changes any count.
 */
import type { CardId } from '../../../contracts/rows';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { db } from '../../../data/tables/db';
import { mgrAlert } from '../../../hub/mgrAlert';
import { ViewBase } from '../../../ui/base/ViewBase';
import { withNodes } from '../../../ui/base/withNodes';
import { mgrCard } from '../mgrCard';
import { ownedText, showCard } from '../showCard';

/** Statistics event: a card was bought with special draws. */
const BOUGHT = 35007;

/** The cards that special draws buy, and how many draws each costs. */
export const rewardCards = () => db.get_card_config_db(1).cardSpecialDrawRewardCardIds;
export const rewardPrice = () => db.get_card_config_db(1).cardSpecialDrawRewardNum;

const NODES = { cc_card: 'Box', cc_labelOwnTips: 'Label', cc_buttonGet: 'UIButton' } as const;

/** A card that special draws buy. */
export class CardSpecialItem extends withNodes(ViewBase<void>, NODES) {
  cardId: CardId = 0;

  constructor() {
    super();
    this.create();
  }

  refreshItem(cardId: CardId) {
    this.callIfLoaded(() => {
      this.cardId = cardId;
      showCard(this.card, cardId);
      this.labelOwnTips.text = ownedText(mgrCard.getCardNum(cardId));
    });
  }
  setButtonVisible(isShown: boolean) {
    this.callIfLoaded(() => {
      this.buttonGet.node.visible = isShown;
    });
  }

  on_click_buttonGet() {
    const price = rewardPrice();
    if (mgrCard.getCardSpecialDrawNum() < price) return mgrAlert.alertText('还不能领取哦~');
    // A refusal ends the click here, before a card is given or a draw is taken.
    if (mgrCard.refuseSpare(this.cardId, rewardCards())) return;
    GameStatistics.statisCommonEvent(BOUGHT);
    mgrCard.addCardNum(this.cardId);
    // The price is taken by adding a negative number: with a price of 10, 25 draws become 15.
    mgrCard.addCardSpecialDrawNum(-price);
    mgrAlert.openPanelLoading('PanelCardGetResult', { cardIds: [this.cardId] });
  }
}
