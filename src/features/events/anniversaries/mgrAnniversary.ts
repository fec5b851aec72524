import type { ContractIdx, ItemId } from '../../../contracts/rows';
import type { ItemInfo } from '../../../contracts/shared';
import { _G } from '../../../core/_G';
import { Logger } from '../../../core/Logger';
import { registry } from '../../../core/registry';
import { FileRecord } from '../../../core/save/FileRecord';
import { Timer } from '../../../core/Timer';
import { getMidnightTime } from '../../../core/tools/dates';
import { DAY } from '../../../core/tools/seconds';
import { ROLEIDX_NAME_MAP } from '../../../data/constants/collectIds';
import { models } from '../../../data/models/models';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { db } from '../../../data/tables/db';
import { mgrAlert } from '../../../hub/mgrAlert';
import { type ReviewEntry, ReviewManager } from './ReviewManager';
import { SAVED } from './saved';

/** Days after this one give the same presents. */
const LAST_DAY = 3;
/** Statistics event: a reward was taken. Its value is 10 x day + mark. */
const TAKES_REWARD = 42011;

/** The character of the first anniversary, and how many chips unlock her. */
export const ANNIVERSARY_ROLE = ROLEIDX_NAME_MAP.ZSY;
const ANNIVERSARY_CHIP: ItemId = 'zou_son_yi_chip';
export const ANNIVERSARY_CHIPS = 4;

/** A present after this many seconds of play. When it is taken, its `idx` is noted. */
export interface OnlineReward extends ItemInfo {
  readonly time: number;
  readonly idx: number;
}

/**
 * The first anniversary: six presents a day for time spent in the game, and a review of the game's history. Day 1 is
 * the day of the first start; the seconds of play add up over all days.
 */
export class mgrAnniversary extends ReviewManager {
  protected static override readonly key = SAVED.RECORD_ANNIVERSARY;
  /** The favourite whom the player named in the review; 0 is nobody. It is not saved. */
  static playerLikeRoleId: ContractIdx = 0;

  static override onload() {
    Timer.callLoop(1, () => this.countSecond());
  }
  private static get data() {
    return FileRecord.getData(SAVED.RECORD_ANNIVERSARY);
  }
  private static countSecond() {
    FileRecord.setTime(SAVED.RECORD_ANNIVERSARY, { ...this.data, _curDayOnlineTime: this.curDayOnlineTime + 1 });
  }
  static override beginDay() {
    const { _recordTime, _onlineData, _allOnlineData } = this.data;
    // A day is an hour longer or shorter when the clocks change.
    const days = Math.round((getMidnightTime(Timer.time) - getMidnightTime(_recordTime)) / DAY);
    if (days <= 0) return;
    const dayId = _onlineData.dayId + days;
    const records = [..._allOnlineData.filter((day) => day.dayId !== _onlineData.dayId), _onlineData];
    FileRecord.changeData(SAVED.RECORD_ANNIVERSARY, {
      _recordTime: Timer.time,
      _onlineData: records.find((day) => day.dayId === dayId) ?? { dayId, rewardIdxs: [] },
      _allOnlineData: records.filter((day) => day.dayId !== dayId),
    });
  }

  static get curOnlineData() {
    return this.data._onlineData;
  }
  static get curDayOnlineTime() {
    return this.data._curDayOnlineTime;
  }
  static get curQuestionnaireId() {
    return this.data._curQuestionnaireId;
  }

  // The presents for time spent in the game.

  static getOnlineRewards(day?: number): OnlineReward[] {
    const dayId = Math.min(day || 1, LAST_DAY);
    const row = db.get_anniversary_online_db_map()[dayId];
    if (!row) {
      Logger.warn('mgrAnniversary.getOnlineRewards:dayId', dayId);
      return [];
    }
    const { item1, item2, item3, item4, item5, item6 } = row;
    return [item1, item2, item3, item4, item5, item6].map(([itemId, count, time, idx]) => ({
      itemId,
      count,
      time,
      idx,
    }));
  }
  private static recordOf(day: number) {
    const { _onlineData, _allOnlineData } = this.data;
    return _onlineData.dayId === day ? _onlineData : _allOnlineData.find(({ dayId }) => dayId === day);
  }
  static isGetReward(day: number, idx: number) {
    return this.recordOf(day)?.rewardIdxs.includes(idx) ?? false;
  }
  /** The presents of this day that were not taken yet. */
  static getDayRewards(day: number) {
    return this.getOnlineRewards(day).filter(({ idx }) => !this.isGetReward(day, idx));
  }
  static isResidualReward(day: number) {
    return this.getDayRewards(day).length > 0;
  }
  /** @public For a dot on the door to the gifts. */
  static isSignOnlineRewardAll() {
    return Object.values(db.get_anniversary_online_db_map()).every(({ id }) => !this.isResidualReward(id));
  }

  /** Whether the next of today's presents can be taken. */
  static isReward() {
    const [next] = this.getDayRewards(this.curOnlineData.dayId);
    return next !== undefined && this.curDayOnlineTime >= next.time;
  }
  /** How many seconds are left until then. */
  static getItemRewardTime() {
    const [next] = this.getDayRewards(this.curOnlineData.dayId);
    return next ? next.time - this.curDayOnlineTime : 0;
  }

  static setAllDayRewards(day: number, idx: number) {
    GameStatistics.statisCommonEvent(TAKES_REWARD, 10 * day + idx);
    const record = { dayId: day, rewardIdxs: [...(this.recordOf(day)?.rewardIdxs ?? []), idx] };
    if (day === this.curOnlineData.dayId) FileRecord.changeData(SAVED.RECORD_ANNIVERSARY, { _onlineData: record });
    else {
      const others = this.data._allOnlineData.filter(({ dayId }) => dayId !== day);
      FileRecord.changeData(SAVED.RECORD_ANNIVERSARY, { _allOnlineData: [...others, record] });
    }
  }
  /** Gives what is due today, or with `all` everything that is left of a day. The player gets it before it is shown. */
  static receiveRewards(day: number, all = false) {
    if (!all && day !== this.curOnlineData.dayId) return false;
    const rewards = this.getDayRewards(day).filter(({ time }) => all || this.curDayOnlineTime >= time);
    for (const { idx } of rewards) this.setAllDayRewards(day, idx);
    mgrAlert.addAndAlertItems(rewards, null, () => {
      _G.sendMsg('ADD_ZOU_SON_YI_CHIP');
      if (this.getChipCount() >= ANNIVERSARY_CHIPS) mgrAlert.openPanelLoading('PanelConcludeacontract');
    });
    return true;
  }
  static getChipCount() {
    return models.mItem.getItemCount(ANNIVERSARY_CHIP);
  }

  // The review.

  static override getCurAnniversarReviewData(): ReviewEntry[] {
    return Object.values(db.get_anniversary_review_db_map()).map(({ time, desc }) => ({ time, desc }));
  }
  static setPlayerQuestionnaireDataData(answer: { readonly time: string; readonly desc: string }) {
    const { _playerQuestionnaireData, _curQuestionnaireId } = this.data;
    FileRecord.changeData(SAVED.RECORD_ANNIVERSARY, {
      _playerQuestionnaireData: [..._playerQuestionnaireData, answer],
      _curQuestionnaireId: _curQuestionnaireId + 1,
    });
  }
  static setAnniversaryEnd(hasEnded: boolean) {
    FileRecord.changeData(SAVED.RECORD_ANNIVERSARY, { _anniversaryEnd: hasEnded });
  }
  static getLikeRoleId() {
    return this.playerLikeRoleId;
  }
}

registry.mgrAnniversary = mgrAnniversary;
declare module '../../../core/registry' {
  interface Registry {
    mgrAnniversary: typeof mgrAnniversary;
  }
}
