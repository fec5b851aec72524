/** An outfit is a list of parts, or a map of them by type. Both may hold parts that the tables no longer know. */
import type { ItemRow, PartId, PartType, SuitId } from '../../contracts/rows';
import type { Outfit, PartMap, Power } from '../../contracts/shared';
import { mItem } from '../../data/models/mItem';
import { db } from '../../data/tables/db';
import { ITEM_TYPE, WEAR_KIND } from '../../tables/items';

const isList = (outfit: Outfit): outfit is readonly PartId[] => Array.isArray(outfit);

/** The parts of an outfit, in the order of the list or of the types. */
export const partsOf = (outfit: Outfit): PartId[] => Object.values(outfit).flatMap((partId) => partId || []);

/** The type of a part, or undefined for an item that the doll cannot wear. */
export const typeOf = (partId: PartId): PartType | undefined => db.get_item_db(partId)?.gid;

const knownOf = (outfit: Outfit) => partsOf(outfit).filter((partId) => typeOf(partId) !== undefined);

/** The parts of an outfit by their types. Parts without a row are left out. */
export const byType = (outfit: Outfit): PartMap =>
  Object.fromEntries(knownOf(outfit).map((partId) => [typeOf(partId), partId]));

/** The parts of a suit. An id without a row has none. */
export const partsOfSuit = (suitId: SuitId): readonly PartId[] => db.get_suit_db_map()[suitId]?.parts ?? [];
/** The parts of a suit that can be drawn. */
export const lotteryPartsOf = (suitId: SuitId): readonly PartId[] => db.get_suit_db_map()[suitId]?.lotteryParts ?? [];

/** The clothes that come with a power. */
export const partsOfPower = (power: Power | null | undefined): readonly PartId[] =>
  db.get_power_test_db(power)?.parts ?? [];

export const isPart = ({ type, subType }: Readonly<ItemRow>) => type === ITEM_TYPE.wear && subType === WEAR_KIND.part;

/** All parts that exist, or those of one type. */
export const allParts = (type?: PartType): PartId[] => mItem.getAllItem(ITEM_TYPE.wear, WEAR_KIND.part, type);

/** What the doll wears of each type when nothing else is chosen. */
export function usualParts(): PartMap {
  const rows = Object.values(db.get_part_type_db_map()).filter(({ defaultPartId }) => defaultPartId);
  return Object.fromEntries(rows.map(({ id, defaultPartId }) => [id, defaultPartId]));
}

/** Adds the missing types from `defaults`. Parts without a row are left out. */
export function completed<Parts extends Outfit>(outfit: Parts, defaults: PartMap): Parts {
  const worn = byType(outfit);
  if (!isList(outfit)) return { ...defaults, ...worn } as Parts;
  const missing = Object.entries(defaults).filter(([type, partId]) => partId && !(type in worn));
  return [...knownOf(outfit), ...missing.map(([, partId]) => partId)] as Outfit as Parts;
}
