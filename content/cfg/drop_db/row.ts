/** How the sources of `drop_db` write their rows. */
import { DROP_TYPE, type DropEntry, type DropRow } from '../../../src/tables/items';
import type { TableContent } from '../../../src/tables/registry';

const CERTAIN = 10_000;

/** So much of an item, from `min` to `max`, with a chance in percent. */
export const gift = (id: string, min: number, max = min, percent = 100): DropEntry => ({
  id,
  min,
  max,
  rate: (percent * CERTAIN) / 100,
});

/** Each entry comes or not, by its own chance. */
export const all = (id: string, ...items: readonly DropEntry[]): DropRow => ({
  id,
  type: DROP_TYPE.eachByChance,
  items,
});

/** One of them comes; their chances make 100 together. */
export const one = (id: string, ...items: readonly DropEntry[]): DropRow => ({
  id,
  type: DROP_TYPE.oneByWeight,
  items,
});

export const table = (rows: readonly DropRow[]): TableContent<'drop_db'> =>
  Object.fromEntries(rows.map((row) => [row.id, row]));
