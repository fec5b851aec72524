import { partsOfSuit } from '../../../../avatar/parts/outfits';
import { ITEM_REASON } from '../../../../contracts/ITEM_REASON';
import type { ItemInfo } from '../../../../contracts/shared';
import { registry } from '../../../../core/registry';
import { randomOne } from '../../../../core/tools/picks';
import { ROLEIDX_NAME_MAP, SUITID_NAME_MAP } from '../../../../data/constants/collectIds';
import { GARMENT_DROPS } from '../../../../data/constants/garmentDrops';
import { models } from '../../../../data/models/models';
import { defaultPartsOf } from '../../../../data/tables/characters';
import { mgrGame } from '../../../../hub/game/mgrGame';
import type { Called } from '../saved';

const PACK = '1032';

/** What a dance has earned. The chips are shown without an ad. */
export type DanceGifts = Pick<Called, 'rewards' | 'chips'>;

/** Books a dance at the ball, and returns what is shown afterwards. */
export function bookDance(): DanceGifts {
  models.mGoal.commit('PLAY_DANCE');
  const rewards = payDance();
  // Every dance gives a chip of the ball's character. It is only shown to a player who collects her.
  const chips = registry.mgrCollect.giveChipOfRole(ROLEIDX_NAME_MAP.JJW) ?? [];
  // The last chip unlocks the character in any case, so it is always shown.
  const isAfterHer = registry.mgrCollect.getCollectRoleIdx() === ROLEIDX_NAME_MAP.JJW;
  return { rewards, chips: isAfterHer || mgrGame.isContractUnlock(ROLEIDX_NAME_MAP.JJW) ? chips : [] };
}

/**
 * Gives what a dance pays, and returns what is shown afterwards: the pack, or for a player who collects one of the
 * ball's two suits, another part of it.
 */
function payDance(): ItemInfo[] {
  const { mItem } = models;
  const pack = mItem.addWrapItemToList(PACK, 1, ITEM_REASON.dance);
  const suit = registry.mgrCollect.getCollectSuitId();
  if (suit !== SUITID_NAME_MAP.JJW && suit !== SUITID_NAME_MAP.SNQQ) return pack;
  const part = randomOne(suit === SUITID_NAME_MAP.JJW ? models.mDrop.getMissingItems(GARMENT_DROPS.ball) : girlParts());
  return part ? [mItem.give(part, ITEM_REASON.partAfterDanceOrQuiz)] : pack;
}

/** The parts of the girl's suit that the player lacks, except those that the girl brings along. */
function girlParts(): ItemInfo[] {
  const own = defaultPartsOf(ROLEIDX_NAME_MAP.SNQQ);
  const parts = partsOfSuit(SUITID_NAME_MAP.SNQQ);
  return parts.filter((id) => !models.mItem.isOwned(id) && !own.includes(id)).map((itemId) => ({ itemId, count: 1 }));
}
