/*
 * Takes one stage of the summer walk from its menu to its result, with a state machine that
 * update() drives. The init state builds the track, the doll and the walk, and then opens the
 * menu. The start button or the egg leads to begin(), which turns the doll, moves the camera and
 * counts down before the walk starts. The doll moves towards lower z; past the end mark she goes
 * on to the stop mark, where enterFinish() compares her charm with what the stage needs. A closing
 * scene follows, and showResult() ends both its variants.
 */
import { RoleAvatar } from '../../../avatar/doll/RoleAvatar';
import { mgrPart } from '../../../avatar/parts/mgrPart';
import { isBodyLoaded } from '../../../avatar/parts/partFiles';
import { GroundShadow } from '../../../avatar/showcase/GroundShadow';
import type { PanelContexts } from '../../../contracts/panels';
import type { SoundId } from '../../../contracts/rows';
import type { Done } from '../../../contracts/shared';
import { _G } from '../../../core/_G';
import type { ResLoader } from '../../../core/load/ResLoader';
import { clearTween, numberTo, tween } from '../../../core/motion/tween';
import { mgrPanel } from '../../../core/panel/mgrPanel';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { registry } from '../../../core/registry';
import { mgrSound } from '../../../core/sound/mgrSound';
import { SimpleFSM } from '../../../core/states/SimpleFSM';
import { Timer } from '../../../core/Timer';
import { Mathf } from '../../../core/tools/Mathf';
import { registerTouchHander } from '../../../core/tools/nodes';
import { randomOne } from '../../../core/tools/picks';
import { ROLEIDX_NAME_MAP } from '../../../data/constants/collectIds';
import { ANIMATION_DB_ID } from '../../../data/constants/resourceIds';
import { models } from '../../../data/models/models';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { db } from '../../../data/tables/db';
import { isChipOfferDue, noteChipOffer } from '../../../hub/chips/dueOffers';
import { whenInFront } from '../../../hub/game/afterGame';
import { mgrJumpPanel } from '../../../hub/game/mgrJumpPanel';
import { mgrAlert } from '../../../hub/mgrAlert';
import { backToPageOrHome } from '../../../hub/wayBack/backToCollection';
import { ColorFilter, Vector3, Vector4 } from '../../../platform';
import { fieldOfViewFor } from '../../../render/camera/fieldOfViewFor';
import { viewOfFigure } from '../../../render/camera/frameFigure';
import { isModelLoaded } from '../../../render/models/isModelLoaded';
import { mgrVideoRecorder } from '../../../services/share/mgrVideoRecorder';
import { JUMP_PANEL } from '../../../tables/codes';
import { CURRENCY } from '../../../tables/items';
import { PanelBase3D } from '../../../ui/base/PanelBase3D';
import { withNodes } from '../../../ui/base/withNodes';
import { growIn } from '../../../ui/effects/entrances';
import { showUpTo } from '../../../ui/helper/showUpTo';
import { PanelWait } from '../../../ui/loading/PanelWait';
import { CurrencyBar } from '../../../ui/widgets/CurrencyBar';
import { FASHION_SKATING_STATE } from '../constants';
import { countDown } from '../track/countDown';
import { mgrSummerParkour } from './mgrSummerParkour';
import { drawQuestions } from './questions';
import { SummerFairy } from './SummerFairy';
import { SummerMenu } from './SummerMenu';
import { SummerScore } from './SummerScore';
import { drawSegments, SummerTrack, summerModels } from './SummerTrack';
import { SummerWalk, WALK_CLIPS, WALK_EFFECTS } from './SummerWalk';

const MUSIC = { menu: 'bj_xzsj', run: 'bj_xzsj_ks' } as const satisfies Record<string, SoundId>;
const SOUND = { gauge: 'mltc', won: 'ggcg', lost: 'ggsb', egg: 'zlvsd_02' } as const satisfies Record<string, SoundId>;

const { xz_gaoxin_gaoxin: HAPPY, xz_nanguo_nanguo: SAD, zjm_idle_01: IDLE } = ANIMATION_DB_ID;
/** The menu shows each of the fairy's chips that the player has. */
const CHIP_LIGHT = '132';

const FIELD_OF_VIEW = 80;
/** If the near plane were closer, distant things would flicker. */
const PLANES = { nearPlane: 0.2, farPlane: 200 };
/** On the tallest screens the camera sees beyond the top edge of the sky. This is the same blue. */
const SKY = { clearFlag: 'color', clearColor: new Vector4(0.33, 0.67, 0.97, 1) } as const;
/** The camera behind the doll during the run. */
const BEHIND = { y: 2.5, z: -7.9, pitch: -24 };
/**
 * The doll's height on every screen while the camera is in front of her, and the space below her for the start button.
 */
const HER = { height: 620, below: 288 };
/**
 * Degrees by which the doll is tilted about the x axis. The turns in this class change only y, so
 * they keep it.
 */
const LEAN = 15;

/**
 * The eighth tap is the first that can reveal the egg.
 */
const EGG_TAPS = 8;
/** What each collected coin pays, before the stage raises it. */
const PAY = { won: 5, collected: 2 };

/**
 * The bar and both numbers share this duration, so that they finish together.
 */
const GAUGE_SECONDS = 4;
const SHARE = 56;

/**
 * Each key names a node and each value its kind. The class reads them without the prefix:
 * cc_boxTop is this.boxTop.
 */
const NODES = {
  cc_boxBackPanel: 'Box',
  cc_boxTop: 'Box',
  cc_buttonClose: 'UIButton',
  cc_imageStage: 'Image',
  cc_labelStage: 'Label',
  cc_buttonStart: 'UIButton',
  cc_spriteProgress: 'Sprite',
  cc_boxProgress: 'Box',
  cc_spriteCharm: 'Sprite',
  cc_labelCharmLv: 'Label',
  cc_labelCharmAddition: 'Label',
  cc_buttonCharmLvUp: 'UIButton',
  cc_labelCharmLvUpCost: 'Label',
  cc_labelCharmMax: 'Label',
  cc_spriteEnergy: 'Sprite',
  cc_labelEnergyLv: 'Label',
  cc_labelEnergyAddition: 'Label',
  cc_buttonEnergyLvUp: 'UIButton',
  cc_labelEnergyLvUpCost: 'Label',
  cc_labelEnergyMax: 'Label',
  cc_spriteTitle: 'Sprite',
  cc_labelTitle: 'Label',
  cc_spriteCoin: 'Sprite',
  cc_labelCoinNum: 'Label',
  cc_spriteCharmNum: 'Sprite',
  cc_labelCharmNum: 'Label',
  cc_labelCharmNumAdd: 'Label',
  cc_nodeCountDown: 'Sprite',
  cc_labelCountDown: 'Label',
  cc_nodeCharmProgress: 'Sprite',
  cc_spriteCharmProgressBg: 'Sprite',
  cc_barMaskCharm: 'UIBarMask',
  cc_labelCharmProgress: 'Label',
  cc_imageSuc: 'Image',
  cc_imageFail: 'Image',
  cc_buttonSure: 'UIButton',
} as const;

/**
 * A walk through the summer. At each gate the doll puts on one of two garments, and her charm rises or falls. At the
 * end it must be high enough for the stage.
 */
export class PanelSummerParkour extends withNodes(PanelBase3D<PanelContexts['PanelSummerParkour'] | undefined>, NODES) {
  override panelStyle = PANEL_STYLE.fullScreen;

  /**
   * The stage that the opener asked for, or else the player's current one. It must have a row,
   * because the next initializer already reads it; the order of these two fields matters for the
   * same reason.
   */
  private readonly stageData =
    db.get_summer_parkour_stage_db_map()[this.context?.stageId ?? mgrSummerParkour.getStageId()]!;
  /**
   * Drawn once and shared by addPreloadRes(), canStand and the track, so that the models loaded
   * are the ones the track is built from.
   */
  private readonly segments = drawSegments(this.stageData.stageModelIds);
  private readonly fairy = new SummerFairy();
  private menu!: SummerMenu;
  score!: SummerScore;

  /**
   * The track, the doll and the walk are missing until the init state has been entered. Code that
   * can run earlier has to check for them, as update() does.
   */
  track!: SummerTrack;
  avatar!: RoleAvatar;
  private walk!: SummerWalk;
  private readonly shadow = new GroundShadow();
  private readonly fsm = this.own(new SimpleFSM());

  /**
   * Stays false until enterFinish() decides, so a walk that is left halfway is reported as not
   * won.
   */
  private bWin = false;
  /** How many of the player's coins this run has paid. */
  private paid = 0;
  /** Whether the player has found the egg, so that she walks as the summer fairy. */
  bColorEgg = false;
  private touchProgressCount = 0;

  override addPreloadRes(loader: ResLoader) {
    loader.addModelId(...summerModels(this.segments));
    mgrPart.addPartResList(mgrPart.partsWear, loader, true);
    // The fairy's files load for every walk, because the egg can be found at any time while the
    // menu is open and the doll changes clothes at once.
    this.fairy.addFiles(loader);
    loader.addParticleId(...WALK_EFFECTS, CHIP_LIGHT);
    loader.addAnimationId(IDLE, ...WALK_CLIPS, HAPPY, SAD);
  }
  /**
   * Asks only for the track's models and the body. Clothes, effects and animations are not part of
   * this condition.
   */
  protected override get canStand() {
    return summerModels(this.segments).every(isModelLoaded) && isBodyLoaded();
  }

  override buildUi() {
    this.createScene3DEffect();
    this.menu = new SummerMenu(this);
    this.score = new SummerScore(this);
    mgrSound.playMusic(MUSIC.menu);
    this.spriteCharmProgressBg.filters = [new ColorFilter().adjustSaturation(-100)];
    this.barMaskCharm.style = 'vertical';
    this.labelStage.text = `第${this.stageData.id}关`;
    registerTouchHander(this.spriteProgress, ({ isClick }) => {
      if (isClick) this.onTouchProgress();
    });
    const { init, avatarMoving, display, finish } = FASHION_SKATING_STATE;
    // Init and finish do their work on entry and then wait for timers and tweens. The two walking
    // states also have a handler for each update, which decides when to move on.
    this.fsm.registerState(init, this, this.enterInit);
    this.fsm.registerState(avatarMoving, this, () => this.walk.begin(), this.exeAvatarMoving);
    this.fsm.registerState(display, this, () => this.walk.goToMiddle(), this.exeDisplay);
    this.fsm.registerState(finish, this, this.enterFinish);
    this.fsm.setNextState(init);
    const { statisticsId } = this.stageData;
    // Pairs with the report in dispose(). A stage without a statistics id is reported in neither
    // place.
    if (statisticsId) GameStatistics.statisOnStageStart(statisticsId);
    this.own(mgrVideoRecorder.record());
    if (isChipOfferDue(ROLEIDX_NAME_MAP.PWJSB)) this.offerChip();
  }
  override onFocus(isFocused: boolean) {
    super.onFocus(isFocused);
    const [chips] = registry.mgrCollect.getRoleCurrentAndNeedChipCount(ROLEIDX_NAME_MAP.PWJSB);
    // Counted again on each focus, since the number of chips may have changed while another panel
    // was in front.
    if (isFocused) showUpTo(this.boxProgress.children, chips);
  }
  override update() {
    // The state moves the doll first and the shadow follows her afterwards; the other way round it
    // would lag one frame behind.
    this.fsm.updateState(Timer.deltaTime);
    if (this.avatar) this.shadow.follow(this.avatar);
  }

  private enterInit() {
    this.createScene3DBack(1, fieldOfViewFor(FIELD_OF_VIEW));
    Object.assign(this.camera, PLANES, SKY);
    // The track is built into the root of the scene that createScene3DBack() has just made, so
    // this can't come earlier.
    this.track = this.own(new SummerTrack(this.scene3DBack.root, this.segments));
    this.enterTrack();
  }
  /**
   * The camera placement that shows her at the same height above the start button on every screen.
   * Screen y grows downwards: with a bottom edge of 1280 her feet are at 1280 - 288 = 992 and her
   * head is at 992 - 620 = 372.
   */
  private get viewOfHer() {
    const bottom = _G.bottom - HER.below;
    return viewOfFigure(this.camera.fieldOfView, { top: bottom - HER.height, bottom });
  }
  private enterTrack() {
    const { gates, marks } = this.track;
    // An empty pool falls back to category 0.
    const category = randomOne(this.stageData.questionCategoryPool) ?? 0;
    const questions = drawQuestions(category, gates.length);
    // Needs at least as many questions as there are gates, which is why their number goes into the
    // draw.
    for (const [index, gate] of gates.entries()) gate.ask(questions[index]!);

    this.own(new CurrencyBar()).setParent(this.boxTop);
    this.avatar = this.scene3DBack.root.addChild(new RoleAvatar());
    this.avatar.transform.localPosition = new Vector3(0, 0, marks.start);
    this.avatar.transform.localRotationEuler = new Vector3(LEAN, 0, 0);
    this.avatar.playAnimation(IDLE, true);
    this.avatar.playZaYang();
    this.walk = new SummerWalk(this);
    this.scene3DBack.root.addChild(this.shadow);

    const { y, distance, pitch } = this.viewOfHer;
    this.camera.transform.localPosition = new Vector3(0, y, marks.start + distance);
    this.camera.transform.localRotationEuler = new Vector3(pitch, 0, 0);
    // The menu accepts taps about 0.9 seconds from here: this wait of 0.6 and then the slide of
    // 0.3, after which bUiIn becomes true.
    this.scheduleOnce(0.6, () => this.menu.open());
  }

  // The menu.

  on_click_buttonCharmLvUp() {
    if (this.menu.bUiIn) this.menu.levelBoards.raiseCharm();
  }
  on_click_buttonEnergyLvUp() {
    if (this.menu.bUiIn) this.menu.levelBoards.raiseEnergy();
  }
  on_click_buttonStart() {
    if (!this.menu.bUiIn) return;
    // Once all stages are passed, the player is first told that a repeat earns nothing. The dialog
    // can be confirmed later, so begin() checks the menu again by itself.
    if (!this.isAllPassed) return this.begin();
    const words = '已全部通关，是否重复挑战？重复挑战无法获得奖励。';
    mgrAlert.alertDialog({ desc: words, confirm: () => this.begin(), confirmText: '开始挑战', cancelText: '放弃挑战' });
  }
  private get isAllPassed() {
    return mgrSummerParkour.getPassedStageId() >= mgrSummerParkour.getMaxStageId();
  }
  /** Tapping the summer fairy's chips many times reveals an egg: the player then walks as the fairy. */
  private onTouchProgress() {
    // Taps count even while the menu is still sliding in, and the count is not reset. After eight
    // early taps, the first one on the open menu is enough. From then on each tap asks
    // checkColorEgg() again, until a walk begins.
    this.touchProgressCount += 1;
    if (this.touchProgressCount < EGG_TAPS || !this.menu.bUiIn || !mgrSummerParkour.checkColorEgg()) return;
    mgrSound.playSound(SOUND.egg);
    this.bColorEgg = true;
    this.avatar.setParts(this.fairy.parts);
    this.begin();
  }

  /**
   * Starts a walk at most once: closing the menu sets bUiIn to false, so a second call returns
   * here. The disposed check covers a dialog that is confirmed after the panel has gone.
   */
  private begin() {
    if (!this.menu.bUiIn || this.isDisposed) return;
    mgrSound.playMusic(MUSIC.run);
    this.menu.close();
    this.score.open(this.stageData.name);

    const { y, z, pitch } = BEHIND;
    // Turns her back to the camera, which moves behind her in the same second.
    tween(this.avatar.transform).to(1, { localRotationEulerY: -180 }).start();
    tween(this.camera.transform, true)
      .to(1, { localPositionY: y, localPositionZ: z, localRotationEulerX: pitch })
      .call(() => {
        // The machine stays in the init state during the camera move and the countdown, so the
        // doll doesn't advance before the countdown is over.
        countDown(this, this.nodeCountDown, this.labelCountDown, () =>
          this.fsm.setNextState(FASHION_SKATING_STATE.avatarMoving),
        );
      })
      .start();
  }

  // The walk.

  private exeAvatarMoving() {
    // The walk pauses while a garment is still loading.
    if (mgrPanel.findPanel(PanelWait)) return;
    // She walks towards lower z, so being at or below the mark means that she has reached it.
    if (this.avatar.transform.position.z <= this.track.marks.end) {
      this.fsm.setNextState(FASHION_SKATING_STATE.display);
    } else {
      this.walk.advance();
    }
    // Also runs in the update that reaches the end mark, so that something lying right before it
    // is still met.
    this.walk.meetThings();
  }

  // The end.

  private exeDisplay() {
    const { stop } = this.track.marks;
    this.walk.advance();
    const { transform } = this.avatar;
    if (transform.localPositionZ > stop) return;
    // A step can carry her past the mark. Setting her back onto it gives the closing camera the
    // same distance on every run, whatever the frame rate.
    transform.localPositionZ = stop;
    this.fsm.setNextState(FASHION_SKATING_STATE.finish);
  }

  /**
   * Decides and books the result before any closing animation starts, so that the outcome doesn't
   * depend on the player watching it. Hiding the back button leaves the button of the result as
   * the way out.
   */
  private enterFinish() {
    this.buttonClose.node.visible = false;
    // Exactly the needed charm is enough to win.
    this.bWin = this.score.charmNum >= this.stageData.needCharmNum;
    if (this.bWin) {
      // Noted now and not when the result appears. buildUi() asks about the same role, so the chip
      // can also be offered when the panel opens again.
      noteChipOffer(ROLEIDX_NAME_MAP.PWJSB);
      // Must come before passStage(): payCoins() pays nothing once all stages are passed, and
      // passing the last one could make that true.
      this.payCoins(PAY.won);
      // Winning a stage other than the current one doesn't move the player's progress.
      if (this.stageData.id === mgrSummerParkour.getStageId()) mgrSummerParkour.passStage();
    }
    // The egg counts as used whether the walk is won or lost.
    if (this.bColorEgg) mgrSummerParkour.markColorEggTriggered();

    this.walk.arrive();
    this.avatar.playAnimation(IDLE, true);
    tween(this.avatar.transform, true).to(1, { localPositionX: 0, localRotationEulerY: 0 }).start();
    const { y, distance, pitch } = this.viewOfHer;
    const z = this.avatar.transform.localPositionZ + distance;
    tween(this.camera.transform, true)
      .to(1, { localPositionX: 0, localPositionY: y, localPositionZ: z, localRotationEulerX: pitch })
      .call(() => {
        // The egg replaces only the gauge. Win or loss is already settled and is shown after the
        // dance as well.
        if (this.bColorEgg) this.dance(() => this.showResult());
        else this.fillGauge(() => this.showResult());
      })
      .start();
  }
  /** A coin pays as soon as it is collected, so that the player has it even if she leaves. */
  collectCoin() {
    // The coin has to be counted first, because payCoins() works from the total.
    this.score.addCoin();
    this.payCoins(PAY.collected);
  }
  /** Pays what is still missing of this much for each coin. A player who has passed all stages plays for fun. */
  private payCoins(each: number) {
    if (this.isAllPassed) return;
    // Computes the whole sum due so far and adds only the difference, so rounding up never
    // accumulates. In the stage with id 5 the factor is 1.5: one coin makes 3 and ten make 30.
    // Winning with ten makes 5 * 10 * 1.5 = 75, of which 45 are still to be paid.
    const coins = Math.ceil(each * this.score.coinNum * (1 + this.stageData.id / 10));
    models.mItem.addItem(CURRENCY.coin, coins - this.paid);
    this.paid = coins;
  }

  private fillGauge(done: Done) {
    // Charm beyond the need still fills the gauge just once, and negative charm leaves it empty.
    // With 150 of 200 the share is 0.75.
    const share = Mathf.clamp01(this.score.charmNum / this.stageData.needCharmNum);
    mgrSound.playSound(SOUND.gauge);
    this.nodeCharmProgress.visible = true;
    this.barMaskCharm.progress = 0;
    // Her charm counts down to 0 while the gauge fills, as if it were poured in.
    tween(this.labelCharmNum, true)
      .then(numberTo(GAUGE_SECONDS, this.score.charmNum, 0))
      .start();
    // Rounded down, so that 100% appears only when the need is met: 199 of 200 ends at 99%.
    tween(this.labelCharmProgress, true)
      .then(numberTo(GAUGE_SECONDS, 0, 100 * share, (value) => `${Math.floor(value)}%`))
      .start();
    this.barMaskCharm.progressTo(
      share,
      () => {
        if (this.bWin) this.avatar.playAnimation(HAPPY, false, IDLE);
        else this.avatar.playAnimation(SAD, true);
        this.scheduleOnce(1, done);
      },
      GAUGE_SECONDS,
    );
  }
  private dance(done: Done) {
    // Scheduled apart from the partner, because meetPartner() returns at once if the fairy has
    // none, and the result must still come. With a partner, the pose starts after 2 seconds and is
    // seen for about 3.
    this.scheduleOnce(5, done);
    this.fairy.meetPartner(this, this.scene3DBack.root, this.avatar);
  }

  private showResult() {
    mgrSound.playSound(this.bWin ? SOUND.won : SOUND.lost);
    growIn(this.bWin ? this.imageSuc : this.imageFail);
    this.scheduleOnce(1, () => {
      growIn(this.buttonSure.node);
      if (this.bWin) {
        // The share prompt and the coin alert below may cover this panel, so the offer waits until
        // it is in front again.
        whenInFront(this, () => this.offerChip());
        mgrAlert.tryOpenShare(this, SHARE, '快和小伙伴们分享吧！', '恭喜你完成了仙子暑假！');
      } else {
        mgrAlert.tryOpenShare(this, SHARE, '快向小伙伴们求助吧！', '再接再厉！');
      }
      // Only announces the coins, which payCoins() has already added. After a walk that paid
      // nothing there is no alert.
      if (this.paid) mgrAlert.alertItems({ itemId: CURRENCY.coin, count: this.paid });
    });
  }

  on_click_buttonSure() {
    mgrJumpPanel.jumpTo(JUMP_PANEL.SUMMER_PARKOUR);
  }
  override on_click_buttonClose() {
    backToPageOrHome(() => this.close());
  }
  private offerChip() {
    // Agreeing to the contract also closes this panel; the contract panel calls back when its
    // animation starts.
    mgrAlert.openPanelLoading('PanelSummerParkourContract', { fOnContract: () => this.close() });
  }

  /**
   * Reports the stage before the base class takes the panel down. The two numbers are won and
   * ended: 1 and 1 after a win, 0 and 1 after a loss, 0 and 0 if the player left during the menu
   * or the walk.
   */
  override dispose() {
    const { statisticsId } = this.stageData;
    const hasEnded = this.fsm.getState() === FASHION_SKATING_STATE.finish;
    if (statisticsId) GameStatistics.statisOnStageEnd(statisticsId, Number(this.bWin), Number(hasEnded));
    // The camera's moves may still be running when the panel closes. There is no camera yet if it
    // closes before the scene is made.
    if (this.camera) clearTween(this.camera.transform);
    super.dispose();
  }
}
