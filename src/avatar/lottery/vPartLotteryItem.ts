import type { PartId } from '../../contracts/rows';
import { db } from '../../data/tables/db';
import { ViewBase } from '../../ui/base/ViewBase';
import { withNodes } from '../../ui/base/withNodes';

/** A part in the list of those that an ad gives. */
export class vPartLotteryItem extends withNodes(ViewBase<void>, { cc_spriteIcon: 'Sprite' }) {
  setData(partId: PartId | number) {
    this.callIfLoaded(() => this.spriteIcon.loadImage(db.get_item_db(`${partId}`)?.icon ?? ''));
  }
}
