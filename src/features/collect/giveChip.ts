/** Gives chips. Everything that comes with a chip is tied to the chip itself, so no game can forget it. */
import type { Messages } from '../../contracts/messages';
import type { ContractIdx, ItemId } from '../../contracts/rows';
import type { ItemInfo } from '../../contracts/shared';
import { models } from '../../data/models/models';
import { allInChips, roleInChips, type Whole } from './chips';

/** Whether the player still needs chips. No game offers, sells or gives more than that. */
export function lacksChips({ chips, isThere }: Whole): boolean {
  const [held, needed] = chips();
  return held < needed && !isThere();
}

/** Gives the next chip, and returns what the player got with it, to be shown. Returns null if no chip is needed. */
export function giveChip(whole: Whole, isByAd = false): ItemInfo[] | null {
  if (!lacksChips(whole)) return null;
  const next = whole.gifts?.[whole.chips()[0]];
  const gift = next && !models.mItem.isOwned(next) ? next : undefined;
  whole.addChip(isByAd);
  return [gift, whole.chipId].flatMap((itemId) => (itemId ? { itemId, count: 1 } : []));
}

/** What is won in chips, by the items of its chips. A second board has a chip of its own. */
let byChip: ReadonlyMap<ItemId | undefined, Whole> = new Map();

/** Whether the player needs chips of this character, or this chip of a pet or staff. */
export function lacksChipsOf(offered: ContractIdx | ItemId): boolean {
  const whole = typeof offered === 'string' ? byChip.get(offered) : roleInChips(offered);
  return whole !== undefined && lacksChips(whole);
}

/** Whether this is a chip that nobody needs any more. */
export function isSpareChip(itemId: ItemId): boolean {
  const whole = byChip.get(itemId);
  return whole !== undefined && !lacksChips(whole);
}

/** What the player should know when she is shown this item: with the last chip, its character has come. */
export function newsOfChip(itemId: ItemId): string | undefined {
  const whole = byChip.get(itemId);
  return whole?.isThere() ? whole.news : undefined;
}

/** Watches all chips from now on, and gives what older versions of the game forgot. */
export function watchChips() {
  const wholes = allInChips();
  byChip = new Map(wholes.map((whole) => [whole.chipId, whole]));
  for (const whole of wholes) complete(whole);
}
/** The player has got chips, from wherever: a board, a drop, a present or a code. */
export function onItemChange({ itemId, changeCount }: Messages['ITEM_CHANGE']) {
  const whole = changeCount > 0 && byChip.get(itemId);
  if (!whole) return;
  if (whole.isCounted) return complete(whole);
  // The item is only a picture of what really counts.
  for (let chip = 0; chip < changeCount; chip++) giveChip(whole);
}
/**
 * Gives the garments of all chips that the player has, and the character, pet or staff itself if no chip is missing.
 */
function complete({ chips, gifts = [], isThere, bring }: Whole) {
  const [held, needed] = chips();
  const missing = gifts.slice(0, held).filter((gift) => !models.mItem.isOwned(gift));
  for (const gift of missing) models.mItem.addItem(gift, 1);
  if (needed > 0 && held >= needed && !isThere()) bring?.();
}
