import { models } from '../../data/models/models';
import { mgrTwoAnniversary } from '../../features/events/anniversaries/mgrTwoAnniversary';
import { nothing, type Samples } from '../Sample';

export default {
  PanelAnniversarySign: { prepare: () => models.mItem.setItem('zou_son_yi_chip', 2) },
  PanelAnniversarySign1: {
    prepare: () => {
      models.mItem.setItem('tm_kc_chip', 3);
      mgrTwoAnniversary.tryEndQuest(1, 1);
    },
    context: {},
  },
  PanelAnniversarReviewRole1: { context: { fOnSure: nothing } },
} satisfies Samples;
