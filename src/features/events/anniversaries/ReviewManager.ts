import { _mgrBase } from '../../../core/_mgrBase';
import type { Saved } from '../../../core/save/keys';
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
  protected static data: ReviewState;

  static saveData() {}

  /** The page that the player has reached. */
  static get curPge() {
    return this.data._curPge;
  }
  /** Whether the player has seen the whole review once. */
  static get anniversaryEnd() {
    return this.data._anniversaryEnd;
  }
  /** Whether the gift of the review was taken. */
  static get bAnniversaryReward() {
    return this.data._bAnniversaryReward;
  }

  /** The history, as the table has it. */
  static getCurAnniversarReviewData(): ReviewEntry[] {
    return [];
  }
  /** What the player has added to the history. */
  static getPlayerQuestionnaireData(): readonly ReviewEntry[] {
    return this.data._playerQuestionnaireData;
  }
  static getDatas(): ReviewEntry[] {
    return [...this.getCurAnniversarReviewData(), ...this.getPlayerQuestionnaireData()];
  }

  static addCurPage() {
    this.data._curPge += 1;
    this.saveData();
  }
  static setbAnniversaryReward(isTaken: boolean) {
    this.data._bAnniversaryReward = isTaken;
    this.saveData();
  }
}
