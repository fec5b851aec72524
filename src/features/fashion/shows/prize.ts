import { models } from '../../../data/models/models';
import { CURRENCY } from '../../../tables/items';

/** Diamonds for a win in the new-year show or in the quiz. */
export const PRIZE = 10;

/** Gives the prize as soon as the player has won, because she may leave during the dance that follows. */
export function payWinner() {
  models.mItem.addItem(CURRENCY.diamond, PRIZE);
}
