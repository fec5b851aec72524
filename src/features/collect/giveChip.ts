/** Gives chips. All that belongs to a chip hangs on the chip itself, so no way to one can leave it out. */
import type { Messages } from '../../contracts/messages';
import type { ItemId } from '../../contracts/rows';
import type { ItemInfo } from '../../contracts/shared';
import { models } from '../../data/models/models';
import { allInChips, type Whole } from './chips';

/** Whether the player still needs chips of it. Nobody offers, sells or gives more than that. */
export function lacksChips({ chips, isThere }: Whole): boolean {
  const [held, needed] = chips();
  return held < needed && !isThere();
}

/** Gives the next chip, and answers what the player got with it, to be shown. Null when she needs no more. */
export function giveChip(whole: Whole, isByAd = false): ItemInfo[] | null {
  if (!lacksChips(whole)) return null;
  const next = whole.gifts?.[whole.chips()[0]];
  const gift = next && !models.mItem.isOwned(next) ? next : undefined;
  whole.addChip(isByAd);
  return [gift, whole.chipId].flatMap((itemId) => (itemId ? { itemId, count: 1 } : []));
}

/** By the items of their chips. What has a second board has a chip of its own there. */
let byChip: ReadonlyMap<ItemId | undefined, Whole> = new Map();

/** Looks after all chips from now on, and gives what older games have left out. */
export function watchChips() {
  const wholes = allInChips();
  byChip = new Map(wholes.map((whole) => [whole.chipId, whole]));
  for (const whole of wholes) complete(whole);
}
/** Chips have come, by whatever way: a board, a drop, a present, a code. */
export function onItemChange({ itemId, changeCount }: Messages['ITEM_CHANGE']) {
  const whole = changeCount > 0 && byChip.get(itemId);
  if (!whole) return;
  if (whole.isCounted) return complete(whole);
  // The item is only the picture of what counts.
  for (let chip = 0; chip < changeCount; chip += 1) giveChip(whole);
}
/** Brings the garments of all chips that are there, and the whole itself when none is missing. */
function complete({ chips, gifts = [], isThere, bring }: Whole) {
  const [held, needed] = chips();
  const missing = gifts.slice(0, held).filter((gift) => !models.mItem.isOwned(gift));
  for (const gift of missing) models.mItem.addItem(gift, 1);
  if (needed > 0 && held >= needed && !isThere()) bring?.();
}
