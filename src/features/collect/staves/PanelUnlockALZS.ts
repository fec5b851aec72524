/*
 * Shows a girl whose book is repaired piece by piece, and offers the finished book for an ad or
 * diamonds. The screen is first built with the old chip count, as if a new chip had not arrived;
 * takeChip then counts it, and repair plays its scene. On a first visit the lock film comes in
 * between, so the repair waits until that film has stopped. After the fourth piece, timed steps
 * swap the broken book for the whole one, and refreshUi brings up the offer. Both ways of taking
 * the book end in getALZS, which adds the item before the film.
 */
import { RoleAvatar } from '../../../avatar/doll/RoleAvatar';
import { mgrPart } from '../../../avatar/parts/mgrPart';
import type { PanelContexts } from '../../../contracts/panels';
import type { Done } from '../../../contracts/shared';
import { _G } from '../../../core/_G';
import type { ResLoader } from '../../../core/load/ResLoader';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { FileRecord } from '../../../core/save/FileRecord';
import { mgrSound } from '../../../core/sound/mgrSound';
import { ROLEIDX_NAME_MAP, STAFFID_NAME_MAP } from '../../../data/constants/collectIds';
import { MODEL_ANIM } from '../../../data/constants/MODEL_ANIM';
import { ANIMATION_DB_ID as CLIP, MODEL_DB_ID } from '../../../data/constants/resourceIds';
import { models } from '../../../data/models/models';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { defaultPartsOf } from '../../../data/tables/characters';
import { whenInFront } from '../../../hub/game/afterGame';
import { mgrAlert } from '../../../hub/mgrAlert';
import { closeOrGoHome } from '../../../hub/wayBack/closeOrGoHome';
import { frameFigure } from '../../../render/camera/frameFigure';
import { addFilmFiles } from '../../../scripts/timeline/addFilmFiles';
import { AskedAd } from '../../../services/ads/AskedAd';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { vJumpOtherDragLeft } from '../../../services/otherGames/vJumpOtherDragLeft';
import { CURRENCY } from '../../../tables/items';
import { PanelBase3D } from '../../../ui/base/PanelBase3D';
import { withNodes } from '../../../ui/base/withNodes';
import { growIn } from '../../../ui/effects/entrances';
import { showCount } from '../../../ui/helper/showCount';
import { chipsOfStaff } from '../chips';
import { mgrCollect } from '../mgrCollect';
import { praise } from '../praise';
import { BrokenBook } from './BrokenBook';
import { playStaffFilm, takeStaffHome } from './callStaff';
import { FILM_CUES } from './filmCues';
import { StaffProp } from './StaffProp';
import { SAVED } from './saved';
import { AiLinZhiShuLockAnim } from './staffFilms';

const STAFF = STAFFID_NAME_MAP.ALZS;
const CHIPS = 4;
const AD_POINT = 'unlock_alzs';
const PRICE = 150;
/** Statistics events: the stage, the film that was chosen, and how the book is taken. */
const STAGE = 26014;
const SEES_FILM = 26002;
const TAKES = 26007;
/**
 * Sent with TAKES when a button is tapped, so a tap whose payment or ad comes to nothing is
 * counted as well.
 */
const WAY = { diamonds: 1, ad: 2 } as const;

/** The places of this screen in the lists of online parameters. */
const OTHER_GAMES = { slot: 24 };
const CAT_SLOT = 34;

const FIELD_OF_VIEW = 25;
/** The girl is this tall on every screen, above the text about the book. */
const HER = { height: 600, below: 270 };
const FADE = 0.1;

const NODES = {
  cc_nodeTips: 'Box',
  cc_layoutGet: 'UIHVLayout',
  cc_buttonBuyGet: 'UIButton',
  cc_buttonAdvGet: 'UIButton',
  cc_nodeCondition: 'Box',
  cc_barMaskProgress: 'UIBarMask',
  cc_labelUnlockProgress: 'Label',
  cc_buttonGo: 'UIButton',
  cc_buttonCinema: 'UIButton',
  cc_spriteJumpOtherGameDrag: 'Sprite',
  cc_nodeBubble: 'Box',
} as const;

/**
 * A girl cries over her broken book. Each chip repairs one of its four pieces; in the end she gives the book to the
 * player.
 */
export class PanelUnlockALZS extends withNodes(PanelBase3D<PanelContexts['PanelUnlockALZS'] | undefined>, NODES) {
  override panelStyle = PANEL_STYLE.fullScreen;

  private girl!: RoleAvatar;
  private broken: BrokenBook | null = null;
  private book: StaffProp | null = null;
  /**
   * Read while the object is constructed, so the context must already be set by the base
   * constructor. takeChip clears the flag.
   */
  private hasNewChip = this.context?.bAddKey === true;
  /**
   * Does nothing if the staff is already owned, for example when diamonds were paid before the ad
   * ended.
   */
  private readonly ad = this.own(new AskedAd(AD_POINT, () => !this.isOwned && this.getALZS()));

  private get isOwned() {
    return models.mItem.isOwned(STAFF);
  }
  /** The number of chips, without a new one that still has to repair its piece. */
  private get chips() {
    // With 4 chips held and one of them new, this gives 3, so the book still counts as broken and
    // its last repair can be shown. Once takeChip has cleared the flag, it gives 4.
    return chipsOfStaff(STAFF)[0] - (this.hasNewChip ? 1 : 0);
  }
  private get isBroken() {
    return this.chips < CHIPS;
  }
  private get hasSeenFilm() {
    return FileRecord.getData(SAVED.B_ALZS_LOCKED);
  }
  private get outfit() {
    return defaultPartsOf(ROLEIDX_NAME_MAP.TZZ);
  }

  override addPreloadRes(loader: ResLoader) {
    mgrPart.addPartResList(this.outfit, loader, true);
    loader.addModelId(MODEL_DB_ID.zlv_ip002_shouchi);
    const holds = [CLIP.tzz_shuhuifu_shouchi02_idle, CLIP.tzz_shuhuifu_shu_shouchi02_idle];
    const repairs = [
      CLIP.tzz_shuhuifu_kuqi,
      CLIP.tzz_shuhuifu_huoqu01,
      CLIP.tzz_shuhuifu_huoqu02,
      CLIP.tzz_shuhuifu_shu_huoqu02,
      CLIP.face_tzz_shuhuifu_huoqu01,
      CLIP.face_tzz_shuhuifu_kuqi,
    ];
    // The clips for holding the book are needed even while it is broken, because the repair of the
    // last piece ends with them.
    loader.addAnimationId(...(this.isBroken ? [...holds, ...repairs] : holds));
    if (this.isBroken) BrokenBook.addPreloadRes(loader);
    // The film starts by itself only on a visit before it was seen, so its files are loaded ahead
    // just then.
    if (!this.hasSeenFilm) addFilmFiles(loader, FILM_CUES.shouchi002);
  }

  override buildUi() {
    vJumpOtherDragLeft.addTo(this, OTHER_GAMES);
    this.createScene3DBack(1, FIELD_OF_VIEW);
    // Screen positions grow downwards. If _G.bottom were 1280, her feet would be at 1010 and her
    // head at 410, which makes her 600 tall.
    const bottom = _G.bottom - HER.below;
    frameFigure(this.camera, { top: bottom - HER.height, bottom });
    const { root } = this.scene3DBack;
    this.girl = root.addChild(new RoleAvatar(this.outfit, null, true));
    if (this.isBroken) {
      this.broken = this.own(new BrokenBook(root));
      this.girl.playAnimation(CLIP.tzz_shuhuifu_kuqi, true);
    } else this.girl.playAnimation(CLIP.tzz_shuhuifu_shouchi02_idle, true);
    // The pieces and the bar are drawn with the old count first; takeChip below raises it. Taking
    // the chip earlier would show the new piece as repaired before its scene.
    this.refreshUi();
    this.own(GameStatistics.stay(STAGE));
    this.refreshUnlockProgress();
    // Zero stands for no new chip, and repair then does nothing.
    const chips = this.hasNewChip ? this.takeChip() : 0;
    if (this.hasSeenFilm) return this.repair(chips);
    this.playLockFilm(() => {
      // The film is recorded as seen even if the panel has gone in the meantime; only the repair
      // needs the panel.
      FileRecord.setData(SAVED.B_ALZS_LOCKED, true);
      if (!this.isDisposed) this.repair(chips);
    });
  }
  private playLockFilm(ended: Done) {
    const film = new AiLinZhiShuLockAnim();
    // The listener is added before loading starts, so the end of the film cannot be missed.
    film.director.once('STOPPED', film, ended);
    film.load();
  }

  private refreshUi() {
    const { isBroken } = this;
    // The offer shows only between the last repair and the moment the staff is owned. Calling
    // refreshUi after the purchase therefore takes the offer away.
    const isOffered = !isBroken && !this.isOwned;
    this.nodeCondition.visible = this.nodeTips.visible = isBroken;
    this.layoutGet.node.visible = isOffered;
    this.buttonAdvGet.node.visible = isOffered && mgrAdv.offer(AD_POINT);
    if (isOffered) growIn(this.nodeBubble);
    else this.nodeBubble.visible = false;
    if (this.broken) this.broken.enable = isBroken;
    if (!isBroken) this.showBook();
    this.broken?.refresh(this.chips);
  }
  private refreshUnlockProgress() {
    showCount(this.barMaskProgress, this.labelUnlockProgress, this.chips, CHIPS);
  }
  private showBook() {
    // A second call changes nothing. refreshUi calls this again after repairLast, and the clips of
    // the book go on undisturbed.
    if (this.book) return;
    this.book = this.own(new StaffProp(MODEL_DB_ID.zlv_ip002_shouchi, this.scene3DBack.root));
    this.book.playAnim(CLIP.tzz_shuhuifu_shu_shouchi02_idle, 0, true);
  }

  // Repairing a piece.

  private takeChip() {
    this.nodeCondition.visible = false;
    this.hasNewChip = false;
    this.refreshUnlockProgress();
    return this.chips;
  }
  /** Shows how the newest piece is repaired, once the film has left the screen. */
  private repair(chips: number) {
    // Totals from 1 to 3 repair one piece and 4 completes the book. With 0 or more than 4, no
    // scene plays.
    if (chips > 0 && chips < CHIPS) this.repairOne(chips);
    else if (chips === CHIPS) this.repairLast();
  }
  private repairOne(chips: number) {
    this.girl.playAnimation(CLIP.tzz_shuhuifu_huoqu01, true, CLIP.tzz_shuhuifu_kuqi, FADE);
    mgrSound.playSound('sgyg_02_1');
    // The piece changes half a second into her movement. The condition that takeChip has hidden
    // comes back at the same time.
    this.scheduleOnce(0.5, () => {
      this.broken?.refresh(chips, true);
      this.nodeCondition.visible = true;
      praise(this, '恭喜你修复了1片霭霖之书碎片，继续加油吧！', CAT_SLOT);
    });
    this.scheduleOnce(1, () => {
      // The second and third pieces have a further sound of their own; the first has none.
      if (chips === 2) mgrSound.playSound('sgyg_02_2');
      if (chips === 3) mgrSound.playSound('sgyg_02_3');
    });
    this.scheduleOnce(1.8, () => this.girl.playFaceAnim(CLIP.face_tzz_shuhuifu_kuqi, FADE, true));
  }
  private repairLast() {
    this.girl.playAnimation(CLIP.tzz_shuhuifu_huoqu01, true, MODEL_ANIM.MAIN_IDLE, FADE);
    mgrSound.playSound('sgyg_02_4');
    this.broken?.refresh(CHIPS, true);
    this.broken?.merge();
    // The book takes the place of the pieces after three seconds, in the same step in which she
    // starts the matching clip, so that both move together.
    this.scheduleOnce(3, () => {
      this.broken?.hide();
      this.showBook();
      this.book?.playAnims(0, [CLIP.tzz_shuhuifu_shu_huoqu02, CLIP.tzz_shuhuifu_shu_shouchi02_idle], true);
      this.girl.playAnimation(CLIP.tzz_shuhuifu_huoqu02, true, CLIP.tzz_shuhuifu_shouchi02_idle);
      mgrSound.playSound('sgyg_02_5');
    });
    // The offer waits until six seconds after the start, three seconds after the whole book has
    // appeared.
    this.scheduleOnce(6, () => {
      this.refreshUi();
      praise(this, '恭喜你修复了霭霖之书，快去领取吧！', CAT_SLOT);
    });
  }

  // Taking the book.

  private getALZS() {
    if (!this.isOwned) models.mItem.addItem(STAFF, 1);
    // The ad may end after the player has left, so the screen is refreshed only if it still
    // exists. The item has been added by then in either case.
    if (!this.isDisposed) this.refreshUi();
    const show = () => mgrAlert.alertItems({ itemId: STAFF, count: 1 });
    const call = () =>
      playStaffFilm(STAFF, () => {
        show();
        takeStaffHome(STAFF, this);
      });
    whenInFront(this, call, show);
  }
  on_click_buttonBuyGet() {
    GameStatistics.statisCommonEvent(TAKES, WAY.diamonds);
    // An owned staff skips the payment, so a second tap costs nothing.
    if (this.isOwned || mgrAlert.pay(CURRENCY.diamond, PRICE)) this.getALZS();
  }
  on_click_buttonAdvGet() {
    GameStatistics.statisCommonEvent(TAKES, WAY.ad);
    this.ad.play();
  }

  on_click_buttonCinema() {
    GameStatistics.statisCommonEvent(SEES_FILM);
    // Watching the film again neither sets the mark nor starts a repair, hence the empty callback.
    this.playLockFilm(() => {});
  }
  on_click_buttonGo() {
    mgrAlert.openInstead(this, 'PanelManicurePreview');
  }
  override on_click_buttonClose() {
    // If this staff is the one being collected, the player goes to its detail screen, and this
    // panel closes only in the callback of the loading screen. Otherwise the usual way back
    // applies.
    if (mgrCollect.getCollectStaffId() !== STAFF) return closeOrGoHome(this);
    mgrAlert.openGameLoading('PanelCollectStaffDetail', undefined, () => this.close());
  }
}
