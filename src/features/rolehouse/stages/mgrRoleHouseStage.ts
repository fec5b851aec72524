import { _G } from '../../../core/_G';
import { _mgrBase } from '../../../core/_mgrBase';
import { registry } from '../../../core/registry';
import { FileRecord } from '../../../core/save/FileRecord';
import { isMarked, mark } from '../../../core/save/marks';
import { COMMIT_MODE } from '../../../data/models/COMMIT_MODE';
import { DailyCount } from '../../../data/models/DailyCount';
import { models } from '../../../data/models/models';
import { db } from '../../../data/tables/db';
import { AskedAd } from '../../../services/ads/AskedAd';
import type { RoleHouseChapterRow } from '../../../tables/role-house';
import type { ItemId } from '../../../tables/types';
import type { NodeRecord } from '../scene/NodeRecord';
import { SAVED } from './saved';
import * as titleRanking from './titleRanking';

const energy = DailyCount.saved(
  SAVED.role_house_stage_energy_count,
  () => db.get_role_house_stage_config_db('1').maxEnergy,
);
/** The class stages have their own energy. At the first start, there is more of it. */
const classEnergy = DailyCount.saved(SAVED.role_house_stage_class_energy_count, 3);
const FIRST_CLASS_ENERGY = 5;
export const CLASS_ENERGY_BY_AD = 4;

class Stages extends _mgrBase {
  /** The ads for energy, which several screens offer. */
  static readonly energyAds = {
    add_strength_role_house: new AskedAd('add_strength_role_house', () => this.addEnergy(1)),
    add_three_strength_role_house: new AskedAd('add_three_strength_role_house', () => this.addEnergy(3)),
    add_strength_role_house_class: new AskedAd('add_strength_role_house_class', () =>
      this.addClassEnergy(CLASS_ENERGY_BY_AD),
    ),
  };

  /** How many goals of the current stage are reached. */
  static endStageCount = 0;
  /** A copy of the current stage, while its hints use the same scene. */
  static stagePartNodeSaveData: NodeRecord | null = null;

  static override onload() {
    if (FileRecord.getData(SAVED.role_house_stage_class_energy_count) === undefined) {
      this.classEnergyCount = FIRST_CLASS_ENERGY;
    }
  }
  /** Reports the solved puzzles again, so that they also count for newer goals. */
  static override start() {
    const solved = Object.keys(FileRecord.getData(SAVED.role_house_finished_stage_ids)).length;
    models.mGoal.commit('HOUSE_PUZZLE', solved, null, COMMIT_MODE.keepLarger);
  }
  static override beginDay() {
    titleRanking.tryAddTitleCount();
  }

  static get energyCount(): number {
    return energy.count;
  }
  static set energyCount(count: number) {
    energy.count = count;
  }
  static tryCostEnergy(cost: number): boolean {
    if (this.energyCount < cost) return false;
    this.addEnergy(-cost);
    return true;
  }
  /** Adds energy, even beyond what a new day refills. */
  static addEnergy(amount: number) {
    this.energyCount += amount;
    _G.sendMsg('ROLE_HOUSE_STAGE_ENERGY_COUNT_CHANGE');
  }
  static giveBackEnergy(amount: number) {
    energy.giveBack(amount);
    _G.sendMsg('ROLE_HOUSE_STAGE_ENERGY_COUNT_CHANGE');
  }

  static get classEnergyCount(): number {
    return classEnergy.count;
  }
  static set classEnergyCount(count: number) {
    classEnergy.count = count;
  }
  static tryCostClassEnergy(cost: number): boolean {
    if (this.classEnergyCount < cost) return false;
    this.addClassEnergy(-cost);
    return true;
  }
  static addClassEnergy(amount: number) {
    this.classEnergyCount += amount;
    _G.sendMsg('ROLE_HOUSE_STAGE_ENERGY_COUNT_CHANGE');
  }
  static giveBackClassEnergy(amount: number) {
    classEnergy.giveBack(amount);
    _G.sendMsg('ROLE_HOUSE_STAGE_ENERGY_COUNT_CHANGE');
  }

  /** Some stages must be opened by an ad, or found in another stage. A stage that is not in the table is closed. */
  static isStageUnlocked(id: string): boolean {
    const stage = db.get_role_house_stage_db_map()[id];
    return !!stage && (!stage.bAdv || isMarked(SAVED.role_house_ad_unlock_stage_ids, id));
  }
  static unlockStage(id: string) {
    if (mark(SAVED.role_house_ad_unlock_stage_ids, id)) _G.sendMsg('ROLE_HOUSE_STAGE_UNLOCKED');
  }
  static isStageFinished(id: string): boolean {
    return isMarked(SAVED.role_house_finished_stage_ids, id);
  }
  static finishStage(id: string) {
    if (!mark(SAVED.role_house_finished_stage_ids, id)) return;
    models.mGoal.commit('HOUSE_PUZZLE');
    _G.sendMsg('ROLE_HOUSE_STAGE_FINISHED');
  }
  /** Whether all stages of these chapters are finished. Chapters can use this as the condition for being shown. */
  static isAllStageFinished(chapterIds: readonly string[] | undefined): boolean {
    const chapters = db.get_role_house_chapter_db_map();
    const stages = chapterIds?.flatMap((id) => chapters[id]?.stageIds ?? []);
    return !!stages?.every((id) => this.isStageFinished(id));
  }
  static isGroupFinished(group: RoleHouseChapterRow['gid']): boolean {
    const chapters = Object.values(db.get_role_house_chapter_db_map()).filter(({ gid }) => gid === group);
    return this.isAllStageFinished(chapters.map(({ id }) => id));
  }
  static getChapterIdByStageId(id: string): string | undefined {
    const chapters = Object.values(db.get_role_house_chapter_db_map());
    return chapters.find(({ stageIds }) => stageIds.includes(id))?.id;
  }

  /** How many finished stages count for the next reward. */
  static get rewardProgress(): number {
    return FileRecord.getData(SAVED.role_house_stage_reward_progress);
  }
  /** How many it takes. */
  static get maxRewardProgress(): number {
    return db.get_role_house_stage_config_db('1').maxProgress;
  }
  static get isRewardDue(): boolean {
    return this.rewardProgress >= this.maxRewardProgress;
  }
  static addRewardProgress() {
    if (!this.isRewardDue) this.setRewardProgress(this.rewardProgress + 1);
  }
  static resetRewardProgress() {
    if (this.rewardProgress > 0) this.setRewardProgress(0);
  }
  private static setRewardProgress(progress: number) {
    FileRecord.setData(SAVED.role_house_stage_reward_progress, progress);
    _G.sendMsg('ROLE_HOUSE_STAGE_REWARD_PROGRESS_CHANGE');
  }

  /** The title that is shown on the hub, or an empty text. */
  static getWearTitleId(): ItemId {
    return FileRecord.getData(SAVED.role_house_wear_title_id) ?? '';
  }
  /** Puts on a title; null takes it off. */
  static setWearTitleId(id: ItemId | null) {
    FileRecord.setData(SAVED.role_house_wear_title_id, id);
    _G.sendMsg('ROLE_HOUSE_WEAR_TITLE_CHANGE');
  }

  /** Some detectives must be unlocked by an ad. */
  static isRoleUnlock(id: string): boolean {
    const role = db.get_role_house_stage_role_db_map()[id];
    return !!role && (!role.bAdUnlock || isMarked(SAVED.role_house_ad_unlock_role_ids, id));
  }
  static unlockRole(id: string) {
    mark(SAVED.role_house_ad_unlock_role_ids, id);
  }

  /** Whether the story before the chapters of the detectives was seen. */
  static isCinemaFinished(): boolean {
    return FileRecord.getData(SAVED.ROLE_HOUSE_STAGE2_CINEMA_FINISHED);
  }
  static setCinemaFinished() {
    FileRecord.setData(SAVED.ROLE_HOUSE_STAGE2_CINEMA_FINISHED, true);
  }
}

/** The puzzle stages: their energy, which ones are open and finished, and the titles that they give. */
export const mgrRoleHouseStage = Object.assign(Stages, titleRanking);

registry.mgrRoleHouseStage = mgrRoleHouseStage;
declare module '../../../core/registry' {
  interface Registry {
    mgrRoleHouseStage: typeof mgrRoleHouseStage;
  }
}
