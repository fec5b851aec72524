import { registry } from '../../../../core/registry';
import { FileRecord } from '../../../../core/save/FileRecord';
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
    return !!FileRecord.getData(SAVED.DANCE_WITH_ME_TESTED_DATA)[danceId];
  }
  static markDanceTested(danceId: DanceWithMeId) {
    const danced = FileRecord.getData(SAVED.DANCE_WITH_ME_TESTED_DATA);
    FileRecord.setData(SAVED.DANCE_WITH_ME_TESTED_DATA, { ...danced, [danceId]: true });
  }
  static getRecordAdDanceAnswer(danceId: DanceWithMeId) {
    return !!FileRecord.getData(SAVED.AD_DANCE_WITH_ME_ANSWER_DATA)[danceId];
  }
  static addRecordAdDanceAnswer(danceId: DanceWithMeId) {
    const answers = FileRecord.getData(SAVED.AD_DANCE_WITH_ME_ANSWER_DATA);
    FileRecord.setData(SAVED.AD_DANCE_WITH_ME_ANSWER_DATA, { ...answers, [danceId]: true });
  }
}

registry.mgrDanceWithMe = mgrDanceWithMe;
declare module '../../../../core/registry' {
  interface Registry {
    mgrDanceWithMe: typeof mgrDanceWithMe;
  }
}
