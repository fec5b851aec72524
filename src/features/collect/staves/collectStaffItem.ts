/*
 * Shows the icon of one staff and a frame for the focus; both wait until the nodes have loaded, so
 * isFocus may be set right after construction, as the constructor itself does.
 */
import type { ItemId } from '../../../contracts/rows';
import { iconOf } from '../../../data/tables/items';
import { ViewBase } from '../../../ui/base/ViewBase';
import { withNodes } from '../../../ui/base/withNodes';

const NODES = { cc_spriteIcon: 'Sprite', cc_spriteFocus: 'Box' } as const;

/** A staff in the list of the collection. */
export class collectStaffItem extends withNodes(ViewBase<void>, NODES) {
  static readonly RESOURCE = 'res/prefab/collectStaffItem.json';

  constructor(staffId: ItemId) {
    super();
    this.create();
    this.callIfLoaded(() => this.spriteIcon.loadImage(iconOf(staffId)));
    this.isFocus = false;
  }
  set isFocus(isFocused: boolean) {
    this.callIfLoaded(() => {
      this.spriteFocus.visible = isFocused;
    });
  }
}
