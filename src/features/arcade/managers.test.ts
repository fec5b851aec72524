/*
 * Checks the daily energy and the stage order of the picture quiz, and the daily run of the trial.
 * Each test starts the managers on the small tables below and then compares what their static
 * methods return.
 */
import { expect, test } from 'vitest';
import { DAY } from '../../core/tools/seconds';
import { DAILY, startData, startManagers, wait } from '../../data/testing';
import { startHub } from '../../hub/testing';
import { mgrAnsweringGame } from './pictures/mgrAnsweringGame';
import { mgrSelectPartGame } from './trial/mgrSelectPartGame';

const tables = {
  answering_game_config_db: { 1: { id: '1' as const, maxEnergy: 10, dailyRecoveryEnegy: 5 } },
  answering_game_chapter_db: { 1: { chapterId: '1', stageIds: ['a', 'b'] } },
};
const managers = [mgrAnsweringGame, mgrSelectPartGame];

test('a new day refills the energy of the quiz in part, and takes nothing away', () => {
  const start = (isNewPlayer: boolean) => {
    startData({ ...tables, switch_db: { 1: DAILY } }, isNewPlayer);
    startManagers(mgrAnsweringGame);
    return mgrAnsweringGame.getEnergyCount();
  };
  expect(start(true)).toBe(10);
  const nextDayAfter = (change: number) => {
    mgrAnsweringGame.addEnergy(change);
    wait(DAY);
    return start(false);
  };
  // Each day builds on the one before: 10 - 7 + 5 = 8, then 8 + 5 is cut to 10, and 10 + 2 = 12
  // stays above the maximum untouched.
  expect([nextDayAfter(-7), nextDayAfter(0), nextDayAfter(2)]).toEqual([8, 10, 12]);
  // The refused 13 must take nothing, or the 12 could not be paid afterwards.
  expect([mgrAnsweringGame.tryCostEnergy(13), mgrAnsweringGame.tryCostEnergy(12)]).toEqual([false, true]);
});

test('only the stage that was next opens the one after it', () => {
  startHub(managers, tables);
  const finish = (stage: string) => {
    mgrAnsweringGame.finishStage('1', stage);
    return mgrAnsweringGame.getCurStageId('1');
  };
  // Finishing 'b' while 'a' is next changes nothing, and neither does finishing a stage again.
  expect([finish('b'), finish('a'), finish('a'), finish('b'), finish('b')]).toEqual([
    'a',
    'b',
    'b',
    'FINISHED',
    'FINISHED',
  ]);
});

test('each day gives one run of the trial, which remembers where the player broke off', () => {
  startHub(managers, tables);
  expect([mgrSelectPartGame.tryCostEnergy(1), mgrSelectPartGame.tryCostEnergy(1)]).toEqual([true, false]);
  // The lower second level tells the two records apart: the highest stays 4 while the current one
  // drops to 2.
  for (const level of [4, 2]) {
    mgrSelectPartGame.recordLevel(level);
    mgrSelectPartGame.recordCurLevel(level);
  }
  expect([mgrSelectPartGame.getMaxLevel(), mgrSelectPartGame.getCurLevel()]).toEqual([4, 2]);
});
