import { priceToday } from '../avatar/parts/buyPart';
import type { PanelContexts } from '../contracts/panels';
import { PANEL_STYLE } from '../core/panel/PANEL_STYLE';
import { db } from '../data/tables/db';
import { BannerButton } from '../services/ads/native/BannerButton';
import { withNodes } from '../ui/base/withNodes';
import { BuyDialog } from '../ui/dialogs/BuyDialog';
import { setStars } from '../ui/effects/stars';
import { loadTagIconWithPart } from '../ui/helper/icons';

const BANNER_SLOT = 27;

const NODES = {
  cc_topNode: 'Sprite',
  cc_stars: 'UIHVLayout',
  cc_tag1: 'Sprite',
  cc_tag2: 'Sprite',
  cc_spriteBannerBtn: 'Sprite',
} as const;

/** Asks before money is spent on a part of the room's list. */
export class PanelRoomPartBuyDialog extends withNodes(BuyDialog<PanelContexts['PanelRoomPartBuyDialog']>, NODES) {
  override panelStyle = PANEL_STYLE.overlay;

  override buildUi() {
    const { partId } = this.context;
    const part = db.get_item_db(partId);
    if (!part) return this.close(true);
    const { icon, quality = 0 } = part;
    const price = priceToday(partId);
    this.describe({ icon, costItem: price?.itemId, costCount: price?.count });
    loadTagIconWithPart(partId, this.tag1, this.tag2);
    setStars(this.stars, quality);
    this.showMoney(this.topNode);
    this.own(new BannerButton(BANNER_SLOT)).replace(this.buttonNo.node, this.spriteBannerBtn);
  }
}
