/*
 * Looks up the part named by the context's `partId` and fills the inherited buy dialog with its
 * icon and its price, taken from the same row.
 */
import type { PanelContexts } from '../../../contracts/panels';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { db } from '../../../data/tables/db';
import { BannerButton } from '../../../services/ads/native/BannerButton';
import { withNodes } from '../../../ui/base/withNodes';
import { BuyDialog } from '../../../ui/dialogs/BuyDialog';

const BANNER_SLOT = 11;

const NODES = { cc_bg: 'Box', cc_topNode: 'Sprite' } as const;

/** Asks before furniture coins are spent on a part of the doll's room. */
export class PanelDressUpRoomPartBuyDialog extends withNodes(
  BuyDialog<PanelContexts['PanelDressUpRoomPartBuyDialog']>,
  NODES,
) {
  override panelStyle = PANEL_STYLE.overlay;

  override buildUi() {
    const part = db.get_dress_up_room_part_db(this.context.partId);
    // An id without a row ends the build here, so neither a price nor a banner is set up for it.
    if (!part) return this.close(true);
    const { icon, costItemId, costCount } = part;
    this.describe({ icon, costItem: costItemId, costCount });
    this.showMoney(this.topNode);
    this.own(new BannerButton(BANNER_SLOT)).addBelow(this.bg);
  }
}
