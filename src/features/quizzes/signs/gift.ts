/** What a paid test gives, the player gets at once, whatever happens to the page. The show only presents it. */
import type { ContractIdx } from '../../../contracts/rows';
import type { ItemInfo } from '../../../contracts/shared';
import { registry } from '../../../core/registry';
import { models } from '../../../data/models/models';
import { mgrRoleTest } from '../mgrRoleTest';
import { CHIP_GIVER } from './constants';
import { drawPart, missingParts, rewardOf } from './rewards';

/** Some characters come with a single chip, which the player gets when she meets them. Returns that chip. */
export function meetGuardian(guardian: ContractIdx | null): ItemInfo | null {
  if (guardian === null || !mgrRoleTest.oneAdRoleIdxes.includes(guardian)) return null;
  return registry.mgrCollect.giveChipOfRole(guardian)?.at(-1) ?? null;
}

/** Gives the player something, first for what she is collecting, and returns it. */
export function takeGift(): ItemInfo | null {
  const { mgrCollect } = registry;
  const reward = rewardOf({
    character: mgrCollect.getCollectRoleIdx(),
    suit: mgrCollect.getCollectSuitId(),
    lacksChips: mgrCollect.lacksChipsOfRole(CHIP_GIVER),
    lacksParts: missingParts().length > 0,
  });
  if (reward === 'chip') return mgrCollect.giveChipOfRole(CHIP_GIVER)?.at(-1) ?? null;
  const part = drawPart();
  return part && models.mItem.give(part);
}
