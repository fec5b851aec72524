import { beforeEach, expect, test, vi } from 'vitest';
import { FileRecord } from '../../../core/save/FileRecord';
import { models } from '../../../data/models/models';
import { drop, startData } from '../../../data/testing';
import { ITEM_TYPE } from '../../../tables/items';
import type { ConstellationTestOverRow } from '../../../tables/quizzes';
import { mgrConstellationTest } from './mgrConstellationTest';
import { drawMissingPart, rewardOf } from './rewards';
import { SAVED } from './saved';

const sign = (id: number, name: string) => ({ id, name, icon: '', texture: '', desc: '' });
const guards = (id: number, age: ConstellationTestOverRow['age'], roleId: number[]): ConstellationTestOverRow => ({
  id,
  constellationId: 2,
  age,
  roleId,
});
const garment = (id: string) => ({ id, name: '', icon: '', type: ITEM_TYPE.wear, autoSell: true });

beforeEach(() => {
  startData({
    constellation_test_db: [sign(1, '白羊座'), sign(2, '金牛座')],
    constellation_test_over_db: {
      1: guards(1, [[1, 99]], [1]),
      2: guards(
        2,
        [
          [1, 12],
          [10, 20],
        ],
        [3, 103],
      ),
    },
    item_db: { 12035: garment('12035'), 10035: garment('10035') },
    drop_db: { 22: drop('22', ['12035', 1], ['10035', 1]) },
  });
  mgrConstellationTest.onload();
});

test('a new player has every sign at 0, and each step is shown in its name', () => {
  expect(FileRecord.getData(SAVED.constellationProgress)).toEqual({ 1: 0, 2: 0 });
  const texts = [0, 30, 70].map((amount) => {
    mgrConstellationTest.addConstellationProgress(1, amount);
    return mgrConstellationTest.getProgressText(1);
  });
  expect(texts).toEqual(['白羊座', '白羊座30%', '白羊座达人']);
});

test.each([
  { age: 9, guardians: [3] },
  { age: 11, guardians: [3, 6] },
  { age: 15, guardians: [6] },
])('the last row of a sign decides who comes at age $age: $guardians', ({ age, guardians }) => {
  mgrConstellationTest.setConstellationId(2);
  mgrConstellationTest.setConstellationAge(age);
  const random = vi.spyOn(Math, 'random');
  const drawn = [0, 0.99].map((chance) => {
    random.mockReturnValue(chance);
    return mgrConstellationTest.getRoleId();
  });
  random.mockRestore();
  expect([...new Set(drawn)]).toEqual(guardians);
});

test.each([
  { player: { character: 8, suit: '35', lacksChips: true, lacksParts: true }, reward: 'chip' },
  { player: { character: 8, suit: '35', lacksChips: false, lacksParts: true }, reward: 'part' },
  { player: { character: null, suit: '35', lacksChips: true, lacksParts: true }, reward: 'part' },
  { player: { character: null, suit: '35', lacksChips: true, lacksParts: false }, reward: 'chip' },
  { player: { character: 2, suit: null, lacksChips: true, lacksParts: true }, reward: 'chip' },
  { player: { character: null, suit: null, lacksChips: false, lacksParts: true }, reward: 'part' },
])('$player gets $reward', ({ player, reward }) => {
  expect(rewardOf(player)).toBe(reward);
});

test('a player who collects the suit gets a missing part, or nothing', () => {
  const isOwned = vi.spyOn(models.mItem, 'isOwned').mockImplementation((id) => id === '12035');
  expect(drawMissingPart()).toMatchObject({ itemId: '10035', count: 1 });
  isOwned.mockReturnValue(true);
  expect(drawMissingPart()).toBeNull();
});
