import type { PartId } from '../../../../contracts/rows';
import { models } from '../../../../data/models/models';
import { db } from '../../../../data/tables/db';
import { ViewBase } from '../../../../ui/base/ViewBase';
import { withNodes } from '../../../../ui/base/withNodes';
import { setStars } from '../../../../ui/effects/stars';

const NODES = { cc_spriteIcon: 'Sprite', cc_layoutStars: 'UIHVLayout', cc_labelOwned: 'Label' } as const;

/** A part of a suit, and whether the player has it. */
export class SkatingChallengePartItem extends withNodes(ViewBase<void>, NODES) {
  setData(partId: PartId) {
    this.callIfLoaded(() => {
      const { icon = '', quality = 0 } = db.get_item_db(partId) ?? {};
      this.spriteIcon.loadImage(icon);
      setStars(this.layoutStars, quality);
      this.labelOwned.text = models.mItem.isOwned(partId) ? '已拥有' : '未拥有';
    });
  }
}
