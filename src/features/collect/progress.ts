/** How full the five collections are. */
import { mgrSuit } from '../../avatar/suits/mgrSuit';
import { registry } from '../../core/registry';
import { models } from '../../data/models/models';
import { listedCharacters } from '../../data/tables/characters';
import { db } from '../../data/tables/db';
import { mgrGame } from '../../hub/game/mgrGame';
import { isPetOwned, petIds } from './pets/ownedPets';

/**
 * The owned count comes first and the total second. An empty list gives [0, 0], so dividing the
 * pair can yield NaN.
 */
export type Progress = [have: number, all: number];

export function progressOfRoles(): Progress {
  const all = listedCharacters();
  return [all.filter((idx) => mgrGame.isContractUnlock(idx)).length, all.length];
}
export function progressOfSuits(): Progress {
  return [mgrSuit.getHasSuits().length, mgrSuit.getAllSuits().length];
}
export function progressOfHouses(): Progress {
  return registry.countHouses();
}
/**
 * The keys of the staff table are the full list, and ownership is looked up by those same ids. An
 * owned staff that is absent from the table counts in neither number.
 */
export function progressOfStaves(): Progress {
  const staves = Object.keys(db.get_collect_staff_db_map());
  return [staves.filter((id) => models.mItem.isOwned(id)).length, staves.length];
}
export function progressOfPets(): Progress {
  return [petIds.filter(isPetOwned).length, petIds.length];
}
