/*
 * Shows the icon of one colour, found by its number in the colour table; an unknown number passes
 * undefined to loadImage.
 */
import { db } from '../../../data/tables/db';
import { ViewBase } from '../../../ui/base/ViewBase';
import { withNodes } from '../../../ui/base/withNodes';

const NODES = { cc_imageBg: 'Sprite' } as const;

/** One colour of an answer. */
export class medicineBottleItem extends withNodes(ViewBase<void>, NODES) {
  refreshItem(color: number) {
    this.callIfLoaded(() => this.imageBg.loadImage(db.get_role_test_color(color)?.icon));
  }
}
