/** The levels of the cat's shop. `reqCnt1` is also the number of goods on a level: they are in `pay_db/catShop`. */
import { CURRENCY } from '../../src/tables/items';
import type { LevelUpRow } from '../../src/tables/progress';
import type { TableContent } from '../../src/tables/registry';
import { GOODS_OF_LEVEL } from './pay_db/catShop';

const step = (goods: number, index: number): LevelUpRow => {
  const level = index + 1;
  return {
    reqId1: 'cat_exp',
    reqCnt1: goods,
    reqId2: CURRENCY.coin,
    reqCnt2: 3000 * level,
    roleLvLimit: 3 * level,
    coinPerMin: 5 + 5 * level,
    catCoinMax: 600 * level,
  };
};

export default {
  cat: [{ reqId1: '', reqCnt1: 0 }, ...GOODS_OF_LEVEL.map(step)],
} satisfies TableContent<'attr_up_db'>;
