/** What the two dialogs after a duel share. */
import type { ItemInfo } from '../../../../contracts/shared';
import { GameStatistics } from '../../../../data/statistics/GameStatistics';
import { CURRENCY } from '../../../../tables/items';

/** Statistics event: an item was given for an ad. Its value is the item's id. */
const GIVEN = 34019;

/** Coins are not counted. */
export function countGift(item: ItemInfo | undefined) {
  if (item && item.itemId !== CURRENCY.coin) GameStatistics.statisCommonEvent(GIVEN, Number(item.itemId));
}
