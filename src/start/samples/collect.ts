/*
 * Shows the collection with some characters unlocked, and the chip panels with a few chips owned.
 */
import { POWER } from '../../contracts/shared';
import { models } from '../../data/models/models';
import { mQuest } from '../../data/models/mQuest';
import { mgrGame } from '../../hub/game/mgrGame';
import { QUEST_TYPE } from '../../tables/progress';
import { own } from '../own';
import type { Samples } from '../Sample';

/** Unlocks some of the characters. */
const unlockSome = () => {
  // The gaps leave locked characters between unlocked ones. Index 25 is not in the list, so
  // `PanelCollectRoleDetail` shows a character that is not unlocked here.
  for (const index of [0, 1, 3, 7, 9, 14, 18, 20, 22, 36]) mgrGame.contractUnlock(index);
};

/** Starts the quests for chips, and gives the player some chips. */
function takeQuests() {
  // The quests are accepted before the chips are given, so they are already running when the chips
  // arrive.
  for (const id of mQuest.getAllQuest(QUEST_TYPE.chips)) models.mQuest.accept(id);
  own('ningheng_chip', 7);
}

export default {
  PanelCollectMain: { prepare: unlockSome },
  PanelCollectRoleEmaki: { prepare: unlockSome, context: { collectType: 3 } },
  PanelCollectRoleGet: { context: { roleIdx: 3 } },
  PanelContract: { prepare: unlockSome },
  PanelCollectRoleDetail: { prepare: unlockSome, context: { roleIdx: 25 } },
  PanelCollectUnlockPower: { context: { roleIdx: 3, powerType: POWER.fire } },
  PanelCollectOverRole: { prepare: () => own('yikefu_chip', 3), context: { roleIdx: 20 } },
  PanelCollectOverPet: { prepare: () => own('pet_twd_chip', 2), context: { petId: 5 } },
  PanelNingHengQuest: { prepare: takeQuests },
} satisfies Samples;
