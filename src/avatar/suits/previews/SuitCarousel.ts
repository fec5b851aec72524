import type { SuitId } from '../../../contracts/rows';
import { db } from '../../../data/tables/db';
import { withNodes } from '../../../ui/base/withNodes';
import { SuitPreview } from './SuitPreview';

const NODES = { cc_labelSuit: 'Label', cc_buttonPre1: 'UIButton', cc_buttonNext1: 'UIButton' } as const;

/** A preview of several suits, which the player turns like pages. */
export abstract class SuitCarousel extends withNodes(SuitPreview<{ readonly suitId: SuitId }>, NODES) {
  protected firstSuit() {
    return this.context.suitId;
  }
  override buildUi() {
    super.buildUi();
    this.showName();
  }
  private showName() {
    this.labelSuit.text = `${db.get_suit_db(this.suitId)?.name ?? ''}套装`;
  }
  protected turnTo(suitId: SuitId | undefined) {
    if (!suitId) return;
    this.showSuit(suitId);
    this.showName();
  }
}
