import { mgrClassRoom } from '../../features/classroom/mgrClassRoom';
import { mgrRoleTest } from '../../features/quizzes/mgrRoleTest';
import { own } from '../own';
import type { Samples } from '../Sample';

/** The doll of a new player goes to school as this student. */
const PRINCESS = 1;

/** Gives the student four flowers, the last of them new, and the first rank. */
function earnFlowers() {
  for (let flower = 0; flower < 4; flower++) mgrClassRoom.addRoleFlowerCount(PRINCESS);
  mgrClassRoom.upgradeLevel(PRINCESS);
}

export default {
  PanelClassChipGetKeCen: { prepare: () => own('kecen_chip', 1) },
  // The story plays for half a minute before the buttons appear.
  PanelClassQueenMain: { isComplete: 'cc_buttonStart' },
  PanelClassReward: { prepare: earnFlowers, context: { roleId: PRINCESS } },
  PanelClassRoleGet: { prepare: () => own('qiuxuan_chip', 2) },
  PanelClassRoleGetKeCen: { prepare: () => mgrRoleTest.addRoleTestedCount(14), context: { bReward: true } },
  PanelClassRoleGetYiKeFu: { prepare: () => own('yikefu_chip', 3), context: { bReward: true } },
  PanelClassRoleLockKeCen: { prepare: () => own('kecen_key', 1), context: { bResult: true } },
} satisfies Samples;
