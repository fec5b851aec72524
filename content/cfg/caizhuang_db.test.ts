/*
 * Proves by trying all cases that the budget of each level allows five hearts, as counted by the
 * game's own `calcStar`. For a level, every order of its size is built, the best choice of parts
 * for each is searched, and the worst order must still reach five. The first test offers all parts
 * with a price, the second only those that a first doll owns.
 */
import { expect, test } from 'vitest';
import { PART_TYPE } from '../../src/data/constants/PART_TYPE';
import { mgrInside } from '../../src/features/shopfloor/inside/mgrInside';
import levels from './caizhuang_db';
import parts from './item_db/parts';
import { FIRST_DOLLS } from './item_db/promotion';
import characters from './role_contract_db';

const TYPES = Object.values(PART_TYPE);

/**
 * Parts whose price is missing or 0 are left out.
 */
const pricesOf = (type: number, isThere: (id: string) => boolean = () => true) =>
  Object.values(parts).flatMap(({ id, gid, num2 }): number[] => (gid === type && num2 && isThere(id) ? [num2] : []));

/** All orders with this many parts; the sequence of the parts does not matter. */
const ordersOf = (size: number, from = 0): number[][] =>
  size === 0
    ? [[]]
    : TYPES.slice(from).flatMap((type, i) => ordersOf(size - 1, from + i).map((rest) => [type, ...rest]));

/** The most hearts that a choice of different parts can earn. */
function mostHearts(money: number, order: readonly number[], pricesOfType: ReadonlyMap<number, readonly number[]>) {
  // Fills the order place by place and hands the total cost to `calcStar` once no type is left.
  const choose = (index: number, cost: number, used: readonly string[]): number => {
    const type = order[index];
    if (type === undefined) return mgrInside.calcStar(money, cost);
    // Without a part of this type, too.
    const prices = [...pricesOfType.get(type)!, undefined];
    let most = 0;
    for (const [place, price] of prices.entries()) {
      // The key holds the place in the list and not the price, so two parts of equal price count
      // as different.
      const part = `${type}/${place}`;
      if (price !== undefined && used.includes(part)) continue;
      most = Math.max(most, choose(index + 1, cost + (price ?? 0), [...used, part]));
      // The tests ask for no more than five, so the search can stop here.
      if (most === 5) break;
    }
    return most;
  };
  return choose(0, 0, []);
}
/**
 * Only one count is above zero, and its place tells the size: [0, 2, 0] gives 1 + 1 = 2.
 */
const sizeOf = ({ partsCount }: (typeof levels)[number]) => partsCount.findIndex((count) => count > 0) + 1;

test('every order of every level can get five hearts', () => {
  const prices = new Map(TYPES.map((type) => [type, pricesOf(type)]));
  for (const level of levels) {
    const worst = Math.min(...ordersOf(sizeOf(level)).map((order) => mostHearts(level.money, order, prices)));
    expect(worst).toBe(5);
  }
});

test.each(FIRST_DOLLS)('the clothes of doll %i are enough, unless a wish names one type twice', (doll) => {
  const owned = new Set([
    ...characters[doll]!.defaultParts,
    ...Object.values(parts).flatMap(({ id, initCount }) => (initCount ? id : [])),
  ]);
  const prices = new Map(TYPES.map((type) => [type, pricesOf(type, (id) => owned.has(id))]));
  for (const level of levels) {
    // A Set drops repeats, so an order such as [3, 3] has size 1 but length 2 and is skipped.
    const orders = ordersOf(sizeOf(level)).filter((order) => new Set(order).size === order.length);
    expect(Math.min(...orders.map((order) => mostHearts(level.money, order, prices)))).toBe(5);
  }
});
