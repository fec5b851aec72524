/** What the second review shows as its gift until the player has chosen a character. */
import type { TableContent } from '../../src/tables/registry';

export default {
  1: { id: 1, itemId: 'tm_kc_chip', count: 1 },
} satisfies TableContent<'two_anniversary_reward_db'>;
