import { PANEL_STYLE, type PanelStyle } from '../../../core/panel/PANEL_STYLE';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { BannerButton } from '../../../services/ads/native/BannerButton';
import { PanelBase } from '../../../ui/base/PanelBase';
import { withNodes } from '../../../ui/base/withNodes';
import { playBreathe } from '../../../ui/effects/loops';
import { addClickEvent } from '../../../ui/helper/taps';
import type { Count, Promotion } from './Promotion';

/** The place of the banner's button in `b_show_adv_btn_to_banner`. */
const BANNER_SLOT = 1;
/** How far from the middle the button to the feature and that of the banner are. */
const ASIDE = 110;
/** A card with a banner moves up, to leave room for it at the bottom of the screen. */
const RAISED = -100;

const NODES = {
  cc_bg: 'Box',
  cc_spriteContent: 'Image',
  cc_buttonToGo: 'UIButton',
  cc_buttonGo: 'UIButton',
} as const;

/** A poster that can open by itself on the hub. It leads to the feature that it shows. */
export class PromotionCard extends withNodes(PanelBase, NODES) {
  override panelStyle: PanelStyle = PANEL_STYLE.overlay;

  constructor(private readonly promotion: Promotion) {
    super();
    if (!promotion.isPlain) return;
    this.panelStyle = PANEL_STYLE.popup;
    this.openAndCloseAnimEnabled = false;
  }

  override buildUi() {
    this.addBanner();
    count(this.promotion.counts.opened);
    addClickEvent(this.spriteContent, () => this.go());
    if (this.promotion.breathes) playBreathe(this.goButton);
  }
  /** One of the views has a different name for this button. */
  private get goButton() {
    return (this.buttonToGo ?? this.buttonGo).node;
  }
  private addBanner() {
    const { banner } = this.promotion;
    if (!banner) return;
    const button = this.own(new BannerButton(BANNER_SLOT));
    if (!button.addTo(this.bg, { x: -ASIDE, y: this.goButton.y })) return;
    if (banner === 'raised') this.bg.centerY = RAISED;
    button.pushAside(this.goButton, ASIDE);
  }

  on_click_buttonToGo() {
    this.go();
  }
  on_click_buttonGo() {
    this.go();
  }
  private go() {
    if (this.isClosing) return;
    count(this.promotion.counts.left);
    this.promotion.go();
    if (this.promotion.closes) this.close();
  }

  override on_click_buttonClose() {
    this.close();
    count(this.promotion.counts.closed);
  }
}

function count(counts: readonly Count[] = []) {
  for (const [event, value] of counts) GameStatistics.statisCommonEvent(event, value);
}
