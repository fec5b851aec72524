import type { Done } from '../../../../contracts/shared';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { CURRENCY } from '../../../../tables/items';

/** The diamonds for a card, or for a step on the way to it, that was won in a fight. */
const PRICE = 150;

/** Takes the price and calls, or says that there are not enough diamonds. */
export function buyCard(bought: Done) {
  if (mgrAlert.pay(CURRENCY.diamond, PRICE)) bought();
}
