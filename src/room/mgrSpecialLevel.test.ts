/*
 * Tests how levels are drawn, saved and ended. Calling start(false) after the first start plays a
 * restart that keeps the saved data.
 */
import { beforeEach, expect, test } from 'vitest';
import { GameStatistics } from '../data/statistics/GameStatistics';
import { posted, startData } from '../data/testing';
import { mgrSpecialLevel } from './mgrSpecialLevel';

/**
 * One row per table makes the random draw certain: index 0 for the special level, id 1 for the
 * others.
 */
const tables = {
  spe_level_db: [{ id: 1, statistics: 88 }],
  pet_twd_level_db: { 1: { id: 1, statistics: 89 } },
  candy_box_level_db: { 1: { id: 1, statistics: 90 } },
};

function start(isNewPlayer: boolean) {
  startData(tables, isNewPlayer);
  mgrSpecialLevel.onload();
}
beforeEach(() => {
  GameStatistics.enable = true;
  start(true);
});

test('a level is drawn from all rows and survives a restart until it has ended', () => {
  expect([mgrSpecialLevel.getCurLevel(), mgrSpecialLevel.getCandyBoxLevel()]).toEqual([0, 1]);
  mgrSpecialLevel.setCurLevel(0);
  start(false);
  // Loading restores only the index, so curLevelDb needs this call to get its row.
  mgrSpecialLevel.startLevel(mgrSpecialLevel.getCurLevel());
  expect(mgrSpecialLevel.curLevelDb).toMatchObject({ statistics: 88 });
});

test('the end of a level counts once', () => {
  mgrSpecialLevel.getCurLevel();
  mgrSpecialLevel.endLevel(false);
  // The first end cleared the index, so no row is left to supply an event.
  mgrSpecialLevel.endLevel(false);
  expect(posted).toHaveLength(1);
});

test('a level that is no longer in the table is drawn again', () => {
  // With a single row, index 1 is out of range, so loading drops it.
  mgrSpecialLevel.setCurLevel(1);
  start(false);
  expect(mgrSpecialLevel.getCurLevel()).toBe(0);
});

test('butterfly and candy-box levels count no event', () => {
  mgrSpecialLevel.getCurPetTwdLevel();
  mgrSpecialLevel.endPetTwdLevel();
  mgrSpecialLevel.getCandyBoxLevel();
  mgrSpecialLevel.endCandyBoxLevel();
  expect(posted).toEqual([]);
});
