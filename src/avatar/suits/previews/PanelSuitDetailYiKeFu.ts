import { SUITID_NAME_MAP } from '../../../data/constants/collectIds';
import { SuitPreview } from './SuitPreview';

/** The suit of the fashion show's queen. */
export class PanelSuitDetailYiKeFu extends SuitPreview {
  protected firstSuit() {
    return SUITID_NAME_MAP.YKF;
  }
}
