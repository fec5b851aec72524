/** How full the five collections are. */
import { mgrSuit } from '../../avatar/suits/mgrSuit';
import type { AdPoint } from '../../contracts/ads';
import type { HouseScene } from '../../contracts/rows';
import { registry } from '../../core/registry';
import { models } from '../../data/models/models';
import { listedCharacters } from '../../data/tables/characters';
import { db } from '../../data/tables/db';
import { mgrGame } from '../../hub/game/mgrGame';
import { mgrAdv } from '../../services/ads/mgrAdv';
import { isPetOwned, petIds } from './pets/ownedPets';

export type Progress = [have: number, all: number];

const HOUSES_OPEN_AT_FIRST = 2;
/** The other houses, with the ads that open them. */
const HOUSES = [
  ['House_WGL', 'unlock_role_house_wgl'],
  ['House_TTB', 'unlock_role_house_ttb'],
  ['House_SHC', 'unlock_role_house_shc'],
  ['House_WHP', 'unlock_role_house_whp'],
  ['House_KC', 'unlock_role_house_kcxw'],
] as const satisfies readonly (readonly [HouseScene, AdPoint])[];

export function progressOfRoles(): Progress {
  const rows = listedCharacters();
  return [rows.filter(({ contractIdx }) => mgrGame.isContractUnlock(contractIdx)).length, rows.length];
}
export function progressOfSuits(): Progress {
  return [mgrSuit.getHasSuits().length, mgrSuit.getAllSuits().length];
}
/** Counts the open houses. A house whose ad is switched off or used up counts as open. */
export function progressOfHouses(): Progress {
  const open = HOUSES.filter(
    ([house, point]) => registry.mgrRoleHouse.getRoleHouseAdvCount(house) > 0 || !mgrAdv.getActive(point),
  );
  return [HOUSES_OPEN_AT_FIRST + open.length, HOUSES_OPEN_AT_FIRST + HOUSES.length];
}
export function progressOfStaves(): Progress {
  const staves = Object.keys(db.get_collect_staff_db_map());
  return [staves.filter((id) => models.mItem.isOwned(id)).length, staves.length];
}
export function progressOfPets(): Progress {
  return [petIds.filter(isPetOwned).length, petIds.length];
}
