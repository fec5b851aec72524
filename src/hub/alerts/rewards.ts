/** These functions show what the player has won. Those named `add…` also give it to her. */
import type { Done, ItemInfo } from '../../contracts/shared';
import { models } from '../../data/models/models';
import { db } from '../../data/tables/db';
import type { Sprite } from '../../platform';
import { ITEM_TYPE } from '../../tables/items';
import { getSelfGlobalPos } from '../../ui/helper/places';
import { alertText } from './dialogs';
import { playItemToCurrency } from './flights';
import { openPanelLoading } from './transitions';

/** The icons that fly from a button. */
const ICONS = 10;

/** Shows the items one after the other. For an empty list nothing happens, and `end` does not run. */
function inTurn(items: readonly ItemInfo[], show: (item: ItemInfo, closed: Done) => void, end?: Done) {
  const [first, ...rest] = items;
  if (first) show(first, () => (rest.length > 0 ? inTurn(rest, show, end) : end?.()));
}

/** Shows the reward screen of an item, without adding the item. */
export function alertSingleItem(item: ItemInfo, ad?: boolean | null, closed?: Done | null, shareIdx?: number) {
  const context = { item, bAdv: ad ?? true, onClose: closed, shareIdx };
  openPanelLoading('PanelItemGet', context);
}
/** Shows items without adding them. A single item that is neither a currency nor a part only gets a line of text. */
export function alertItems(items: ItemInfo | ItemInfo[], ad = true, closed?: Done) {
  if (Array.isArray(items)) return inTurn(items, (item, next) => alertSingleItem(item, ad, next), closed);
  const type = db.get_item_db(items.itemId)?.type;
  if (type === ITEM_TYPE.currency || type === ITEM_TYPE.wear) alertSingleItem(items, ad, closed);
  else alertItemsByText(items, closed);
}
export function alertItemsByText(items: ItemInfo | ItemInfo[], closed?: Done) {
  const texts = [items].flat().map(({ itemId, count }) => `获得${db.get_item_db(itemId)?.name}x${count}`);
  alertText(texts.join(', '));
  closed?.();
}

/** Adds the item, then shows what the player has got. */
export function addAndAlert(
  item: ItemInfo,
  reason?: number | null,
  closed?: Done | null,
  ad?: boolean | null,
  shareIdx?: number,
) {
  alertSingleItem(models.mItem.give(item, reason), ad, closed, shareIdx);
}
/**
 * Adds all items at once, so that none is lost to a player who leaves early, and shows them one after the other. For an
 * empty list nothing happens, and `closed` does not run.
 */
export function addAndAlertItems(items: ItemInfo[], reason?: number | null, closed?: Done) {
  alertItems(models.mItem.giveAll(items, reason), true, closed);
}

/** Coins and the like fly from the node to where they are counted. A list of several items stays where it is. */
export function alertItemFromBtn(items: ItemInfo | readonly ItemInfo[], node: Sprite) {
  const [item, ...others] = [items].flat();
  if (item && others.length === 0) playItemToCurrency(item.itemId, getSelfGlobalPos(node), ICONS);
}
