import { expect, test, vi } from 'vitest';
import { FileRecord } from '../../../core/save/FileRecord';
import { models } from '../../../data/models/models';
import { db } from '../../../data/tables/db';
import { items } from '../../../data/testing';
import { mgrAlert } from '../../../hub/mgrAlert';
import { mgrRank } from '../../../hub/ranks/mgrRank';
import { startHub } from '../../../hub/testing';
import { SAVED } from '../saved';
import { mgrSkating } from './mgrSkating';

const ranking = (id: number) => ({
  id,
  stageId: id,
  playerCount: 5,
  initTime: [40, 50],
  subTime: [8, 8],
  minTime: 39,
  showCount: 3,
});
const start = (stages: readonly number[], isNewPlayer = true) =>
  startHub(
    [mgrRank, mgrSkating],
    {
      item_db: items({ 26007: {} }),
      name_db: [{ name: 'Ann', name1: 'ann' }],
      skating_stage_rank_db: Object.fromEntries(stages.map((id) => [id, ranking(id)])),
      skating_config_db: { 1: { id: 1, fanFanNeedEnergy: 100, magnetLastTime: 5, skatingParts: [] } },
    },
    isNewPlayer,
  );

test('winning a stage moves the player up in its ranking, and only a better time counts', () => {
  start([1]);
  const place = () => mgrSkating.getRankDatas(1, mgrRank.uid);
  // The first day also counts as a new one, so the others have already practised.
  expect([place()?.rank, place()?.time]).toEqual([6, 100]);
  const times = [30, 35, 28].map((time) => {
    mgrSkating.setStageData(1, time);
    return [mgrSkating.getStageData(1), place()?.rank];
  });
  expect(times).toEqual([
    [30, 1],
    [30, 1],
    [28, 1],
  ]);
  const shown = mgrSkating.getStageRandDatas(1)!;
  expect(shown.map(({ rank }) => rank)).toEqual([1, 2, 3]);
  expect(shown.every(({ time }) => time === 28 || time >= 39)).toBe(true);
  expect(mgrSkating.getStageRandDatas(2)).toBeNull();
});

test.each([
  ['everybody took longer than the clock allows', (time: number) => time + 20],
  ['everybody has reached the best time', () => 39],
])('an old list on which %s is replaced at the next start', (_, timeOf) => {
  start([1]);
  const { datas } = FileRecord.getData(SAVED.SKATING_RECODE)._pvpRankDatas[0]!;
  mgrSkating.setStageData(1, 30);
  FileRecord.changeData(SAVED.SKATING_RECODE, {
    _pvpRankDatas: [{ stageId: 1, datas: datas.map((racer) => ({ ...racer, time: timeOf(racer.time) })) }],
  });
  start([1], false);
  const [own, ...others] = mgrSkating.getStageRandDatas(1)!;
  expect(own).toMatchObject({ uid: mgrRank.uid, rank: 1, time: 30 });
  expect(others.every(({ time }) => time <= 50)).toBe(true);
  expect(others.at(-1)!.time).toBeGreaterThan(39);
});

test('a stage that is added later also gets a ranking', () => {
  start([1]);
  start([1, 2], false);
  expect(mgrSkating.getStageRandDatas(2)?.length).toBe(3);
});

test('won runs are counted if the online parameters want it, and four of them pay for a reward', () => {
  start([]);
  const told = vi.spyOn(mgrAlert, 'alertText').mockReturnValue();
  const reward = vi.fn();
  mgrSkating.addPassStage2ndCount();
  db.cop.show_over_role_extra_button_switch = 1;
  for (let run = 0; run < 5; run++) mgrSkating.addPassStage2ndCount();
  for (let turn = 0; turn < 2; turn++) mgrSkating.tryGetRewardByPassStage2ndCount(reward);
  expect([mgrSkating.getPassStage2ndCount(), reward.mock.calls.length, told.mock.calls.length]).toEqual([1, 1, 1]);
});

test('full energy gives the staff', () => {
  start([]);
  const staff = [90, 30].map((energy) => {
    mgrSkating.addFanFanEnergy(energy);
    return [mgrSkating.getFanFanEnergy(), models.mItem.getItemCount('26007')];
  });
  expect(staff).toEqual([
    [90, 0],
    [100, 1],
  ]);
});

test('a player whose energy is enough because less is needed now has the staff at the next start, once', () => {
  start([]);
  mgrSkating.addFanFanEnergy(60);
  db.cop.fan_fan_need_energy_num = 20;
  for (const _ of [1, 2]) start([], false);
  expect(models.mItem.getItemCount('26007')).toBe(1);
});
