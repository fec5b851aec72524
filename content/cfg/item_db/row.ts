/** The functions with which the sources of `item_db` write their rows. */
import { CURRENCY, ITEM_TYPE, type ItemRow } from '../../../src/tables/items';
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

/** If the player gets a title that she already has, it turns into what a lesson pays. */
export const title = (id: string, name: string, more?: More) =>
  item(ITEM_TYPE.currency, id, `“${name}”称号`, {
    autoSell: true,
    sellItemId: CURRENCY.coin,
    sellPrice: 50,
    ...more,
  });

export const table = (rows: readonly ItemRow[]): TableContent<'item_db'> => byId(rows);
