import type { DressUpRoomPartRow } from '../../../tables/dress-up-room';
import { ViewBase } from '../../../ui/base/ViewBase';
import { withNodes } from '../../../ui/base/withNodes';
import { showPrice } from '../../../ui/helper/icons';
import { addScrollViewClick } from '../../../ui/helper/taps';

const NODES = {
  cc_icon: 'Sprite',
  cc_spriteUsed: 'Sprite',
  cc_nodeAdv: 'Sprite',
  cc_nodeCost: 'Sprite',
  cc_costIcon: 'Sprite',
  cc_costCount: 'Label',
} as const;

/** How the player gets a part: it is in the room already, she has it, an ad lends it, or it has a price. */
export type PartOffer = 'used' | 'free' | 'forAd' | 'forSale';

interface Context {
  /** `isLent` says whether the ad mark is visible. */
  fOnClickPart(part: Readonly<DressUpRoomPartRow>, isLent: boolean): void;
}

/** A part in the editor of the room. */
export class DressUpRoomPartItem extends withNodes(ViewBase<Context>, NODES) {
  private part!: Readonly<DressUpRoomPartRow>;

  override onCreateComplete() {
    addScrollViewClick(this.resNode, () => this.context.fOnClickPart(this.part, this.nodeAdv.visible));
  }
  refreshItem(part: Readonly<DressUpRoomPartRow>, offer: PartOffer) {
    this.callIfLoaded(() => {
      const { icon, costItemId, costCount = 0 } = part;
      this.part = part;
      this.icon.loadImage(icon);
      this.spriteUsed.visible = offer === 'used';
      this.nodeAdv.visible = offer === 'forAd';
      this.nodeCost.visible = offer === 'forSale' && !!costItemId;
      if (costItemId) showPrice({ itemId: costItemId, count: costCount }, this.costCount, this.costIcon);
    });
  }
}
