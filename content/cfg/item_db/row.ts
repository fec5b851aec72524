/** The functions with which the sources of `item_db` write their rows. */
import type { ItemRow } from '../../../src/tables/items';
import type { TableContent } from '../../../src/tables/registry';
import { byId } from '../../pipeline/byId';

type More = Partial<Omit<ItemRow, 'id' | 'name' | 'type'>>;

/** The icon of an item is named after its id, unless the row names another. */
export const item = (type: ItemRow['type'], id: string, name: string, more: More = {}): ItemRow => ({
  id,
  name,
  icon: `res/icon/${id}.png`,
  type,
  ...more,
});

export const table = (rows: readonly ItemRow[]): TableContent<'item_db'> => byId(rows);
