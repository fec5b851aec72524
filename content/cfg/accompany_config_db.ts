/** How often the doll plays with the player, and what presents she may bring. */
import type { TableContent } from '../../src/tables/registry';

export default {
  1: { id: 1, dailyCount: 5, dailyAdvCount: 3, cd: 60, rewardDropIds: ['59'] },
} satisfies TableContent<'accompany_config_db'>;
