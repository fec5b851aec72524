import type { PanelContexts } from '../../../contracts/panels';
import type { ResLoader } from '../../../core/load/ResLoader';
import { OPTION, PROP, scaleTo, tween } from '../../../core/motion/tween';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { db } from '../../../data/tables/db';
import { AskedAd } from '../../../services/ads/AskedAd';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { PanelBase3D } from '../../../ui/base/PanelBase3D';
import { withNodes } from '../../../ui/base/withNodes';
import { mgrRoleHouseSpecialEvent } from '../specialEvents/mgrRoleHouseSpecialEvent';

const AD = 'role_house_item_get';
const GLOW = 'eff_ui_baoxiang_glow';
/** Statistics event: the gift is taken. */
const TAKEN = 20312;
const WAY = { free: 1, ad: 2 } as const;

/** How the lid flies off, and how the gift pops out of the box. */
const LID = { seconds: 0.2, y: -150, scale: 0.9 };
const GIFT = { largest: 1.3, grow: 0.2, settle: 0.15 };

const NODES = {
  cc_imageBoxTop: 'Sprite',
  cc_spriteBoxName: 'Sprite',
  cc_spriteItemNameBg: 'Sprite',
  cc_labelItemName: 'Label',
  cc_imageItemIcon: 'Sprite',
  cc_buttonOpenGiftBox: 'UIButton',
  cc_buttonAdv: 'UIButton',
  cc_buttonGet: 'UIButton',
} as const;

/**
 * The gift for two special quests, in a box that opens by itself. A player who closes the page can still take the gift
 * later.
 */
export class PanelRoleHouseItemGet extends withNodes(PanelBase3D<PanelContexts['PanelRoleHouseItemGet']>, NODES) {
  override panelStyle = PANEL_STYLE.overlay;
  private readonly ad = this.own(new AskedAd(AD, () => this.take()));

  override addPreloadRes(loader: ResLoader) {
    loader.addParticleId(GLOW);
  }
  override buildUi() {
    const { imageItemIcon, spriteItemNameBg, spriteBoxName, buttonAdv, buttonGet, buttonOpenGiftBox } = this;
    const buttons = [buttonAdv.node, buttonGet.node, buttonOpenGiftBox.node];
    for (const node of [imageItemIcon, spriteItemNameBg, spriteBoxName, ...buttons]) node.visible = false;
    const item = db.get_item_db(this.context.itemId);
    if (!item) return;
    imageItemIcon.loadImage(item.icon);
    this.labelItemName.text = item.name;
  }
  override onOpenComplete() {
    super.onOpenComplete();
    this.on_click_buttonOpenGiftBox();
  }
  on_click_buttonOpenGiftBox() {
    const { imageItemIcon } = this;
    tween(this.imageBoxTop)
      .to(LID.seconds, { y: LID.y, ...scaleTo(LID.scale) })
      .start();
    const isForAd = !!db.get_role_house_special_event_reward_db_map()[this.context.itemId]?.bAdv && mgrAdv.offer(AD);
    this.buttonAdv.node.visible = isForAd;
    this.buttonGet.node.visible = !isForAd;
    for (const node of [this.spriteItemNameBg, this.spriteBoxName, imageItemIcon]) node.visible = true;
    Object.assign(imageItemIcon, PROP.SCALE0);
    tween(imageItemIcon).to(GIFT.grow, scaleTo(GIFT.largest), OPTION.SINE_OUT).to(GIFT.settle, PROP.SCALE1).start();
    this.playEffectOn(GLOW, imageItemIcon);
  }

  on_click_buttonGet() {
    GameStatistics.statisCommonEvent(TAKEN, WAY.free);
    this.take();
  }
  on_click_buttonAdv() {
    GameStatistics.statisCommonEvent(TAKEN, WAY.ad);
    this.ad.play();
  }
  private take() {
    mgrRoleHouseSpecialEvent.tryGetReward();
    this.closeWith(this.context.fOnSuccess);
  }
}
