/** The player's levels: from level to level a little more experience, and a richer life. */
import type { LevelUpRow } from '../../src/tables/progress';
import type { TableContent } from '../../src/tables/registry';

const TOP_LEVEL = 50;

/** Every fifth level gives diamonds, the others coins. */
const reward = (level: number) =>
  level % 5 === 0 ? { itemId: '1000', itemCount: 10 + level } : { itemId: '1001', itemCount: 500 + 100 * level };

/** Level 0 is left at once. */
const step = (level: number): LevelUpRow => ({
  reqId1: level === 0 ? '' : '1005',
  reqCnt1: level === 0 ? 0 : 10 + 5 * level,
  ...reward(level),
  playMax: 10 + Math.floor(level / 5),
  xinQingMax: 100 + 10 * level,
  xinQingAddition: 30 + 2 * level,
  offlineProfit: 0.5 + level / 10,
});

export default {
  role_level: Array.from({ length: TOP_LEVEL + 1 }, (_, level) => step(level)),
} satisfies TableContent<'role_up_db'>;
