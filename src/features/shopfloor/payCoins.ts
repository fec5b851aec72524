import { _G } from '../../core/_G';
import { models } from '../../data/models/models';
import type { XY } from '../../platform';
import { CURRENCY } from '../../tables/items';

/** Pays coins of the current game, and shows them at once. */
export function payCoins(count: number, from: XY) {
  models.mItem.addItem(CURRENCY.coin, count);
  flyCoins(count, from);
}
/** Shows how coins fly from a point of the screen to the coin bar of the open panel. */
export function flyCoins(count: number, { x, y }: XY) {
  _G.sendMsg('ADD_COINS_HUDONG_GAME', { count, itemId: CURRENCY.coin, startP: { x, y, z: 0 } });
}
