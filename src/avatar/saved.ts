/** What the wardrobe keeps in the save record. */
import type { PartMap } from '../contracts/shared';
import { saveKeys } from '../core/save/keys';
import * as shape from '../core/save/shape';

/** The id of a part for each type. */
const outfit: shape.Safe<PartMap> = shape.mapOf(shape.text());

export const SAVED = saveKeys({
  /** What the player has chosen for the doll. Older records hold all that she wears. */
  KEY_PART_WEAR: outfit,
  /** What the doll wears over that and only has on loan. Older records lack it. */
  KEY_PART_LENT: shape.nullable(outfit),
  /** What the character under contract came in. */
  KEY_PART_SELECT: shape.nullable(outfit),
  /** What the doll wears of each type when nothing else is chosen. */
  KEY_PART_DEFAULT: outfit,
  /** Today's offers. `sell` is in tenths of the price; 0 asks for an ad, and undefined for the full price. */
  spe_buy_parts: shape.optional(
    shape.listOf(shape.entry({ itemId: shape.text(), sell: shape.optional(shape.number()) })),
  ),
  /** Ads watched today for free trials. */
  free_try_part_adv_count: shape.number(0),
  /** Ads watched to keep a part that was tried. */
  try_part_count: shape.number(0),
  /** Suits whose reward has been taken. */
  KEY_SUIT_DATA: shape.marks(),
  /** Ads watched for each suit of the part lottery. */
  suitAdProgress: shape.startingAs(shape.counts(), () => ({ 0: 0, 1: 0 })),
  /** The sets of `lottery_part_db` that the part lottery has given. */
  rewardLotteryIds: shape.listOf(shape.text()),
});
