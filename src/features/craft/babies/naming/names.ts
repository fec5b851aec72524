import { mgrWordFilter } from '../../../../hub/game/mgrWordFilter';
import { mgrMakeBaby } from '../mgrMakeBaby';
import type { MakingBaby } from '../saved';

const TRIES = 1000;

/** Draws a full name without hurtful words. If there is none, stars replace these words. */
export function drawName(letter: string, constellationId: number, { roleId1, roleId2 }: MakingBaby): string {
  let name = '';
  for (let tried = 0; tried < TRIES; tried++) {
    const familyName = mgrMakeBaby.calcBabyFirstName(letter, constellationId);
    name = familyName + mgrMakeBaby.calcBabySecondName(roleId1, roleId2);
    if (mgrWordFilter.checkStr(name)) return name;
  }
  return mgrWordFilter.filterStr(name);
}
