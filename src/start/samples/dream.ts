/*
 * Shows the dream quiz from its questions to its results and rewards.
 */
import { models } from '../../data/models/models';
import { mgrRoleTest } from '../../features/quizzes/mgrRoleTest';
import { nothing, type Samples } from '../Sample';

export default {
  PanelDreamTest: { isComplete: 'cc_buttonStep14' },
  PanelDreamTest1: { isComplete: 'cc_buttonStep14' },
  PanelDreamTestTransition: { context: { type: 1 } },
  PanelDreamTestResult: { context: { resultArr: [1, 4], gifts: { hasChip: false, isNewPrint: false, balloon: null } } },
  PanelDreamTestPrinting: {
    context: { printingId: 5, fOnClose: nothing },
    // Lights three printings; the one in the context, 5, is not among them.
    prepare: () => {
      for (const id of [1, 4, 8]) mgrRoleTest.lightingPrintingId(id);
    },
    isComplete: 'cc_buttonOk',
  },
  PanelDreamTestReward: {
    context: { rewardPartId: '16203', fOnClose: nothing },
    // The same part as in the context, so the player owns the reward shown.
    prepare: () => models.mItem.addItem('16203', 1),
  },
} satisfies Samples;
