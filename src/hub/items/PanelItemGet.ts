import { ITEM_REASON } from '../../contracts/ITEM_REASON';
import type { PanelContexts } from '../../contracts/panels';
import type { Done } from '../../contracts/shared';
import type { ResLoader } from '../../core/load/ResLoader';
import { scaleTo } from '../../core/motion/tween';
import { PANEL_LAYER } from '../../core/panel/PANEL_LAYER';
import { PANEL_STYLE } from '../../core/panel/PANEL_STYLE';
import { registry } from '../../core/registry';
import { GameUtility } from '../../core/tools/GameUtility';
import { Mathf } from '../../core/tools/Mathf';
import { db } from '../../data/tables/db';
import { iconOf } from '../../data/tables/items';
import type { Sprite } from '../../platform';
import { AskedAd } from '../../services/ads/AskedAd';
import { gridAd } from '../../services/ads/gridAd';
import { mgrAdv } from '../../services/ads/mgrAdv';
import { mgrBannerInt } from '../../services/ads/mgrBannerInt';
import { BannerButton } from '../../services/ads/native/BannerButton';
import { MoreGameBanner } from '../../services/otherGames/MoreGameBanner';
import { freeCoins } from '../../services/pay/packs';
import { ShareButton, ShareMode } from '../../services/share/ShareButton';
import { CURRENCY, ITEM_TYPE, WEAR_KIND } from '../../tables/items';
import { PanelBase3D } from '../../ui/base/PanelBase3D';
import { withNodes } from '../../ui/base/withNodes';
import { setStars } from '../../ui/effects/stars';
import { loadTagIconWithPart } from '../../ui/helper/icons';
import { RewardTick, TICK_NODES } from '../../ui/widgets/RewardTick';
import { PanelDialogCat } from '../cat/PanelDialogCat';
import { mgrGame } from '../game/mgrGame';
import { mgrAlert } from '../mgrAlert';
import { swapAndPulse } from './swapAndPulse';

const MORE = 'more_award';
const GRID = 'grid_ad_item_get';
const CAT_SLOT = 2;
/** The places of this screen in four online parameters. */
const SLOT = { bannerButton: 16, adFlag: 1, moreGames: 2, buttonStyle: 1 };

/** Half the distance between two buttons. */
const BUTTON_X = 100;
/** Where the dialog stands: above the middle, or above a banner. */
const ABOVE_MIDDLE = { bottom: null, centerY: -158 };
const ABOVE_BANNER = { bottom: 350, centerY: null };
/** How far the strip of other games moves down, so that it is between the buttons and a banner. */
const STRIP_OFFSET_Y = -88;
/** Where the banner's button is when the strip is in its place: above the title. */
const BANNER_BUTTON_ABOVE_Y = -90;

const NODES = {
  cc_feast: 'Image',
  cc_bg: 'Box',
  cc_itemName: 'Label',
  cc_itemIcon: 'Image',
  cc_tag1: 'Sprite',
  cc_tag2: 'Sprite',
  cc_stars: 'UIHVLayout',
  cc_itemCount: 'Label',
  cc_labelDesc: 'Label',
  cc_buttonClose: 'UIButton',
  cc_spriteOkParent: 'Sprite',
  cc_buttonOk: 'UIButton',
  cc_labelOk: 'Label',
  cc_shareLayout: 'Sprite',
  cc_buttonFullScreenShare: 'Sprite',
  cc_buttonAdv: 'UIButton',
  cc_textButtonAdvText: 'Label',
  cc_spriteButtonAdvAdFlag: 'Image',
  cc_moreCount: 'Label',
  cc_buttonAdvThank: 'UIButton',
  ...TICK_NODES,
  cc_spriteBanner: 'Sprite',
} as const;

/** Shows what the player has won. It can offer coins for an ad, or to share the reward. */
export class PanelItemGet extends withNodes(PanelBase3D<PanelContexts['PanelItemGet']>, NODES) {
  override panelLayer = PANEL_LAYER.DIALOG;
  override panelStyle = PANEL_STYLE.overlay;

  /** How many coins an ad gives. */
  private moreAwardCount = 0;
  private readonly moreAd = this.own(new AskedAd(MORE, () => this.giveMore()));
  private bShowConfirm = false;
  /** The tick box. It only exists while OK can still play the ad. */
  private tick: RewardTick | null = null;

  override addPreloadRes(loader: ResLoader) {
    loader.addImage(iconOf(this.context.item.itemId));
  }

  override buildUi() {
    this.own(gridAd(GRID));
    mgrAdv.setAdFlag(this.spriteButtonAdvAdFlag, SLOT.adFlag);
    this.showItem();
    this.bShowConfirm = mgrGame.getShowConfirm();
    mgrAlert.celebrateThing(this.itemIcon);
    this.chooseButtons();
    if (!this.tick) MoreGameBanner.setBannerVisible(this, true, SLOT.moreGames, STRIP_OFFSET_Y);
    // The strip would cover the faces of the friends.
    this.feast.visible = !MoreGameBanner.isShownFor(this);
    const hasBannerButton = this.own(new BannerButton(SLOT.bannerButton)).addTo(this.spriteBanner);
    if (hasBannerButton && MoreGameBanner.isShownFor(this)) this.spriteBanner.y = BANNER_BUTTON_ABOVE_Y;
  }

  private showItem() {
    const { itemId, count } = this.context.item;
    const { name = '', desc = '', bShowDesc, icon, type, subType, quality = 0 } = db.get_item_db(itemId) ?? {};
    const isPart = type === ITEM_TYPE.wear && subType === WEAR_KIND.part;
    this.itemName.text = name;
    this.labelDesc.text = registry.mgrCollect.newsOfChip(itemId) ?? (bShowDesc ? desc : '');
    if (icon) this.itemIcon.skin = icon;
    this.itemCount.visible = !isPart;
    this.itemCount.text = `*${count}`;
    for (const node of [this.tag1, this.tag2, this.stars.node]) node.visible = isPart;
    if (!isPart) return;
    loadTagIconWithPart(itemId, this.tag1, this.tag2);
    setStars(this.stars, quality);
  }

  // Buttons.

  private chooseButtons() {
    const { bAdv, shareIdx } = this.context;
    const isShare = shareIdx !== undefined;
    const isMoreOffered = () => !!bAdv && mgrAdv.checkActive(MORE);
    this.showOnly(this.buttonOk.node);
    if (this.moveToBottom()) return;
    if (db.cop.isItemGetShareFirst && isShare) {
      return this.offerShare(shareIdx, this.buttonOk.node, () => (isMoreOffered() ? this.offerMore() : this.close()));
    }
    if (isMoreOffered()) this.offerMore();
    else if (isShare) this.offerShare(shareIdx, undefined, () => this.close());
  }
  private showOnly(...shown: Sprite[]) {
    const all = [this.shareLayout, this.buttonOk.node, this.buttonClose.node, this.buttonAdv.node];
    for (const node of all) node.visible = shown.includes(node);
  }

  /**
   * Moves the dialog down if there must be room for a banner, and returns whether it did. OK is then the only button.
   */
  private moveToBottom() {
    const [toBottom, recover] = mgrGame.getItemGetToBottomInfo();
    const delay = db.cop.item_get_recover_delay;
    const isLow = toBottom && (!recover || delay > 0);
    this.setLow(isLow);
    if (isLow && recover) this.scheduleOnce(delay, () => this.setLow(false));
    return toBottom;
  }
  private setLow(isLow: boolean) {
    Object.assign(this.bg, isLow ? ABOVE_BANNER : ABOVE_MIDDLE);
    if (isLow) mgrBannerInt.pauseBanner(this.panelName);
    else mgrBannerInt.resumeBanner(this.panelName);
  }

  private offerShare(copIdx: number, buttonOK: Sprite | undefined, onClickClose: Done) {
    this.showOnly(this.shareLayout, this.buttonOk.node);
    const { shareMode } = this.own(
      new ShareButton({
        shareNode: this.shareLayout,
        copIdx,
        fullButton: this.buttonFullScreenShare,
        buttonOK,
        buttonClose: this.buttonClose.node,
        panel: this,
        onClickClose,
        onShared: () => this.scheduleOnce(0, () => this.on_click_buttonOk()),
      }),
    );
    if (shareMode === ShareMode.None) this.showOnly(this.buttonOk.node);
    else if (shareMode === ShareMode.Normal) this.showOnly(this.shareLayout, this.buttonClose.node);
    else this.showOnly(this.shareLayout);
  }

  /** Offers coins for an ad. */
  private offerMore() {
    const { isStrict } = mgrAdv;
    const hasOk = isStrict || this.bShowConfirm;
    mgrAdv.statisVideoShow(MORE);
    this.showOnly(this.buttonAdv.node, hasOk ? this.buttonOk.node : this.buttonClose.node);
    this.moreAwardCount = freeCoins();
    this.moreCount.text = GameUtility.convertCoinString(this.moreAwardCount);
    if (isStrict) {
      this.spriteOkParent.x = -BUTTON_X;
      this.buttonAdv.node.x = BUTTON_X;
    }
    if (this.bShowConfirm) this.askBeforeVideo(isStrict);
    else if (db.cop.b_adv_delay) this.offerThanksLater();
    if (isStrict && !this.bShowConfirm && db.cop.rnd_switch_btn_style[SLOT.buttonStyle]) {
      const { spriteOkParent, labelOk, textButtonAdvText, buttonAdv } = this;
      swapAndPulse([spriteOkParent, labelOk], [buttonAdv.node, textButtonAdvText]);
    }
  }
  private askBeforeVideo(isStrict: boolean) {
    this.spriteRewardLayout.visible = true;
    this.tick = new RewardTick(this.moreAd, this.spriteRewardConfirm, this.labelRewardHint);
    const x = Mathf.randomEnable(db.cop.btn_switch_ratio) ? -BUTTON_X : BUTTON_X;
    this.buttonAdv.node.x = x;
    this.spriteOkParent.x = -x;
    if (!isStrict) Object.assign(this.spriteOkParent, scaleTo(0.8));
  }
  private offerThanksLater() {
    this.buttonClose.node.visible = false;
    this.scheduleOnce(db.cop.adv_thank_delay_time || 0.1, () => {
      this.buttonAdvThank.node.visible = true;
    });
  }
  private giveMore() {
    this.tick = null;
    // The coins are shown on another screen of this kind, and both close together.
    this.bg.visible = false;
    mgrAlert.addAndAlert(
      { itemId: CURRENCY.coin, count: this.moreAwardCount },
      ITEM_REASON.moreByAd,
      () => this.on_click_buttonOk(),
      false,
    );
  }

  on_click_buttonOk() {
    if (this.tick?.wantsVideo) return this.on_click_buttonAdv();
    this.closeWith(() => mgrAlert.alertItemFromBtn(this.context.item, this.itemIcon));
  }
  override on_click_buttonClose() {
    this.on_click_buttonOk();
  }
  on_click_buttonAdv() {
    if (!this.isClosing) this.moreAd.play();
  }
  on_click_buttonRewardBox() {
    this.tick?.toggle();
  }
  on_click_buttonAdvThank() {
    if (db.cop.b_adv_thank_prompt !== 1) return this.on_click_buttonOk();
    const text = '看视频可以获得额外奖励哦，确定要放弃吗？';
    const more = '我要奖励';
    const play = () => this.on_click_buttonAdv();
    const leave = () => this.on_click_buttonOk();
    if (db.cop.b_adv_thank_prompt_tag === 1) {
      mgrAlert.alertAdvDialog(this.moreAd, text, '提示', play, more, leave);
    } else mgrAlert.alertDialog({ desc: text, confirm: play, confirmText: more, close: leave });
  }

  override dispose() {
    mgrAdv.updateCdByType('enter_item_get');
    super.dispose();
    this.context.onClose?.();
    PanelDialogCat.tryOpenPanel(CAT_SLOT);
  }
}
