/**
 * The levels of the clapping game. It always takes half a minute, with more and faster claps on every level. A player
 * who catches nearly every hand earns all three rewards.
 */
import type { TableContent } from '../../src/tables/registry';
import { gameAwards } from '../levels/gameAwards';

/** An even number, so that half of it, for a good clap, is whole coins. */
const COINS = 20;

type Level = readonly [lowest: number, highest: number, claps: number, speed: number, rest: number, score: number];
// biome-ignore format: a table
const levels: readonly Level[] = [
  [0, 3, 10, 0.6, 0.9, 17],
  [3, 8, 12, 0.7, 0.8, 14],
  [6, 14, 14, 0.8, 0.7, 12],
  [12, 22, 16, 0.9, 0.65, 11],
  [20, 34, 18, 1, 0.6, 10],
  [30, 99, 20, 1.1, 0.55, 9],
];

export default levels.map(([lowest, highest, paiShouCount, animSpeed, waitTime, score], level) => ({
  levelLimit: [lowest, highest],
  paiShouCount,
  animSpeed,
  waitTime,
  score,
  coins: COINS,
  items: gameAwards(level),
})) satisfies TableContent<'paishou_db'>;
