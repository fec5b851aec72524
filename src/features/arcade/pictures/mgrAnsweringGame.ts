import { _G } from '../../../core/_G';
import { _mgrBase } from '../../../core/_mgrBase';
import { Logger } from '../../../core/Logger';
import { registry } from '../../../core/registry';
import { FileRecord } from '../../../core/save/FileRecord';
import { models } from '../../../data/models/models';
import { db } from '../../../data/tables/db';
import type { AnsweringStageId } from '../../../tables/arcade';
import { SAVED } from '../saved';

/** The only chapter so far. */
export const CHAPTER = '1';
/** Stands for the stage after a chapter's last one. */
export const FINISHED = 'FINISHED';

/** The quiz in which answers are found in a picture: its energy, and how far the player has come. */
export class mgrAnsweringGame extends _mgrBase {
  static override onload() {
    const { maxEnergy, dailyRecoveryEnegy } = db.get_answering_game_config_db('1')!;
    const stored = FileRecord.getData(SAVED.answering_game_energy_count);
    if (stored === undefined) this.setEnergy(maxEnergy);
    else if (models.mSwitch.dailyActive && stored < maxEnergy) {
      this.setEnergy(Math.min(maxEnergy, stored + dailyRecoveryEnegy));
    }
  }

  static getEnergyCount(): number {
    return FileRecord.getData(SAVED.answering_game_energy_count) ?? 0;
  }
  private static setEnergy(count: number) {
    FileRecord.setData(SAVED.answering_game_energy_count, count);
  }
  /** Adds energy, also beyond what a day fills up. */
  static addEnergy(count: number) {
    this.setEnergy(this.getEnergyCount() + count);
    _G.sendMsg('ANSWERING_GAME_ENERGY_COUNT_CHANGE', { count });
  }
  static tryCostEnergy(cost: number): boolean {
    if (this.getEnergyCount() < cost) return false;
    this.addEnergy(-cost);
    return true;
  }

  /** The stage that is to be solved next, or `FINISHED`. */
  static getCurStageId(chapterId: string): AnsweringStageId {
    const current = FileRecord.getData(SAVED.answering_game_current_stage_ids)[chapterId];
    const stages = stagesOf(chapterId);
    const isKnown = current === FINISHED || (!!current && stages.includes(current));
    return isKnown ? current : (stages[0] ?? FINISHED);
  }
  /** Opens the next stage, unless this one had been solved before. */
  static finishStage(chapterId: string, stageId: AnsweringStageId) {
    const stages = stagesOf(chapterId);
    const place = stages.indexOf(stageId);
    if (place < 0) Logger.warn(`结束关卡出错，关卡【${stageId}】不在章节【${chapterId}】中！！！`);
    if (place < 0 || stageId !== this.getCurStageId(chapterId)) return;
    this.resetStage(chapterId, stages[place + 1] ?? FINISHED);
    _G.sendMsg('ANSWERING_GAME_STAGE_FINISHED');
  }
  static resetStage(chapterId: string, stageId: AnsweringStageId) {
    const current = FileRecord.getData(SAVED.answering_game_current_stage_ids);
    FileRecord.setData(SAVED.answering_game_current_stage_ids, { ...current, [chapterId]: stageId });
  }
}

const stagesOf = (chapterId: string) => db.get_answering_game_chapter_db(chapterId)?.stageIds ?? [];

registry.mgrAnsweringGame = mgrAnsweringGame;
declare module '../../../core/registry' {
  interface Registry {
    mgrAnsweringGame: typeof mgrAnsweringGame;
  }
}
