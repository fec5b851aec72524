/** Which pets the player has, and how far she has come with the others. */
import { PET_INDEX_TO_NAME, PETID_NAME_MAP } from '../../../data/constants/collectIds';
import { models } from '../../../data/models/models';
import { type Chips, chipsOfPet } from '../chips';
import { mgrPet, RABBIT_CHIP } from './mgrPet';

const RABBIT = 6;
const RABBIT_CHIPS = 4;

export const petIds = Object.keys(PET_INDEX_TO_NAME).map(Number);
export const nameOfPet = (petId: number) => PET_INDEX_TO_NAME[petId as keyof typeof PET_INDEX_TO_NAME];

/** The chips of a pet on its own pages. Elsewhere those of the rabbit don't count. */
export function progressOfPet(petId: number): Chips {
  if (petId === RABBIT) return [models.mItem.getItemCount(RABBIT_CHIP), RABBIT_CHIPS];
  return chipsOfPet(petId);
}
/** The deer belongs to whoever has its chips, whatever its state. All others are unlocked once and for all. */
export function isPetOwned(petId: number): boolean {
  if (petId !== PETID_NAME_MAP.BWCL) return mgrPet.isPetAdUnlocked(nameOfPet(petId));
  const [held, needed] = chipsOfPet(petId);
  return held >= needed;
}
