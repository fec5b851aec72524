import { models } from '../../../data/models/models';
import { db } from '../../../data/tables/db';
import { ColorFilter } from '../../../platform';
import type { ItemId } from '../../../tables/types';
import { ViewBase } from '../../../ui/base/ViewBase';
import { withNodes } from '../../../ui/base/withNodes';

const NODES = { cc_imageItemIcon: 'Sprite', cc_labelName: 'Label', cc_labelTip: 'Label' } as const;

/** A flat shape of blue-grey. */
const missing = new ColorFilter().setMatrix([0, 0, 0, 0, 0x48, 0, 0, 0, 0, 0x73, 0, 0, 0, 0, 0x9c, 0, 0, 0, 1, 0]);

/** A gift of the special quests: its picture and name, or only its shape. */
export class RoleHouseRewardItem extends withNodes(ViewBase<object>, NODES) {
  override resourceName = 'res/prefab/RoleHouseRewardItem.json';

  refreshItem(itemId: ItemId) {
    this.callIfLoaded(() => {
      const item = db.get_item_db(itemId);
      if (!item) return;
      const isOwned = models.mItem.isOwned(itemId);
      this.imageItemIcon.loadImage(item.icon);
      this.imageItemIcon.filters = isOwned ? [] : [missing];
      this.labelName.text = item.name;
      this.labelName.visible = isOwned;
      this.labelTip.visible = !isOwned;
    });
  }
}
