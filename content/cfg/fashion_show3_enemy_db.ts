/** The player's opponents in the new-year show: those who love a ball come more often. */
import type { TableContent } from '../../src/tables/registry';
import { byId } from '../pipeline/byId';

const WEIGHTS: Readonly<Record<number, number>> = {
  0: 2,
  1: 3,
  2: 3,
  3: 2,
  7: 1,
  9: 2,
  10: 2,
  12: 2,
  20: 1,
  31: 1,
};

export default byId(
  Object.entries(WEIGHTS).map(([contractIdx, weight], index) => ({
    id: index + 1,
    contractIdx: Number(contractIdx),
    weight,
  })),
) satisfies TableContent<'fashion_show3_enemy_db'>;
