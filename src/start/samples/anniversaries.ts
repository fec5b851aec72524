/*
 * Readies the anniversary panels: the sign panels get chips beforehand, and one of them also has a
 * quest ended.
 */
import { mgrTwoAnniversary } from '../../features/events/anniversaries/mgrTwoAnniversary';
import { own } from '../own';
import { nothing, type Samples } from '../Sample';

export default {
  PanelAnniversarySign: { prepare: () => own('zou_son_yi_chip', 2) },
  PanelAnniversarySign1: {
    prepare: () => {
      own('tm_kc_chip', 3);
      mgrTwoAnniversary.tryEndQuest(1, 1);
    },
  },
  PanelAnniversarReviewRole1: { context: { fOnSure: nothing } },
} satisfies Samples;
