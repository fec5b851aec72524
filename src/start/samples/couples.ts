import { mgrCp } from '../../features/quizzes/couples/mgrCp';
import type { Playtest } from '../playtest';
import type { Samples } from '../Sample';

/** The symbols have popped up. */
const canPick = (playtest: Playtest) => playtest.canTap('PanelCpTest/cc_button2');
/** The player has met some partners and won two hearts. */
function meetSome() {
  for (const id of [0, 2, 5, 6]) mgrCp.unlockNpc(id);
  mgrCp.unlockCp(1);
  for (let hearts = mgrCp.getTestCount(); hearts < 2; hearts++) mgrCp.addTestCount();
}

export default {
  PanelCpTest: { context: { index: 1 }, isComplete: canPick },
  PanelCpOver: { context: { resultData: {} } },
  PanelCpBooks: { prepare: meetSome },
  PanelCpTestPreview: { prepare: meetSome },
} satisfies Samples;
