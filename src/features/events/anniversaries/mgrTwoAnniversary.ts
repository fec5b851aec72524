import type { ItemId } from '../../../contracts/rows';
import type { ItemInfo } from '../../../contracts/shared';
import { Logger } from '../../../core/Logger';
import { registry } from '../../../core/registry';
import { FileRecord } from '../../../core/save/FileRecord';
import { Timer } from '../../../core/Timer';
import { ROLEIDX_NAME_MAP } from '../../../data/constants/collectIds';
import { models } from '../../../data/models/models';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { db } from '../../../data/tables/db';
import { whenHome } from '../../../hub/game/afterGame';
import { showRewards } from '../../../hub/main/waitingRewards';
import { mgrAlert } from '../../../hub/mgrAlert';
import { type ReviewEntry, ReviewManager } from './ReviewManager';
import { SAVED } from './saved';

export type SignDay = 1 | 2 | 3;
const NEXT_DAY = { 1: 2, 2: 3, 3: 3 } satisfies Record<SignDay, SignDay>;

/** Statistics events: a quest is done, and the character is unlocked by her chips. */
const QUEST_DONE = 90007;
const ROLE_WON = 90008;

/** The character of the second anniversary, and how many chips unlock her. */
export const TWO_ANNIVERSARY_ROLE = ROLEIDX_NAME_MAP.TMKC;
const TWO_ANNIVERSARY_CHIP: ItemId = 'tm_kc_chip';
export const TWO_ANNIVERSARY_CHIPS = 6;

/** The states of a quest. */
export const QUEST_STATE = { open: 0, done: 1, rewarded: 2 } as const;

/**
 * The second anniversary: two quests on each of three days, which the results of six games complete, and a review. The
 * next day starts when the player next plays on a later date, however many days have passed.
 */
export class mgrTwoAnniversary extends ReviewManager {
  protected static override readonly key = SAVED.RECORD_ANNIVERSARY_2;

  static override beginDay() {
    const { _onloadInGameTime, _signDay } = this.data;
    FileRecord.changeData(SAVED.RECORD_ANNIVERSARY_2, {
      _signDay: _onloadInGameTime > 0 ? NEXT_DAY[_signDay] : _signDay,
      _onloadInGameTime: Timer.time,
    });
  }
  private static get data() {
    return FileRecord.getData(SAVED.RECORD_ANNIVERSARY_2);
  }

  static get signDay() {
    return this.data._signDay;
  }
  /** The finished quests and the rewarded ones, by day. */
  static get signDatas() {
    return this.data._signDatas;
  }
  static set signDatas(_signDatas) {
    FileRecord.changeData(SAVED.RECORD_ANNIVERSARY_2, { _signDatas });
  }
  /** The first day with a reward that was not taken. */
  static get dueDay(): SignDay | undefined {
    const quests = Object.values(db.get_two_anniversary_online_db_map());
    return quests.find(({ day, id }) => this.isSignDayReward(day, id) === QUEST_STATE.done)?.day;
  }
  /** Whether there is a finished quest whose reward was not taken. */
  static get canGetAward() {
    return this.dueDay !== undefined;
  }
  static get doneCount() {
    return Object.values(this.signDatas).reduce((sum, { endQuestIds }) => sum + endQuestIds.length, 0);
  }
  /** The day that the quests show when they open. */
  static get dayToShow(): SignDay {
    return this.dueDay ?? this.signDay;
  }
  /** The gift of the review; empty until it is taken. */
  static get rewardItemInfo() {
    return this.data._rewardItemInfo;
  }
  static setrewardItemInfo(gift: ItemInfo) {
    FileRecord.changeData(SAVED.RECORD_ANNIVERSARY_2, { _rewardItemInfo: gift });
  }
  static getChipCount() {
    return models.mItem.getItemCount(TWO_ANNIVERSARY_CHIP);
  }

  /** Finishes a quest when its game ends. Returns true only the first time. The hub then shows the reward. */
  static tryEndQuest(day: SignDay, questId: number) {
    const { signDay, signDatas } = this;
    if (day > signDay) {
      Logger.log('未到任务开启时间,完成失败');
      return false;
    }
    const { endQuestIds, rewardEndIds } = signDatas[day] ?? { endQuestIds: [], rewardEndIds: [] };
    if (endQuestIds.includes(questId)) {
      Logger.log('任务已经完成,完成失败');
      return false;
    }
    const row = db.get_two_anniversary_online_db_map()[questId];
    if (!row) {
      Logger.error(`任务id【${questId}】在任务配置表中不存在`);
      return false;
    }
    if (row.day !== day) {
      Logger.error('任务配置开启时间与传入时间不匹配', day, questId, row.day);
      return false;
    }
    GameStatistics.statisCommonEvent(QUEST_DONE, questId);
    this.signDatas = { ...signDatas, [day]: { endQuestIds: [...endQuestIds, questId], rewardEndIds } };
    whenHome(() => showRewards(['PanelAnniversarySign1']));
    return true;
  }

  /** Gives the rewards of all finished quests of this day. */
  static tryRewardSignQuest(day: SignDay) {
    const record = this.signDatas[day];
    if (!record) {
      Logger.log('当前没有奖励可以领取');
      return false;
    }
    const due = record.endQuestIds.filter((id) => !record.rewardEndIds.includes(id));
    if (due.length === 0) return false;
    this.signDatas = { ...this.signDatas, [day]: { ...record, rewardEndIds: [...record.rewardEndIds, ...due] } };
    const rows = db.get_two_anniversary_online_db_map();
    const items = due.flatMap((id): ItemInfo[] => {
      const row = rows[id];
      return row ? [{ itemId: row.rewardItemId, count: row.rewardCount }] : [];
    });
    mgrAlert.addAndAlertItems(items);
    if (this.getChipCount() >= TWO_ANNIVERSARY_CHIPS) GameStatistics.statisCommonEvent(ROLE_WON);
    return true;
  }

  static isSignDayReward(day: SignDay, questId: number) {
    const record = this.signDatas[day];
    if (record?.rewardEndIds.includes(questId)) return QUEST_STATE.rewarded;
    return record?.endQuestIds.includes(questId) ? QUEST_STATE.done : QUEST_STATE.open;
  }

  static override getCurAnniversarReviewData(): ReviewEntry[] {
    return Object.values(db.get_two_anniversary_review_db_map()).map(({ time, desc }) => ({ time, desc }));
  }
}

registry.mgrTwoAnniversary = mgrTwoAnniversary;
declare module '../../../core/registry' {
  interface Registry {
    mgrTwoAnniversary: typeof mgrTwoAnniversary;
  }
}
