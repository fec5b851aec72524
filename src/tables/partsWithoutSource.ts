import type { Configuration, Fixed } from './registry';

type Read = Fixed<
  Pick<
    Configuration,
    | 'item_db'
    | 'part_type_db'
    | 'collect_staff_db'
    | 'power_test_db'
    | 'dream_printing_db'
    | 'make_clothes_model_db'
    | 'paint_hangings_db'
  >
>;

/** For checks of the tables: the parts to which no button leads, each with the reason. */
export function partsWithoutSource(tables: Read): ReadonlyMap<string, string> {
  const garments = [...Object.values(tables.make_clothes_model_db), ...Object.values(tables.paint_hangings_db)];
  const reasons: Readonly<Record<string, readonly (string | number)[]>> = {
    'the player has it from the start': [
      ...Object.values(tables.item_db).flatMap(({ id, initCount }) => (initCount ? id : [])),
      ...Object.values(tables.part_type_db).flatMap(({ defaultPartId }) => defaultPartId ?? []),
    ],
    'the page of the staves leads to it': Object.keys(tables.collect_staff_db),
    'nobody owns it: it comes with a power, and goes with it': Object.values(tables.power_test_db).flatMap(
      ({ parts }) => parts,
    ),
    'a dream gives it, and the makeup room lists it only then': Object.values(tables.dream_printing_db).flatMap(
      ({ rewardPartIds }) => rewardPartIds,
    ),
    'the player makes it herself': garments.map(({ itemId }) => itemId),
    'clients bring it to who frees the princess of the gems': '18067 19067 20067 21067 23067 25067'.split(' '),
    'it comes with the first piece of a character on her board': ['13077'],
  };
  return new Map(Object.entries(reasons).flatMap(([reason, ids]) => ids.map((id) => [`${id}`, reason] as const)));
}
