/*
 * Draws one part in the list of the suit page and reports taps on it. The page hands a cell its
 * part and whether it is selected, and does so again when the selection changes, so the cell
 * decides nothing about selection itself.
 */
import type { PartId } from '../../../contracts/rows';
import { models } from '../../../data/models/models';
import type { XY } from '../../../platform';
import { ViewBase } from '../../../ui/base/ViewBase';
import { withNodes } from '../../../ui/base/withNodes';
import { showPrice } from '../../../ui/helper/icons';
import { middleOf } from '../../../ui/helper/places';
import { addScrollViewClick } from '../../../ui/helper/taps';
import { priceToday } from '../../parts/buyPart';
import { showPartPicture } from '../../parts/showPartPicture';
import { PartGetter } from '../../sources/PartGetter';

const NODES = {
  cc_icon: 'Sprite',
  cc_stars: 'UIHVLayout',
  cc_tipText1: 'Label',
  cc_tipText: 'Label',
  cc_costLayout2: 'UIHVLayout',
  cc_costIcon: 'Sprite',
  cc_costCount: 'Label',
  cc_select: 'Sprite',
  cc_lockNode: 'Sprite',
} as const;

interface Context {
  readonly fOnClickPartItem: (partId: PartId) => void;
}

/** A part in the list under the doll, with its price or the way to get it. */
export class vSuitDetailPartItem extends withNodes(ViewBase<Context>, NODES) {
  /**
   * Set before the cell is drawn, because both the drawing and the tap handler read it from here.
   */
  private partId: PartId = '';

  override onCreateComplete() {
    // Reads the field at the time of the tap, so a reused cell reports the part it shows now.
    addScrollViewClick(this.resNode, () => this.context.fOnClickPartItem(this.partId));
  }

  setHuDongPart(partId: PartId, isSelected: boolean) {
    this.partId = partId;
    this.callIfLoaded(() => this.showPart(isSelected));
  }
  private showPart(isSelected: boolean) {
    const { partId } = this;
    showPartPicture(partId, this.icon, this.stars);
    this.select.visible = isSelected;

    const isOwned = models.mItem.isOwned(partId);
    // An owned part is not priced, so it shows neither cost nor way. Otherwise the cost shows if
    // there is a price today, and the way to get the part if there is none.
    const price = isOwned ? null : priceToday(partId);
    this.tipText.visible = isOwned;
    this.lockNode.visible = !isOwned;
    this.costLayout2.node.visible = price !== null;
    this.tipText1.visible = !isOwned && !price;
    if (price) showPrice(price, this.costCount, this.costIcon);
    else if (!isOwned) this.tipText1.text = PartGetter.getPartJumpDesc(PartGetter.getPartJumpType(partId));
  }
  /** The middle of the icon on the stage. @public For a part that flies from there. */
  getIconPos(): XY {
    return middleOf(this.icon);
  }
}
