/** The questions in the review of the first anniversary, one after the other. */
import type { TableContent } from '../../src/tables/registry';

export default {
  1: { id: 1, panelName: 'PanelAnniversarReviewTime' },
  2: { id: 2, panelName: 'PanelAnniversarReviewRole' },
} satisfies TableContent<'anniversary_questionnaire_db'>;
