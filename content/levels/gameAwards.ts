import { CURRENCY } from '../../src/tables/items';
import type { ItemCount } from '../../src/tables/types';

/** The three rewards for a companion game on its level, counted from 0. The last one is only for the best score. */
export const gameAwards = (level: number): readonly ItemCount[] => [
  [CURRENCY.coin, 60 + 20 * level],
  [CURRENCY.experience, 3 + level],
  [CURRENCY.diamond, 2 + Math.ceil(level / 2)],
];
