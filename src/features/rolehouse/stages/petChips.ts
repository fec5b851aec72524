/** The plain stages give the chips of a pet. */
import type { AdPoint } from '../../../contracts/ads';
import { models } from '../../../data/models/models';
import type { ItemId } from '../../../tables/types';

export const PET_CHIP: ItemId = 'pet_bwcl_chip';
export const CHIP_AD = 'get_pet_banwenchenglu_chip' satisfies AdPoint;
const ALL_CHIPS = 4;

export const hasAllChips = () => models.mItem.getItemCount(PET_CHIP) >= ALL_CHIPS;
