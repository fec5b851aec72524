import { _G } from '../../../core/_G';
import { _mgrBase } from '../../../core/_mgrBase';
import { Logger } from '../../../core/Logger';
import { registry } from '../../../core/registry';
import { FileRecord } from '../../../core/save/FileRecord';
import { DailyCount } from '../../../data/models/DailyCount';
import { db } from '../../../data/tables/db';
import type { AnsweringStageId } from '../../../tables/arcade';
import { SAVED } from '../saved';

/** The only chapter so far. */
export const CHAPTER = '1';
/** Stands for the stage after a chapter's last one. */
export const FINISHED = 'FINISHED';

/** Each day restores this much, up to a limit. */
const energy = DailyCount.saved(SAVED.answering_game_energy_count, (unused) => {
  const { maxEnergy, dailyRecoveryEnegy } = db.get_answering_game_config_db('1');
  return Math.min(maxEnergy, unused + dailyRecoveryEnegy);
});

/** The quiz in which answers are found in a picture: its energy, and how far the player has come. */
export class mgrAnsweringGame extends _mgrBase {
  static override onload() {
    const isFirst = FileRecord.getData(SAVED.answering_game_energy_count) === undefined;
    if (isFirst) energy.count = db.get_answering_game_config_db('1').maxEnergy;
  }

  static getEnergyCount(): number {
    return energy.count;
  }
  /** Adds energy, even beyond the daily limit. */
  static addEnergy(count: number) {
    energy.count += count;
    _G.sendMsg('ANSWERING_GAME_ENERGY_COUNT_CHANGE', { count });
  }
  static giveBackEnergy(count: number) {
    energy.giveBack(count);
    _G.sendMsg('ANSWERING_GAME_ENERGY_COUNT_CHANGE', { count });
  }
  static tryCostEnergy(cost: number): boolean {
    if (this.getEnergyCount() < cost) return false;
    this.addEnergy(-cost);
    return true;
  }

  /** The next stage to solve, or `FINISHED`. */
  static getCurStageId(chapterId: string): AnsweringStageId {
    const current = FileRecord.getData(SAVED.answering_game_current_stage_ids)[chapterId];
    const stages = stagesOf(chapterId);
    const isKnown = current === FINISHED || (!!current && stages.includes(current));
    return isKnown ? current : (stages[0] ?? FINISHED);
  }
  /** Opens the next stage, unless this one was solved before. */
  static finishStage(chapterId: string, stageId: AnsweringStageId) {
    const stages = stagesOf(chapterId);
    const place = stages.indexOf(stageId);
    if (place < 0) Logger.warn(`结束关卡出错，关卡【${stageId}】不在章节【${chapterId}】中！！！`);
    if (place < 0 || stageId !== this.getCurStageId(chapterId)) return;
    this.resetStage(chapterId, stages[place + 1] ?? FINISHED);
    _G.sendMsg('ANSWERING_GAME_STAGE_FINISHED');
  }
  static resetStage(chapterId: string, stageId: AnsweringStageId) {
    FileRecord.changeData(SAVED.answering_game_current_stage_ids, { [chapterId]: stageId });
  }
}

const stagesOf = (chapterId: string) => db.get_answering_game_chapter_db(chapterId)?.stageIds ?? [];

registry.mgrAnsweringGame = mgrAnsweringGame;
declare module '../../../core/registry' {
  interface Registry {
    mgrAnsweringGame: typeof mgrAnsweringGame;
  }
}
