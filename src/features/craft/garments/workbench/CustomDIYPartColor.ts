import { mgrGuide } from '../../../../scripts/guide/mgrGuide';
import type { PaintColorRow } from '../../../../tables/make-clothes';
import { CustomDIYPart } from './CustomDIYPart';

/** The colour at which the tutorial points. */
const GUIDED = 4001;

/** A colour in the list. */
export class CustomDIYPartColor extends CustomDIYPart<PaintColorRow> {
  override refreshItem(row: Readonly<PaintColorRow>, isSelected: boolean, isFree: boolean) {
    super.refreshItem(row, isSelected, isFree);
    if (row.id !== GUIDED) return;
    this.callIfLoaded(() => mgrGuide.registerGuideNode('PANELDIY_COLOR', this.resNode, true));
  }
}
