/*
 * Drives the running models through whole stories of a player: switches, goals, quests and level
 * tracks. A test hands small tables to `startData`, acts with `commit`, `addItem` or `wait`, and
 * reads the state back through the models' own methods. Calling `startData` again with `false`
 * plays the part of a later start: the models are built anew from the given tables, but go on with
 * the saved record. Tests of damaged or outdated saves therefore start once, change the record or
 * the tables, and start again.
 */
import { expect, test, vi } from 'vitest';
import { Logger } from '../../core/Logger';
import { plantInRecord } from '../../core/save/testing';
import { Timer } from '../../core/Timer';
import { DAY, HOUR, YEAR } from '../../core/tools/seconds';
import { ITEM_TYPE, TRACK_KIND } from '../../tables/items';
import {
  type GoalRow,
  type LevelUpRow,
  QUEST_TYPE,
  type QuestRow,
  SWITCH_TYPE,
  type SwitchRow,
} from '../../tables/progress';
import { byId, DAILY, drop, items, listen, posted, startData, wait } from '../testing';
import { mGoal } from './mGoal';
import { QUEST_STATE } from './QUEST_STATE';

/**
 * A quest counts while it is UPDATABLE, becomes COMMITABLE when its goals are done, and FINISHED
 * once its reward is collected.
 */
const { NONE, UPDATABLE, FAIL, COMMITABLE, FINISHED } = QUEST_STATE;
const { cycle, cooldown, unlock } = SWITCH_TYPE;
const { main, daily, daily1 } = QUEST_TYPE;

/**
 * By default a goal counts SIGN and is done as soon as `value` is reached. With type `max`,
 * `value` is instead the most that is allowed.
 */
const goal = (id: string, value: number, more: Partial<GoalRow> = {}): GoalRow => ({
  id,
  actionId: 'SIGN',
  value,
  type: 'min',
  ...more,
});
const quest = (id: string, type: QuestRow['type'], goals: string[], more: Partial<QuestRow> = {}): QuestRow => ({
  id,
  type,
  goals,
  ...more,
});

/** Seconds until the local time reaches this hour. */
function untilHour(hour: number) {
  // `setHours` gives milliseconds, the game clock counts seconds. At 7:00, hour 6 lies an hour
  // back, so a day is added and the result is 23 hours. Exactly at the hour the result is a full
  // day, never 0.
  const today = new Date(Timer.now * 1000).setHours(hour, 0, 0, 0) / 1000;
  return today + (today > Timer.now ? 0 : DAY) - Timer.now;
}

test('a new day comes once, at the first start after its hour', () => {
  const day = { ...DAILY, params: '5:0' };
  const days = vi.fn();
  listen({ DAILY_SWITCH_ACTIVE: days });
  // Each call lets time pass and then starts the game again. Only the first call is for a new
  // player; the others keep the record, which must remember the day that has already come.
  const starts = (seconds: number, isNewPlayer = false) => {
    wait(seconds);
    const { mSwitch } = startData({ switch_db: byId(day) }, isNewPlayer);
    return mSwitch.dailyActive;
  };
  expect(starts(untilHour(6), true)).toBe(true);
  // The starts fall at 7:00, at 4:00 the next day, then 6:00, 7:00, and 7:00 three days later. At
  // 4:00 the date has changed but the hour 5:00 has not come. The 72 hours skip several days, yet
  // bring a single new one, so the message is sent three times in all.
  const later = [1, 21, 2, 1, 72].map((hours) => starts(hours * HOUR));
  expect(later).toEqual([false, false, true, false, true]);
  expect(days).toHaveBeenCalledTimes(3);
});

test.each<{ what: string; row: SwitchRow; count: number; opens: boolean }>([
  { what: 'a day', row: DAILY, count: 0, opens: true },
  {
    what: 'a use that was left',
    row: { id: '8', type: cycle, count: 1, params: '0:0', delta: 24 },
    count: 1,
    opens: true,
  },
  { what: 'the only use', row: { id: '8', type: cycle, count: 1, params: '0:0', delta: 24 }, count: 0, opens: false },
  { what: 'a pause', row: { id: '8', type: cooldown, count: 2, delta: 600 }, count: 2, opens: true },
])('after a time when the clock was a year ahead, $what does not wait for that year', ({ row, count, opens }) => {
  startData({});
  const ahead = Timer.time + YEAR;
  // The saved window begins a year after the present time, as if it had been written while the
  // clock was wrong. Where `count` is 0 the switch must stay closed: putting the window right does
  // not give a spent use back.
  plantInRecord({ switch_data: { [row.id]: { count, startTime: ahead, endTime: ahead + DAY } } });
  const { mSwitch } = startData({ switch_db: byId(row) }, false);
  expect(row.id === '1' ? mSwitch.dailyActive : mSwitch.check(row.id)).toBe(opens);
});

test('if a model fails, the others still work', () => {
  const reports = vi.spyOn(Logger, 'catchError').mockReturnValue();
  // The fault sits on the prototype, because `startData` creates the model itself and the test has
  // no instance to change beforehand.
  const fault = vi.spyOn(mGoal.prototype, 'onload').mockImplementation(() => {
    throw new Error('broken');
  });
  const loaded = vi.fn();
  const listener = listen({ BASE_MGR_LOADED: loaded });
  const { mItem } = startData({ item_db: items({ coin: { initCount: 5 } }) });
  expect([mItem.getItemCount('coin'), loaded.mock.calls.length]).toEqual([5, 1]);
  // Exactly one report is expected, and it names the model and the step that failed. The prototype
  // is shared with the later tests, so the spy is removed below.
  expect(reports.mock.calls.map(([place]) => place)).toEqual(['BaseFacade mGoal.onload']);
  listener.stopProcMsg();
  fault.mockRestore();
  reports.mockRestore();
});

test.each(['items_data', 'up_data', 'aotu_increase_data', 'switch_data', 's_goal_data', 'quest_data'] as const)(
  'a damaged %s begins anew',
  (key) => {
    const reports = vi.spyOn(Logger, 'catchError').mockReturnValue();
    const tables = {
      item_db: items({ cat: { type: ITEM_TYPE.track, baseUp: 'cat' } }),
      attr_up_db: {
        cat: [
          { reqId1: 'cat', reqCnt1: 1 },
          { reqId1: '', reqCnt1: 0 },
        ],
      },
      auto_increase_db: { cat: { itemId: 'cat', increaseDelta: 60, increaseCount: 1 } },
      switch_db: byId<SwitchRow>({ id: '8', type: cooldown, count: 1 }),
      goal_db: byId(goal('1', 1)),
      quest_db: byId(quest('11', main, ['1'])),
    };
    startData(tables);
    // A plain number stands where an object belongs. One key is damaged per run, so the other
    // parts of the record stay readable.
    plantInRecord({ [key]: 5 });
    const { mItem, mUp, mSwitch, mQuest } = startData(tables, false);
    // The first step of the track costs one `cat`, so this takes it to level 1 if bag, levels and
    // refills all work again.
    mItem.addItem('cat', 1);
    expect([mUp.getLevel('cat'), mSwitch.active('8'), mQuest.getState('11')]).toEqual([1, true, UPDATABLE]);
    expect(reports).not.toHaveBeenCalled();
    reports.mockRestore();
  },
);

// With `count` 2 the third use is refused. The pause ends at exactly 600 seconds, not at 599, and
// then both uses are back. A `count` of -1 sets no limit.
test('a cooldown allows this many uses, then pauses', () => {
  const rows = byId<SwitchRow>(
    { id: '7', type: cooldown, count: 2, delta: 600 },
    { id: '8', type: cooldown, count: -1, delta: 600 },
  );
  const { mSwitch } = startData({ switch_db: rows });
  const uses = () => [1, 2, 3].map(() => mSwitch.active('7'));
  expect([uses(), mSwitch.check('7')]).toEqual([[true, true, false], false]);
  wait(599);
  expect(mSwitch.check('7')).toBe(false);
  wait(1);
  expect(uses()).toEqual([true, true, false]);
  expect([1, 2, 3].map(() => mSwitch.active('8'))).toEqual([true, true, true]);
});

test('a switch waits for its goal, even one that is new to an old player', () => {
  const goal_db = byId(goal('1', 2));
  // This first start knows the goal but not switch 9, which arrives with the second start. The
  // goal must begin to count for it then, although the player is not new.
  startData({ goal_db, switch_db: byId<SwitchRow>({ id: '8', type: cooldown, count: 1 }) });
  const switch_db = byId<SwitchRow>({ id: '9', type: unlock, count: -1, params: '1', duration: 1 });
  const { mSwitch, mGoal } = startData({ goal_db, switch_db }, false);
  mGoal.commit('SIGN');
  expect(mSwitch.check('9')).toBe(false);
  mGoal.commit('SIGN');
  expect(mSwitch.check('9')).toBe(true);
});

test.each(['25', '5:0:2024', ''])('a switch that opens at "%s" stays closed', (params) => {
  // The unreadable time is logged as an error; the mock keeps it out of the test's output. The row
  // must not stop the start, only leave its switch closed.
  vi.spyOn(Logger, 'error').mockImplementation(() => {});
  const { mSwitch } = startData({ switch_db: byId<SwitchRow>({ id: '9', type: cycle, count: 1, params, delta: 24 }) });
  expect(mSwitch.check('9')).toBe(false);
});

test('an action counts for goals of any target first, then for those of its own', () => {
  const { mGoal } = startData({
    goal_db: byId(goal('1', 1, { targetId: 0 }), goal('2', 1), goal('3', 1, { targetId: 5 })),
  });
  const told: string[] = [];
  listen({ GOAL_STATE_CHANGE: ({ goalId, isDone }) => told.push(`${goalId} ${isDone}`) });
  for (const id of ['1', '2', '3']) mGoal.register(id, { type: 'TEST', data: '' });
  // The target is the text '0' while the row has the number 0: both must match, and 0 must not be
  // taken for "no target". Goal 3, with target 5, hears nothing.
  mGoal.commit('SIGN', 1, '0');
  expect(told).toEqual(['2 true', '1 true']);
  // Registering a goal again starts its counter afresh, so goal 2 is open once more while goal 1
  // stays done.
  mGoal.register('2');
  expect([mGoal.isDone('1'), mGoal.isDone('2')]).toEqual([true, false]);
});

test('a quest is ready with its last goal, pays once, and starts afresh each day', () => {
  const { mQuest, mGoal, mItem } = startData({
    item_db: items({ coin: {} }),
    drop_db: { 1: drop('1', ['coin', 5]) },
    goal_db: byId(
      goal('1', 1),
      goal('2', 2, { actionId: 'LOTTERY' }),
      goal('3', 1, { actionId: 'QUEST_FINISH_COUNT' }),
    ),
    quest_db: byId(quest('10', daily1, ['1', '2'], { dropId: '1', statistics: 77 }), quest('11', main, ['3'])),
  });
  // A main quest runs from the start; a daily one of this type must be accepted first.
  expect([mQuest.getState('10'), mQuest.getState('11')]).toEqual([NONE, UPDATABLE]);
  expect(mQuest.accept('10')).toBe(true);
  mGoal.commit('SIGN');
  mGoal.commit('LOTTERY');
  expect([mQuest.getState('10'), mQuest.getDeltaValue('10', 1)]).toEqual([UPDATABLE, 1]);
  mGoal.commit('LOTTERY');
  expect(mQuest.getState('10')).toBe(COMMITABLE);
  // The calls run from left to right: the first commit pays one entry, the second finds nothing to
  // collect, and the coins stay at 5.
  expect([mQuest.commit('10')?.length, mQuest.commit('10'), mItem.getItemCount('coin')]).toEqual([1, undefined, 5]);
  expect(posted).toEqual([
    ['commonEvent', '77', '0', '0'],
    ['commonEvent', '77', '1', '0'],
  ]);
  // Collecting the reward of quest 10 itself counts as QUEST_FINISH_COUNT, which completes the
  // goal of quest 11.
  expect([mQuest.getState('10'), mQuest.getState('11')]).toEqual([FINISHED, COMMITABLE]);
  // The new day's message puts the quest back to work without another `accept`. Its counters
  // return to 0, but `isFirst` stays false because the reward was collected before.
  mQuest.sendMsg('DAILY_SWITCH_ACTIVE');
  expect([mQuest.getState('10'), mQuest.isFirst('10'), mQuest.getCurValue('10')]).toEqual([UPDATABLE, false, 0]);
});

test('what the player had done is enough as soon as a new version asks for less', () => {
  const tables = (value: number) => ({
    goal_db: byId(goal('1', value), goal('2', value), goal('3', 1, { actionId: 'LOTTERY' }), goal('4', value)),
    quest_db: byId(quest('10', main, ['1']), quest('11', main, ['2', '3'])),
    switch_db: byId<SwitchRow>({ id: '9', type: unlock, count: -1, params: '4' }),
  });
  startData(tables(5)).mGoal.commit('SIGN', 3);
  const { mQuest, mSwitch, mGoal } = startData(tables(3), false);
  // The three SIGNs of the old version meet the new value 3 without another commit. Quest 11 still
  // waits, since its second goal needs a LOTTERY.
  expect([mQuest.getState('10'), mQuest.getState('11'), mSwitch.check('9')]).toEqual([COMMITABLE, UPDATABLE, true]);
  mGoal.commit('LOTTERY');
  expect(mQuest.getState('11')).toBe(COMMITABLE);
});

test('what the player had done does not count if a new version asks for something else', () => {
  const tables = (value: number, actionId: GoalRow['actionId']) => ({
    goal_db: byId(goal('1', value, { actionId })),
    quest_db: byId(quest('10', main, ['1'])),
  });
  startData(tables(5, 'SIGN')).mGoal.commit('SIGN', 3);
  expect(startData(tables(3, 'LOTTERY'), false).mQuest.getState('10')).toBe(UPDATABLE);
  const { mQuest, mGoal } = startData(tables(4, 'LOTTERY'), false);
  // If the 3 old SIGNs still counted, this one would make 4 and complete the goal.
  mGoal.commit('SIGN', 1);
  expect(mQuest.getState('10')).toBe(UPDATABLE);
  mGoal.commit('LOTTERY', 4);
  expect(mQuest.getState('10')).toBe(COMMITABLE);
});

test('a quest returns what the player got, not what its reward contained', () => {
  const { mQuest, mItem } = startData({
    item_db: items({ coin: {}, dress: { autoSell: true, sellItemId: 'coin', sellPrice: 9 } }),
    drop_db: { 1: drop('1', ['dress', 1]) },
    quest_db: byId(quest('10', daily, [], { dropId: '1' })),
  });
  // The player already owns the dress, so the one from the reward is sold for 9 coins, and these
  // are what `commit` returns.
  mItem.addItem('dress', 1);
  mQuest.accept('10');
  expect(mQuest.commit('10')).toEqual([{ itemId: 'coin', count: 9 }]);
});

test('a quest that is finished for the player takes nothing from another one that counts the same', () => {
  const { mQuest, mGoal } = startData({
    goal_db: byId(goal('1', 1), goal('2', 5)),
    quest_db: byId(quest('10', daily, ['1']), quest('11', daily, ['2'])),
  });
  mQuest.accept('11');
  mGoal.commit('SIGN', 4);
  mQuest.accept('10');
  mQuest.finishQuest('10');
  // Finishing quest 10 must not send a SIGN of its own: that would lift quest 11 from 4 to 5 and
  // complete it too.
  expect([mQuest.getState('10'), mQuest.getCurValue('11')]).toEqual([COMMITABLE, 4]);
});

test('a quest fails if its limit is exceeded, or if it is handed in too early', () => {
  const { mQuest, mGoal } = startData({
    goal_db: byId(goal('1', 3, { type: 'max' }), goal('2', 1, { actionId: 'LOTTERY' })),
    quest_db: byId(quest('10', daily, ['1']), quest('11', daily, ['2']), quest('12', daily, [])),
  });
  for (const id of ['10', '11', '12']) mQuest.accept(id);
  // Three is still within the limit; the fourth SIGN exceeds it.
  mGoal.commit('SIGN', 3);
  expect(mQuest.getState('10')).toBe(UPDATABLE);
  mGoal.commit('SIGN');
  expect([mQuest.getState('10'), mQuest.commit('11'), mQuest.getState('11')]).toEqual([FAIL, undefined, FAIL]);
  // A quest without goals or reward can be handed in at once. The empty list means success, unlike
  // the `undefined` of a refusal.
  expect(mQuest.commit('12')).toEqual([]);
  const rows = mQuest.getQuestDbByType(daily);
  // A failed quest can be accepted again. The order is then running, failed, finished.
  mQuest.accept('11');
  expect(rows.sort((one, other) => mQuest.sort_quest_db_by_state(one, other)).map(({ id }) => id)).toEqual([
    '11',
    '10',
    '12',
  ]);
});

test('a level comes by itself as soon as it can be paid, and starts the next step', () => {
  const level = (reqId1: string, reqCnt1: number, more: Partial<LevelUpRow> = {}): LevelUpRow => ({
    reqId1,
    reqCnt1,
    ...more,
  });
  const { mItem, mUp, mGoal } = startData({
    item_db: items({ cat: { type: ITEM_TYPE.track, subType: TRACK_KIND.role, baseUp: 'cat' }, fish: {} }),
    goal_db: byId(goal('1', 3, { actionId: 'LEVEL_UP', targetId: 'cat' }), goal('2', 1)),
    role_up_db: {
      cat: [level('fish', 5), level('fish', 2, { autoUp: true }), level('', 0, { goalId: '2' }), level('', 0)],
    },
  });
  mGoal.register('1');
  mItem.addItem('cat', 1);
  mItem.addItem('fish', 4);
  expect(mUp.getLevel('cat')).toBe(0);
  mItem.addItem('fish', 1);
  // The fifth fish pays the first step at once. Of the next three, two pay the second step and one
  // is left.
  expect([mUp.getLevel('cat'), mItem.getItemCount('fish')]).toEqual([1, 0]);
  mItem.addItem('fish', 3);
  expect([mUp.getLevel('cat'), mItem.getItemCount('fish')]).toEqual([2, 1]);
  expect(mUp.lvupAttr('cat')).toBe(false);
  mGoal.commit('SIGN');
  // The third step leads to level 3, the last row, so another try is refused. Three steps also
  // complete goal 1.
  expect([mUp.lvupAttr('cat'), mUp.isMax('cat'), mUp.lvupAttr('cat', undefined, true)]).toEqual([true, true, false]);
  expect(mGoal.isDone('1')).toBe(true);
});

test('a track whose first step is free starts at level 1', () => {
  const { mUp } = startData({
    item_db: items({ role_level: { type: ITEM_TYPE.track, initCount: 1, baseUp: 'role' } }),
    attr_up_db: {
      role: [
        { reqId1: '', reqCnt1: 0 },
        { reqId1: 'exp', reqCnt1: 9 },
        { reqId1: '', reqCnt1: 0 },
      ],
    },
  });
  // The item given at the start takes the free step. `getUpDb` then shows the price of the next
  // one, 9 `exp`.
  expect([mUp.getLevel('role_level'), mUp.getUpDb('role_level')?.reqCnt1]).toEqual([1, 9]);
});
