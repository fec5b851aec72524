import { iconOf } from '../../data/tables/items';
import { ViewBase } from '../../ui/base/ViewBase';
import { withNodes } from '../../ui/base/withNodes';

/** A part in the list of those that an ad gives. */
export class vPartLotteryItem extends withNodes(ViewBase<void>, { cc_spriteIcon: 'Sprite' }) {
  setData(partId: number) {
    this.callIfLoaded(() => this.spriteIcon.loadImage(iconOf(`${partId}`)));
  }
}
