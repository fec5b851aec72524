/** Which pets the player has, and how far she is with the others. */
import { PET_INDEX_TO_NAME, PETID_NAME_MAP } from '../../../data/constants/collectIds';
import { chipsOfPet } from '../chips';
import { mgrPet, nameOfPet } from './mgrPet';

export const petIds = Object.keys(PET_INDEX_TO_NAME).map(Number);

/** Whether the player has the pet. For the deer, having all chips is enough. */
export function isPetOwned(petId: number): boolean {
  const [held, needed] = chipsOfPet(petId);
  return mgrPet.isOwned(nameOfPet(petId)) || (petId === PETID_NAME_MAP.BWCL && held >= needed);
}
