/*
 * Checks the stage manager against small tables: energy, opening and finishing stages, reward
 * progress, detectives, the title ranking and the worn title. start loads the tables and starts
 * the managers; with false it plays a later start of the same player, whose saved record stays.
 * Messages of the manager are collected in sent, and lookAtSent takes them out, so a test compares
 * just what happened since the last look.
 */
import { beforeEach, expect, test } from 'vitest';
import { partly } from '../../../core/partly';
import { plantInRecord } from '../../../core/save/testing';
import { DAY } from '../../../core/tools/seconds';
import { models } from '../../../data/models/models';
import { byId, DAILY, items, listen, startData, startManagers, wait } from '../../../data/testing';
import { mgrRank } from '../../../hub/ranks/mgrRank';
import type {
  RoleHouseChapterRow,
  RoleHouseStageRoleRow,
  RoleHouseStageRow,
  RoleHouseStageTitleRow,
} from '../../../tables/role-house';
import { mgrRoleHouseStage as stages } from './mgrRoleHouseStage';

const stage = (id: string, bAdv?: boolean): RoleHouseStageRow => partly({ id, bAdv });
const title = (id: string): RoleHouseStageTitleRow => partly({ id });
const chapter = (id: string, stageIds: string[]): RoleHouseChapterRow => partly({ id, stageIds });
const role = (id: string, bAdUnlock?: boolean): RoleHouseStageRoleRow => partly({ id, bAdUnlock });

/**
 * Each minimum of the ranking equals its maximum, so the expected ranks and title counts can be
 * exact.
 */
const TABLES = {
  switch_db: { 1: DAILY },
  name_db: ['Ann', 'Bea', 'Cleo'].map((name) => ({ name, name1: name.toLowerCase() })),
  item_db: items({ neat: {}, quick: {}, wise: {} }),
  role_house_stage_title_db: byId(title('neat'), title('quick'), title('wise')),
  role_house_stage_db: byId(stage('1'), stage('2', true), stage('3')),
  role_house_chapter_db: byId(chapter('10', ['1', '3']), chapter('9', ['2', '1'])),
  role_house_stage_role_db: byId(role('a'), role('b', true)),
  role_house_stage_config_db: {
    1: {
      id: '1',
      maxEnergy: 5,
      maxProgress: 2,
      rankPlayerCountMin: 12,
      rankPlayerCountMax: 12,
      rankTitleCountMin: 1,
      rankTitleCountMax: 1,
      rankTitleCountAddMin: 1,
      rankTitleCountAddMax: 1,
      maxTitleCount: 3,
    },
  },
};

const sent: string[] = [];
listen({
  ROLE_HOUSE_STAGE_ENERGY_COUNT_CHANGE: () => void sent.push('energy'),
  ROLE_HOUSE_STAGE_UNLOCKED: () => void sent.push('unlocked'),
  ROLE_HOUSE_STAGE_FINISHED: () => void sent.push('finished'),
  ROLE_HOUSE_STAGE_REWARD_PROGRESS_CHANGE: () => void sent.push('progress'),
});
/**
 * splice empties the array in place, so the listeners go on pushing into the same one.
 */
const lookAtSent = () => sent.splice(0);

function start(isNewPlayer = true) {
  startData(TABLES, isNewPlayer);
  stages.stopProcMsg();
  startManagers(mgrRank, stages);
  lookAtSent();
}
beforeEach(() => start());

const energies = () => [stages.energyCount, stages.classEnergyCount];

test('all energy can be spent; ads give more without a limit, but a new day only refills it', () => {
  expect(energies()).toEqual([5, 5]);
  expect([stages.tryCostEnergy(5), stages.tryCostEnergy(1), stages.tryCostClassEnergy(4)]).toEqual([true, false, true]);
  expect([energies(), lookAtSent()]).toEqual([
    [0, 1],
    ['energy', 'energy'],
  ]);
  start(false);
  expect(energies()).toEqual([0, 1]);
  wait(DAY);
  start(false);
  // The class energy is the 1 left over plus the daily 3.
  expect(energies()).toEqual([5, 4]);

  // The ads add 1 and 3 to the energy and 4 to the class energy: 5 and 4 become 9 and 8, which the
  // new day neither cuts nor raises.
  for (const ad of Object.values(stages.energyAds)) ad.onAnswer(true);
  wait(DAY);
  start(false);
  expect(energies()).toEqual([9, 8]);

  // Neither value is a number. The class energy returns to the first amount of 5, not to the daily
  // 3.
  plantInRecord({ role_house_stage_energy_count: 'much', role_house_stage_class_energy_count: null });
  stages.onload();
  expect(energies()).toEqual([5, 5]);
});

test('stages are opened and finished once, and belong to the first chapter that has them', () => {
  expect(['1', '2', 'gone'].map((id) => stages.isStageUnlocked(id))).toEqual([true, false, false]);
  for (const id of ['2', '2']) stages.unlockStage(id);
  for (const id of ['1', '1', '2']) stages.finishStage(id);
  expect(lookAtSent()).toEqual(['unlocked', 'finished', 'finished']);
  start(false);
  expect([stages.isStageUnlocked('2'), stages.isStageFinished('1'), stages.isStageFinished('3')]).toEqual([
    true,
    true,
    false,
  ]);
  // Stage 1 is in both chapters. Keys that look like whole numbers are listed in ascending order,
  // so 9 is found before 10, although the table names 10 first.
  expect(['1', '3', 'gone'].map((id) => stages.getChapterIdByStageId(id))).toEqual(['9', '10', undefined]);
  // An unknown chapter adds no stages and an empty list has none unsolved, so both count as
  // finished; undefined does not.
  expect([['9'], ['9', '10'], ['gone'], [], undefined].map((ids) => stages.isAllStageFinished(ids))).toEqual([
    true,
    false,
    true,
    true,
    false,
  ]);
});

test('the progress towards a reward stops when it is full, and detectives can be unlocked', () => {
  // The limit is 2, so the third call changes nothing and sends nothing, like the second reset
  // below.
  for (let finished = 0; finished < 3; finished++) stages.addRewardProgress();
  expect([stages.rewardProgress, lookAtSent()]).toEqual([2, ['progress', 'progress']]);
  for (let taken = 0; taken < 2; taken++) stages.resetRewardProgress();
  expect([stages.rewardProgress, lookAtSent()]).toEqual([0, ['progress']]);

  expect(['a', 'b', 'gone'].map((id) => stages.isRoleUnlock(id))).toEqual([true, false, false]);
  stages.unlockRole('b');
  expect(stages.isRoleUnlock('b')).toBe(true);
});

test("the ranking counts the player's titles; the others get more each day, up to a limit", () => {
  const board = () => stages.getRankDatas(1, 10).map(({ rank, titleCount, type }) => [rank, titleCount, type]);
  // The first day has already moved the others from one title to two.
  expect([board().length, board()[0]]).toEqual([10, [1, 2, 2]]);
  expect(stages.findRankPlayer(mgrRank.uid)?.rank).toBe(13);
  for (const id of ['neat', 'quick']) models.mItem.addItem(id, 1);
  // With two titles the player draws level with the others and is listed first.
  expect(board()[0]).toEqual([1, 2, 1]);
  for (let day = 0; day < 3; day++) {
    wait(DAY);
    start(false);
  }
  // Three days could bring three more titles, but the others stop at 3. Twelve others and the
  // player make 13 ranks, so only 12 and 13 are left from 12 on.
  expect([board()[0], stages.getRankDatas(12, 20).length]).toEqual([[1, 3, 2], 2]);
});

test('the player wears one title or none', () => {
  expect(stages.getWearTitleId()).toBe('');
  stages.setWearTitleId('neat');
  start(false);
  expect(stages.getWearTitleId()).toBe('neat');
  stages.setWearTitleId(null);
  // The saved null is read back as an empty text.
  expect(stages.getWearTitleId()).toBe('');
});
