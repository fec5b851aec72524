/**
 * The levels of the sorting game. It takes half a minute to a minute, with more things and less time for each on every
 * level. A player who misses one thing still earns all three rewards.
 */
import type { TableContent } from '../../src/tables/registry';
import { gameAwards } from '../levels/gameAwards';

/** A special thing is worth two others. */
const SPECIAL = 2;
const COINS = 20;

type Level = readonly [
  lowest: number,
  highest: number,
  things: number,
  special: number,
  seconds: number,
  score: number,
];
// biome-ignore format: a table
const levels: readonly Level[] = [
  [0, 4, 9, 1, 12, 19],
  [5, 10, 10, 1, 10.5, 17],
  [11, 18, 11, 2, 9, 14],
  [19, 27, 12, 2, 8, 13],
  [28, 38, 12, 3, 7, 12],
  [39, 99, 13, 3, 6, 11],
];

export default levels.map(([lowest, highest, lajiCount, speLajiCount, eachTime, lajiScore], index) => ({
  levelLimit: [lowest, highest],
  lajiCount,
  speLajiCount,
  lajiScore,
  lajiCoins: COINS,
  speLajiScore: SPECIAL * lajiScore,
  speLajiCoins: SPECIAL * COINS,
  eachTime,
  items: gameAwards(index),
})) satisfies TableContent<'laji_level_db'>;
