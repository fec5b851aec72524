/*
 * Shows one row of a step's list with its marks, and hands that row to the step's callback when
 * tapped.
 */
import { ViewBase } from '../../../../ui/base/ViewBase';
import { withNodes } from '../../../../ui/base/withNodes';
import { addScrollViewClick } from '../../../../ui/helper/taps';
import { mgrDIY } from '../mgrDIY';

const NODES = {
  cc_loaderIcon: 'Sprite',
  cc_imageSelect: 'Sprite',
  cc_free: 'Sprite',
  cc_comAd: 'Sprite',
} as const;

/** A garment, colour, print or ornament, in the list of its step. */
export class CustomDIYPart<Row extends { id: number; icon: string }> extends withNodes(ViewBase<void>, NODES) {
  private row!: Readonly<Row>;

  constructor(private readonly onTap: (row: Readonly<Row>) => void) {
    super();
  }
  override onCreateComplete() {
    // The row is read at the tap, so an entry that was refreshed with another row passes on the
    // newer one.
    addScrollViewClick(this.resNode, () => this.onTap(this.row));
  }

  refreshItem(row: Readonly<Row>, isSelected: boolean, isFree: boolean) {
    this.row = row;
    this.callIfLoaded(() => {
      this.loaderIcon.loadImage(row.icon);
      this.imageSelect.visible = isSelected;
      this.free.visible = isFree;
      // Being free wins: a locked row that is free gets no ad mark, and no offer is counted for
      // it.
      const isOffered = !isFree && !mgrDIY.isPartUnlocked(row.id) && this.isForAds(row);
      this.comAd.visible = isOffered;
      if (isOffered) mgrDIY.countOffer(row.id);
    });
  }
  /** Whether an ad can unlock this. */
  protected isForAds(_row: Readonly<Row>): boolean {
    return true;
  }
}
