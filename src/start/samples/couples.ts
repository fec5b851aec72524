/*
 * Shows the couples' quiz, and its books after some partners were met.
 */
import { mgrCp } from '../../features/quizzes/couples/mgrCp';
import type { Samples } from '../Sample';

/** The player has met some partners and won two hearts. */
function meetSome() {
  for (const id of [0, 2, 5, 6]) mgrCp.unlockNpc(id);
  mgrCp.unlockCp(1);
  // Counts up from the present number, so a repeated call adds nothing beyond two.
  for (let hearts = mgrCp.getTestCount(); hearts < 2; hearts++) mgrCp.addTestCount();
}

export default {
  PanelCpTest: { context: { index: 1 }, isComplete: 'cc_button2' },
  PanelCpOver: { context: { resultData: {} } },
  PanelCpBooks: { prepare: meetSome },
  PanelCpTestPreview: { prepare: meetSome },
} satisfies Samples;
