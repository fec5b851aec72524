/** What the shop and the gifts share: their ad point, and coin packs that grow with the player's income. */
import { registry } from '../../core/registry';
import { db } from '../../data/tables/db';

export const PACK_AD = 'shop_item';

const incomeOf = (seconds: number) => Math.trunc(registry.mgrOffline.offlinePerSecond * seconds);
/** The coins in the pack that an ad gives. */
export const freeCoins = () => incomeOf(db.game_cnf.free_coin_time);
/** The coins in the pack that diamonds buy. */
export const paidCoins = () => incomeOf(db.game_cnf.diamond_coin_time);
