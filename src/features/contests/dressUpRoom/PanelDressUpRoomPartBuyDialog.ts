import type { PanelContexts } from '../../../contracts/panels';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { db } from '../../../data/tables/db';
import { BannerButton } from '../../../services/ads/native/BannerButton';
import { MoreGameBanner } from '../../../services/otherGames/MoreGameBanner';
import { PanelBase } from '../../../ui/base/PanelBase';
import { withNodes } from '../../../ui/base/withNodes';
import { CurrencyBar } from '../../../ui/widgets/CurrencyBar';

const BANNER_SLOT = 11;
/** The y at which the currency bar waits above the screen. */
const BAR_WAITS = -240;

const NODES = {
  cc_mask: 'Sprite',
  cc_bg: 'Box',
  cc_topNode: 'Sprite',
  cc_spriteIcon: 'Sprite',
  cc_descLabel: 'Label',
  cc_buttonClose: 'UIButton',
  cc_buttonNo: 'UIButton',
  cc_buttonYes: 'UIButton',
} as const;

/** Asks before furniture coins are spent on a part of the doll's room. */
export class PanelDressUpRoomPartBuyDialog extends withNodes(
  PanelBase<PanelContexts['PanelDressUpRoomPartBuyDialog']>,
  NODES,
) {
  override resourceName = 'res/ui/PanelDressUpRoomPartBuyDialog.json';
  override panelStyle = PANEL_STYLE.popup;
  override openAndCloseAnimEnabled = true;

  private currencyBar: CurrencyBar | null = null;
  private readonly banner = new BannerButton(BANNER_SLOT);

  override buildUi() {
    const row = db.get_dress_up_room_part_db(this.context.partId);
    if (!row) return this.close(true);
    const { icon, costItemId = '', costCount = 0 } = row;
    this.spriteIcon.loadImage(icon);
    this.descLabel.text = `是否花费${costCount}${db.get_item_db(costItemId)?.name ?? ''}购买`;
    this.currencyBar = new CurrencyBar();
    this.currencyBar.setParent(this.topNode);
    this.currencyBar.y = BAR_WAITS;
    this.currencyBar.moveIn();
    this.banner.addTo(this.bg);
  }

  on_click_buttonClose() {
    this.close();
  }
  on_click_buttonNo() {
    this.closeWith(this.context.fOnCancel);
  }
  on_click_buttonYes() {
    this.closeWith(this.context.fOnYes);
  }
  override dispose() {
    this.banner.dispose();
    this.currencyBar?.dispose();
    MoreGameBanner.setBannerVisible(this, false);
    super.dispose();
  }
}
