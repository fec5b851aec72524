import { _mgrBase } from '../../../core/_mgrBase';
import { FileRecord } from '../../../core/save/FileRecord';
import type { Saved, SaveKey } from '../../../core/save/keys';
import type { SAVED } from './saved';

type ReviewState = Pick<
  Saved<typeof SAVED.RECORD_ANNIVERSARY>,
  '_playerQuestionnaireData' | '_curPge' | '_anniversaryEnd' | '_bAnniversaryReward'
>;

/** An entry of the game's history. Without a date, it invites the player to add her own. */
export interface ReviewEntry {
  readonly time?: string;
  readonly desc: string;
}

/** What both anniversaries save about their review, a walk through the history of the game. */
export abstract class ReviewManager extends _mgrBase {
  /** Where the anniversary is saved. */
  protected static readonly key: SaveKey<ReviewState>;

  /** The page that the player has reached. */
  static get curPge() {
    return FileRecord.getData(this.key)._curPge;
  }
  /** Whether the player has seen the whole review once. */
  static get anniversaryEnd() {
    return FileRecord.getData(this.key)._anniversaryEnd;
  }
  /** Whether the gift of the review was taken. */
  static get bAnniversaryReward() {
    return FileRecord.getData(this.key)._bAnniversaryReward;
  }

  /** The history, as the table has it. */
  static getCurAnniversarReviewData(): ReviewEntry[] {
    return [];
  }
  /** What the player has added to the history. */
  static getPlayerQuestionnaireData(): readonly ReviewEntry[] {
    return FileRecord.getData(this.key)._playerQuestionnaireData;
  }
  static getDatas(): ReviewEntry[] {
    return [...this.getCurAnniversarReviewData(), ...this.getPlayerQuestionnaireData()];
  }

  static addCurPage() {
    FileRecord.changeData(this.key, { _curPge: this.curPge + 1 });
  }
  static setbAnniversaryReward(isTaken: boolean) {
    FileRecord.changeData(this.key, { _bAnniversaryReward: isTaken });
  }
}
