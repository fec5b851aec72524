import { ITEM_REASON } from '../../contracts/ITEM_REASON';
import type { ItemInfo } from '../../contracts/shared';
import { _G } from '../../core/_G';
import { mgrSound } from '../../core/sound/mgrSound';
import { GameUtility } from '../../core/tools/GameUtility';
import { GameStatistics } from '../../data/statistics/GameStatistics';
import { db } from '../../data/tables/db';
import { AskedAd } from '../../services/ads/AskedAd';
import { mgrAdv } from '../../services/ads/mgrAdv';
import { PanelBase } from '../../ui/base/PanelBase';
import { withNodes } from '../../ui/base/withNodes';
import { GuideFinger } from '../../ui/effects/GuideFinger';
import { addClickEvent } from '../../ui/helper/taps';
import { RewardTick, TICK_NODES } from '../../ui/widgets/RewardTick';
import { mgrAlert } from '../mgrAlert';
import { mgrGame } from './mgrGame';
import { mgrOffline } from './mgrOffline';

const AD_POINT = 'offline_db';
const COINS_WAIT = 'zlvsd_21';
/** Statistics events: the player closes the screen, takes her coins, or asks for the ad. */
const EVENT = { left: 2401, taken: 2506, adPressed: 2507 };
/**
 * The places of this screen in the online parameters for the ad's mark (dimmed or hidden), and for the finger that
 * points at the ad.
 */
const SLOT = { dimFlag: 0, hideFlag: 5, finger: 1 };
/** Where the offer of the ad is, and how high it is. */
const OFFER = { y: -120, height: 120 };
const TICK_HEIGHT = 64;

const NODES = {
  cc_mask: 'Sprite',
  cc_bg: 'Box',
  cc_smallNode: 'Sprite',
  cc_smallCount: 'Label',
  cc_buttonGet: 'UIButton',
  cc_bigNode: 'Sprite',
  cc_bigCount: 'Label',
  cc_buttonAdv: 'UIButton',
  cc_spriteAdFlag: 'Sprite',
  ...TICK_NODES,
  cc_buttonClose: 'UIButton',
} as const;

/**
 * Pays what the doll has earned since the last payment, or three times as much for an ad. Closing the screen also takes
 * the coins, because after a while the doll earns nothing more until they are paid.
 */
export class PanelOffline extends withNodes(PanelBase, NODES) {
  /** The tick box. It only exists if OK may play the ad. */
  private tick: RewardTick | null = null;
  private readonly ad = this.own(
    new AskedAd(AD_POINT, () => {
      this.close();
      if (!this.taken) return this.pay(true);
      const { itemId, count } = this.taken;
      this.taken = null;
      mgrAlert.addAndAlert({ itemId, count: 2 * count }, ITEM_REASON.offlineIncomeTripled);
      return true;
    }),
  );
  /** What the player took before her ad ended or failed. The ad then gives the rest. */
  private taken: ItemInfo | null = null;

  override buildUi() {
    const { offlineProfit } = mgrOffline;
    mgrOffline.offlineShowed = true;
    mgrSound.playSound(COINS_WAIT);
    this.smallCount.text = GameUtility.convertCoinString(offlineProfit);
    this.bigCount.text = GameUtility.convertCoinString(3 * offlineProfit);
    this.buttonClose.node.visible = !db.cop.b_delete_offline_close;
    const isAsking = mgrGame.getShowConfirm();
    if (mgrAdv.getActive(AD_POINT)) return this.offerAd(isAsking);
    this.bigNode.visible = false;
    this.smallNode.y = OFFER.y;
    this.bg.height -= OFFER.height;
  }
  private offerAd(isAsking: boolean) {
    const { b_adv_full_screen, ad_flag_unclear, b_video_finger } = db.cop;
    mgrAdv.setAdFlag(this.spriteAdFlag, SLOT.hideFlag);
    mgrAdv.statisVideoShow(AD_POINT);
    if (isAsking) {
      this.spriteRewardLayout.visible = true;
      this.bg.height += TICK_HEIGHT;
      this.tick = new RewardTick(this.ad, this.spriteRewardConfirm, this.labelRewardHint);
    }
    if (b_adv_full_screen) addClickEvent(this.mask, () => this.on_click_buttonAdv());
    if (ad_flag_unclear[SLOT.dimFlag]) this.spriteAdFlag.alpha = 0.25;
    if (b_video_finger[SLOT.finger] && !_G.isGuiding) {
      const { node } = this.buttonAdv;
      node.addChild(new GuideFinger()).pos(node.pivotX, node.pivotY);
    }
  }

  on_click_buttonGet() {
    if (this.tick?.wantsVideo) return this.on_click_buttonAdv();
    this.leaveWithCoins(EVENT.taken);
  }
  on_click_buttonAdv() {
    if (this.isClosing) return;
    GameStatistics.statisCommonEvent(EVENT.adPressed);
    this.ad.play();
  }
  on_click_buttonRewardBox() {
    this.tick?.toggle();
  }
  override on_click_buttonClose() {
    this.leaveWithCoins(EVENT.left);
  }
  private leaveWithCoins(event: number) {
    this.closeWith(() => {
      GameStatistics.statisCommonEvent(event);
      this.pay(false);
    });
  }

  /** Returns false if the coins were already taken. */
  private pay(triple: boolean): boolean {
    const paid = mgrOffline.tryGetOfflineProfit(triple);
    this.taken = triple ? null : paid;
    if (paid) mgrAlert.alertItems(paid);
    _G.sendMsg('OFFLINE_AWARDED');
    if (db.cop.b_show_flop_card) mgrAlert.openPanelLoading('PanelFlopCard');
    return !!paid;
  }

  override dispose() {
    super.dispose();
    mgrGame.tryShowPanelFollow();
  }
}
