import { expect, test, vi } from 'vitest';
import { mgrSkating } from '../../src/features/fashion/skating/mgrSkating';
import { mgrRank } from '../../src/hub/ranks/mgrRank';
import { startHub } from '../../src/hub/testing';
import { LUCK, seededRandom } from '../../test/seededRandom';
import { RUSH, tracks } from '../tracks/tracks';
import skating_config_db from './skating_config_db';
import stages from './skating_stage_db';
import rankings from './skating_stage_rank_db';

const runs = Object.values(stages).map(({ id, stageModelId, normalSpeed, extraTime }) => {
  const usual = tracks[stageModelId]!.course().length / normalSpeed;
  return { id, usual, limit: Math.ceil(usual + extraTime), normalSpeed };
});

test('all who are on a list have reached the finish before the clock ended their run', () => {
  const times = runs.map(({ id, limit }) => ({ id, limit, slowest: rankings[id]!.initTime[1] }));
  expect(times.filter(({ limit, slowest }) => slowest >= limit)).toEqual([]);
});

test('who skates without a fall and takes one speed-up is faster than all others will ever be', () => {
  const times = runs.map(({ id, usual, normalSpeed }) => {
    const gained = (RUSH.seconds * RUSH.more) / normalSpeed;
    return { id, best: Math.floor(usual - gained), fastest: rankings[id]!.minTime };
  });
  expect(times.filter(({ best, fastest }) => best >= fastest)).toEqual([]);
});

test('a list does not end with the same time in all of its rows, and still changes in the third month', () => {
  vi.spyOn(Math, 'random').mockImplementation(seededRandom(LUCK));
  const name_db = [{ name: 'Ann', name1: 'ann' }];
  startHub([mgrRank, mgrSkating], { name_db, skating_config_db, skating_stage_rank_db: rankings });
  const days = Array.from({ length: 90 }, () => {
    mgrSkating.beginDay();
    return runs.map(({ id }) => mgrSkating.getStageRandDatas(id)!);
  });
  /** The row at the lower edge of the screen. */
  const LAST = 6;
  // By chance it can happen on a few days.
  const dull = days.flat().filter((list) => list[0]!.time === list[LAST]!.time);
  expect(dull.length).toBeLessThan(days.flat().length / 20);
  const order = (day: number) => days[day]!.map((list) => list.map(({ uid }) => uid));
  expect(order(89)).not.toEqual(order(60));
});
