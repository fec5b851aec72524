import type { PanelContexts } from '../contracts/panels';
import { PANEL_STYLE } from '../core/panel/PANEL_STYLE';
import { db } from '../data/tables/db';
import { vbuttonAdBanner } from '../services/ads/native/vbuttonAdBanner';
import { MoreGameBanner } from '../services/otherGames/MoreGameBanner';
import { PanelBase } from '../ui/base/PanelBase';
import { withNodes } from '../ui/base/withNodes';
import { setStars } from '../ui/effects/stars';
import { loadTagIconWithPart } from '../ui/helper/icons';
import { CurrencyBar } from '../ui/widgets/CurrencyBar';

const BANNER_SLOT = 27;
const MOST_STARS = 5;
/** The y at which the currency bar waits above the screen. */
const BAR_WAITS = -240;

const NODES = {
  cc_mask: 'Sprite',
  cc_bg: 'Box',
  cc_topNode: 'Sprite',
  cc_spriteIcon: 'Sprite',
  cc_stars: 'UIHVLayout',
  cc_tag1: 'Sprite',
  cc_tag2: 'Sprite',
  cc_descLabel: 'Label',
  cc_buttonClose: 'UIButton',
  cc_buttonNo: 'UIButton',
  cc_buttonYes: 'UIButton',
  cc_spriteBannerBtn: 'Sprite',
} as const;

/** Asks before money is spent on a part of the room's list. */
export class PanelRoomPartBuyDialog extends withNodes(PanelBase<PanelContexts['PanelRoomPartBuyDialog']>, NODES) {
  override resourceName = 'res/ui/PanelRoomPartBuyDialog.json';
  override panelStyle = PANEL_STYLE.overlay;
  override openAndCloseAnimEnabled = true;

  private currencyBar: CurrencyBar | null = null;
  private bannerBtn: vbuttonAdBanner | null = null;

  override buildUi() {
    const { partId } = this.context;
    const part = db.get_item_db(partId);
    if (!part) return this.close(true);
    const { icon, costItem = '', costCount = 0, quality = 0 } = part;
    this.spriteIcon.loadImage(icon);
    this.descLabel.text = `是否花费${costCount}${db.get_item_db(costItem)?.name ?? ''}购买`;
    loadTagIconWithPart(partId, this.tag1, this.tag2);
    setStars(this.stars, quality, MOST_STARS);
    this.currencyBar = new CurrencyBar();
    this.currencyBar.setParent(this.topNode);
    this.currencyBar.y = BAR_WAITS;
    this.currencyBar.moveIn();
    if (db.cop.b_show_adv_btn_to_banner[BANNER_SLOT]) this.showBannerButton();
  }
  private showBannerButton() {
    this.buttonNo.node.visible = false;
    this.bannerBtn = new vbuttonAdBanner();
    this.bannerBtn.create();
    this.bannerBtn.setParentNode(this.spriteBannerBtn, BANNER_SLOT);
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
    this.bannerBtn?.dispose();
    this.currencyBar?.dispose();
    MoreGameBanner.setBannerVisible(this, false);
    super.dispose();
  }
}
