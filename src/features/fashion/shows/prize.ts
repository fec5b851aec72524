import { models } from '../../../data/models/models';
import { CURRENCY } from '../../../tables/items';

/** Diamonds for a win in the new-year show or in the quiz. */
export const PRIZE = 10;

/** The prize is hers as soon as she has won: she may leave during the dance that follows. */
export function payWinner() {
  models.mItem.addItem(CURRENCY.diamond, PRIZE);
}
