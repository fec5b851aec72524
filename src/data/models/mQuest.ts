import { ITEM_REASON } from '../../contracts/ITEM_REASON';
import type { QuestId, QuestRow } from '../../contracts/rows';
import { Logger } from '../../core/Logger';
import { FileRecord } from '../../core/save/FileRecord';
import type { Saved } from '../../core/save/keys';
import { QUEST_TYPE } from '../../tables/progress';
import { SAVED } from '../saved';
import { GameStatistics } from '../statistics/GameStatistics';
import { db } from '../tables/db';
import { _mBase } from './_mBase';
import { COMMIT_MODE } from './COMMIT_MODE';
import { GOAL_TYPE } from './GOAL_TYPE';
import { models } from './models';
import { sort_quest_db_by_order } from './orders';
import { QUEST_STATE, type QuestState } from './QUEST_STATE';

type Row = Readonly<QuestRow>;
type Entry = Saved<typeof SAVED.quest_data>[QuestId];

/** The value of a quest's statistics event. */
const STEP = { done: 0, collected: 1 } as const;
/** Quests of these types are accepted as soon as they are in the table. */
const ALWAYS: readonly number[] = [QUEST_TYPE.main, QUEST_TYPE.pvpHonour, QUEST_TYPE.newFriend, QUEST_TYPE.garment];
/** Quests of these types are accepted again each day. */
const EACH_DAY = [QUEST_TYPE.daily1, QUEST_TYPE.daily2, QUEST_TYPE.daily4];
/** The position of a quest in a list, by its state. */
const PLACES = {
  [QUEST_STATE.COMMITABLE]: 0,
  [QUEST_STATE.UPDATABLE]: 1,
  [QUEST_STATE.NONE]: 2,
  [QUEST_STATE.FAIL]: 2,
  [QUEST_STATE.FINISHED]: 3,
};

/** Quests: goals to reach, then a reward to collect. */
export class mQuest extends _mBase {
  private entries: Record<QuestId, Entry> = {};

  override onload() {
    this.entries = FileRecord.getData(SAVED.quest_data);
    for (const [id, { type, goals }] of Object.entries(db.get_quest_db_map())) {
      if (this.isUpdatable(id)) {
        for (const goal of goals) models.mGoal.restore(goal, { type: GOAL_TYPE.QUEST, data: id });
      }
      if (ALWAYS.includes(type) && !this.entries[id]) this.accept(id);
    }
    this.registerMsg({
      GOAL_STATE_CHANGE: ({ userData: { type, data }, goalId, isDone }) => {
        if (type === GOAL_TYPE.QUEST) this.onGoalChange(data, goalId, isDone);
      },
      DAILY_SWITCH_ACTIVE: () => {
        for (const id of EACH_DAY.flatMap((type) => mQuest.getAllQuest(type))) {
          if (this.isCommitable(id)) this.commit(id);
          this.accept(id);
        }
      },
    });
  }
  private saveData() {
    FileRecord.setData(SAVED.quest_data, this.entries);
  }

  /** @public For a screen that shows all that is known of a quest. */
  query(id: QuestId): Readonly<Entry> | undefined {
    return this.entries[id];
  }
  getState(id: QuestId): QuestState {
    return this.entries[id]?.state ?? QUEST_STATE.NONE;
  }
  isAccept(id: QuestId) {
    return !!this.entries[id];
  }
  isUpdatable(id: QuestId) {
    return this.getState(id) === QUEST_STATE.UPDATABLE;
  }
  isCommitable(id: QuestId) {
    return this.getState(id) === QUEST_STATE.COMMITABLE;
  }
  isFinish(id: QuestId) {
    return this.getState(id) === QUEST_STATE.FINISHED;
  }
  /** Whether the quest's reward has never been collected before. */
  isFirst(id: QuestId) {
    return this.entries[id]?.first ?? true;
  }

  /** Accepts a quest from its start, even if it was played before. Returns false if its switch is closed. */
  accept(id: QuestId) {
    const row = db.get_quest_db(id);
    if (!row || !models.mSwitch.active(row.switchId)) return false;
    const before = this.entries[id];
    if (before) this.unregisterGoals(row);
    for (const goal of row.goals) models.mGoal.register(goal, { type: GOAL_TYPE.QUEST, data: id });
    this.entries[id] = {
      state: row.goals.length > 0 ? QUEST_STATE.UPDATABLE : QUEST_STATE.COMMITABLE,
      first: !before || (before.first && before.state !== QUEST_STATE.FINISHED),
    };
    this.sendMsg('QUEST_ACCEPT', row);
    this.tellState(row);
    this.saveData();
    return true;
  }

  cancel(id: QuestId) {
    if (!this.entries[id]) return;
    delete this.entries[id];
    const row = db.get_quest_db(id);
    if (row) {
      this.unregisterGoals(row);
      this.tellState(row);
    }
    this.saveData();
  }

  /**
   * Collects the reward and returns what the player got. If the quest is not done, this makes it fail, unless it is
   * forced.
   */
  commit(id: QuestId, force = false) {
    const row = db.get_quest_db(id);
    const entry = this.entries[id];
    if (!row || !entry) return undefined;
    if (entry.state === QUEST_STATE.UPDATABLE) {
      this.end(row, entry, force || row.goals.every((goal) => models.mGoal.isDone(goal)));
    }
    if (entry.state !== QUEST_STATE.COMMITABLE) return undefined;

    entry.state = QUEST_STATE.FINISHED;
    const rewards = models.mItem.giveAll(models.mDrop.makeDrop(row.dropId), ITEM_REASON.quest);
    if (row.statistics) GameStatistics.statisCommonEvent(row.statistics, STEP.collected);
    this.saveData();
    this.tellState(row);
    models.mGoal.commit('QUEST_FINISH_COUNT', 1, row.type);
    if (row.completion) models.mGoal.commit('QUEST_FINISH', row.completion, row.type);
    return rewards;
  }

  /** Completes the quest's goals. Other quests that wait for the same action get as far, too. */
  finishQuest(id: QuestId) {
    if (!this.entries[id]) return Logger.warn(`mQuest.finishQuest 未接此任务[${id}]`);
    for (const goal of db.get_quest_db(id)?.goals ?? []) {
      const row = db.get_goal_db(goal);
      if (row) models.mGoal.commit(row.actionId, row.value, row.targetId, COMMIT_MODE.keepLarger);
    }
  }

  /** The last goal to be done completes the quest. One that is missed while no other is done makes it fail. */
  private onGoalChange(id: QuestId, goalId: string, isDone: boolean) {
    const entry = this.entries[id];
    const row = entry?.state === QUEST_STATE.UPDATABLE && db.get_quest_db(id);
    if (!row || row.goals.some((goal) => goal !== goalId && models.mGoal.isDone(goal) !== isDone)) return;
    this.end(row, entry, isDone);
  }
  private end(row: Row, entry: Entry, isDone: boolean) {
    entry.state = isDone ? QUEST_STATE.COMMITABLE : QUEST_STATE.FAIL;
    if (isDone && row.statistics) GameStatistics.statisCommonEvent(row.statistics, STEP.done);
    this.unregisterGoals(row);
    this.tellState(row);
    this.saveData();
  }

  private unregisterGoals(row: Row) {
    for (const goal of row.goals) models.mGoal.unregister(goal);
  }
  private tellState(questDb: Row) {
    this.sendMsg('QUEST_STATE_CHANGE', { questId: questDb.id, state: this.getState(questDb.id), questDb });
  }

  // In the four methods below, `goal` is the index of a goal in the quest's list.

  /** The progress of a goal of the quest, or -1 unless the quest is running. */
  getCurValue(id: QuestId, goal = 0) {
    return this.isUpdatable(id) ? models.mGoal.getCurValue(getGoalId(id, goal)) : -1;
  }
  /** @public For screens that say how much is left. */
  getDeltaValue(id: QuestId, goal = 0) {
    return this.isUpdatable(id) ? models.mGoal.getDeltaValue(getGoalId(id, goal)) : -1;
  }
  getDbValue(id: QuestId, goal = 0) {
    return models.mGoal.getDbValue(getGoalId(id, goal));
  }
  getActionId(id: QuestId, goal = 0) {
    return db.get_goal_db(getGoalId(id, goal))?.actionId;
  }

  /** What the quest's reward may contain, for showing to the player. */
  getAwardItems(id: QuestId) {
    return models.mDrop.getAllDropItems(db.get_quest_db(id)?.dropId);
  }

  /** The accepted quests of a type, whatever their state. */
  getQuestByType(type: number, gid?: number): QuestId[] {
    return mQuest.getAllQuest(type, gid).filter((id) => this.entries[id]);
  }
  getQuestDbByType(type: number, gid?: number): QuestRow[] {
    return this.getQuestByType(type, gid).map((id) => db.get_quest_db(id)!);
  }
  isAllFinish(type: number) {
    return this.getQuestByType(type).every((id) => this.isFinish(id));
  }
  /** All quests of a type in the table, accepted or not. */
  static getAllQuest(type: number, gid?: number): QuestId[] {
    const rows = Object.entries(db.get_quest_db_map());
    return rows.filter(([, row]) => row.type === type && (gid === undefined || row.gid === gid)).map(([id]) => id);
  }

  /**
   * Compares quests for `sort`: those with a reward to collect come first, then running ones, and finished ones last.
   * @public For lists of quests.
   */
  sort_quest_db_by_state(one: Row, other: Row) {
    return this.placeOf(one) - this.placeOf(other) || sort_quest_db_by_order(one, other);
  }
  private placeOf({ id }: Row) {
    return PLACES[this.getState(id)];
  }
}

function getGoalId(id: QuestId, goal: number) {
  return db.get_quest_db(id)?.goals[goal] ?? '';
}
