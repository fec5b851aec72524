import type { AdPoint } from '../../../contracts/ads';
import { registry } from '../../../core/registry';
import { models } from '../../../data/models/models';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { CURRENCY } from '../../../tables/items';
import type { GoalRow } from '../../../tables/progress';

/** How often the player can do what costs an ad or this many diamonds. */
const paid = (point: AdPoint, price = Infinity) =>
  mgrAdv.getActive(point) ? Infinity : Math.floor(models.mItem.getItemCount(CURRENCY.diamond) / price);

const HOLDS: Readonly<Partial<Record<GoalRow['actionId'], () => number>>> = {
  LEVEL_FINISH_COUNT: () => models.mItem.getItemCount(CURRENCY.clientTicket),
  DIY_CLOTHES: () => registry.mgrDIY.getDailyCount(),
  OPEN_BOX: () => registry.mgrMangHe.maxCount,
  PVP_FINISH: () => models.mItem.getItemCount(CURRENCY.duelTicket),
  CP_TEST: () => paid('cp_test_show'),
  ROLE_TEST: () => paid('role_test', 100),
  PLAY_DANCE: () => paid('draw_dance'),
};

/**
 * How often the player can do today what a quest asks for. What is not listed has no end: a tired doll still likes
 * skincare, which counts as a game.
 */
export const dayHolds = (action: GoalRow['actionId']): number => HOLDS[action]?.() ?? Infinity;
