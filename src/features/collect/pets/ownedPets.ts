/** Which pets the player has, and how far she has come with the others. */
import { PET_INDEX_TO_NAME, PETID_NAME_MAP } from '../../../data/constants/collectIds';
import { chipsOfPet } from '../chips';
import { mgrPet } from './mgrPet';

export const petIds = Object.keys(PET_INDEX_TO_NAME).map(Number);
export const nameOfPet = (petId: number) => PET_INDEX_TO_NAME[petId as keyof typeof PET_INDEX_TO_NAME];

/** The deer belongs to whoever has its chips, whatever its state. All others are unlocked once and for all. */
export function isPetOwned(petId: number): boolean {
  if (petId !== PETID_NAME_MAP.BWCL) return mgrPet.isPetAdUnlocked(nameOfPet(petId));
  const [held, needed] = chipsOfPet(petId);
  return held >= needed;
}
