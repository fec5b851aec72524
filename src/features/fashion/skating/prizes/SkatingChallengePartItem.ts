/*
 * Shows one suit part with its picture, its stars and a label that says whether it is owned.
 */
import { showPartPicture } from '../../../../avatar/parts/showPartPicture';
import type { PartId } from '../../../../contracts/rows';
import { models } from '../../../../data/models/models';
import { ViewBase } from '../../../../ui/base/ViewBase';
import { withNodes } from '../../../../ui/base/withNodes';

const NODES = { cc_spriteIcon: 'Sprite', cc_layoutStars: 'UIHVLayout', cc_labelOwned: 'Label' } as const;

/** A part of a suit, and whether the player has it. */
export class SkatingChallengePartItem extends withNodes(ViewBase<void>, NODES) {
  setData(partId: PartId) {
    // Ownership is read when this callback runs. If the part is won later, setData has to be
    // called again.
    this.callIfLoaded(() => {
      showPartPicture(partId, this.spriteIcon, this.layoutStars);
      this.labelOwned.text = models.mItem.isOwned(partId) ? '已拥有' : '未拥有';
    });
  }
}
