import type { Done } from '../../../contracts/shared';
import { _G } from '../../../core/_G';
import { _mgrBase } from '../../../core/_mgrBase';
import { registry } from '../../../core/registry';
import { FileRecord } from '../../../core/save/FileRecord';
import { STAFFID_NAME_MAP } from '../../../data/constants/collectIds';
import { models } from '../../../data/models/models';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { db } from '../../../data/tables/db';
import { whenHome } from '../../../hub/game/afterGame';
import { mgrAlert } from '../../../hub/mgrAlert';
import { SAVED } from '../saved';
import * as stageRanking from './stageRanking';

/** How many won runs of the second phase one chip costs. */
const CHIP_PRICE = 4;
/** Statistics event: an ad has unlocked a suit. */
const SUIT_UNLOCKED = 42028;

const record = () => FileRecord.getData(SAVED.SKATING_RECODE);
const change = (changed: Partial<ReturnType<typeof record>>) => FileRecord.changeData(SAVED.SKATING_RECODE, changed);

class Skating extends _mgrBase {
  static override onload() {
    stageRanking.tryInitRank();
    // The energy may be enough now, if the online parameters want less than before.
    if (!models.mItem.isOwned(STAFFID_NAME_MAP.JHWS)) this.addFanFanEnergy(0);
    whenHome(offerFans);
  }
  static override beginDay() {
    stageRanking.refreshAllRankData();
  }

  /** Notes the time of a won run. */
  static setStageData(stageId: number, time: number) {
    const best = stageRanking.getStageData(stageId);
    if (best !== null && best <= time) return;
    const others = record()._stageDatas.filter((each) => each.stageId !== stageId);
    change({ _stageDatas: [...others, { stageId, time }] });
    stageRanking.refreshRankData(stageId);
    _G.sendMsg('SKATING_STAGE_TIME');
  }

  static isUnlockSuit(suitId: number): boolean {
    return record()._unlockSuitIds.includes(suitId);
  }
  static unLockSuit(suitId: number) {
    if (this.isUnlockSuit(suitId)) return;
    GameStatistics.statisCommonEvent(SUIT_UNLOCKED, suitId);
    change({ _unlockSuitIds: [...record()._unlockSuitIds, suitId] });
  }

  /** Whether the reward of the stage was taken. */
  static isGetStageReward(stageId: number): boolean {
    return record()._stageRewardDatas.includes(stageId);
  }
  static setStageRewardDatas(stageId: number) {
    if (!this.isGetStageReward(stageId)) change({ _stageRewardDatas: [...record()._stageRewardDatas, stageId] });
  }

  /** Counts a won run of the second phase, if the online parameters want it. */
  static addPassStage2ndCount() {
    if (db.cop.show_over_role_extra_button_switch !== 1) return;
    change({ _passStage2ndCount: this.getPassStage2ndCount() + 1 });
  }
  static getPassStage2ndCount(): number {
    return record()._passStage2ndCount;
  }
  /** Pays for a reward with won runs, or tells the player that she has too few. */
  static tryGetRewardByPassStage2ndCount(reward: Done) {
    const left = this.getPassStage2ndCount() - CHIP_PRICE;
    if (left < 0) return mgrAlert.alertText('通关次数不足，暂时无法获得奖励');
    change({ _passStage2ndCount: left });
    reward();
  }

  /** The energy from the third phase. When it is full, the player gets a staff. */
  static getFanFanEnergy(): number {
    return record()._fanFanEnergy;
  }
  static get neededEnergy(): number {
    return db.cop.fan_fan_need_energy_num || db.get_skating_config_db(1).fanFanNeedEnergy;
  }
  /**
   * The fans that the player can turn into energy as long as she needs the staff. If she was not asked about them after
   * the run, the hub asks her. If she skates again first, the next run adds its own.
   */
  static get fansDue(): number {
    return models.mItem.isOwned(STAFFID_NAME_MAP.JHWS) ? 0 : record()._fansDue;
  }
  static set fansDue(fans: number) {
    change({ _fansDue: fans });
    whenHome(offerFans);
  }
  static addFanFanEnergy(amount: number) {
    const needed = this.neededEnergy;
    const energy = Math.min(needed, this.getFanFanEnergy() + amount);
    change({ _fanFanEnergy: energy });
    if (energy >= needed) models.mItem.addItem(STAFFID_NAME_MAP.JHWS, 1);
  }
}

function offerFans() {
  const fanNum = Skating.fansDue;
  if (fanNum > 0) mgrAlert.openUnasked('PanelSkating3rdPhaseReward', { fanNum });
}

/** Skating: best times and rankings, suits, and the rewards of the three phases. */
export const mgrSkating = Object.assign(Skating, stageRanking);

registry.mgrSkating = mgrSkating;
declare module '../../../core/registry' {
  interface Registry {
    mgrSkating: typeof mgrSkating;
  }
}
