import type { ItemId } from '../contracts/rows';
import { models } from '../data/models/models';

/** Makes sure that the player has at least this many of an item. */
export function own(itemId: ItemId, count: number): void {
  const missing = count - models.mItem.getItemCount(itemId);
  if (missing > 0) models.mItem.addItem(itemId, missing);
}
