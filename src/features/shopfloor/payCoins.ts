import { _G } from '../../core/_G';
import type { XY } from '../../platform';
import { CURRENCY } from '../../tables/items';

/** Pays coins of the current game. They fly from a point of the screen to the coin bar of the open panel. */
export function payCoins(count: number, { x, y }: XY) {
  _G.sendMsg('ADD_COINS_HUDONG_GAME', { count, itemId: CURRENCY.coin, startP: { x, y, z: 0 } });
}
