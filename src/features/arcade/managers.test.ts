import { expect, test } from 'vitest';
import { FileRecord } from '../../core/save/FileRecord';
import { startHub } from '../../hub/testing';
import { mgrAnsweringGame } from './pictures/mgrAnsweringGame';
import { SAVED } from './saved';
import { mgrSelectPartGame } from './trial/mgrSelectPartGame';

const tables = {
  answering_game_config_db: { 1: { id: '1' as const, maxEnergy: 10, dailyRecoveryEnegy: 5 } },
  answering_game_chapter_db: { 1: { chapterId: '1', stageIds: ['a', 'b'] } },
};
const managers = [mgrAnsweringGame, mgrSelectPartGame];

test('a new day refills the energy of the quiz in part, and takes nothing away', () => {
  startHub(managers, tables);
  expect(mgrAnsweringGame.getEnergyCount()).toBe(10);
  for (const [before, after] of [
    [3, 8],
    [8, 10],
    [12, 12],
  ]) {
    // The first start is also that of a new day.
    FileRecord.setData(SAVED.answering_game_energy_count, before);
    mgrAnsweringGame.onload();
    expect(mgrAnsweringGame.getEnergyCount()).toBe(after);
  }
  expect([mgrAnsweringGame.tryCostEnergy(13), mgrAnsweringGame.tryCostEnergy(12)]).toEqual([false, true]);
});

test('only the stage that was next opens the one after it', () => {
  startHub(managers, tables);
  const finish = (stage: string) => {
    mgrAnsweringGame.finishStage('1', stage);
    return mgrAnsweringGame.getCurStageId('1');
  };
  expect([finish('b'), finish('a'), finish('a'), finish('b'), finish('b')]).toEqual([
    'a',
    'b',
    'b',
    'FINISHED',
    'FINISHED',
  ]);
});

test('each day gives one run of the trial, which remembers where she broke off', () => {
  startHub(managers, tables);
  mgrSelectPartGame.addEnergy(2);
  mgrSelectPartGame.onload();
  expect([mgrSelectPartGame.tryCostEnergy(1), mgrSelectPartGame.tryCostEnergy(1)]).toEqual([true, false]);
  for (const level of [4, 2]) {
    mgrSelectPartGame.recordLevel(level);
    mgrSelectPartGame.recordCurLevel(level);
  }
  expect([mgrSelectPartGame.getMaxLevel(), mgrSelectPartGame.getCurLevel()]).toEqual([4, 2]);
});
