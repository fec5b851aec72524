import type { PanelContexts } from '../../contracts/panels';
import { PANEL_STYLE } from '../../core/panel/PANEL_STYLE';
import { registry } from '../../core/registry';
import { db } from '../../data/tables/db';
import { AskedAd } from '../../services/ads/AskedAd';
import { BannerButton } from '../../services/ads/native/BannerButton';
import { PanelBase } from '../../ui/base/PanelBase';
import { withNodes } from '../../ui/base/withNodes';
import { stressInTitle } from '../../ui/widgets/inks';
import { RewardTick, TICK_NODES } from '../../ui/widgets/RewardTick';
import { SimpleRichText } from '../../ui/widgets/SimpleRichText';

/** The places of these panels in `b_show_adv_btn_to_banner` and in `b_confirm_model_show`. */
const BANNER_SLOT = 24;
const TICK_SLOT = 0;

const NODES = {
  cc_spriteRole: 'Sprite',
  cc_labelSuitName: 'Label',
  cc_labelDesc: 'Sprite',
  cc_buttonAd: 'UIButton',
  cc_labelProgress: 'Label',
  cc_buttonClose: 'UIButton',
  cc_buttonClose2: 'UIButton',
  ...TICK_NODES,
  cc_buttonSure: 'UIButton',
  cc_spriteBannerBtn: 'Sprite',
} as const;

/** What both versions of the part lottery share: a suit, and the ad that leads to its parts. */
export abstract class LotteryOffer extends withNodes(
  PanelBase<PanelContexts['PanelPartLotteryProgress'] | undefined>,
  NODES,
) {
  override panelStyle = PANEL_STYLE.overlay;

  /** The ads of this panel. Null while there is no suit to offer. */
  protected ad: AskedAd<'part_lottery'> | null = null;
  /** The tick box that decides whether "OK" plays the ad, in the mode that has one. */
  private tick: RewardTick | null = null;

  /** Where the ad button stands beside the one that taps the banner. */
  protected abstract readonly adButtonX: number;
  /** Shows the suit. Returns false if there is none. */
  protected abstract showSuit(): boolean;
  /** Runs after each ad, even if the panel has closed meanwhile. */
  protected abstract onWatched(): void;

  override buildUi() {
    const asksBefore = registry.mgrGame.getShowConfirm() && db.cop.b_confirm_model_show[TICK_SLOT] === 1;
    for (const node of [this.spriteRewardLayout, this.buttonSure.node]) node.visible = asksBefore;
    for (const node of [this.buttonClose.node, this.buttonClose2.node]) node.visible = !asksBefore;
    if (!this.showSuit()) return;
    this.ad = this.own(new AskedAd('part_lottery', () => this.onWatched()));
    if (asksBefore) this.tick = new RewardTick(this.ad, this.spriteRewardConfirm, this.labelRewardHint);
    if (this.own(new BannerButton(BANNER_SLOT)).addTo(this.spriteBannerBtn)) this.makeRoomForBanner();
  }
  private makeRoomForBanner() {
    for (const node of [this.buttonClose2.node, this.buttonSure.node, this.spriteRewardLayout]) node.visible = false;
    this.buttonClose.node.visible = true;
    this.buttonAd.node.x = this.adButtonX;
  }

  /** Writes the line that tells what the ads give. Every second piece is highlighted. */
  protected describe(...pieces: readonly string[]) {
    this.labelDesc.addChild(new SimpleRichText(stressInTitle(25, ...pieces), { align: 'center' }));
  }

  on_click_buttonAd() {
    this.ad?.play();
  }
  on_click_buttonSure() {
    if (this.tick?.wantsVideo) this.on_click_buttonAd();
    else this.close();
  }
  on_click_buttonRewardBox() {
    this.tick?.toggle();
  }
  on_click_buttonClose2() {
    this.close();
  }
}
