import type { PartId } from '../../contracts/rows';
import { _G } from '../../core/_G';
import { registry } from '../../core/registry';
import { models } from '../../data/models/models';
import { GameStatistics } from '../../data/statistics/GameStatistics';
import { DbExt } from '../../data/tables/DbExt';
import { db } from '../../data/tables/db';
import { ViewBase } from '../../ui/base/ViewBase';
import { withNodes } from '../../ui/base/withNodes';
import { middleOf } from '../../ui/helper/places';
import { addScrollViewClick } from '../../ui/helper/taps';
import { showPartPicture } from './showPartPicture';

/** Statistics event: a part is tapped for a customer's order. */
const TAPPED_FOR_ORDER = 3063;

/** A part that can be chosen for a customer's order. With `bAdv` an ad unlocks it, for this order only. */
export interface OrderOffer {
  readonly partId: PartId;
  bAdv: boolean;
}

const NODES = {
  cc_icon: 'Sprite',
  cc_stars: 'UIHVLayout',
  cc_tipText: 'Label',
  cc_spriteCoin: 'Sprite',
  cc_lockNode: 'Sprite',
  cc_select: 'Sprite',
  cc_adv: 'Sprite',
} as const;

/**
 * A part with its stars. Usually it shows whether the player has the part, and a tap leads to its page. For a
 * customer's order it shows a price, and a tap chooses it.
 */
export class HuDongPartItem extends withNodes(ViewBase<void>, NODES) {
  partId: PartId = '';
  private offer: OrderOffer | null = null;

  /** `borrow` asks for a part that an ad unlocks for an order. */
  constructor(private readonly borrow?: (partId: PartId) => void) {
    super();
  }
  override onCreateComplete() {
    addScrollViewClick(this.resNode, () => this.onTap());
    this.registerMsg({
      UI_SELECT_ORDER_PART_ITEM: () => {
        this.select.visible = false;
      },
    });
  }

  /** Shows the part, and whether the player has it. */
  setHuDongPart(partId: PartId) {
    this.offer = null;
    this.callIfLoaded(() => {
      const isOwned = models.mItem.isOwned(partId);
      this.showPart(partId, isOwned ? '已拥有' : '获取途径');
      this.lockNode.visible = !isOwned;
    });
  }
  /** Shows the part with its price, as one of those that fit an order. */
  setOrderPart(offer: OrderOffer, isSelected: boolean) {
    this.offer = offer;
    this.callIfLoaded(() => {
      const row = db.get_item_db(offer.partId);
      this.showPart(offer.partId, `${row ? DbExt.getTgPrice(row) : 0}`);
      this.select.visible = isSelected;
      this.adv.visible = offer.bAdv;
    });
  }
  private showPart(partId: PartId, text: string) {
    this.partId = partId;
    showPartPicture(partId, this.icon, this.stars);
    this.tipText.text = text;
    this.spriteCoin.visible = this.offer !== null;
    for (const mark of [this.lockNode, this.select, this.adv]) mark.visible = false;
  }
  /** The middle of the icon on the stage. From there the part flies into its order. */
  getIconPos() {
    return middleOf(this.icon);
  }

  private onTap() {
    const { offer, partId } = this;
    if (!offer) return registry.mgrAlert.openPanelLoading('PanelPartInfo', { partId });
    GameStatistics.statisCommonEvent(TAPPED_FOR_ORDER);
    if (offer.bAdv) this.borrow?.(partId);
    else _G.sendMsg('UI_SELECT_ORDER_PART_ITEM', this);
  }
}
