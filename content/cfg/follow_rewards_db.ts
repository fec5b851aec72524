/** Thanks for following the channel or rating the game. */
import type { TableContent } from '../../src/tables/registry';

export default {
  1000: { id: '1000', count: 30 },
  1001: { id: '1001', count: 3000 },
} satisfies TableContent<'follow_rewards_db'>;
