import type { GoalNote } from '../../contracts/messages';
import type { ActionId, BaseActionId, GoalId, GoalRow } from '../../contracts/rows';
import { Logger } from '../../core/Logger';
import { FileRecord } from '../../core/save/FileRecord';
import type { Saved } from '../../core/save/keys';
import { Mathf } from '../../core/tools/Mathf';
import { SAVED } from '../saved';
import { db } from '../tables/db';
import { _mBase } from './_mBase';
import { COMMIT_MODE, type CommitMode } from './COMMIT_MODE';

type Action = ActionId | BaseActionId;
type Target = string | number | null | undefined;
type GoalList = Saved<typeof SAVED.s_goal_data>[string][string];

/** The key for goals that accept any target. */
export const DEFAULT_TARGET_ID = '_default_';

/** Counts what the player does. Only registered goals count; each waits for one action on one target, or on any. */
export class mGoal extends _mBase {
  /** Counters by action, target and goal: an action checks only its own goals. */
  private lists: Saved<typeof SAVED.s_goal_data> = {};

  override onload() {
    this.lists = FileRecord.getData(SAVED.s_goal_data);
  }
  /** A new version of the game may ask for less than the player had already done. She has reached those goals now. */
  override start() {
    for (const [id, row] of Object.entries(db.get_goal_db_map())) {
      const counter = this.counterOf(id);
      if (counter && row.type === 'min' && isReached(row, counter.commits)) this.tell(id, counter, true, true);
    }
  }
  private saveData() {
    FileRecord.setData(SAVED.s_goal_data, this.lists);
  }

  /** The counters that wait for an action on a target. With `create`, a missing list is created. */
  getGoalList(action: Action, target: Target, create: true): GoalList;
  getGoalList(action: Action, target: Target, create?: boolean): GoalList | undefined;
  getGoalList(action: Action, target: Target, create = false) {
    const key = targetKey(target);
    if (create && !this.lists[action]?.[key]) {
      this.lists[action] ??= {};
      this.lists[action][key] = {};
      this.saveData();
    }
    return this.lists[action]?.[key];
  }

  /**
   * Starts a goal from 0, even if it counted before. The note is part of its messages; a goal without a note sends
   * none.
   */
  register(id: GoalId, note?: GoalNote) {
    const row = db.get_goal_db(id);
    if (!row) return;
    const list = this.getGoalList(row.actionId, row.targetId, true);
    if (list[id] && Logger.isDebugLevel) {
      Logger.warn(`mGoal.registerGold: goal[${id}] is registered and it will be reset!!!`);
    }
    list[id] = { userData: note, commits: 0 };
    this.saveData();
  }
  /** Repairs a goal that should be counting, if a damaged record has lost its counter or its note. */
  restore(id: GoalId, note: GoalNote) {
    const counter = this.counterOf(id);
    if (counter) counter.userData ??= note;
    else this.register(id, note);
  }
  unregister(id: GoalId) {
    const row = db.get_goal_db(id);
    const list = row && this.getGoalList(row.actionId, row.targetId);
    if (!list) return;
    delete list[id];
    this.saveData();
  }
  exists(id: GoalId) {
    return !!this.counterOf(id);
  }
  private counterOf(id: GoalId) {
    const row = db.get_goal_db(id);
    return row && this.getGoalList(row.actionId, row.targetId)?.[id];
  }

  /**
   * Reports that the player did something. It counts first for goals that accept any target, then for those of this
   * one.
   */
  commit(action: Action, value = 1, target?: Target, mode: CommitMode = COMMIT_MODE.add) {
    const key = targetKey(target);
    if (key !== DEFAULT_TARGET_ID) this.commit(action, value, null, mode);
    const list = this.getGoalList(action, key);
    if (!list) return;
    // The handlers may end other goals of this list; goals that they start do not count yet.
    for (const id of Object.keys(list)) {
      // A new version may ask for something else. What it asked for before no longer counts.
      if (list[id] === this.counterOf(id)) this.count(list, id, value, mode);
    }
  }

  private count(list: GoalList, goalId: GoalId, value: number, mode: CommitMode) {
    const entry = list[goalId];
    const row = entry && db.get_goal_db(goalId);
    if (!row) return;
    const wasDone = isReached(row, entry.commits);
    entry.commits = applyCommit(entry.commits, value, mode);
    this.saveData();
    const isDone = isReached(row, entry.commits);
    this.tell(goalId, entry, isDone, isDone !== wasDone);
  }
  private tell(goalId: GoalId, { userData, commits }: GoalList[GoalId], isDone: boolean, isNew: boolean) {
    if (!userData) return;
    this.withRecord('GoalStateChangeEvent', { userData, goalId, isDone, commits }, (record) => {
      this.sendMsg('GOAL_VALUE_CHANGE', record);
      if (isNew) this.sendMsg('GOAL_STATE_CHANGE', record);
    });
  }

  isDone(id: GoalId) {
    const row = db.get_goal_db(id);
    return !!row && isReached(row, this.getCurValue(id));
  }
  getCurValue(id: GoalId) {
    const row = db.get_goal_db(id);
    if (!row) return 0;
    const list = this.getGoalList(row.actionId, row.targetId);
    if (!list) Logger.warn("can't find goal list by goalId ", id);
    else if (!list[id]) Logger.warn("can't find goal entry by entryId ", id);
    return list?.[id]?.commits ?? 0;
  }
  getDbValue(id: GoalId) {
    return db.get_goal_db(id)?.value ?? 0;
  }
  getDeltaValue(id: GoalId) {
    return this.getDbValue(id) - this.getCurValue(id);
  }
  /** How much of the goal is done, from 0 to 1. */
  getProgress(id: GoalId) {
    const value = this.getDbValue(id);
    return value > 0 ? Mathf.clamp01(this.getCurValue(id) / value) : 0;
  }
}

function applyCommit(commits: number, value: number, mode: CommitMode) {
  switch (mode) {
    case COMMIT_MODE.add:
      return commits + value;
    case COMMIT_MODE.set:
      return value;
    case COMMIT_MODE.keepLarger:
      return Math.max(commits, value);
  }
}

/** The key of a target among the counters; 0 and "0" are the same target. */
function targetKey(target: Target) {
  return target === '' || target === null || target === undefined ? DEFAULT_TARGET_ID : String(target);
}

function isReached({ type, value }: Readonly<GoalRow>, commits: number) {
  if (type === 'min') return commits >= value;
  if (type === 'max') return commits <= value;
  Logger.error("can't find goal type ", type);
  return false;
}
