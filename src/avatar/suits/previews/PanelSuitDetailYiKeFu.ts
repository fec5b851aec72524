import { SUITID_NAME_MAP } from '../../../data/constants/collectIds';
import { SuitPreview } from './SuitPreview';

/** The suit of the fashion show's queen. */
export class PanelSuitDetailYiKeFu extends SuitPreview {
  override resourceName = 'res/ui/PanelSuitDetailYiKeFu.json';

  protected firstSuit() {
    return SUITID_NAME_MAP.YKF;
  }
}
