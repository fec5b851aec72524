/**
 * The player's levels. Each needs a little more experience than the last, and raises the player's limits and income.
 */
import { CURRENCY } from '../../src/tables/items';
import type { LevelUpRow } from '../../src/tables/progress';
import type { TableContent } from '../../src/tables/registry';

/** The champions of the level board have reached it. */
const TOP_LEVEL = 100;

/** Every fifth level gives diamonds, the others coins. */
const reward = (level: number) =>
  level % 5 === 0
    ? { itemId: CURRENCY.diamond, itemCount: 10 + level }
    : { itemId: CURRENCY.coin, itemCount: 500 + 100 * level };

/**
 * The coins per second that the doll earns while the player is away. Each level adds less than the one before, because
 * the prices in the shops do not rise.
 */
const income = (level: number) => (0.6 * level) / (level + 7);

/** The row of one level. Level 0 costs nothing, so every player leaves it at once. */
const step = (level: number): LevelUpRow => ({
  reqId1: level === 0 ? '' : CURRENCY.experience,
  reqCnt1: level === 0 ? 0 : 6 + 3 * level,
  ...reward(level),
  playMax: 10 + Math.floor(level / 5),
  xinQingMax: 100 + 10 * level,
  xinQingAddition: 30 + 2 * level,
  offlineProfit: income(level),
});

export default {
  role_level: Array.from({ length: TOP_LEVEL + 1 }, (_, level) => step(level)),
} satisfies TableContent<'role_up_db'>;
