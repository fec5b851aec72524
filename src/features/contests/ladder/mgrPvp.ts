import { typeOf } from '../../../avatar/parts/outfits';
import { ITEM_REASON } from '../../../contracts/ITEM_REASON';
import type { PartId, PvpRow } from '../../../contracts/rows';
import type { ItemInfo, PartMap } from '../../../contracts/shared';
import { _G } from '../../../core/_G';
import { _mgrBase } from '../../../core/_mgrBase';
import { registry } from '../../../core/registry';
import { FileRecord } from '../../../core/save/FileRecord';
import { Timer } from '../../../core/Timer';
import { Mathf } from '../../../core/tools/Mathf';
import { randomOne } from '../../../core/tools/picks';
import { COMMIT_MODE } from '../../../data/models/COMMIT_MODE';
import { DailyCount } from '../../../data/models/DailyCount';
import { models } from '../../../data/models/models';
import { db } from '../../../data/tables/db';
import { mgrAlert } from '../../../hub/mgrAlert';
import { BOARD } from '../../../hub/ranks/boards';
import { mgrRank } from '../../../hub/ranks/mgrRank';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { CURRENCY } from '../../../tables/items';
import { championOutfit, inventOutfit } from './opponentParts';
import { gameRankOf, realRankOf, STARS_PER_RANK } from './ranks';
import { MATCH, SAVED, SERIES_LENGTH } from './saved';

/** How many wins end a series and raise the rank. */
const WINS_PER_RANK = 5;
DailyCount.ofItem(CURRENCY.duelTicket, 2);
const TICKET_AD = 'pvp_count';
/** Opponents have the portraits from 0 to this one. */
const LAST_HEAD = 4;
/** Seconds from a win to the screen that shows its reward. */
const REWARD_DELAY = 2;

export interface Opponent {
  readonly parts: readonly PartId[];
  readonly name: string;
  /** The number of her portrait. */
  readonly headIdx: number;
  /** What she says before the match. */
  readonly declare: string;
}

/**
 * The ladder of dress-up duels. The player dresses for a theme, against an invented opponent. Five wins in a series of
 * at most nine matches raise her rank; nothing lowers it.
 */
export class mgrPvp extends _mgrBase {
  /** The current opponent. She is invented when she is first needed, and never saved. */
  static otherData: Opponent | null = null;
  /** What the player wears in this match. The makeup room sets it. */
  static myParts: PartMap = {};
  /** The time on the game's clock after which the opponent can be changed again. */
  static nextChangeTime = 0;
  /** The parts that only the ladder gives, in the order in which they are won. */
  static allPvpPartAward: PartId[] = [];

  private static lastAward: readonly ItemInfo[] = [];

  static override onload() {
    const awards = Object.values(db.get_pvp_part_award_db_map());
    this.allPvpPartAward = awards
      .toSorted((one, other) => one.order - other.order || Number(one.partId) - Number(other.partId))
      .map(({ partId }) => partId);
    if (!FileRecord.getData(SAVED.KEY_PVP)) this.createRecord();
    if (!this.rankParts.every((partId) => typeOf(partId) !== undefined)) this.record.rankParts = championOutfit();
  }
  private static createRecord() {
    FileRecord.setData(SAVED.KEY_PVP, {
      rankParts: championOutfit(),
      bJoin: false,
      winCount: 0,
      star: 1,
      levelStates: [MATCH.next],
      award: [],
      sucCount: 0,
    });
    mgrRank.commit(this.totalStar, BOARD.duels);
    for (const { goalId } of Object.values(db.get_pvp_part_award_db_map())) models.mGoal.register(goalId);
  }
  static override start() {
    models.mGoal.commit('JIN_JI', 1, null, COMMIT_MODE.keepLarger);
  }
  /** It exists since the first start. */
  private static get record() {
    return FileRecord.getData(SAVED.KEY_PVP)!;
  }
  static saveData() {
    FileRecord.setData(SAVED.KEY_PVP, this.record);
  }

  static get isJoin() {
    return this.record.bJoin;
  }
  static join() {
    this.record.bJoin = true;
    this.saveData();
  }

  // The rank.

  static calcRealDuamwei(stars: number) {
    return realRankOf(stars);
  }
  /** @public For screens that show a rival's rank. */
  static calcGameDuamwei(stars: number) {
    return gameRankOf(stars);
  }
  /** The rank from 0 to 4 that decides on the matches. */
  static get duanwei() {
    return gameRankOf(this.totalStar);
  }
  static get totalStar() {
    return this.record.star;
  }
  /** The parts that the champion of the rank list wears. */
  static get rankParts(): readonly PartId[] {
    return this.record.rankParts;
  }

  // The series.

  static get curLevelStates() {
    return this.record.levelStates;
  }
  static get curLevelIdx() {
    return this.record.levelStates.indexOf(MATCH.next);
  }
  /** The theme of the next match, with the rules for its score. */
  static get curLevelDb(): PvpRow {
    return db.get_pvp_db(this.duanwei, this.curLevelIdx)!;
  }

  /** Invents an outfit for a match of this rank, a new one each time. */
  static randomParts(rank: number, match: number): PartId[] {
    const row = db.get_pvp_db(rank, match);
    return row ? inventOutfit(row) : [];
  }
  static randomPlayer(): Opponent {
    this.otherData = {
      parts: this.randomParts(this.duanwei, this.curLevelIdx),
      name: mgrRank.getRandomName(),
      headIdx: Mathf.random(0, LAST_HEAD),
      declare: randomOne(db.game_cnf.pvp_texts) ?? '',
    };
    return this.otherData;
  }

  /** The makeup room opens for a match. */
  static startPvp() {
    this.saveData();
  }
  /**
   * Books the result of a match, takes its ticket, and gives the reward for a win. Returns whether the player has
   * reached a new rank. A match that was not finished costs nothing.
   */
  static finishPvp(isWon: boolean): boolean {
    const { record } = this;
    models.mItem.subItem(CURRENCY.duelTicket, 1);
    const rankBefore = this.duanwei;
    record.levelStates[this.curLevelIdx] = isWon ? MATCH.won : MATCH.lost;
    record.levelStates.push(MATCH.next);
    const wins = record.levelStates.filter((state) => state === MATCH.won).length;
    if (wins >= WINS_PER_RANK) record.star += STARS_PER_RANK;
    if (wins >= WINS_PER_RANK || record.levelStates.length > SERIES_LENGTH) record.levelStates = [MATCH.next];

    // Goals and honours count ranks from 1.
    const reached = this.duanwei + 1;
    if (isWon) {
      record.sucCount += 1;
      record.winCount += 1;
      models.mGoal.commit('PVP_SUC', 1, reached);
      models.mGoal.commit('PVP_ALWAYS_SUC', record.sucCount, reached, COMMIT_MODE.keepLarger);
      this.getWinAward();
    } else record.sucCount = 0;

    this.randomPlayer();
    this.saveData();
    models.mGoal.commit('JIN_JI', reached, null, COMMIT_MODE.keepLarger);
    mgrRank.commit(this.totalStar, BOARD.duels);
    _G.sendMsg('PVP_STAR_UPDATE');
    return this.duanwei > rankBefore;
  }
  /** Gives the reward at once, whatever happens to the screen. */
  static getWinAward() {
    const award = db.get_pvp_base_award_db(this.duanwei)?.items ?? [];
    this.lastAward = models.mItem.giveAll(award, ITEM_REASON.duel);
  }
  /** Shows the reward of the last win when the cheering is over. */
  static showWinAward() {
    const { lastAward } = this;
    Timer.callLater(REWARD_DELAY, () => mgrAlert.alertItems(lastAward));
  }

  // Tickets.

  static get curFreeTicket() {
    return models.mItem.getItemCount(CURRENCY.duelTicket);
  }
  /**
   * All tickets of the day, including those for ads. Each call draws again whether the ad is offered, so call it only
   * once.
   */
  static get curTicket() {
    return this.curFreeTicket + (mgrAdv.checkActive(TICKET_AD) ? mgrAdv.getLeftCount(TICKET_AD) : 0);
  }

  // The parts that the ladder gives.

  /** How a part is won; null if the player has earned it. */
  static getPartFrom(partId: PartId): string | null {
    const goalId = db.get_pvp_part_award_db(partId)?.goalId ?? '';
    return models.mGoal.isDone(goalId) ? null : (db.get_goal_db(goalId)?.name ?? '');
  }
  static get isAllPartsGetted() {
    return this.allPvpPartAward.every((partId) => models.mItem.isOwned(partId));
  }
  /** Whether the player has earned the part but not taken it. */
  static canReceive(partId: PartId) {
    return !models.mItem.isOwned(partId) && this.getPartFrom(partId) === null;
  }
  static isPvpAwardCanReceive() {
    return this.allPvpPartAward.some((partId) => this.canReceive(partId));
  }
  static openPanelPvpAward() {
    mgrAlert.openPanelLoading('PanelPvpReward');
  }
}

registry.mgrPvp = mgrPvp;
declare module '../../../core/registry' {
  interface Registry {
    mgrPvp: typeof mgrPvp;
  }
}
