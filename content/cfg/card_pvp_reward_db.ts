/** The rewards for wins in the arena, one after the other. The last reward repeats. */
import { CARD_ITEM } from '../../src/features/card/constants';
import type { CardPvpRewardRow } from '../../src/tables/cards';
import type { TableContent } from '../../src/tables/registry';
import { card, diamonds, pack } from '../cards/opponents';
import { byId } from '../pipeline/byId';

type Reward = Omit<CardPvpRewardRow, 'id'>;

/**
 * winCount cannot identify a reward, because 6 and 8 both occur twice. The position in this list
 * does.
 */
const rewards: readonly Reward[] = [
  { winCount: 2, ...pack(1) },
  { winCount: 3, ...diamonds(15) },
  { winCount: 4, ...pack(2) },
  { winCount: 5, collectReward1: [CARD_ITEM.festivalItem, 3] },
  { winCount: 6, ...card(42) },
  { winCount: 6, ...diamonds(30) },
  { winCount: 8, ...card(49) },
  { winCount: 8, ...pack(3) },
];

/**
 * The id is the position plus 1, so the reward for 5 wins, at index 3, has id 4. A reward put in
 * before it would move it to 5, along with the later ones.
 */
export default byId(
  rewards.map((reward, index) => ({ id: index + 1, ...reward })),
) satisfies TableContent<'card_pvp_reward_db'>;
