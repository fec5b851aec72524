/** A paid fate test also gives something. The player gets it at once, and the result only shows it. */
import { partsOfSuit } from '../../../avatar/parts/outfits';
import { ITEM_REASON } from '../../../contracts/ITEM_REASON';
import type { ContractIdx, ItemId } from '../../../contracts/rows';
import type { ItemInfo } from '../../../contracts/shared';
import { registry } from '../../../core/registry';
import { randomOne } from '../../../core/tools/picks';
import { ROLEIDX_NAME_MAP, SUITID_NAME_MAP } from '../../../data/constants/collectIds';
import { models } from '../../../data/models/models';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { defaultPartsOf } from '../../../data/tables/characters';
import { mgrRoleTest } from '../mgrRoleTest';
import { FRAGMENTS, rewardOf } from './rewards';

/** Four fragments give the suit of the fate test. */
export const FRAGMENT: ItemId = 'role_test_reward_fragment';
/** Statistics event. The number of fragments is added. */
const FRAGMENT_WON = 54000;
const { DQQ } = ROLEIDX_NAME_MAP;

/** Gives the player something, first for what she is collecting, and returns it; null if nothing is left. */
export function takeGift(isByAd: boolean): ItemInfo | null {
  const { mgrCollect } = registry;
  const partsLeft = findPartsLeft();
  const reward = rewardOf({
    character: mgrCollect.getCollectRoleIdx(),
    suit: mgrCollect.getCollectSuitId(),
    lacksChipsOf: (idx) => mgrCollect.lacksChipsOfRole(idx),
    partsLeft,
    fragments: models.mItem.getItemCount(FRAGMENT),
  });
  if (reward?.kind === 'chip') return giveChip(reward.character, isByAd);
  if (reward?.kind === 'part') {
    return models.mItem.give({ itemId: randomOne(partsLeft)!, count: 1 }, ITEM_REASON.partAfterDanceOrQuiz);
  }
  return reward && giveFragment();
}

/** Parts of the suit that the player does not have, and that its character does not bring anyway. */
function findPartsLeft() {
  const parts = partsOfSuit(SUITID_NAME_MAP.DQQ);
  const worn = defaultPartsOf(DQQ);
  return parts.filter((id) => !worn.includes(id) && !models.mItem.isOwned(id));
}
const giveChip = (character: ContractIdx, isByAd: boolean): ItemInfo | null =>
  registry.mgrCollect.giveChipOfRole(character, isByAd && character !== DQQ)?.at(-1) ?? null;
function giveFragment(): ItemInfo {
  models.mItem.addItem(FRAGMENT, 1);
  const count = models.mItem.getItemCount(FRAGMENT);
  GameStatistics.statisCommonEvent(FRAGMENT_WON + count);
  if (count >= FRAGMENTS) for (const part of mgrRoleTest.roleTestRewardParts) models.mItem.addItem(part, 1);
  return { itemId: FRAGMENT, count: 1 };
}
