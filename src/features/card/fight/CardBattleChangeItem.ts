import type { CardId } from '../../../contracts/rows';
import { ViewBase } from '../../../ui/base/ViewBase';
import { withNodes } from '../../../ui/base/withNodes';
import { addScrollViewClick } from '../../../ui/helper/taps';
import { mgrCard } from '../mgrCard';
import { showOwnCard } from '../showCard';

/** A card for the line-up: one of the player's, or with `bAd` one that can be borrowed. */
export interface CardChoice {
  readonly cardId: CardId;
  readonly bAd: boolean;
  readonly count: number;
}
interface Context {
  /** `isLent` says that the card must be borrowed first. */
  fOnClickItem(choice: CardChoice, isLent: boolean): void;
}

const NODES = {
  cc_btnClick: 'Sprite',
  cc_boxCard: 'Sprite',
  cc_spritePowerUp: 'Sprite',
  cc_spritePowerDown: 'Sprite',
  cc_labelPowerDeltaValue: 'Label',
  cc_nodeAd: 'Sprite',
} as const;

/** Shows a card, and how much power it would add to the place. */
export class CardBattleChangeItem extends withNodes(ViewBase<Context>, NODES) {
  private choice!: CardChoice;

  override onCreateComplete() {
    addScrollViewClick(this.btnClick, () => this.context.fOnClickItem(this.choice, this.nodeAd.visible));
  }

  /** `current` is the card that stands in the place now; 0 is none. */
  refreshItem(choice: CardChoice, current: CardId) {
    this.callIfLoaded(() => this.refresh(choice, current));
  }
  private refresh(choice: CardChoice, current: CardId) {
    const { cardId, bAd, count } = choice;
    this.choice = choice;
    this.nodeAd.visible = bAd && !mgrCard.checkIfTempCard(cardId);
    const power = mgrCard.calcCardPower(cardId, true);
    showOwnCard(this.boxCard, cardId, { power, count, isNew: false });
    // The power of a borrowed card is compared without its copies.
    const gain = power - mgrCard.calcCardPower(current);
    this.spritePowerUp.visible = gain >= 0;
    this.spritePowerDown.visible = gain < 0;
    this.labelPowerDeltaValue.text = `${Math.abs(gain)}`;
  }
}
