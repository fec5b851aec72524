import { expect, test } from 'vitest';
import { FileRecord } from '../../core/save/FileRecord';
import { items, posted } from '../../data/testing';
import { SAVED } from '../saved';
import { startHub } from '../testing';
import { mgrLevel } from './mgrLevel';

const ENDS = 501;
const start = (groups: readonly number[], isNewPlayer = true) => {
  const level_db = groups.map((gid) => ({ gid, statistics: ENDS }));
  const goal = { id: 'served', actionId: 'LEVEL_FINISH', targetId: '0', value: 2, type: 'min' };
  const tables = { level_db, goal_db: { served: goal } };
  return startHub([mgrLevel], tables, isNewPlayer);
};
const play = (index: number, won = true) => {
  mgrLevel.startLevel(index);
  mgrLevel.endLevel(won);
};

test('each win leads one level on, and the last level can be played forever', () => {
  const { mGoal } = start([0, 0, 0, 1, 1]);
  mGoal.register('served');
  const steps = [
    [0, false],
    [0, true],
    [0, true],
    [1, true],
    [2, false],
    [2, true],
    [2, true],
  ] as const;
  const progress = steps.map(([index, won]) => {
    play(index, won);
    return [mgrLevel.getLastLevel(), mgrLevel.isEndStage(), mGoal.isDone('served')];
  });
  expect(progress).toEqual([
    [0, false, false],
    [1, false, false],
    [1, false, false],
    [2, false, true],
    [2, false, true],
    [2, true, true],
    [2, true, true],
  ]);
  expect(posted.filter((row) => (row as string[])[1] === `${ENDS}`)).toHaveLength(steps.length);
  expect(FileRecord.getData(SAVED.KEY_LAST_LEVEL)).toEqual({
    0: { index: 2, bPass: true },
    1: { index: 3, bPass: false },
  });
});

test('winning an old level again does not change the progress', () => {
  start([0, 0, 0, 0]);
  for (const index of [0, 1, 2, 0]) play(index);
  expect(mgrLevel.getLastLevel()).toBe(3);
});

test('a group from a later edition starts like the others', () => {
  start([0, 0]);
  play(0);
  start([0, 0, 1, 1], false);
  expect([mgrLevel.getLastLevel(), mgrLevel.getLastLevel(1)]).toEqual([1, 2]);
  play(2);
  expect(mgrLevel.getLastLevel(1)).toBe(3);
});

test('a player who had served all clients continues with the new ones after an update', () => {
  start([0, 0]);
  for (const index of [0, 1]) play(index);
  expect(mgrLevel.isEndStage()).toBe(true);
  start([0, 0, 0, 0], false);
  const next = () => [mgrLevel.getLastLevel(), mgrLevel.isEndStage()];
  expect(next()).toEqual([1, false]);
  for (const index of [1, 2, 3]) play(index);
  expect(next()).toEqual([3, true]);
  start([0, 0, 0], false);
  expect(next(), 'after an update with fewer clients').toEqual([2, true]);
});

test('a player has what her clients give, once, also after an update in which they have exchanged their presents', () => {
  const coins = 'coins';
  const item_db = items({
    12015: { autoSell: true },
    wings: { autoSell: true },
    shoes: { autoSell: true },
    [coins]: {},
  });
  const level_db = ['wings', coins, 'shoes'].map((itemId) => ({ gid: 0, itemId }));
  const { mItem } = startHub([mgrLevel], { level_db, item_db });
  const owned = () => {
    mgrLevel.giveMissedPresents();
    return ['12015', 'wings', coins, 'shoes'].map((id) => mItem.getItemCount(id));
  };
  expect(owned()).toEqual([0, 0, 0, 0]);
  for (const index of [0, 1]) play(index);
  for (const _ of [1, 2]) expect(owned()).toEqual([1, 1, 0, 0]);
});
