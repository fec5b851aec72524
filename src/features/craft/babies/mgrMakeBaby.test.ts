import { expect, test, vi } from 'vitest';
import { partly } from '../../../core/partly';
import { registry } from '../../../core/registry';
import { often, replaceMembers } from '../../../core/testing';
import { listen, startData } from '../../../data/testing';
import { mgrWordFilter } from '../../../hub/game/mgrWordFilter';
import { mgrMakeBaby } from './mgrMakeBaby';
import { drawName } from './naming/names';

const statisRoleUnlock = vi.fn();
registry.mgrClassRoom = partly({ statisRoleUnlock });

function start(isNewPlayer = true) {
  startData(
    {
      make_baby_result_db: {
        a: {
          b: [
            { babyId: '1', weight: 0 },
            { babyId: '2', weight: 3 },
          ],
        },
      },
      make_baby_first_name_db: { L: { id: 'L', order: 1, '1': ['林'], '2': [] } },
      make_baby_second_name_db: { a: { b: ['小', '星'], c: ['豆', '豆'] } },
    },
    isNewPlayer,
  );
  mgrMakeBaby.onload();
}
const names = (roleId1: string, roleId2: string) => often(() => mgrMakeBaby.calcBabySecondName(roleId1, roleId2));

test('which baby it is depends on the order of its parents', () => {
  start();
  expect(often(() => mgrMakeBaby.calcBabyResult('a', 'b'))).toEqual(new Set(['2']));
  expect(mgrMakeBaby.calcBabyResult('b', 'a')).toBeNull();
});

test('a given name has two different pieces, however often it is drawn', () => {
  start();
  expect(names('a', 'b')).toEqual(new Set(['小星', '星小']));
  expect(names('a', 'c')).toEqual(new Set(['豆']));
  expect(names('b', 'a')).toEqual(new Set(['']));
  expect([mgrMakeBaby.calcBabyFirstName('L', 1), mgrMakeBaby.calcBabyFirstName('L', 2)]).toEqual(['林', '']);
});

test('if every name would contain a hurtful word, the word is replaced by stars', () => {
  start();
  replaceMembers(mgrWordFilter, {
    checkStr: (text?: string) => !text?.includes('林'),
    filterStr: (text: string) => text.replace('林', '**'),
  });
  expect(drawName('L', 1, { roleId1: 'a', roleId2: 'c', finishTime: 0 })).toBe('**豆');
});

test('unlocked parents stay unlocked after a restart, and are counted once', () => {
  start();
  mgrMakeBaby.unlockRole('a');
  mgrMakeBaby.unlockRole('a');
  start(false);
  mgrMakeBaby.unlockRole('b');
  expect(mgrMakeBaby.adUnlockRole).toEqual({ a: true, b: true });
  expect(statisRoleUnlock.mock.calls.map((ids) => ids.at(-1))).toEqual(['a', 'b']);
});

test('a change of ornaments is saved and announced, and only a baby in the making can be hurried', () => {
  start();
  const changes: unknown[] = [];
  listen({ MAKE_BABY_PART_CHANGE: (change) => changes.push(change) });
  mgrMakeBaby.reduceFinishTime(5);
  expect(mgrMakeBaby.getMakingBabyData()).toBeNull();
  mgrMakeBaby.saveBabyData({ babyId: '2', name: '林小星', bornTime: 1, parts: undefined });
  mgrMakeBaby.babyChangeParts(0, { '0': '7' });
  mgrMakeBaby.babyChangeParts(3, { '0': '8' });
  expect(changes).toEqual([{ idx: 0, parts: { '0': '7' } }]);
  expect(mgrMakeBaby.getBabyDatas()[0]?.parts).toEqual({ '0': '7' });
});
