import { COMPANION_SUITS } from '../../../data/constants/collectIds';
import { SuitCarousel } from './SuitCarousel';

/** The suits that the companion games give. No way leads here yet. */
export class PanelSuitDetailAccompany extends SuitCarousel {
  on_click_buttonNext1() {
    this.turnTo(COMPANION_SUITS[(this.index + 1) % COMPANION_SUITS.length]);
  }
  on_click_buttonPre1() {
    this.turnTo(COMPANION_SUITS.at(this.index - 1));
  }
  /** Any other suit counts as standing before the first. */
  private get index() {
    return COMPANION_SUITS.indexOf(this.suitId);
  }
}
