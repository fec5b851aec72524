/** What a paid test brings is the player's at once, whatever becomes of the page. The show only tells of it. */
import type { ContractIdx } from '../../../contracts/rows';
import type { ItemInfo } from '../../../contracts/shared';
import { registry } from '../../../core/registry';
import { models } from '../../../data/models/models';
import { db } from '../../../data/tables/db';
import { mgrRoleTest } from '../mgrRoleTest';
import { CHIP_GIVER } from './constants';
import { drawMissingPart, drawPart, rewardOf } from './rewards';

/** Some characters are won by meeting them. */
export function meetGuardian(guardian: ContractIdx | null) {
  if (guardian !== null && mgrRoleTest.oneAdRoleIdxes.includes(guardian)) mgrRoleTest.addRoleTestedCount(guardian);
}

/** Gives what follows from the player's aim, and answers what it was. Null when there is nothing more for her. */
export function takeGift(): ItemInfo | null {
  const { mgrCollect } = registry;
  const reward = rewardOf({
    character: mgrCollect.getCollectRoleIdx(),
    suit: mgrCollect.getCollectSuitId(),
    chips: mgrRoleTest.getRoleTestedCount(CHIP_GIVER),
  });
  if (reward === 'chip') return giveChip();
  const part = reward === 'missingPart' ? drawMissingPart() : reward && drawPart();
  return part && models.mItem.give(part);
}
/** The number of tests is that of her chips. */
function giveChip(): ItemInfo | null {
  mgrRoleTest.addRoleTestedCount(CHIP_GIVER);
  const itemId = db.get_role_contract_db(CHIP_GIVER)?.chipId;
  return itemId ? { itemId, count: 1 } : null;
}
