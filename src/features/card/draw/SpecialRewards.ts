import type { Label, Sprite } from '../../../platform';
import type { UIBarMask } from '../../../ui/components/UIBarMask';
import { showCount } from '../../../ui/helper/showCount';
import { mgrCard } from '../mgrCard';
import { CardSpecialItem, rewardCards, rewardPrice } from './CardSpecialItem';

/** The two cards that special draws buy, with the bar that leads to them. */
export class SpecialRewards {
  private readonly items: CardSpecialItem[];

  constructor(
    places: readonly Sprite[],
    private readonly bar: UIBarMask,
    private readonly label: Label,
  ) {
    this.items = places.map((place) => {
      const item = new CardSpecialItem();
      item.setParent(place);
      return item;
    });
    this.refresh();
  }

  refresh() {
    const count = mgrCard.getCardSpecialDrawNum();
    const price = rewardPrice();
    showCount(this.bar, this.label, count, price);
    const cardIds = rewardCards();
    for (const [index, item] of this.items.entries()) {
      const cardId = cardIds[index];
      if (!cardId) continue;
      item.refreshItem(cardId);
      item.setButtonVisible(count >= price);
    }
  }
  dispose() {
    for (const item of this.items.splice(0)) item.dispose();
  }
}
