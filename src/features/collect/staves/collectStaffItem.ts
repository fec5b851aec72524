import type { ItemId } from '../../../contracts/rows';
import { db } from '../../../data/tables/db';
import { ViewBase } from '../../../ui/base/ViewBase';
import { withNodes } from '../../../ui/base/withNodes';

const NODES = { cc_spriteIcon: 'Sprite', cc_spriteFocus: 'Box' } as const;

/** A staff in the list of the collection. */
export class collectStaffItem extends withNodes(ViewBase, NODES) {
  setData(staffId: ItemId) {
    this.spriteIcon.loadImage(db.get_item_db(staffId)?.icon ?? '');
    this.isFocus = false;
  }
  set isFocus(isFocused: boolean) {
    this.callIfLoaded(() => {
      this.spriteFocus.visible = isFocused;
    });
  }
}
