import type { DreamTestAnswers } from '../../../contracts/panels';
import { DreamTestPanel } from './DreamTestPanel';
import { FEELINGS, RABBIT_DREAM } from './dreams';

/** The dream about somebody's feelings, which gives a piece of the rabbit. */
export class PanelDreamTest1 extends DreamTestPanel {
  protected readonly dream = FEELINGS;

  protected contextOf(resultArr: DreamTestAnswers) {
    return { resultArr, title: '看看这里遗留着谁的心情？', type: RABBIT_DREAM } as const;
  }
}
