import { mgrClassRoom } from '../../features/classroom/mgrClassRoom';
import type { Samples } from '../Sample';

/** She has three flowers and the first rank. The next flower comes while the panel opens. */
function earnFlowers() {
  for (let flower = 0; flower < 3; flower++) mgrClassRoom.addRoleFlowerCount(8);
  mgrClassRoom.upgradeLevel(8);
}

export default {
  PanelClassReward: { prepare: earnFlowers, context: { roleId: 8 } },
} satisfies Samples;
