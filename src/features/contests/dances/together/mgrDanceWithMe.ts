import { registry } from '../../../../core/registry';
import { isMarked, mark } from '../../../../core/save/marks';
import { CastManager } from '../../../../hub/cast/CastManager';
import type { DanceWithMeId } from '../../../../tables/dance';
import { offerOwedPrizes } from './offerPrize';
import { SAVED } from './saved';

/**
 * Notes which dances of dance-with-me the player has danced, which answers she has seen, and which characters are lent
 * for a dance.
 */
export class mgrDanceWithMe extends CastManager {
  static override start() {
    offerOwedPrizes();
  }

  static checkDanceIsTested(danceId: DanceWithMeId) {
    return isMarked(SAVED.DANCE_WITH_ME_TESTED_DATA, danceId);
  }
  static markDanceTested(danceId: DanceWithMeId) {
    mark(SAVED.DANCE_WITH_ME_TESTED_DATA, danceId);
  }
  static getRecordAdDanceAnswer(danceId: DanceWithMeId) {
    return isMarked(SAVED.AD_DANCE_WITH_ME_ANSWER_DATA, danceId);
  }
  static addRecordAdDanceAnswer(danceId: DanceWithMeId) {
    mark(SAVED.AD_DANCE_WITH_ME_ANSWER_DATA, danceId);
  }
}

registry.mgrDanceWithMe = mgrDanceWithMe;
declare module '../../../../core/registry' {
  interface Registry {
    mgrDanceWithMe: typeof mgrDanceWithMe;
  }
}
