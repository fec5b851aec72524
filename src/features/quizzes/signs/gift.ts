/** What a paid test brings is the player's at once, whatever becomes of the page. The show only tells of it. */
import type { ContractIdx } from '../../../contracts/rows';
import type { ItemInfo } from '../../../contracts/shared';
import { registry } from '../../../core/registry';
import { models } from '../../../data/models/models';
import { mgrRoleTest } from '../mgrRoleTest';
import { CHIP_GIVER } from './constants';
import { drawMissingPart, drawPart, rewardOf } from './rewards';

/** Some characters are won by meeting them. */
export function meetGuardian(guardian: ContractIdx | null) {
  if (guardian !== null && mgrRoleTest.oneAdRoleIdxes.includes(guardian)) registry.mgrCollect.giveChipOfRole(guardian);
}

/** Gives what follows from the player's aim, and answers what it was. Null when there is nothing more for her. */
export function takeGift(): ItemInfo | null {
  const { mgrCollect } = registry;
  const reward = rewardOf({
    character: mgrCollect.getCollectRoleIdx(),
    suit: mgrCollect.getCollectSuitId(),
    lacksChips: mgrCollect.lacksChipsOfRole(CHIP_GIVER),
  });
  if (reward === 'chip') return mgrCollect.giveChipOfRole(CHIP_GIVER)?.at(-1) ?? null;
  const part = reward === 'missingPart' ? drawMissingPart() : reward && drawPart();
  return part && models.mItem.give(part);
}
