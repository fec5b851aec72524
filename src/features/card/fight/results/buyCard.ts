import type { CardId } from '../../../../contracts/rows';
import type { Done } from '../../../../contracts/shared';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { CURRENCY } from '../../../../tables/items';
import { isFullyEvolved } from '../../rules/collection';

/** The diamonds for a card, or for a step on the way to it, that was won in a fight. */
const PRICE = 150;

/** Takes the price and calls, or says that there are not enough diamonds. Who has no use for the card pays nothing. */
export function buyCard(cardId: CardId, bought: Done) {
  if (isFullyEvolved(cardId) || mgrAlert.pay(CURRENCY.diamond, PRICE)) bought();
}
