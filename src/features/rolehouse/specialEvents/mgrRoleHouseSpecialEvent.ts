import { _mgrBase } from '../../../core/_mgrBase';
import { Logger } from '../../../core/Logger';
import { registry } from '../../../core/registry';
import { FileRecord } from '../../../core/save/FileRecord';
import { Timer } from '../../../core/Timer';
import { byOrderIn } from '../../../core/tools/lists';
import { randomOne } from '../../../core/tools/picks';
import { DailyCount } from '../../../data/models/DailyCount';
import { models } from '../../../data/models/models';
import { mQuest } from '../../../data/models/mQuest';
import { QUEST_STATE } from '../../../data/models/QUEST_STATE';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { db } from '../../../data/tables/db';
import { PanelDialogCat } from '../../../hub/cat/PanelDialogCat';
import { mgrAlert } from '../../../hub/mgrAlert';
import { QUEST_TYPE } from '../../../tables/progress';
import type { ItemId, QuestId } from '../../../tables/types';
import { SAVED } from '../saved';
import { floorChecks } from './floorChecks';

/** Each finished quest gives one of these items, and the reward costs `FULL_PROGRESS` of them. */
export const PROGRESS = 'role_house_event_progress';
export const FULL_PROGRESS = 2;
export const LEVELS = 3;
/** How often a quest can be offered. */
const MOST_OFFERS = 2;
const LUCKY_CAT_SLOT = 19;
/** Statistics event: a quest is finished. The progress is added. */
const FINISHED_EVENT = 20312;

class SpecialEvents extends _mgrBase {
  /** Whether the story of the current quest was seen since the start of the game. */
  static bShowedCinema = false;
  private static clock: Timer | null = null;
  private static readonly rewards = new DailyCount(
    {
      name: 'mgrRoleHouseSpecialEvent.dailyCount',
      read: () => FileRecord.getData(SAVED.mgrRoleHouseSpecialEvent)?.dailyCount,
      write: (count) => {
        this.state.dailyCount = count;
        this.saveData();
      },
    },
    () => this.config.dailyCount,
  );

  static override onload() {
    if (!FileRecord.getData(SAVED.mgrRoleHouseSpecialEvent)) this.createState();
    this.registerMsg({
      QUEST_STATE_CHANGE: ({ questDb, state }) => {
        const isDone = state === QUEST_STATE.COMMITABLE || state === QUEST_STATE.FINISHED;
        if (questDb.type === QUEST_TYPE.houseEvent && isDone) this.onQuestDone();
      },
    });
    this.clock?.stop();
    this.clock = Timer.callLoop(1, () => this.tryTriggerQuest());
  }
  private static createState() {
    const quests = Object.keys(db.get_role_house_special_event_db_map());
    FileRecord.setData(SAVED.mgrRoleHouseSpecialEvent, {
      curLevel: 1,
      questTriggeredCount: Object.fromEntries(quests.map((id) => [id, 0])),
      nextTime: Timer.time,
      dailyCount: this.rewards.count,
    });
  }
  /** It exists since the first start. */
  private static get state() {
    return FileRecord.getData(SAVED.mgrRoleHouseSpecialEvent)!;
  }
  static saveData() {
    FileRecord.setData(SAVED.mgrRoleHouseSpecialEvent, this.state);
  }
  private static get config() {
    return db.get_role_house_special_event_config_db(1);
  }

  static get curQuestId() {
    return this.state.curQuestId;
  }
  /** Undefined if there is none, or if its story no longer exists. */
  static get curCinemaId() {
    return db.get_role_house_special_event_cinema_db_map()[this.state.curCinemaId ?? '']?.id;
  }
  static get curRewardId() {
    return this.state.curRewardId;
  }
  static get curLevel() {
    return this.state.curLevel;
  }
  static get nextTime() {
    return this.state.nextTime;
  }
  static get dailyCount() {
    return this.state.dailyCount;
  }

  /** How many seconds the player has spent in houses. This only counts until the first quest. */
  static get onlineTime(): number {
    return FileRecord.getData(SAVED.ROLE_HOUSE_ONLINE_TIME);
  }
  /** How many seconds the first quest takes to come. */
  static get needTime(): number {
    return this.config.needTime;
  }
  static addOnlineTime() {
    FileRecord.setTime(SAVED.ROLE_HOUSE_ONLINE_TIME, this.onlineTime + 1);
  }

  private static get isTimeForQuest() {
    const { curQuestId, curLevel, dailyCount, nextTime } = this.state;
    return (
      db.cop.b_open_role_house_special_event === 1 &&
      dailyCount > 0 &&
      nextTime <= Timer.time &&
      curLevel <= LEVELS &&
      this.onlineTime >= this.needTime &&
      !(curQuestId && models.mQuest.isUpdatable(curQuestId)) &&
      models.mItem.getItemCount(PROGRESS) < FULL_PROGRESS
    );
  }
  /** Offers the next quest if it is time: each one twice, then those of the next level. */
  static tryTriggerQuest() {
    while (this.isTimeForQuest) {
      const { curLevel, questTriggeredCount } = this.state;
      const quests = mQuest.getAllQuest(QUEST_TYPE.houseEvent, curLevel);
      if (quests.length === 0) {
        Logger.warn('mgrRoleHouseSpecialEvent.tryTriggerQuest 没有可用娃娃屋特殊任务 level = ', curLevel);
        return;
      }
      // A quest without a count was added after the player's first start, and is never offered.
      const next = quests
        .sort(byOrderIn(db.get_quest_db_map()))
        .find((id) => (questTriggeredCount[id] ?? MOST_OFFERS) < MOST_OFFERS);
      if (next) {
        this.offer(next);
        return;
      }
      Logger.log(`娃娃屋第${curLevel}层事件全部触发完成，开始下一层事件！！！`);
      this.state.curLevel += 1;
      this.saveData();
      if (this.state.curLevel > LEVELS) Logger.log('娃娃屋事件全部触发完成！！！');
    }
  }
  private static offer(id: QuestId) {
    const { questTriggeredCount } = this.state;
    this.state.curQuestId = id;
    this.state.curRewardId = db.get_role_house_special_event_db(id)?.rewardId;
    questTriggeredCount[id] = (questTriggeredCount[id] ?? 0) + 1;
    this.randomCinema();
    Logger.log('触发娃娃屋特殊事件 questId = ', id);
    models.mQuest.accept(id);
  }
  /** Draws the story of the current quest. */
  static randomCinema() {
    const { cinemaIds } = db.get_role_house_special_event_db_map()[this.state.curQuestId ?? ''] ?? {};
    this.state.curCinemaId = randomOne(cinemaIds) ?? undefined;
    this.bShowedCinema = false;
    this.saveData();
  }

  private static onQuestDone() {
    models.mItem.addItem(PROGRESS, 1);
    this.state.nextTime = Timer.time + this.config.nextCd;
    this.saveData();
    const progress = models.mItem.getItemCount(PROGRESS);
    const { curRewardId } = this.state;
    if (progress === 1) mgrAlert.openPanelLoading('PanelRoleHouseSpecialEventResult');
    else if (curRewardId) mgrAlert.openPanelLoading('PanelRoleHouseItemGet', { itemId: curRewardId });
    if (progress <= FULL_PROGRESS) GameStatistics.statisCommonEvent(FINISHED_EVENT + progress);
    PanelDialogCat.tryOpenPanel(LUCKY_CAT_SLOT);
    this.tryTriggerQuest();
  }

  /** Exchanges the full progress for the reward. */
  static tryGetReward(): boolean {
    const { curRewardId } = this.state;
    if (!curRewardId || !models.mItem.subItem(PROGRESS, FULL_PROGRESS)) {
      Logger.warn('娃娃屋奖励进度未满？？？');
      return false;
    }
    this.rewards.count -= 1;
    models.mItem.addItem(curRewardId, 1);
    this.tryTriggerQuest();
    return true;
  }
  static isAllRewardsOwned(): boolean {
    const rewards: ItemId[] = Object.keys(db.get_role_house_special_event_reward_db_map());
    return rewards.every((id) => models.mItem.isOwned(id));
  }
}

/** Sometimes a house asks for help: for two such quests, the player gets a reward. */
export const mgrRoleHouseSpecialEvent = Object.assign(SpecialEvents, floorChecks);

registry.mgrRoleHouseSpecialEvent = mgrRoleHouseSpecialEvent;
declare module '../../../core/registry' {
  interface Registry {
    mgrRoleHouseSpecialEvent: typeof mgrRoleHouseSpecialEvent;
  }
}
