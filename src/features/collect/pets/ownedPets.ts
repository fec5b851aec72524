/** Which pets the player has, and how far she has come with the others. */
import { PET_INDEX_TO_NAME, PETID_NAME_MAP } from '../../../data/constants/collectIds';
import { chipsOfPet } from '../chips';
import { mgrPet } from './mgrPet';

export const petIds = Object.keys(PET_INDEX_TO_NAME).map(Number);
export const nameOfPet = (petId: number) => PET_INDEX_TO_NAME[petId as keyof typeof PET_INDEX_TO_NAME];

/** A pet is the player's once it has come to one of her characters. The deer comes for its chips, the others are unlocked. */
export function isPetOwned(petId: number): boolean {
  const name = nameOfPet(petId);
  if (mgrPet.hasCome(name)) return true;
  if (petId !== PETID_NAME_MAP.BWCL) return mgrPet.isPetAdUnlocked(name);
  const [held, needed] = chipsOfPet(petId);
  return held >= needed;
}
