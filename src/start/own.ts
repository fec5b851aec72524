import type { ItemId } from '../contracts/rows';
import { models } from '../data/models/models';

/** Gives the player this many of an item, unless she has more. */
export function own(itemId: ItemId, count: number): void {
  const missing = count - models.mItem.getItemCount(itemId);
  if (missing > 0) models.mItem.addItem(itemId, missing);
}
