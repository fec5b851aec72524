import type { PartId } from '../../contracts/rows';
import type { ItemInfo } from '../../contracts/shared';
import { db } from '../../data/tables/db';

const FULL_PRICE = 10;

/** What a part costs, wherever it is sold, at this many tenths of its price. Null if it cannot be bought. */
export function priceOf(partId: PartId, tenths = FULL_PRICE): ItemInfo | null {
  const { costItem, costCount = 0 } = db.get_item_db(partId) ?? {};
  return costItem && costCount > 0 ? { itemId: costItem, count: Math.ceil((costCount * tenths) / FULL_PRICE) } : null;
}
