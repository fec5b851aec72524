/** The rewards for wins in the arena, one after the other. The last reward repeats. */
import { CARD_ITEM } from '../../src/features/card/constants';
import type { CardPvpRewardRow } from '../../src/tables/cards';
import { CURRENCY } from '../../src/tables/items';
import type { TableContent } from '../../src/tables/registry';
import { byId } from '../pipeline/byId';

type Reward = Omit<CardPvpRewardRow, 'id'>;

const rewards: readonly Reward[] = [
  { winCount: 2, collectReward3: [1, 1] },
  { winCount: 3, collectReward1: [CURRENCY.diamond, 15] },
  { winCount: 4, collectReward3: [2, 1] },
  { winCount: 5, collectReward1: [CARD_ITEM.festivalItem, 3] },
  { winCount: 6, collectReward2: [42, 1] },
  { winCount: 6, collectReward1: [CURRENCY.diamond, 30] },
  { winCount: 8, collectReward2: [49, 1] },
  { winCount: 8, collectReward3: [3, 1] },
];

export default byId(
  rewards.map((reward, index) => ({ id: index + 1, ...reward })),
) satisfies TableContent<'card_pvp_reward_db'>;
