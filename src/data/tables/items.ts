import type { ItemId } from '../../contracts/rows';
import { db } from './db';

/** The picture of an item; '' without an item. */
export const iconOf = (itemId: ItemId | null | undefined): string => db.get_item_db(itemId)?.icon ?? '';
