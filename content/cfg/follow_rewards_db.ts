/** The rewards for following the channel or rating the game. */
import { CURRENCY } from '../../src/tables/items';
import type { TableContent } from '../../src/tables/registry';
import { byId } from '../pipeline/byId';

export default byId([
  { id: CURRENCY.diamond, count: 30 },
  { id: CURRENCY.coin, count: 3000 },
]) satisfies TableContent<'follow_rewards_db'>;
