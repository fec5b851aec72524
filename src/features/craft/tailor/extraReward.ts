import { PART_SOURCE } from '../../../avatar/sources/PART_SOURCE';
import { mgrSuit } from '../../../avatar/suits/mgrSuit';
import type { PartId } from '../../../contracts/rows';
import { registry } from '../../../core/registry';
import { PETID_NAME_MAP, ROLEIDX_NAME_MAP, SUITID_NAME_MAP } from '../../../data/constants/collectIds';
import { models } from '../../../data/models/models';
import { noteChipOffer } from '../../../hub/chips/dueOffers';
import { noteThanks, type Thanks } from '../../../hub/game/thanks';
import type { Order } from '../garments/saved';

/**
 * What customers bring in addition to their pay: chips of the bird, chips of a character, and parts of her ballet suit.
 */
export const BIRD = PETID_NAME_MAP.PYQ;
export const DANCER = ROLEIDX_NAME_MAP.RQ;
export const BALLET_SUIT = SUITID_NAME_MAP.WDRQ;

export const EXTRA_REWARDS = ['birdChip', 'dancerChip', 'suitPart', 'nothing'] as const;
type ExtraReward = (typeof EXTRA_REWARDS)[number];
/** What a customer has promised. It stays the same until she has got her dress, even if the page closes. */
export type Promised = Pick<Order, 'extraReward' | 'rewardPartId'>;

export const lacksBirdChips = () => registry.mgrCollect.lacksChipsOfPet(BIRD);
export const lacksDancerChips = () => registry.mgrCollect.lacksChipsOfRole(DANCER);
/** The ad for which a customer gives the part of the suit that she has promised. */
export const PART_AD = 'get_wudaoruiqiao_part';
/** Draws a part of the ballet suit that customers can bring and that the player does not have. */
export const drawSuitPart = () => mgrSuit.getOnePartBySuitId(BALLET_SUIT, PART_SOURCE.makingClothes);

/** What the next customer brings: what the player is collecting, or else the first thing that she still needs. */
export function drawExtraReward(): ExtraReward {
  const { mgrCollect } = registry;
  // A player who has got the last chip here may continue to sew. Nobody promises her another one.
  if (mgrCollect.getCollectPetId() === BIRD && lacksBirdChips()) return 'birdChip';
  if (mgrCollect.getCollectRoleIdx() === DANCER && lacksDancerChips()) return 'dancerChip';
  if (mgrCollect.getCollectSuitId() === BALLET_SUIT) return 'suitPart';
  const isCollecting =
    mgrCollect.getCollectPetId() !== null ||
    mgrCollect.getCollectRoleIdx() !== null ||
    mgrCollect.getCollectStaffId() !== null ||
    mgrCollect.getCollectSuitId() !== null;
  if (isCollecting) return 'nothing';
  if (lacksBirdChips()) return 'birdChip';
  return lacksDancerChips() ? 'dancerChip' : 'suitPart';
}
/** The offer of a part that a customer has promised; null if the player has it already. */
export function thanksWith(itemId: PartId): Thanks | null {
  if (models.mItem.isOwned(itemId)) return null;
  const desc = '辛苦啦，快来\n领取属于你的\n套装吧！';
  return { itemInfo: { itemId, count: 1 }, advName: PART_AD, desc, roleIdx: DANCER };
}
/** A customer has got her dress. The player is offered the chip or the part after the show. */
export function noteExtraReward({ rewardPartId, extraReward }: Promised) {
  const thanks = rewardPartId && thanksWith(rewardPartId);
  if (thanks) noteThanks(thanks);
  else if (extraReward === 'birdChip') noteChipOffer('pet_pyq_chip');
  else if (extraReward === 'dancerChip') noteChipOffer(DANCER);
}
