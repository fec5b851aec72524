/** What the two dialogs after a duel have in common. */
import type { ItemInfo } from '../../../../contracts/shared';
import { GameStatistics } from '../../../../data/statistics/GameStatistics';
import { db } from '../../../../data/tables/db';
import type { Sprite } from '../../../../platform';
import { vbuttonAdBanner } from '../../../../services/ads/native/vbuttonAdBanner';
import { CURRENCY } from '../../../../tables/items';

/** Statistics event: an item was given for an ad. Its value is the item's id. */
const GIVEN = 34019;

/** Coins are not counted. */
export function countGift(item: ItemInfo | undefined) {
  if (item && item.itemId !== CURRENCY.coin) GameStatistics.statisCommonEvent(GIVEN, Number(item.itemId));
}

/** The button that taps the native banner, where the channel wants it. */
export function addBannerButton(parent: Sprite, { slot, x, y }: { slot: number; x: number; y: number }) {
  if (db.cop.b_show_adv_btn_to_banner[slot] !== 1) return null;
  const button = new vbuttonAdBanner();
  button.create();
  button.setParentNode(parent, slot, { x, y });
  return button;
}
