import type { Done } from '../../../../contracts/shared';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { CURRENCY } from '../../../../tables/items';

/** The price in diamonds for a card that was won in a fight, or for one step towards it. */
const PRICE = 150;

/** Takes the price and then calls back, or says that there are too few diamonds. */
export function buyCard(bought: Done) {
  if (mgrAlert.pay(CURRENCY.diamond, PRICE)) bought();
}
