import type { ManicurePartId } from '../../../../contracts/rows';
import { iconOf } from '../../../../data/tables/items';
import { mgrAlert } from '../../../../hub/mgrAlert';
import type { ManicurePartRow } from '../../../../tables/manicure';
import { ViewBase } from '../../../../ui/base/ViewBase';
import { withNodes } from '../../../../ui/base/withNodes';
import { showOnly } from '../../../../ui/helper/showOnly';
import { addScrollViewClick } from '../../../../ui/helper/taps';
import { mgrManicure } from '../mgrManicure';
import { partAd } from './partAd';

interface PartItemContext {
  /** Runs with an owned part that was tapped. */
  readonly fOnClickItem?: (partId: ManicurePartId) => void;
  /** Set when the list shows the parts of a suit. */
  readonly bSuit?: boolean;
}
type Part = Readonly<Pick<ManicurePartRow, 'id' | 'icon' | 'costItemId' | 'costCount' | 'bAdGet'>>;

const SCALE = 0.7;

const NODES = {
  cc_nodeBox: 'Sprite',
  cc_imageIcon: 'Image',
  cc_nodeOwend: 'Sprite',
  cc_nodeCost: 'Sprite',
  cc_costIcon: 'Sprite',
  cc_labelCost: 'Label',
  cc_nodeAd: 'Sprite',
  cc_newFlag: 'Sprite',
  cc_nodeLocked: 'Sprite',
} as const;

/** A part of the nail shop, with its price, or a mark if it is new. */
export class ManicureShopPartItem extends withNodes(ViewBase<PartItemContext>, NODES) {
  private partData!: Part;

  override onCreateComplete() {
    this.setScale(SCALE);
    addScrollViewClick(this.nodeBox, () => this.tap(), null, true);
  }

  refreshItem(part: Part, hasAds: boolean) {
    this.callIfLoaded(() => {
      this.partData = part;
      this.imageIcon.skin = part.icon;
      const mark = this.markOf(part, hasAds);
      showOnly([this.nodeOwend, this.newFlag, this.nodeAd, this.nodeCost, this.nodeLocked], mark);
      if (mark !== this.nodeCost) return;
      this.costIcon.loadImage(iconOf(part.costItemId));
      this.labelCost.text = `*${part.costCount}`;
    });
  }
  private markOf({ id, bAdGet, costItemId }: Part, hasAds: boolean) {
    if (mgrManicure.isPartOwend(id)) {
      if (this.context.bSuit) return this.nodeOwend;
      return mgrManicure.isPartUsed(id) ? null : this.newFlag;
    }
    if (bAdGet && hasAds) return this.nodeAd;
    return costItemId ? this.nodeCost : this.nodeLocked;
  }

  private tap() {
    const part = this.partData;
    if (mgrManicure.isPartOwend(part.id)) this.context.fOnClickItem?.(part.id);
    else if (this.nodeAd.visible) partAd.play({ partId: part.id });
    else if (this.nodeCost.visible) this.offer(part);
    else mgrAlert.alertDialog('该部件暂时无法获得！');
  }
  private offer({ id: partId, costItemId, costCount = 0 }: Part) {
    const fOnYes = () => {
      if (mgrManicure.isPartOwend(partId)) return;
      if (mgrAlert.pay(costItemId!, costCount)) mgrManicure.getPart(partId);
    };
    mgrAlert.openPanelLoading('PanelManicureItemBuyDialog', { partId, fOnYes });
  }
}
