import type { PartId } from '../../../contracts/rows';
import { models } from '../../../data/models/models';
import { ViewBase } from '../../../ui/base/ViewBase';
import { withNodes } from '../../../ui/base/withNodes';
import { showPartPicture } from '../../parts/showPartPicture';

const NODES = { cc_icon: 'Sprite', cc_stars: 'UIHVLayout', cc_owned: 'Sprite' } as const;

/** A part of a suit, for viewing only: its stars, and a mark if the player has it. */
export class SuitPartItem extends withNodes(ViewBase<void>, NODES) {
  protected partId: PartId = '';

  setData(partId: PartId) {
    this.partId = partId;
    this.callIfLoaded(() => {
      showPartPicture(partId, this.icon, this.stars);
      this.owned.visible = models.mItem.isOwned(partId);
    });
  }
}
