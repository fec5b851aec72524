import { priceOf } from '../../../avatar/parts/priceOf';
import type { ItemRow, PartId } from '../../../contracts/rows';
import { _G } from '../../../core/_G';
import { Logger } from '../../../core/Logger';
import { db } from '../../../data/tables/db';
import { ViewBase } from '../../../ui/base/ViewBase';
import { withNodes } from '../../../ui/base/withNodes';
import { setStars } from '../../../ui/effects/stars';
import { showPrice } from '../../../ui/helper/icons';
import { addScrollViewClick } from '../../../ui/helper/taps';

/** The discounts that have a ribbon, in tenths of the price. A part that is free has a ribbon of its own. */
const DISCOUNTS = [5, 6, 7];

const NODES = {
  cc_nodeNormal: 'Sprite',
  cc_spriteIcon: 'Sprite',
  cc_layoutStar: 'UIHVLayout',
  cc_spriteCost: 'Sprite',
  cc_labelCost: 'Label',
  cc_spriteFocus: 'Sprite',
  cc_nodeSpe: 'Sprite',
  cc_spriteSpeIcon: 'Sprite',
  cc_spriteSell: 'Sprite',
  cc_labelSell: 'Label',
  cc_spriteSell0: 'Sprite',
  cc_layoutSpeStar: 'UIHVLayout',
  cc_spriteSpeCostOrigin: 'Sprite',
  cc_labelSpeCostOrigin: 'Label',
  cc_spriteSpeCost: 'Sprite',
  cc_labelSpeCost: 'Label',
  cc_spriteSpeFocus: 'Sprite',
} as const;

/** A part in the part shop. On sale it shows the old price and the new one. */
export class ShopPartItem extends withNodes(ViewBase<void>, NODES) {
  static readonly RESOURCE = 'res/prefab/ShopPartItem.json';
  static selectPart: PartId | null = null;

  private partId: PartId = '';
  private sell: number | undefined;

  override onCreateComplete() {
    addScrollViewClick(this.resNode, () => this.choose());
    this.registerMsg({ UI_SELECT_SHOP_PART: ({ partId }) => this.showFocus(partId) });
  }
  override dispose() {
    ShopPartItem.selectPart = null;
    super.dispose();
  }

  /** Without `sell` the part stands at its full price. */
  setData(partId: PartId, sell?: number) {
    this.partId = partId;
    this.sell = sell;
    this.callIfLoaded(() => {
      const part = db.get_item_db(partId);
      this.nodeNormal.visible = sell === undefined;
      this.nodeSpe.visible = sell !== undefined;
      this.showFocus(ShopPartItem.selectPart);
      if (!part) return;
      if (sell === undefined) this.showPart(part);
      else this.showOffer(part, sell);
    });
  }
  private showPart({ id, icon, quality = 0 }: Readonly<ItemRow>) {
    this.spriteIcon.loadImage(icon);
    setStars(this.layoutStar, quality);
    showPrice(priceOf(id), this.labelCost, this.spriteCost);
  }
  private showOffer({ id, icon, quality = 0 }: Readonly<ItemRow>, sell: number) {
    this.spriteSpeIcon.loadImage(icon);
    setStars(this.layoutSpeStar, quality);
    showPrice(priceOf(id), this.labelSpeCostOrigin, this.spriteSpeCostOrigin);
    showPrice(priceOf(id, sell), this.labelSpeCost, this.spriteSpeCost);
    const line = this.labelSpeCostOrigin.getChildByName('line')!;
    line.width = this.labelSpeCostOrigin.width;

    const isDiscount = DISCOUNTS.includes(sell);
    this.spriteSell0.visible = sell === 0;
    this.spriteSell.visible = isDiscount;
    if (isDiscount) {
      this.spriteSell.loadImage(`res/ui/pnl_shop_part/s${sell}.png`);
      this.labelSell.text = `${sell}折`;
    } else if (sell !== 0) Logger.error('不支持该折扣:', sell);
  }
  private showFocus(selected: PartId | null) {
    const isSelected = selected === this.partId;
    this.spriteFocus.visible = isSelected;
    this.spriteSpeFocus.visible = isSelected;
  }

  private choose() {
    ShopPartItem.selectPart = this.partId;
    _G.sendMsg('UI_SELECT_SHOP_PART', { partId: this.partId, sell: this.sell });
  }
}
