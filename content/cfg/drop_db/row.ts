/** The functions with which the sources of `drop_db` write their rows. */
import { DROP_TYPE, type DropEntry, type DropRow } from '../../../src/tables/items';
import type { TableContent } from '../../../src/tables/registry';
import { byId } from '../../pipeline/byId';

const CERTAIN = 10_000;

/** An entry that gives between `min` and `max` of an item, with a chance in percent. */
export const gift = (id: string, min: number, max = min, percent = 100): DropEntry => ({
  id,
  min,
  max,
  rate: (percent * CERTAIN) / 100,
});

/** A drop in which each entry has its own chance. */
export const all = (id: string, ...items: readonly DropEntry[]): DropRow => ({
  id,
  type: DROP_TYPE.eachByChance,
  items,
});

/** A drop that gives one of its entries. Their chances add up to 100. */
export const one = (id: string, ...items: readonly DropEntry[]): DropRow => ({
  id,
  type: DROP_TYPE.oneByWeight,
  items,
});

export const table = (rows: readonly DropRow[]): TableContent<'drop_db'> => byId(rows);
