import { registry } from '../../../core/registry';
import { models } from '../../../data/models/models';
import { CURRENCY } from '../../../tables/items';
import type { GoalRow } from '../../../tables/progress';

/** Diamonds for a test of fate. Some children watch no ad for it. */
const FATE_PRICE = 100;

const HOLDS: Readonly<Partial<Record<GoalRow['actionId'], () => number>>> = {
  LEVEL_FINISH_COUNT: () => models.mItem.getItemCount(CURRENCY.clientTicket),
  DIY_CLOTHES: () => registry.mgrDIY.getDailyCount(),
  OPEN_BOX: () => registry.mgrMangHe.maxCount,
  PVP_FINISH: () => models.mItem.getItemCount(CURRENCY.duelTicket),
  ROLE_TEST: () => Math.floor(models.mItem.getItemCount(CURRENCY.diamond) / FATE_PRICE),
};

/**
 * How often the player can do today what a quest asks for. What is not listed has no end: a tired doll still likes
 * skincare, which counts as a game.
 */
export const dayHolds = (action: GoalRow['actionId']): number => HOLDS[action]?.() ?? Infinity;
