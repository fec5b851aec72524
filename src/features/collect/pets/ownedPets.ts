/** Which pets the player has, and how far she is with the others. */
import { PET_INDEX_TO_NAME, PETID_NAME_MAP } from '../../../data/constants/collectIds';
import { chipsOfPet } from '../chips';
import { mgrPet, nameOfPet } from './mgrPet';

export const petIds = Object.keys(PET_INDEX_TO_NAME).map(Number);

/**
 * Whether the player has the pet: one of her characters has it, or it was unlocked. For the deer, having all chips is
 * enough.
 */
export function isPetOwned(petId: number): boolean {
  const name = nameOfPet(petId);
  if (mgrPet.hasCome(name)) return true;
  if (petId !== PETID_NAME_MAP.BWCL) return mgrPet.isPetAdUnlocked(name);
  const [held, needed] = chipsOfPet(petId);
  return held >= needed;
}
