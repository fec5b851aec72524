/** Comparisons for `sort`: items and quests in the order of their column `order`. */
import type { ItemId, QuestId, QuestRow } from '../../contracts/rows';
import { db } from '../tables/db';

type Ordered = { readonly order?: number } | undefined;

const byOrder = (one: Ordered, other: Ordered) => (one?.order ?? 0) - (other?.order ?? 0);

/** @public For lists of items. */
export function sort_item_id_by_order(one: ItemId, other: ItemId) {
  return byOrder(db.get_item_db(one), db.get_item_db(other));
}
/** @public For lists of quests. */
export function sort_quest_id_by_order(one: QuestId, other: QuestId) {
  return byOrder(db.get_quest_db(one), db.get_quest_db(other));
}
export function sort_quest_db_by_order(one: Readonly<QuestRow>, other: Readonly<QuestRow>) {
  return byOrder(one, other);
}
