import type { SwitchId } from '../../contracts/rows';
import { Logger } from '../../core/Logger';
import { FileRecord } from '../../core/save/FileRecord';
import type { Saved } from '../../core/save/keys';
import { Timer } from '../../core/Timer';
import { HOUR, YEAR } from '../../core/tools/seconds';
import { splitToNumber } from '../../core/tools/texts';
import { SWITCH_TYPE, type SwitchRow } from '../../tables/progress';
import { SAVED } from '../saved';
import { db } from '../tables/db';
import { _mBase } from './_mBase';
import { GOAL_TYPE } from './GOAL_TYPE';
import { models } from './models';

type State = Saved<typeof SAVED.switch_data>[SwitchId];

export const BASE_SWITCH_ID = { DAILY: '1', WEEKLY: '2' } as const;

/** A time that never comes. */
const LONG_DELTA_TIME = 1000 * YEAR;

/**
 * Decides whether something may happen now, and how often. A cycle repeats its window, a cooldown pauses when its uses
 * are gone, and an unlock waits for a goal.
 */
export class mSwitch extends _mBase {
  /** Whether a new day has begun in this run. The value stays until the game is closed. */
  dailyActive = false;
  /** The same for a new week. @public For features that change once a week. */
  weeklyActive = false;
  private states: Saved<typeof SAVED.switch_data> = {};

  override onload() {
    this.states = FileRecord.getData(SAVED.switch_data);
    for (const row of Object.values(db.get_switch_db_map())) {
      const state = this.states[row.id];
      if (!state) this.states[row.id] = makeState(row);
      else if (beginsTooLate(state, row)) beginNow(state, row);
      else if (row.type === SWITCH_TYPE.unlock && state.startTime === LONG_DELTA_TIME) {
        models.mGoal.restore(row.params ?? '', { type: GOAL_TYPE.SWITCH, data: row.id });
      }
    }
    this.saveData();
    this.registerMsg({
      GOAL_STATE_CHANGE: ({ userData: { type, data }, goalId, isDone }) => {
        if (isDone && type === GOAL_TYPE.SWITCH) this.unlock(data, goalId);
      },
    });
  }
  override start() {
    this.beginDay();
  }
  /** Whether a new day has begun that was not handled yet. */
  get isNewDay() {
    return this.check(BASE_SWITCH_ID.DAILY);
  }
  /** Handles a new day, and a new week. Returns false if it is still the same day. */
  beginDay() {
    const isNewDay = this.active(BASE_SWITCH_ID.DAILY);
    if (isNewDay) {
      this.dailyActive = true;
      this.sendMsg('DAILY_SWITCH_ACTIVE');
      Logger.log('---> daily switch active true.');
    }
    if (this.active(BASE_SWITCH_ID.WEEKLY)) {
      this.weeklyActive = true;
      Logger.log('---> weekly switch active true.');
    }
    return isNewDay;
  }
  private saveData() {
    FileRecord.setData(SAVED.switch_data, this.states);
  }

  /** Whether the switch is open now. An empty id counts as always open. */
  check(id: SwitchId | undefined) {
    if (!id) return true;
    const state = this.states[id];
    if (!state) {
      Logger.error("mSwitch: can't find switch by switchId ", id);
      return false;
    }
    if (Timer.time > state.endTime) renew(state, id);
    return state.count !== 0 && state.startTime <= Timer.time && Timer.time <= state.endTime;
  }

  /** Uses the switch once. Returns false if it is closed. */
  active(id: SwitchId | undefined) {
    if (!this.check(id)) return false;
    if (!id) return true;
    const state = this.states[id]!;
    state.count -= 1;
    const row = db.get_switch_db(id);
    if (state.count === 0 && row?.type === SWITCH_TYPE.cooldown) {
      state.startTime = Timer.time + (row.delta ?? 0);
      state.count = row.count;
    }
    this.saveData();
    return true;
  }

  private unlock(id: SwitchId, goalId: string) {
    const state = this.states[id];
    const row = db.get_switch_db(id);
    if (!state || !row) return;
    models.mGoal.unregister(goalId);
    state.startTime = Timer.time;
    state.endTime = endOf(row, state.startTime);
    state.count = row.count;
    this.saveData();
  }
}

function makeState(row: Readonly<SwitchRow>): State {
  const state = { count: row.count, startTime: 0, endTime: 0 };
  if (row.type === SWITCH_TYPE.cycle) {
    moveWindow(state, row);
  } else if (row.type === SWITCH_TYPE.cooldown) {
    state.startTime = Timer.time;
    state.endTime = LONG_DELTA_TIME;
  } else if (row.type === SWITCH_TYPE.unlock) {
    models.mGoal.register(row.params ?? '', { type: GOAL_TYPE.SWITCH, data: row.id });
    state.startTime = LONG_DELTA_TIME;
    state.endTime = LONG_DELTA_TIME;
  }
  return state;
}

/** Whether the window was set while the clock was ahead, and would keep the switch closed until then. */
function beginsTooLate({ startTime }: State, row: Readonly<SwitchRow>) {
  if (startTime <= Timer.time || startTime === LONG_DELTA_TIME) return false;
  if (row.type === SWITCH_TYPE.cycle) return startTime > makeState(row).startTime;
  return startTime > Timer.time + (row.type === SWITCH_TYPE.cooldown ? (row.delta ?? 0) : 0);
}
/** Gives a switch the window that it should have by now. A use that never comes back stays used. */
function beginNow(state: State, row: Readonly<SwitchRow>) {
  const { count } = state;
  state.startTime = Timer.time;
  if (row.type === SWITCH_TYPE.cycle) moveWindow(state, row);
  else state.endTime = endOf(row, Timer.time);
  if (state.endTime === LONG_DELTA_TIME) state.count = count;
}

/** Renews a switch whose window has passed. */
function renew(state: State, id: SwitchId) {
  const row = db.get_switch_db(id);
  if (row?.type === SWITCH_TYPE.cycle) moveWindow(state, row);
  if (row?.type === SWITCH_TYPE.unlock) {
    Logger.error('解锁类型开关无法重复check id: ', id);
    state.endTime = LONG_DELTA_TIME;
  }
}

/** Moves a switch to the first window of its cycle that has not ended yet. */
function moveWindow(state: State, row: Readonly<SwitchRow>) {
  const start = startOf(row, state.startTime || Timer.time);
  if (start === undefined) {
    Logger.error(`开关[${row.id}]起始时间[${row.params}]错误.`);
    return;
  }
  const end = endOf(row, start);
  const period = (row.delta ?? 0) * HOUR;
  const shift = period > 0 ? Math.max(0, Math.ceil((Timer.time - end) / period)) * period : 0;
  state.startTime = start + shift;
  state.endTime = end + shift;
  state.count = row.count;
}

/** When a cycle starts. Its `params` are "hour:minute" on the local day of `day`, or "hour:minute:year:month:day". */
function startOf({ params = '' }: Readonly<SwitchRow>, day: number) {
  const numbers = splitToNumber(params, ':');
  if (numbers.includes(null) || (numbers.length !== 2 && numbers.length !== 5)) return undefined;
  const [hour, minute, year, month, date] = numbers as [number, number, number?, number?, number?];
  if (year === undefined) return new Date(day * 1000).setHours(hour, minute, 0, 0) / 1000;
  return new Date(year, month! - 1, date, hour, minute).getTime() / 1000;
}

function endOf({ duration = 0 }: Readonly<SwitchRow>, start: number) {
  return duration > 0 ? start + duration * HOUR : LONG_DELTA_TIME;
}
