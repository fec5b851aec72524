import type { DreamTestAnswers } from '../../../contracts/panels';
import { DreamTestPanel } from './DreamTestPanel';
import { GUARDIAN } from './dreams';

/** The dream in which the player meets her guardian, who can give her a balloon. */
export class PanelDreamTest extends DreamTestPanel {
  protected readonly dream = GUARDIAN;

  protected contextOf(resultArr: DreamTestAnswers) {
    return { resultArr };
  }
}
