import { POWER } from '../../contracts/shared';
import { models } from '../../data/models/models';
import { TOKENS } from '../../features/quizzes/powers/tokens';
import type { Samples } from '../Sample';

/** The player has some of the drops. */
function findDrops() {
  for (const [index, count] of [2, 0, 1, 3, 1].entries()) {
    const token = TOKENS[index]!;
    if (models.mItem.getItemCount(token) < count) models.mItem.addItem(token, count);
  }
}

export default {
  PanelPowerTestContract: { context: { powerId: POWER.fire } },
  PanelPowerTestWater: { prepare: findDrops },
  PanelPowerTestWaterReward: { prepare: findDrops },
  PanelPowerTestWaterItemGet: {
    prepare: findDrops,
    context: { itemInfo: [{ itemId: TOKENS[3]!, count: 3 }] },
    isComplete: (playtest) => playtest.canTap('PanelPowerTestWaterItemGet/cc_buttonSure'),
  },
} satisfies Samples;
