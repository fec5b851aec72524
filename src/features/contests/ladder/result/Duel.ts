import { mgrPart } from '../../../../avatar/parts/mgrPart';
import { FileRecord } from '../../../../core/save/FileRecord';
import { models } from '../../../../data/models/models';
import { GameStatistics } from '../../../../data/statistics/GameStatistics';
import { CURRENCY } from '../../../../tables/items';
import { mgrPvp } from '../mgrPvp';
import { SAVED } from '../saved';
import { addScore, scoreOfLook } from './duelScore';

/** Statistics: the match was won or lost; the first wins. */
const EVENT = { result: 6007, won: 1, lost: 2, firstWin: 6011, countedWins: 3 };

/**
 * A match after the player has handed in her look. As soon as she is not behind, the win counts, whatever happens to
 * the next screens. If she is behind at first, she may get help on the duel's screen.
 */
export class Duel {
  /** The theme and the opponent are kept here, because the result moves the ladder on to the next ones. */
  readonly match = mgrPvp.curLevelDb;
  readonly rival = mgrPvp.otherData;
  readonly rivalScore = Math.trunc(this.match.score);
  /** The player's crystals before the match. Those of a win would reveal it. */
  readonly crystals = models.mItem.getItemCount(CURRENCY.crystal);
  private points = scoreOfLook(mgrPvp.myParts, mgrPart.partScoreResult?.partsScore ?? {});
  private isBooked = false;

  constructor() {
    if (this.isWon) this.book();
  }

  get score() {
    return this.points;
  }
  addPoints(points: number) {
    this.points = addScore(this.points, points);
    if (this.isWon) this.book();
  }
  /** With equal points the player wins. */
  get isWon() {
    return this.rivalScore <= this.points;
  }

  /** Records the result, once. */
  book() {
    if (this.isBooked) return;
    this.isBooked = true;
    const { isWon } = this;
    mgrPvp.finishPvp(isWon);
    GameStatistics.statisCommonEvent(EVENT.result, isWon ? EVENT.won : EVENT.lost);
    if (!isWon) return;
    const wins = FileRecord.getData(SAVED.key_pvp_win_count) + 1;
    FileRecord.setData(SAVED.key_pvp_win_count, wins);
    if (wins <= EVENT.countedWins) GameStatistics.statisCommonEvent(EVENT.firstWin + wins - 1);
  }
}
