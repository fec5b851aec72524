/** These functions show what the player has won. Those called `add…` also give it to her. */
import type { Done, ItemInfo } from '../../contracts/shared';
import { summedUp } from '../../data/models/mItem';
import { models } from '../../data/models/models';
import { db } from '../../data/tables/db';
import type { Sprite } from '../../platform';
import { ITEM_TYPE } from '../../tables/items';
import { middleOf } from '../../ui/helper/places';
import { alertText } from './dialogs';
import { playItemToCurrency } from './flights';
import { openPanelLoading } from './transitions';

/** How many icons fly from a button. */
const ICONS = 10;

/** Shows the items one after the other. If the list is empty, nothing happens and `end` does not run. */
function inTurn(items: readonly ItemInfo[], show: (item: ItemInfo, closed: Done) => void, end?: Done) {
  const [first, ...rest] = items;
  if (first) show(first, () => (rest.length > 0 ? inTurn(rest, show, end) : end?.()));
}

/** Shows an item on the reward screen, without giving it. */
export function alertSingleItem(
  item: ItemInfo,
  ad?: boolean | null,
  closed?: Done | null,
  shareIdx?: number,
  opened?: Done,
) {
  const context = { item, bAdv: ad ?? true, onClose: closed, shareIdx };
  openPanelLoading('PanelItemGet', context, opened);
}
/**
 * Shows items without giving them, each kind once. A single item that is neither a currency nor a part only gets a line
 * of text.
 */
export function alertItems(items: ItemInfo | readonly ItemInfo[], ad = true, closed?: Done) {
  if (!('itemId' in items)) return inTurn(summedUp(items), (item, next) => alertSingleItem(item, ad, next), closed);
  const type = db.get_item_db(items.itemId)?.type;
  if (type === ITEM_TYPE.currency || type === ITEM_TYPE.wear) alertSingleItem(items, ad, closed);
  else alertItemsByText(items, closed);
}
export function alertItemsByText(items: ItemInfo | readonly ItemInfo[], closed?: Done) {
  const texts = [items].flat().map(({ itemId, count }) => `获得${db.get_item_db(itemId)?.name}x${count}`);
  alertText(texts.join(', '));
  closed?.();
}

/** Gives an item, then shows what the player has got. */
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
 * Gives all items at once, so that a player who leaves early loses none, and shows them one after the other. If the
 * list is empty, nothing happens and `closed` does not run.
 */
export function addAndAlertItems(items: readonly ItemInfo[], reason?: number | null, closed?: Done) {
  alertItems(models.mItem.giveAll(items, reason), true, closed);
}

/** Makes coins and other currencies fly from the node to their counter. For several items nothing flies. */
export function alertItemFromBtn(items: ItemInfo | readonly ItemInfo[], node: Sprite) {
  const [item, ...others] = [items].flat();
  if (item && others.length === 0) playItemToCurrency(item.itemId, middleOf(node), ICONS);
}
