import type { Configuration, Fixed } from './registry';
import { requiredRows } from './required-rows';

type Read = Fixed<
  Pick<
    Configuration,
    'item_db' | 'part_type_db' | 'power_test_db' | 'dream_printing_db' | 'make_clothes_model_db' | 'paint_hangings_db'
  >
>;

/** For checks of the tables: the parts that are obtained nowhere, because the player comes to them in another way. */
export function partsWithoutSource(tables: Read): ReadonlySet<string> {
  const ownedAtFirst = [
    ...Object.values(tables.item_db).flatMap(({ id, initCount }) => (initCount ? id : [])),
    ...Object.values(tables.part_type_db).flatMap(({ defaultPartId }) => defaultPartId ?? []),
  ];
  /** Features give these by their ids. */
  const named = requiredRows.flatMap(({ table, ids }) => (table === 'item_db' ? ids : []));
  /** Nobody owns these: they come with a power, and go with it. */
  const lent = Object.values(tables.power_test_db).flatMap(({ parts }) => parts);
  /** The makeup room lists these only when a dream has given them. */
  const dreamt = Object.values(tables.dream_printing_db).flatMap(({ rewardPartIds }) => rewardPartIds);
  /** The player makes these herself. */
  const garments = [...Object.values(tables.make_clothes_model_db), ...Object.values(tables.paint_hangings_db)];
  const made = garments.map(({ itemId }) => itemId);
  return new Set([ownedAtFirst, named, lent, dreamt, made].flat().map(String));
}
