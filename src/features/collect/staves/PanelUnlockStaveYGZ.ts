/*
 * Shows a staff behind three flower seals, breaks one seal per permitted visit, and lets the
 * player call the staff after the last. The chip count is the number of broken seals, while
 * bAddKey says whether one more may be broken now. Diamonds and ads meet in unlockOnce, which
 * gives the chip first and then plays timed steps that end in goOn or release. Since the chip is
 * given before anything is shown, the player can leave at any moment without losing it. The flags
 * isReleased and isFree tell dispose whether the player still has to be shown what she got.
 */
import type { PanelContexts } from '../../../contracts/panels';
import { ROOM_TYPE } from '../../../contracts/shared';
import { _G } from '../../../core/_G';
import type { ResLoader } from '../../../core/load/ResLoader';
import { tween } from '../../../core/motion/tween';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { STAFFID_NAME_MAP } from '../../../data/constants/collectIds';
import { ANIMATION_DB_ID as CLIP, EFFECT_DB_ID, MODEL_DB_ID } from '../../../data/constants/resourceIds';
import { models } from '../../../data/models/models';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { LEVEL_STAGE } from '../../../data/statistics/levels';
import { db } from '../../../data/tables/db';
import { isChipOfferDue, ShownChipOffer } from '../../../hub/chips/dueOffers';
import { mgrJumpPanel } from '../../../hub/game/mgrJumpPanel';
import { mgrAlert } from '../../../hub/mgrAlert';
import { openLevel } from '../../../hub/phone/openLevel';
import { Vector3 } from '../../../platform';
import { ParticleNode } from '../../../render/models/ParticleNode';
import { mgrSpecialLevel } from '../../../room/mgrSpecialLevel';
import { AskedAd } from '../../../services/ads/AskedAd';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { JUMP_PANEL } from '../../../tables/codes';
import { CURRENCY } from '../../../tables/items';
import { PanelBase3D } from '../../../ui/base/PanelBase3D';
import { withNodes } from '../../../ui/base/withNodes';
import { showCount } from '../../../ui/helper/showCount';
import { mgrCollect } from '../mgrCollect';
import { praise } from '../praise';
import { playStaffFilm, takeStaffHome } from './callStaff';
import { FlowerSeal } from './FlowerSeal';
import { StaffProp } from './StaffProp';

const STAFF = STAFFID_NAME_MAP.YGZFZ;
const CHIP = 'ygz_staves_chip';
const SEALS = 3;
const AD_POINT = 'get_staves_ygz_chip';
const PRICE = 150;
/**
 * Statistics events: the player goes to a commission; the screen is used (the numbers for the broken seals follow); the
 * staff is taken.
 */
const GOES = 40001;
const SCREEN = 40002;
const TAKEN = 40006;
/**
 * Values of the SCREEN event itself: plain or wanted at the end of buildUi, and ends from dispose.
 */
const VISIT = { plain: 0, ends: 1, wanted: 2 };
/**
 * Values of the events that follow SCREEN, one for each broken seal.
 */
const WAY = { diamonds: 1, ad: 2 } as const;
const CAT_SLOT = 44;

const CAMERA = { fieldOfView: 60, place: new Vector3(0, 0.48, 1.87), tilt: -4 };
const STAFF_CLIPS = [CLIP.shouchi005_fzbk_sc05_idle, CLIP.shouchi005_fzbk_sc05_atk, CLIP.shouchi005_fzbk_sc05_out];
const SKY = EFFECT_DB_ID['83_e_loop_bg'];
const FLOOR = EFFECT_DB_ID['83_e_loop_floorring02'];
const FREE_LIGHT = EFFECT_DB_ID['83_e_loop_barbg'];
const PETALS = EFFECT_DB_ID['83_ui_once_flowerboom01'];

const NODES = {
  cc_layoutUnlock: 'UIHVLayout',
  cc_buttonBuyUnlock: 'UIButton',
  cc_buttonAdvUnlock: 'UIButton',
  cc_buttonGet: 'UIButton',
  cc_nodeCondition: 'Box',
  cc_barMaskProgress: 'UIBarMask',
  cc_labelUnlockProgress: 'Label',
  cc_labelStageName: 'Label',
  cc_buttonGo: 'UIButton',
  cc_buttonClose: 'UIButton',
} as const;

/**
 * A staff behind a seal of three flowers. Each special commission lets the player break one flower; then she gets the
 * staff.
 */
export class PanelUnlockStaveYGZ extends withNodes(
  PanelBase3D<PanelContexts['PanelUnlockStaveYGZ'] | undefined>,
  NODES,
) {
  override panelStyle = PANEL_STYLE.fullScreen;

  private staff!: StaffProp;
  private seal: FlowerSeal | null = null;
  private floor: ParticleNode | null = null;
  /**
   * Set once the staff has come forward, which is also the sign that the player has seen the seal
   * gone.
   */
  private isFree = false;
  /** Whether a flower can be broken during this visit. */
  private bAddKey = false;
  private offer: ShownChipOffer | null = null;
  /** The last flower broke during this visit. The player has the staff, and can call it. */
  private isReleased = false;
  private readonly ad = this.own(new AskedAd(AD_POINT, () => this.onWatched()));

  private get chips() {
    return models.mItem.getItemCount(CHIP);
  }
  private get isWanted() {
    return mgrCollect.getCollectStaffId() === STAFF;
  }

  override addPreloadRes(loader: ResLoader) {
    const isSealed = this.chips < SEALS;
    loader.addModelId(MODEL_DB_ID.shouchi005_duan);
    // With the seal gone, only the idle clip is played on opening, so the clips for breaking and
    // release are not preloaded.
    loader.addAnimationId(...(isSealed ? STAFF_CLIPS : STAFF_CLIPS.slice(0, 1)));
    loader.addParticleId(...(isSealed ? [SKY, FLOOR, PETALS] : [SKY]));
    if (isSealed) FlowerSeal.addPreloadRes(loader, this.chips);
  }

  override buildUi() {
    // Either the caller grants the right to break a flower, or an offer for this chip is still
    // due.
    this.bAddKey = this.context?.bAddKey === true || isChipOfferDue(CHIP);
    if (this.bAddKey) this.offer = this.own(new ShownChipOffer(CHIP));
    this.createScene3DBack(1, CAMERA.fieldOfView, CAMERA.place, new Vector3(CAMERA.tilt, 0, 0));
    const { root } = this.scene3DBack;
    this.staff = this.own(new StaffProp(MODEL_DB_ID.shouchi005_duan, root));
    this.staff.playAnim(CLIP.shouchi005_fzbk_sc05_idle, 0, true);
    root.addChild(new ParticleNode(SKY)).play();
    // The floor and the seal exist only if a flower is still whole. Later code therefore has to
    // allow for both being null.
    if (this.chips < SEALS) {
      this.floor = root.addChild(new ParticleNode(FLOOR));
      this.floor.play();
      this.seal = this.own(new FlowerSeal(root, this.chips));
    }
    this.refreshUi();
    GameStatistics.statisCommonEvent(SCREEN, this.isWanted ? VISIT.wanted : VISIT.plain);
  }

  private refreshUi() {
    const isSealed = this.chips < SEALS;
    // The right alone is not enough: with three chips there is no flower left to break.
    const mayBreak = isSealed && this.bAddKey;
    this.layoutUnlock.node.visible = mayBreak;
    this.buttonAdvUnlock.node.visible = mayBreak && mgrAdv.offer(AD_POINT);
    // The way to a commission shows only while a flower remains, none can be broken now, and this
    // is the staff being collected.
    this.nodeCondition.visible = isSealed && !this.bAddKey && this.isWanted;
    // Opening the panel with three chips does not show this button; it needs the last flower to
    // break during the visit.
    this.buttonGet.node.visible = this.isReleased;
    if (!isSealed) this.bringForward();
    this.refreshUnlockProgress();
  }
  private bringForward() {
    // refreshUi may run more than once, and the movement and the light must happen a single time.
    if (this.isFree) return;
    this.isFree = true;
    // The node to be moved belongs to the model, so the tween has to wait until that has loaded.
    this.staff.callIfLoaded(() => tween(this.staff.resNode.transform).to(0.3, { localPositionZ: 1 }).start());
    this.scene3DBack.root.addChild(new ParticleNode(FREE_LIGHT)).play(new Vector3(0, -0.22, 0));
  }
  private refreshUnlockProgress() {
    showCount(this.barMaskProgress, this.labelUnlockProgress, this.chips, SEALS);
    const level = db.get_spe_level_db(mgrSpecialLevel.getCurLevel());
    // Without a current level, the label keeps the text it had.
    if (level) this.labelStageName.text = level.title;
  }

  // Breaking a flower.

  /**
   * An ad that ends after the player has paid with diamonds still counts: the next visit shows one more broken flower.
   */
  private onWatched() {
    if (this.bAddKey) this.unlockOnce(WAY.ad);
    else if (!mgrCollect.giveChipOfStaff(STAFF)) return false;
    else if (models.mItem.isOwned(STAFF)) this.showStaff();
    return true;
  }
  private unlockOnce(way: number) {
    // Cleared first, so an ad that ends after a payment takes the other branch of onWatched and
    // does not play a second break here.
    this.bAddKey = false;
    this.offer?.dispose();
    mgrCollect.giveChipOfStaff(STAFF);
    // Read after the chip was given, so it includes the flower being broken: 2 chips before give 3
    // here, and isReleased becomes true.
    const { chips } = this;
    this.isReleased = chips === SEALS;
    // The third flower sends 40002 + 3 = 40005. Without the limit, a fourth chip would send 40006,
    // which is the number of TAKEN.
    if (chips <= SEALS) GameStatistics.statisCommonEvent(SCREEN + chips, way);
    // The player may have left while the ad was playing.
    if (this.isDisposed) {
      // The dispose call has already run and saw isReleased as false, so the staff has to be shown
      // from here.
      if (this.isReleased) this.showStaff();
      return;
    }
    // Hides both ways to unlock at once, since refreshUi only runs two seconds later.
    this.layoutUnlock.node.visible = false;
    this.staff.playAnim(CLIP.shouchi005_fzbk_sc05_atk, 0.1, false);
    this.seal?.shake();
    // The flower bursts one second in, together with the petals and the return to the idle clip.
    this.scheduleOnce(1, () => {
      this.staff.playAnim(CLIP.shouchi005_fzbk_sc05_idle, 0.1, true);
      this.seal?.burst(chips);
      mgrAlert.playParticleEffect(PETALS, _G.center);
    });
    // Only now do the buttons and the bar change. After the last flower, refreshUi also brings the
    // staff forward, just before release lets the seal fade.
    this.scheduleOnce(2, () => {
      this.refreshUi();
      if (chips < SEALS) this.goOn(chips);
      else if (chips === SEALS) this.release();
    });
  }
  private showStaff() {
    mgrAlert.alertItems({ itemId: STAFF, count: 1 });
  }
  private goOn(chips: number) {
    const showChip = () =>
      mgrAlert.alertItems({ itemId: CHIP, count: 1 }, true, () => {
        // Once the alert for the chip has finished, a visit outside the collecting of this staff
        // ends. A player who is collecting it stays and sees the condition for the next flower.
        if (!this.isDisposed && !this.isWanted) this.leave();
      });
    praise(this, `恭喜破除了${chips}/${SEALS}次封印，继续加油吧！`, CAT_SLOT, showChip);
  }
  private release() {
    this.staff.playAnim(CLIP.shouchi005_fzbk_sc05_out, 0.1, false);
    this.seal?.fade();
    if (this.floor) this.floor.active = false;
    // The seal gets one second to fade before it is hidden.
    this.scheduleOnce(1, () => {
      this.staff.playAnim(CLIP.shouchi005_fzbk_sc05_idle, 0.1, true);
      this.seal?.hide();
      praise(this, '恭喜你破除了全部封印，快去召唤瑶公主法杖吧！', CAT_SLOT);
    });
  }
  on_click_buttonBuyUnlock() {
    // The count is checked before paying, so no diamonds are taken when all the flowers are
    // broken.
    if (this.chips < SEALS && mgrAlert.pay(CURRENCY.diamond, PRICE)) this.unlockOnce(WAY.diamonds);
  }
  on_click_buttonAdvUnlock() {
    this.ad.play();
  }

  /** The player calls the staff. */
  on_click_buttonGet() {
    GameStatistics.statisCommonEvent(TAKEN);
    // With both buttons hidden, the player can neither leave nor call the staff twice in the half
    // second before the film.
    this.buttonClose.node.visible = false;
    this.buttonGet.node.visible = false;
    this.scheduleOnce(0.5, () =>
      playStaffFilm(STAFF, () => {
        this.showStaff();
        takeStaffHome(STAFF, this);
      }),
    );
  }

  on_click_buttonGo() {
    GameStatistics.statisCommonEvent(GOES, 1);
    GameStatistics.statisOnStageStart(LEVEL_STAGE.client);
    GameStatistics.statisOnStageStart(LEVEL_STAGE.special);
    const level = db.get_spe_level_db(mgrSpecialLevel.getCurLevel());
    // The panel closes only in the callback of openLevel. If there is no current level, it stays
    // open.
    if (level) openLevel(level, { bSpecial: true }, ROOM_TYPE.special, () => this.close());
  }
  override on_click_buttonClose() {
    this.leave();
  }
  private leave() {
    const close = () => this.close();
    // Opened at home, the panel just closes. Otherwise the player goes to the staff's details or
    // to the commissions, and this panel closes in the callback of that move.
    if (this.context?.isAtHome) close();
    else if (this.isWanted) mgrAlert.openGameLoading('PanelCollectStaffDetail', undefined, close);
    else mgrJumpPanel.jumpTo(JUMP_PANEL.ENTRUST, close);
  }

  override dispose() {
    GameStatistics.statisCommonEvent(SCREEN, VISIT.ends);
    super.dispose();
    // The player has left before she could see that the seal is broken.
    if (this.isReleased && !this.isFree) this.showStaff();
  }
}
