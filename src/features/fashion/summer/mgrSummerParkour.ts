/*
 * Keeps the progress of the summer run in one saved record and reads limits, prices and questions
 * from the tables. Getters bring saved stages and levels into a usable range, and the methods that
 * change them start from those getters. A level is saved only once its price has been paid.
 */
import { _mgrBase } from '../../../core/_mgrBase';
import { registry } from '../../../core/registry';
import { FileRecord } from '../../../core/save/FileRecord';
import { db } from '../../../data/tables/db';
import { mgrAlert } from '../../../hub/mgrAlert';
import { CURRENCY } from '../../../tables/items';
import { SAVED } from '../saved';

/** In how many runs the hidden egg can be found. */
const EGGS = 2;

const record = () => FileRecord.getData(SAVED.RECORD_SUMMER_PARKOUR);
const change = (changed: Partial<ReturnType<typeof record>>) =>
  FileRecord.changeData(SAVED.RECORD_SUMMER_PARKOUR, changed);
/**
 * Row keys are strings, hence the conversion. The 1 makes an empty table count as having one
 * level.
 */
const highest = (rows: object) => Math.max(1, ...Object.keys(rows).map(Number));

/** The summer run: how far the player has come, and the levels that she has bought. */
export class mgrSummerParkour extends _mgrBase {
  /** The next stage to pass. */
  static getStageId(): number {
    // With three stages, a saved 0 gives 1 and a saved 5 gives 3.
    return Math.min(Math.max(1, record()._stageId), this.getMaxStageId());
  }
  static getPassedStageId(): number {
    return record()._passedStageId;
  }
  static getMaxStageId(): number {
    return highest(db.get_summer_parkour_stage_db_map());
  }
  static passStage() {
    const stageId = this.getStageId();
    // Passing stage 3 of 3 saves 3 in both fields, so the last stage can be played again.
    change({ _passedStageId: stageId, _stageId: Math.min(stageId + 1, this.getMaxStageId()) });
  }

  static getCharmLevel(): number {
    return Math.max(1, record()._charmLevel);
  }
  static getMaxCharmLevel(): number {
    return highest(db.get_summer_parkour_charm_level_db_map());
  }
  static tryLvUpCharm(): boolean {
    const level = this.getCharmLevel();
    // Checked before paying, so a player at the top level is never charged.
    if (level >= this.getMaxCharmLevel()) {
      mgrAlert.alertText('魅力已达最大等级~');
      return false;
    }
    // The price stands in the row of the current level: going from 1 to 2 costs what row 1 says. A
    // level without a row costs 0.
    const { lvUpCost = 0 } = db.get_summer_parkour_charm_level_db_map()[level] ?? {};
    const isPaid = mgrAlert.pay(CURRENCY.coin, lvUpCost);
    if (isPaid) change({ _charmLevel: level + 1 });
    return isPaid;
  }

  static getEnergyLevel(): number {
    // The walk looks up the charm bonus for butterflies by this level, so it must start at 1 like
    // the table.
    return Math.max(1, record()._energyLevel);
  }
  static getMaxEnergyLevel(): number {
    return highest(db.get_summer_parkour_energy_level_db_map());
  }
  static tryLvUpEnergy(): boolean {
    const level = this.getEnergyLevel();
    if (level >= this.getMaxEnergyLevel()) {
      mgrAlert.alertText('能量已达最大等级~');
      return false;
    }
    const { lvUpCost = 0 } = db.get_summer_parkour_energy_level_db_map()[level] ?? {};
    const isPaid = mgrAlert.pay(CURRENCY.diamond, lvUpCost);
    if (isPaid) change({ _energyLevel: level + 1 });
    return isPaid;
  }

  /** Whether the hidden egg can still be found. */
  static checkColorEgg(): boolean {
    // True at counts 0 and 1, false from 2 on.
    return record()._triggerColorEggCount < EGGS;
  }
  static markColorEggTriggered() {
    change({ _triggerColorEggCount: record()._triggerColorEggCount + 1 });
  }

  static getQuestionIdsByCategory(category: number): number[] {
    const questions = Object.values(db.get_summer_parkour_question_db_map());
    return questions.filter((question) => question.category === category).map(({ id }) => id);
  }
  /** The type of the parts that answer the question well. */
  static getPartTypeByQuestionId(id: number): number | undefined {
    // Only the first right part decides. The result is undefined if the question or item is
    // unknown, and drawQuestions treats all such questions as one type.
    return db.get_item_db(db.get_summer_parkour_question_db(id)?.rightPartIds[0])?.gid;
  }
}

// Importing this module is what fills the registry entry; the declaration below only gives it a
// type.
registry.mgrSummerParkour = mgrSummerParkour;
declare module '../../../core/registry' {
  interface Registry {
    mgrSummerParkour: typeof mgrSummerParkour;
  }
}
