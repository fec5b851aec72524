/** What the shop and the gifts share: their ad point, and coin packs that grow with the player's income. */
import { db } from '../../data/tables/db';
import { mgrOffline } from '../game/mgrOffline';

export const PACK_AD = 'shop_item';

/** The coins in the pack that an ad gives. */
export const freeCoins = () => Math.trunc(mgrOffline.offlinePerSecond * db.game_cnf.free_coin_time);
/** The coins in the pack that diamonds buy. */
export const paidCoins = () => Math.trunc(mgrOffline.offlinePerSecond * db.game_cnf.diamond_coin_time);
