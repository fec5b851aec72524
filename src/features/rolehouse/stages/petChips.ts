/** The plain stages give the chips of a pet. */
import type { AdPoint } from '../../../contracts/ads';
import type { ItemInfo } from '../../../contracts/shared';
import { registry } from '../../../core/registry';
import { PETID_NAME_MAP } from '../../../data/constants/collectIds';
import { models } from '../../../data/models/models';
import type { ItemId } from '../../../tables/types';
import { mgrLotteryTitle } from '../titles/mgrLotteryTitle';
import { mgrRoleHouseStage } from './mgrRoleHouseStage';

export const PET_CHIP: ItemId = 'pet_bwcl_chip';
export const CHIP_AD = 'get_pet_banwenchenglu_chip' satisfies AdPoint;

export const lacksPetChips = () => registry.mgrCollect.lacksChipsOfPet(PETID_NAME_MAP.BWCL);

/**
 * Gives the chip for the solved stages. The title that the list of stages has promised for them follows, and only that
 * uses up the progress.
 */
export function givePetChip(reason?: number): ItemInfo {
  if (!mgrLotteryTitle.hasNewTitle()) mgrRoleHouseStage.resetRewardProgress();
  return models.mItem.give({ itemId: PET_CHIP, count: 1 }, reason);
}
