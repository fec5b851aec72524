/** What each win on the ladder pays, by rank. 120 crystals help in a match that would be narrowly lost. */
import { CURRENCY } from '../../src/tables/items';
import type { TableContent } from '../../src/tables/registry';

const pay = (crystals: number, coins: number) => ({
  items: [
    { itemId: CURRENCY.crystal, count: crystals },
    { itemId: CURRENCY.coin, count: coins },
  ],
});

export default [
  pay(40, 200),
  pay(50, 300),
  pay(60, 450),
  pay(70, 600),
  pay(80, 800),
] satisfies TableContent<'pvp_base_award_db'>;
