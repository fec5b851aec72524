/*
 * Checks the saved powers and the quest lists of both trials against small tables. Before each
 * test, `startData` comes first and `onload` second, because `onload` fills in the quest lists
 * that the save lacks. The tests then change something through the manager or the save and read it
 * back through the manager's own queries.
 */
import { beforeEach, expect, test } from 'vitest';
import { POWER } from '../../contracts/shared';
import { partly } from '../../core/partly';
import { FileRecord } from '../../core/save/FileRecord';
import { models } from '../../data/models/models';
import { startData } from '../../data/testing';
import { type GoalRow, QUEST_TYPE, type QuestRow } from '../../tables/progress';
import { mgrPowerTest } from './mgrPowerTest';
import { SAVED } from './saved';

const { fire, water } = POWER;
const HER = 3;

const quest = (id: string, type: QuestRow['type'], gid: number) => partly<QuestRow>({ id, type, gid, goals: ['1'] });
/**
 * The index gives the group: `7020` and `7023` are in group 0, `7021` and `7024` in 1, `7022` and
 * `7031` in 2, so each water group offers two quests.
 */
const quests = [
  ...['7020', '7021', '7022', '7023', '7024', '7031'].map((id, i) => quest(id, QUEST_TYPE.waterTrial, i % 3)),
  ...['7000', '7001', '7005'].map((id, i) => quest(id, QUEST_TYPE.fireTrial, i)),
];
const tables = {
  power_test_db: { 1: { id: fire, parts: ['11001'] }, 2: { id: water, parts: ['11002'] } },
  quest_db: Object.fromEntries(quests.map((row) => [row.id, row])),
  goal_db: { 1: partly<GoalRow>({ id: '1', actionId: 'LEVEL_FINISH', value: 1 }) },
};

beforeEach(() => {
  startData(tables);
  mgrPowerTest.onload();
});

test('a character keeps the powers that she was given', () => {
  mgrPowerTest.setRolePower(HER, fire);
  mgrPowerTest.onload();
  expect([mgrPowerTest.hasRolePower(HER, fire), mgrPowerTest.hasRolePower(HER, water)]).toEqual([true, false]);
  expect([mgrPowerTest.isPowerPart('11002'), mgrPowerTest.isPowerPart('11002', fire)]).toEqual([true, false]);
});

test('a new player has the first quests of both trials; an existing list is kept if the other one is missing', () => {
  expect(mgrPowerTest.questsOf(fire)).toEqual(['7000', '7001', '7005']);
  expect(mgrPowerTest.questsOf(water)).toEqual(['7020', '7021', '7024', '7031']);

  startData(tables);
  FileRecord.setData(SAVED.KEY_POWER_QUEST_DATA, { [water]: ['7022'] });
  mgrPowerTest.onload();
  expect([mgrPowerTest.questsOf(fire).length, mgrPowerTest.questsOf(water)]).toEqual([3, ['7022']]);
  // Fire has a save key of its own, so filling in its list must leave the water record as it was.
  expect(FileRecord.getData(SAVED.KEY_POWER_QUEST_DATA)).toEqual({ [water]: ['7022'] });
});

test('new quests of the water trial are four different ones, the first three from its three groups', () => {
  models.mQuest.accept('7020');
  expect(mgrPowerTest.isAllQuestFinished(water)).toBe(false);
  // One draw would prove little: if drawn quests stayed in the pool, the fourth pick would repeat
  // one of the first three in 3 of 6 cases.
  for (let draw = 0; draw < 20; draw++) {
    mgrPowerTest.randomQuest(water);
    const drawn = mgrPowerTest.questsOf(water);
    expect(new Set(drawn).size).toBe(4);
    expect(drawn.slice(0, 3).map((id) => tables.quest_db[id]!.gid)).toEqual([0, 1, 2]);
  }
  // The draw has cancelled `7020`, and a quest that is only drawn is not updatable yet, so the
  // trial has nothing open.
  expect([models.mQuest.isAccept('7020'), mgrPowerTest.isAllQuestFinished(water)]).toEqual([false, true]);
});
