/*
 * Runs the summer manager against small made-up tables, with a fresh hub started in each test. The
 * tests drive the manager through its public methods and read the results back from it and from
 * the item model.
 */
import { expect, test, vi } from 'vitest';
import { models } from '../../../data/models/models';
import { items } from '../../../data/testing';
import { mgrAlert } from '../../../hub/mgrAlert';
import { startHub } from '../../../hub/testing';
import { CURRENCY } from '../../../tables/items';
import { mgrSummerParkour } from './mgrSummerParkour';

/**
 * Three charm levels but one energy level, so charm can be bought while energy is already at its
 * maximum. The part "gone" is deliberately absent from the items.
 */
const tables = {
  item_db: items({ [CURRENCY.diamond]: {}, [CURRENCY.coin]: {}, hat: { gid: 5 } }),
  summer_parkour_stage_db: { 1: {}, 2: {}, 3: {} },
  summer_parkour_charm_level_db: { 1: { lvUpCost: 100 }, 2: { lvUpCost: 200 }, 3: { lvUpCost: 300 } },
  summer_parkour_energy_level_db: { 1: { lvUpCost: 10 } },
  summer_parkour_question_db: {
    1: { id: 1, category: 4, rightPartIds: ['hat'] },
    2: { id: 2, category: 4, rightPartIds: ['gone'] },
  },
};

test('each passed stage opens the next one; after the last, it stays the same', () => {
  startHub([mgrSummerParkour], tables);
  const progress = () => [mgrSummerParkour.getPassedStageId(), mgrSummerParkour.getStageId()];
  const seen = [progress()];
  // Four passes over three stages: the fourth shows that passing the last stage again changes
  // nothing.
  for (let stage = 0; stage < 4; stage++) {
    mgrSummerParkour.passStage();
    seen.push(progress());
  }
  expect(seen).toEqual([
    [0, 1],
    [1, 2],
    [2, 3],
    [3, 3],
    [3, 3],
  ]);
});

test('levels cost their price, and end where the table ends', () => {
  startHub([mgrSummerParkour], tables);
  const told = vi.spyOn(mgrAlert, 'alertText').mockReturnValue();
  const missing = vi.spyOn(mgrAlert, 'alertNotEnough').mockReturnValue();
  models.mItem.addItem(CURRENCY.coin, 250);
  // The first level costs 100 of the 250 coins. The second costs 200, more than the 150 left, so
  // level and coins stay put.
  expect([mgrSummerParkour.tryLvUpCharm(), mgrSummerParkour.tryLvUpCharm()]).toEqual([true, false]);
  expect([mgrSummerParkour.getCharmLevel(), models.mItem.getItemCount(CURRENCY.coin)]).toEqual([2, 150]);
  // Energy is refused for its level, before any payment, so the one shortage message comes from
  // charm.
  expect([mgrSummerParkour.tryLvUpEnergy(), told.mock.calls.length, missing.mock.calls.length]).toEqual([false, 1, 1]);
});

test('a question belongs to the part type of its first good answer', () => {
  startHub([mgrSummerParkour], tables);
  expect(mgrSummerParkour.getQuestionIdsByCategory(4)).toEqual([1, 2]);
  expect([1, 2].map((id) => mgrSummerParkour.getPartTypeByQuestionId(id))).toEqual([5, undefined]);
});
