import type { LevelRow } from '../../contracts/rows';
import { _mgrBase } from '../../core/_mgrBase';
import { registry } from '../../core/registry';
import { FileRecord } from '../../core/save/FileRecord';
import type { Saved } from '../../core/save/keys';
import { Mathf } from '../../core/tools/Mathf';
import { COMMIT_MODE } from '../../data/models/COMMIT_MODE';
import { models } from '../../data/models/models';
import { GameStatistics } from '../../data/statistics/GameStatistics';
import { db } from '../../data/tables/db';
import { SAVED } from '../saved';

type Progress = NonNullable<Saved<typeof SAVED.KEY_LAST_LEVEL>>;

/** Every player who has served a client gets this dress. */
const FIRST_DRESS = '12015';
const THIRD_LEVEL = 2;
/** Statistics event: the third level is passed for the first time. */
const THIRD_CUSTOMER_SERVED = 9999;

/**
 * The clients' levels. A level is identified by its index in the table, in which the groups follow each other. Only
 * group 0 is played.
 */
export class mgrLevel extends _mgrBase {
  /** The current level, or the last one that was played. */
  static curLevelIdx: number | null = null;

  static override onload() {
    const progress = this.getData();
    this.saveData(this.fitToTable(progress ?? {}));
    if (progress) return;
    for (const { unlockGoalId } of db.get_level_db_arr()) if (unlockGoalId) models.mGoal.register(unlockGoalId);
  }
  /** Reports the served clients again, so that they also count for newer goals. */
  static override start() {
    const served = this.getLastLevel() - this.getMinLevelIndex() + Number(this.isEndStage());
    if (served > 0) models.mGoal.commit('LEVEL_FINISH', served, 0, COMMIT_MODE.keepLarger);
  }
  /**
   * Gives the garments of all clients whom the player has served. When new garments are designed, the clients exchange
   * their presents, and nobody else gives or sells what an earlier client gives now.
   */
  static giveMissedPresents() {
    const served = db.get_level_db_arr().slice(0, this.getLastLevel());
    if (served.length === 0) return;
    const presents = served.flatMap(({ itemId }) => itemId ?? []);
    for (const id of [FIRST_DRESS, ...presents]) if (models.mItem.isMissing(id)) models.mItem.addItem(id, 1);
  }
  /**
   * A group without progress starts at its first level. An update may have moved, shortened or lengthened a group: new
   * levels come before the last one, so a player who had passed them all continues with the first new one.
   */
  private static fitToTable(progress: Progress): Progress {
    for (const group of new Set(db.get_level_db_arr().map(({ gid }) => gid))) {
      const first = this.getMinLevelIndex(group);
      const last = this.getMaxLevelIndex(group);
      const entry = progress[group] ?? { index: first, bPass: false };
      const { index, bPass } = entry;
      progress[group] = { ...entry, index: Mathf.clamp(index, first, last), bPass: bPass && index >= last };
    }
    return progress;
  }

  static getData() {
    return FileRecord.getData(SAVED.KEY_LAST_LEVEL);
  }
  static saveData(progress: Progress) {
    FileRecord.setData(SAVED.KEY_LAST_LEVEL, progress);
  }
  /** The next level to play, and whether all are passed. */
  static getLastLevelData(group: number) {
    return this.getData()?.[group];
  }
  /** The next level to play. */
  static getLastLevel(group = 0) {
    return this.getLastLevelData(group)?.index ?? 0;
  }
  static setLastLevel(group: number, index: number) {
    const progress = this.getData();
    const entry = progress?.[group];
    if (!entry) return;
    entry.index = index;
    this.saveData(progress);
  }
  /** @public For screens that end a chapter. */
  static isEndStage(group = 0) {
    return this.getLastLevelData(group)?.bPass ?? false;
  }

  /** The index of a group's first level; -1 if the group has no levels. */
  static getMinLevelIndex(group = 0) {
    return db.get_level_db_arr().findIndex(({ gid }) => gid === group);
  }
  static getMaxLevelIndex(group = 0) {
    return db.get_level_db_arr().findLastIndex(({ gid }) => gid === group);
  }
  static isUnlock(index: number) {
    return models.mSwitch.check(db.get_level_db(index)?.switchId);
  }
  /** @public For lists of chapters. */
  static isGroupUnlock(group = 0) {
    return this.isUnlock(this.getMinLevelIndex(group));
  }

  /** The row of the current level. Only valid after a level was started. */
  static get curLevelDb(): Readonly<LevelRow> {
    return db.get_level_db(this.curLevelIdx)!;
  }
  static startLevel(index: number) {
    this.curLevelIdx = index;
  }
  static endLevel(won: boolean) {
    const { curLevelIdx } = this;
    if (curLevelIdx === null) return;
    const { curLevelDb } = this;
    if (curLevelDb.statistics) GameStatistics.statisCommonEvent(curLevelDb.statistics);
    if (won) this.advance(curLevelIdx, curLevelDb.gid);
  }
  /** Moves the progress on after a win. Winning an older level again changes nothing. */
  private static advance(index: number, group: number) {
    models.mGoal.commit('LEVEL_FINISH', index - this.getMinLevelIndex(group) + 1, group, COMMIT_MODE.keepLarger);
    if (index === THIRD_LEVEL) GameStatistics.statisCommonEventOnce(THIRD_CUSTOMER_SERVED);
    const progress = this.getData();
    const entry = progress?.[group];
    if (!entry || index < entry.index) return;
    if (index < this.getMaxLevelIndex(group)) entry.index = index + 1;
    else entry.bPass = true;
    this.saveData(progress);
  }
}

registry.mgrLevel = mgrLevel;
declare module '../../core/registry' {
  interface Registry {
    mgrLevel: typeof mgrLevel;
  }
}
