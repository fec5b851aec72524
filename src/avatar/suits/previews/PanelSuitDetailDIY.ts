import type { SuitId } from '../../../contracts/rows';
import { SUITID_NAME_MAP } from '../../../data/constants/collectIds';
import { SuitCarousel } from './SuitCarousel';

const { DNW, WDRQ } = SUITID_NAME_MAP;
const OTHER: Readonly<Record<SuitId, SuitId>> = { [DNW]: WDRQ, [WDRQ]: DNW };

/** The two suits that the player gets by making clothes. No way leads here yet. */
export class PanelSuitDetailDIY extends SuitCarousel {
  on_click_buttonNext1() {
    this.turnTo(OTHER[this.suitId]);
  }
  on_click_buttonPre1() {
    this.turnTo(OTHER[this.suitId]);
  }
}
