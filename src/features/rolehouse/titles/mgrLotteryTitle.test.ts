/*
 * Checks the title lottery against small made-up tables: which titles a draw may contain, how it
 * fills its slots when titles run short, and how doubled titles are turned into progress for
 * another draw.
 */
import { expect, test } from 'vitest';
import { partly } from '../../../core/partly';
import { models } from '../../../data/models/models';
import { items, startData } from '../../../data/testing';
import type { RoleHouseStageConfigRow } from '../../../tables/role-house';
import { mgrRoleHouseStage } from '../stages/mgrRoleHouseStage';
import { DRAW, mgrLotteryTitle } from './mgrLotteryTitle';

const TITLES = ['a', 'b', 'c', 'd', 'e'];
/**
 * The type has to be set before the level, because `setLevelId` is what draws and it uses the type
 * set by then.
 */
const draw = (type: 0 | 1, level: string) => {
  mgrLotteryTitle.setRewardsType(type);
  mgrLotteryTitle.setLevelId(level);
  return [0, 1, 2].map((slot) => mgrLotteryTitle.getRewardsId(slot));
};

test('a draw has three different titles, and only such that the player does not have, as long as there are any', () => {
  startData({
    item_db: items(Object.fromEntries(TITLES.map((id) => [id, { icon: `${id}.png` }]))),
    lottery_level: {
      1: { spe_level_id: '1', rewards: TITLES, void_rewards: TITLES },
      2: { spe_level_id: '2', rewards: ['a', 'b'], void_rewards: [] },
    },
  });
  expect(new Set(draw(DRAW.usual, '1')).size).toBe(3);
  for (const id of ['a', 'b', 'c']) models.mItem.addItem(id, 1);
  // Draws are random, so one good result would prove little. With a, b and c owned, only d and e
  // are left for three slots, and one of them must repeat.
  for (let tries = 0; tries < 10; tries++) {
    expect([...new Set(draw(DRAW.usual, '1'))].sort()).toEqual(['d', 'e']);
  }
  expect(mgrLotteryTitle.hasNewTitle()).toBe(true);
  for (const id of ['d', 'e']) models.mItem.addItem(id, 1);
  expect(mgrLotteryTitle.hasNewTitle()).toBe(false);
  // The player now owns all five, so any may come. The last draw held only d and e, which go to
  // the end, and a, b and c fill the slots.
  expect(new Set(draw(DRAW.afterAd, '1')).size).toBe(3);

  const few = draw(DRAW.usual, '2');
  // Two titles cannot fill three slots, so the third slot repeats the first.
  expect([few.slice(0, 2).sort(), few[2]]).toEqual([['a', 'b'], few[0]]);
  expect(mgrLotteryTitle.getRewardsUrl(2)).toBe(`${few[0]}.png`);
  // An empty reward list gives no ids and no picture, but does not throw.
  expect([draw(DRAW.afterAd, '2'), mgrLotteryTitle.getItemUrl()]).toEqual([[null, null, null], '']);
});

test('for a title that was won twice, the player can draw another one', () => {
  startData({
    item_db: items({ a: {} }),
    lottery_level: { 1: { spe_level_id: '1', rewards: ['a'], void_rewards: [] } },
    role_house_stage_config_db: { 1: partly<RoleHouseStageConfigRow>({ maxProgress: 3 }) },
  });
  // In the first round she has one a, so nothing is due. The second makes it two, and `onload`
  // cuts the count back to 1 and fills the progress up to 3.
  for (const progress of [0, 3]) {
    models.mItem.addItem('a', 1);
    mgrLotteryTitle.onload();
    expect([models.mItem.getItemCount('a'), mgrRoleHouseStage.rewardProgress]).toEqual([1, progress]);
  }
});
