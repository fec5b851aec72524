/*
 * Shows a staff held by a mirror that cracks as chips come in, and hands the staff over after the
 * last crack. The stage from getCurPlayIndex decides the picture, the clips to preload and what
 * the play button does. It rests on the chip count and on bNewPiece, which addPreloadRes must set
 * before buildUi reads it. A tap on play runs the crack film, and the end of that film clears
 * bNewPiece and refreshes the screen. If the mirror is then fully cracked and the staff not yet
 * owned, an ad or diamonds lead to playTimeline, which adds the item before the staff's own film
 * starts.
 */
import type { PanelContexts } from '../../../contracts/panels';
import { _G } from '../../../core/_G';
import { DESIGN } from '../../../core/DESIGN';
import type { ResLoader } from '../../../core/load/ResLoader';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { registry } from '../../../core/registry';
import { STAFFID_NAME_MAP } from '../../../data/constants/collectIds';
import { ANIMATION_DB_ID, MODEL_DB_ID } from '../../../data/constants/resourceIds';
import { models } from '../../../data/models/models';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { whenInFront } from '../../../hub/game/afterGame';
import { mgrAlert } from '../../../hub/mgrAlert';
import { GModel } from '../../../render/models/GModel';
import { AskedAd } from '../../../services/ads/AskedAd';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { CURRENCY } from '../../../tables/items';
import { PanelBase3D } from '../../../ui/base/PanelBase3D';
import { withNodes } from '../../../ui/base/withNodes';
import { chipsOfStaff } from '../chips';
import { playStaffFilm, takeStaffHome } from './callStaff';
import { type MirrorStage, StavesPeiZhengChipGetAnim } from './staffFilms';

const STAFF = STAFFID_NAME_MAP.PZFZ;
const AD_POINT = 'get_peizheng_staves';
/** What the freed staff costs in diamonds if there is no ad. */
const PRICE = 150;

/** Statistics events: the player's answer to the screen, and the call of the staff. */
const ANSWERS = 20414;
const CALLED = 20416;
/**
 * Sent as the value of the ANSWERS event. The tap on play adds a second number, the count of score
 * thresholds reached.
 */
const ANSWER = { closes: 0, breaks: 1, watchesAd: 2, playsOn: 3 };

/** The stages in which the mirror cracks. After the last one, the staff is free. */
const CRACKS = [
  ANIMATION_DB_ID.eff_mirror_broken01_eff_mirror_broken01,
  ANIMATION_DB_ID.eff_mirror_broken02_eff_mirror_broken02,
  ANIMATION_DB_ID.eff_mirror_broken03_eff_mirror_broken03,
  ANIMATION_DB_ID.eff_mirror_broken04_eff_mirror_broken04,
  ANIMATION_DB_ID.eff_mirror_broken05_eff_mirror_broken05,
  ANIMATION_DB_ID.eff_mirror_broken06_eff_mirror_broken06,
  ANIMATION_DB_ID.eff_mirror_broken07_eff_mirror_broken07,
  ANIMATION_DB_ID.eff_mirror_broken08_eff_mirror_broken08,
];
/**
 * Stages count from 1, so the eight cracks give 9 here. The clip of a stage is CRACKS[stage - 1],
 * and stage 9 has no clip.
 */
const FREE = CRACKS.length + 1;

const STAFF_NODE = 'zlv_ip012_shouchi_anim';
/** The buttons, of which only some are visible at a time. */
const BUTTONS = ['buttonPlay', 'buttonGetAdv', 'buttonBuyGet', 'buttonContine', 'buttonClose'] as const;

const FIELD_OF_VIEW = 25;
const MIRROR = { y: -1.2, z: -11.5 };
const FREED = { y: -1.1, z: -6 };

const NODES = {
  cc_barMask: 'UIBarMask',
  cc_labelCount: 'Label',
  cc_buttonPlay: 'UIButton',
  cc_buttonGetAdv: 'UIButton',
  cc_buttonBuyGet: 'UIButton',
  cc_buttonContine: 'UIButton',
  cc_buttonClose: 'UIButton',
  cc_labelGet: 'Label',
} as const;

/** The mirror that holds a staff. Each chip cracks it further; after the last one, an ad or diamonds free the staff. */
export class PanelStavesPeiZheng extends withNodes(
  PanelBase3D<PanelContexts['PanelStavesPeiZheng'] | undefined>,
  NODES,
) {
  override panelStyle = PANEL_STYLE.overlay;

  /**
   * While this is true, a full set of chips still counts as stage 8. The end of the crack film
   * sets it to false, and that moves the mirror on to stage 9.
   */
  private bNewPiece = false;
  private isPlaying = false;
  private readonly jingzi = this.own(new GModel(MODEL_DB_ID.jingzi01));
  private broken: GModel | null = null;
  /**
   * An ad can end after the staff was obtained in another way; the check on isOwned then keeps the
   * film from starting a second time.
   */
  private readonly ad = this.own(new AskedAd(AD_POINT, () => !this.isOwned && this.playTimeline()));

  /** During a film, the buttons do nothing. */
  protected override get takesTaps() {
    return super.takesTaps && !this.isPlaying;
  }
  private get isOwned() {
    return models.mItem.isOwned(STAFF);
  }
  /** How far the mirror has cracked, from 1 to 9. When the last chip is new, the eighth stage still shows. */
  getCurPlayIndex(): number {
    const [held, needed] = chipsOfStaff(STAFF);
    // Having no chip still shows the first crack: 0 held gives stage 1, and 5 held of 8 needed
    // gives stage 5.
    if (held < needed) return Math.max(1, held);
    return this.bNewPiece ? FREE - 1 : FREE;
  }

  override addPreloadRes(loader: ResLoader) {
    const { curPeiZhengEnergy, gameCfg } = registry.PeiZhengEnergy;
    this.bNewPiece = this.context?.bNewPiece ?? false;
    // Full energy without the staff counts as a new piece even if the caller did not say so. A
    // player who left without taking the staff therefore gets the play button and the last crack
    // again.
    if (curPeiZhengEnergy >= gameCfg.peizhengFullEnergy && !this.isOwned) this.bNewPiece = true;
    loader.addModelId(MODEL_DB_ID.jingzi01, MODEL_DB_ID.eff_mirror_broken01);
    const stage = this.getCurPlayIndex();
    // Loads the clip of the present stage and the one after it: stage 3 gives slice(2, 4), the
    // third and fourth cracks. Stage 8 gives just the last clip, and stage 9 none.
    loader.addAnimationId(...CRACKS.slice(stage - 1, stage + 1));
  }

  override buildUi() {
    this.refreshUi();
    // This has to follow refreshUi, which puts the continue and close buttons on show. With a new
    // piece, the play button is the only one left.
    if (this.bNewPiece) this.showButtons('buttonPlay');
  }
  override onOpenComplete() {
    super.onOpenComplete();
    this.createScene3DBack(2, FIELD_OF_VIEW);
    this.jingzi.addTo(this.scene3DBack.root);
    // The showStage call made through buildUi returns early if the model is not ready, so the
    // stage is shown again here once the mirror has loaded.
    this.jingzi.callIfLoaded(() => this.showStage());
  }

  private showButtons(...shown: readonly (typeof BUTTONS)[number][]) {
    for (const name of BUTTONS) this[name].node.visible = shown.includes(name);
  }
  private refreshUi() {
    const { PeiZhengEnergy } = registry;
    this.showButtons('buttonContine', 'buttonClose');
    this.labelGet.visible = this.isOwned;
    // A score of 0 counts like a missing one, so the bar then shows the current energy.
    const energy = this.context?.score || PeiZhengEnergy.curPeiZhengEnergy;
    const percent = Math.min(100, PeiZhengEnergy.percentOf(energy));
    this.barMask.progress = percent / 100;
    // Rounds down, so 99.6 percent reads as 99% and the label does not claim a full bar too early.
    this.labelCount.text = `${Math.floor(percent)}%`;
    this.showStage();
  }
  private showStage() {
    const { jingzi } = this;
    if (!jingzi.callable) return;
    const stage = this.getCurPlayIndex();
    const { y, z } = stage === FREE ? FREED : MIRROR;
    // The mirror has the same size in pixels on every screen.
    jingzi.setPosition(0, y, (z * _G.canvasHeight) / DESIGN.height);
    if (stage === FREE) {
      // Leaves just the staff visible among the mirror's children. No code here turns the others
      // back on, so this relies on the stage not falling again.
      for (const child of jingzi.resNode.children) child.active = child.name === STAFF_NODE;
      return this.broken?.hide();
    }
    // The cracks are created at the first stage that needs them and kept for later ones. They hang
    // on the mirror's own node, so they move with it.
    if (!this.broken) {
      this.broken = this.own(new GModel(MODEL_DB_ID.eff_mirror_broken01));
      this.broken.create();
      this.broken.initAnimator();
      this.broken.setParent(jingzi.resNode);
    }
    this.broken.playAnim(CRACKS[stage - 1]!, 0, true);
  }

  on_click_buttonPlay() {
    const stage = this.getCurPlayIndex();
    if (stage === FREE) this.playTimeline();
    else this.crack(stage as MirrorStage);
    const share = 100 * this.barMask.progress;
    // Counts the thresholds reached, given that unlockScore rises. With thresholds of 10, 20 and
    // 40, a share of 25 finds index 1 and gives 2; a share below the first finds -1 and gives 0.
    const reached = registry.PeiZhengEnergy.gameCfg.unlockScore.findLastIndex((score) => share >= score) + 1;
    GameStatistics.statisCommonEvent(ANSWERS, ANSWER.breaks, reached);
  }
  private crack(stage: MirrorStage) {
    // Blocks taps from now on, through takesTaps, including the time the film needs to load.
    this.isPlaying = true;
    const film = new StavesPeiZhengChipGetAnim(stage);
    film.director.once('STOPPED', film, () => {
      this.isPlaying = false;
      if (this.isDisposed) return;
      // The flag must fall before refreshUi, because the stage is worked out from it. The offer
      // comes after refreshUi, which would otherwise replace its buttons with continue and close.
      this.bNewPiece = false;
      this.refreshUi();
      if (this.getCurPlayIndex() === FREE && !this.isOwned) {
        this.showButtons(mgrAdv.offer(AD_POINT) ? 'buttonGetAdv' : 'buttonBuyGet', 'buttonClose');
      }
    });
    film.load();
  }
  /** The player gets the staff at once, so that she loses nothing by leaving early. */
  private playTimeline() {
    if (!this.isOwned) models.mItem.addItem(STAFF, 1);
    // Both callbacks end in showStaff: call does so after the film, the other one at once.
    whenInFront(this, () => this.call(), showStaff);
  }
  private call() {
    this.isPlaying = true;
    playStaffFilm(STAFF, () => {
      GameStatistics.statisCommonEvent(CALLED);
      showStaff();
      _G.sendMsg('STAVE_PEIZHENG_CALLED_CLOSE_DOUFU');
      takeStaffHome(STAFF, this);
    });
  }

  on_click_buttonGetAdv() {
    GameStatistics.statisCommonEvent(ANSWERS, ANSWER.watchesAd);
    this.ad.play();
  }
  on_click_buttonBuyGet() {
    // Ownership is tested first, so a player who already has the staff is not charged again.
    if (this.isOwned || mgrAlert.pay(CURRENCY.diamond, PRICE)) this.playTimeline();
  }
  on_click_buttonContine() {
    this.leave(ANSWER.playsOn);
  }
  override on_click_buttonClose() {
    this.leave(ANSWER.closes);
  }
  private leave(answer: number) {
    // The answer is counted only if the opener passed a context; the panel closes either way.
    if (this.context) GameStatistics.statisCommonEvent(ANSWERS, answer);
    this.close();
  }

  override dispose() {
    super.dispose();
    this.context?.onClose?.();
  }
}

/**
 * Stands below the class because the methods read it only when they run, after the module has been
 * evaluated.
 */
const showStaff = () => mgrAlert.alertSingleItem({ itemId: STAFF, count: 1 });
