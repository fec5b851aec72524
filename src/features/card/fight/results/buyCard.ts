import type { Done } from '../../../../contracts/shared';
import { models } from '../../../../data/models/models';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { CURRENCY } from '../../../../tables/items';

/** The diamonds for a card, or a piece of one, that was won in a fight. */
const PRICE = 150;

/** Takes the price and calls, or says that there are not enough diamonds. */
export function buyCard(bought: Done) {
  if (models.mItem.subItem(CURRENCY.diamond, PRICE)) bought();
  else mgrAlert.alertNotEnough(CURRENCY.diamond);
}
