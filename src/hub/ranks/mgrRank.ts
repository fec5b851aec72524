import { _G } from '../../core/_G';
import { _mgrBase } from '../../core/_mgrBase';
import { registry } from '../../core/registry';
import { FileRecord } from '../../core/save/FileRecord';
import { Mathf } from '../../core/tools/Mathf';
import { randomOne } from '../../core/tools/picks';
import { generateUUID } from '../../core/tools/texts';
import { db } from '../../data/tables/db';
import { BOARD, BOARDS, type Board, calcRank, getMaxScore, makeBoard } from './boards';
import { FILE_RANK, type RankRow, SAVED } from './saved';

/** The pictures "res/icon_head/1.png" and so on. The player has the first one. */
const HEADS = 18;
const PODIUM = 3;
/** How often to draw another name. A table with a single name has no other. */
const NAME_TRIES = 20;

/**
 * The leaderboards. There is no server behind them: a board is invented around the player's own best score when it is
 * first opened, and stays the same until the player gets a new score.
 */
export class mgrRank extends _mgrBase {
  /** The rows by board. A board is empty until it is first opened. */
  static rankDatas: RankRow[][] = [];

  static override onload() {
    if (!this.playerName) FileRecord.setData(SAVED.player_name, this.getRandomName());
    if (!this.uid) FileRecord.setData(SAVED.KEY_UID, generateUUID());
    const stored = FileRecord.getDataFromFile(FILE_RANK);
    this.rankDatas = BOARDS.map((board) => stored[board] ?? []);
    // The record may come from another device, with a better score than the boards here show.
    for (const board of BOARDS) if (this.ownRow(board)?.score !== this.shownScore(board)) this.rankDatas[board] = [];
  }

  static get playerName() {
    return FileRecord.getData(SAVED.player_name);
  }
  static get uid() {
    return FileRecord.getData(SAVED.KEY_UID);
  }
  /** The three on the podium by board. They stay when the board changes, until the player joins them. */
  static get headRankData() {
    return FileRecord.getData(SAVED.KEY_RANK_HEAD);
  }

  /** The player's own row. A board that has never been opened has none. */
  static ownRow(board: Board) {
    return this.rankDatas[board]?.find(({ selfFlag }) => selfFlag);
  }
  /** A player without a score is shown with one point. */
  private static shownScore(board: Board) {
    return Math.min(this.getPlayerScore(board) || 1, getMaxScore(board));
  }
  /** The best score so far, or 0. */
  static getPlayerScore(board: Board): number {
    return FileRecord.getData(SAVED.KEY_PLAYER_SCORE)[board] ?? 0;
  }

  /** Reports a score. The board keeps the best one, and is invented again for it. */
  static commit(score: number, board: Board = BOARD.duels) {
    const counted = Math.max(1, score);
    if (this.getPlayerScore(board) > counted) return;
    const scores = BOARDS.map((each) => (each === board ? counted : this.getPlayerScore(each) || null));
    FileRecord.setData(SAVED.KEY_PLAYER_SCORE, scores);
    if (!this.rankDatas[board]?.length) return;
    this.rankDatas[board] = [];
    this.saveRankData();
  }

  /** Invents a board, and tells the screens. */
  static requestRankData(board: Board = BOARD.duels) {
    const score = this.shownScore(board);
    const rank = calcRank(board, score);
    const own = { name: this.playerName, score, rank, uid: this.uid, headUrl: '1', selfFlag: true };
    const rows = makeBoard(board, own, (...place) => this.inventRow(...place));
    this.rankDatas[board] = rows;
    if (rank === 1) this.setPodium(board, rows.slice(0, PODIUM));
    else if (this.headRankData[board]?.length !== PODIUM) this.setPodium(board, this.inventChampions(board));
    _G.sendMsg('RECEIVE_RANK_DATA');
    _G.sendMsg('RECEIVE_SELF_RANK_DATA');
    this.saveRankData();
  }
  private static inventRow(score: number, rank: number): RankRow {
    return { name: this.getRandomName(), score, rank, uid: '', headUrl: this.getRandomHead() };
  }
  /** No two champions look the same. */
  private static inventChampions(board: Board) {
    const champions: RankRow[] = [];
    while (champions.length < PODIUM) {
      const next = this.inventRow(getMaxScore(board), 1);
      if (!champions.some(({ headUrl }) => headUrl === next.headUrl)) champions.push(next);
    }
    return champions;
  }
  private static setPodium(board: Board, champions: RankRow[]) {
    const podiums = BOARDS.map((each) => (each === board ? champions : (this.headRankData[each] ?? null)));
    FileRecord.setData(SAVED.KEY_RANK_HEAD, podiums);
  }
  /** Saves the boards, with what has been invented for their players since. */
  static saveRankData() {
    FileRecord.setDataToFile(FILE_RANK, this.rankDatas);
  }

  /** A name for an invented player. It is never the player's own. */
  static getRandomName(): string {
    const names = db.get_name_db_arr();
    const draw = () => `${randomOne(names)?.name}${randomOne(names)?.name1}`;
    let name = draw();
    for (let tries = 1; name === this.playerName && tries < NAME_TRIES; tries++) name = draw();
    return name;
  }
  /** The number of a head picture. */
  static getRandomHead(): string {
    return `${Mathf.random(HEADS)}`;
  }
}

registry.mgrRank = mgrRank;
declare module '../../core/registry' {
  interface Registry {
    mgrRank: typeof mgrRank;
  }
}
