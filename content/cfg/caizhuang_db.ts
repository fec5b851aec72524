/**
 * The levels of the customers' orders: first for one part, then for two and for three. All orders of a level have the
 * same size, because they share one budget. Four hearts for each are enough for all three rewards.
 */
import type { TableContent } from '../../src/tables/registry';
import { gameAwards } from '../levels/gameAwards';
import { USUAL_PRICE } from './item_db/promotion';

interface Level {
  /** The levels of the player. */
  readonly for: readonly [lowest: number, highest: number];
  readonly customers: number;
  readonly parts: 1 | 2 | 3;
  readonly score: number;
  /** A multiple of twenty, so that every number of hearts pays whole coins. */
  readonly coins: number;
}
const levels: readonly Level[] = [
  { for: [0, 5], customers: 2, parts: 1, score: 90, coins: 100 },
  { for: [4, 12], customers: 3, parts: 1, score: 60, coins: 80 },
  { for: [8, 20], customers: 2, parts: 2, score: 90, coins: 140 },
  { for: [14, 30], customers: 3, parts: 2, score: 60, coins: 100 },
  { for: [24, 40], customers: 3, parts: 3, score: 60, coins: 120 },
  { for: [34, 99], customers: 4, parts: 3, score: 45, coins: 100 },
];

/** A value for orders with one, two and three parts; the level uses only one size. */
const ofSize = (size: number, value: number) => [1, 2, 3].map((parts) => (parts === size ? value : 0));

export default levels.map((level, index) => ({
  levelLimit: level.for,
  partsCount: ofSize(level.parts, level.customers),
  partsScore: ofSize(level.parts, level.score),
  partCoins1: level.coins,
  partCoins2: level.coins,
  partCoins3: level.coins,
  money: USUAL_PRICE * level.parts,
  items: gameAwards(index),
})) satisfies TableContent<'caizhuang_db'>;
