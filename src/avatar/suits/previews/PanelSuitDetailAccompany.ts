import type { SuitId } from '../../../contracts/rows';
import { SUITID_NAME_MAP } from '../../../data/constants/collectIds';
import { SuitCarousel } from './SuitCarousel';

const SUITS: readonly SuitId[] = [SUITID_NAME_MAP.BBRX, SUITID_NAME_MAP.NRDT, SUITID_NAME_MAP.ZKHD];

/** The suits that the companion games give. */
export class PanelSuitDetailAccompany extends SuitCarousel {
  override resourceName = 'res/ui/PanelSuitDetailAccompany.json';

  on_click_buttonNext1() {
    this.turnTo(SUITS[(this.index + 1) % SUITS.length]);
  }
  on_click_buttonPre1() {
    this.turnTo(SUITS.at(this.index - 1));
  }
  /** Any other suit stands before the first. */
  private get index() {
    return SUITS.indexOf(this.suitId);
  }
}
