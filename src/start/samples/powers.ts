/*
 * Samples the power test panels; the water ones share the same drops.
 */
import { POWER } from '../../contracts/shared';
import { TOKENS } from '../../features/quizzes/powers/tokens';
import { own } from '../own';
import type { Samples } from '../Sample';

/** Gives the player some of the drops. */
function findDrops() {
  // The place in this list is the place in TOKENS, so five tokens must exist. TOKENS[3] gets 3,
  // the same count that the item panel below shows.
  for (const [index, count] of [2, 0, 1, 3, 1].entries()) {
    own(TOKENS[index]!, count);
  }
}

export default {
  PanelPowerTestContract: { context: { powerId: POWER.fire } },
  PanelPowerTestWater: { prepare: findDrops },
  PanelPowerTestWaterReward: { prepare: findDrops },
  PanelPowerTestWaterItemGet: {
    prepare: findDrops,
    context: { itemInfo: [{ itemId: TOKENS[3]!, count: 3 }] },
    isComplete: 'cc_buttonSure',
  },
} satisfies Samples;
