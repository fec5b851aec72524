import { models } from '../../../data/models/models';
import { db } from '../../../data/tables/db';
import type { ItemId } from '../../../tables/types';
import { ViewBase } from '../../../ui/base/ViewBase';
import { withNodes } from '../../../ui/base/withNodes';
import { addMaskFilter, removeColorMaskFilter } from '../../../ui/helper/pictures';

const NODES = { cc_imageItemIcon: 'Sprite', cc_labelName: 'Label', cc_labelTip: 'Label' } as const;

/** A gift of the special quests: its picture and name, or only its outline. */
export class RoleHouseRewardItem extends withNodes(ViewBase, NODES) {
  refreshItem(itemId: ItemId) {
    this.callIfLoaded(() => {
      const item = db.get_item_db(itemId);
      if (!item) return;
      const isOwned = models.mItem.isOwned(itemId);
      this.imageItemIcon.loadImage(item.icon);
      removeColorMaskFilter(this.imageItemIcon);
      if (!isOwned) addMaskFilter(this.imageItemIcon);
      this.labelName.text = item.name;
      this.labelName.visible = isOwned;
      this.labelTip.visible = !isOwned;
    });
  }
}
