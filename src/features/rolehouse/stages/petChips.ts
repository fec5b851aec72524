/** The plain stages give the chips of a pet. */
import type { AdPoint } from '../../../contracts/ads';
import { registry } from '../../../core/registry';
import { PETID_NAME_MAP } from '../../../data/constants/collectIds';
import type { ItemId } from '../../../tables/types';

export const PET_CHIP: ItemId = 'pet_bwcl_chip';
export const CHIP_AD = 'get_pet_banwenchenglu_chip' satisfies AdPoint;

export const lacksPetChips = () => registry.mgrCollect.lacksChipsOfPet(PETID_NAME_MAP.BWCL);
