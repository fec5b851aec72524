/**
 * What the customers pay, one after the other: mostly coins, more and more of them, and sometimes diamonds. Sewing a
 * dress takes as long as a lesson, so it pays as much.
 */
import { CURRENCY } from '../../src/tables/items';
import type { MakeClothesLevelRow } from '../../src/tables/make-clothes';
import type { TableContent } from '../../src/tables/registry';
import { byId } from '../pipeline/byId';

const coins = (amount: number) => ({ itemsId: [CURRENCY.coin], amounts: [amount], minReward: amount / 4 });
const diamonds = (amount: number) => ({ itemsId: [CURRENCY.diamond], amounts: [amount], minReward: 1 });

const pays = [
  coins(480),
  coins(520),
  diamonds(6),
  coins(600),
  coins(680),
  diamonds(8),
  coins(760),
  coins(840),
  coins(960),
  diamonds(12),
];
/** How many come in this order; the others are drawn. */
const ORDERED = 6;

export default byId(
  pays.map((pay, i): MakeClothesLevelRow => ({ id: i + 1, rounter: i < ORDERED ? 1 : 0, ...pay })),
) satisfies TableContent<'make_clothes_level_db'>;
