/*
 * Joins the part rows, the suits' lottery lists and the shop's steps, to find parts that a player
 * could gain but never put on.
 */
import { expect, test } from 'vitest';
import steps from '../cfg/manicure_shop_operate_db';
import { partRows } from './parts';
import { suitRows } from './suits';

test('every nail part that can be bought or won is offered in a step of the nail shop', () => {
  const offered = new Set(Object.values(steps).flatMap(({ type, moreTypes = [] }) => [type, ...moreTypes]));
  const ofSuits = new Set(suitRows.flatMap(({ lotteryPartIds }) => lotteryPartIds));
  const useless = partRows.filter(({ id, type, ...price }) => {
    // Parts that are owned or brought have neither price field, so they count only if a suit lists
    // them.
    const isToBeHad = ofSuits.has(id) || 'costItemId' in price || 'bAdGet' in price;
    return isToBeHad && !offered.has(type);
  });
  expect(useless.map(({ id }) => id)).toEqual([]);
});
