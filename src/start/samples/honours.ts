import type { ItemId } from '../../contracts/rows';
import { models } from '../../data/models/models';
import { mgrClassRoom } from '../../features/classroom/mgrClassRoom';
import { mgrRoleTest } from '../../features/quizzes/mgrRoleTest';
import type { Playtest } from '../playtest';
import type { Samples } from '../Sample';

/** The doll of a new player goes to school as this student. */
const PRINCESS = 1;

/** She has three flowers and the first rank. The next flower comes while the panel opens. */
function earnFlowers() {
  for (let flower = 0; flower < 3; flower++) mgrClassRoom.addRoleFlowerCount(PRINCESS);
  mgrClassRoom.upgradeLevel(PRINCESS);
}

const giveChips = (chip: ItemId, count: number) => () => models.mItem.setItem(chip, count);

/** The story plays for half a minute before the ways on show. */
const hasEnded = (playtest: Playtest) => playtest.canTap('PanelClassQueenMain/cc_buttonStart');

export default {
  PanelClassChipGetKeCen: { prepare: giveChips('kecen_chip', 1) },
  PanelClassQueenMain: { isComplete: hasEnded },
  PanelClassReward: { prepare: earnFlowers, context: { roleId: PRINCESS } },
  PanelClassRoleGet: { prepare: giveChips('qiuxuan_chip', 2) },
  PanelClassRoleGetKeCen: { prepare: () => mgrRoleTest.addRoleTestedCount(14), context: { bReward: true } },
  PanelClassRoleGetYiKeFu: { prepare: giveChips('yikefu_chip', 3), context: { bReward: true } },
  PanelClassRoleLockKeCen: { prepare: giveChips('kecen_key', 1), context: { bResult: true } },
} satisfies Samples;
