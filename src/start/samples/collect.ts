import { mgrGame } from '../../hub/game/mgrGame';
import type { Samples } from '../Sample';

/** Some of the characters are there already. */
const unlockSome = () => {
  for (const index of [0, 1, 3, 7, 9, 14, 18, 20, 22, 36]) mgrGame.contractUnlock(index);
};

export default {
  PanelCollectMain: { prepare: unlockSome },
  PanelCollectRoleEmaki: { prepare: unlockSome, context: { collectType: 3 } },
  PanelCollectRoleGet: { context: { roleIdx: 3 } },
} satisfies Samples;
