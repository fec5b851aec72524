import { RoleAvatar } from '../../../avatar/doll/RoleAvatar';
import { mgrPart } from '../../../avatar/parts/mgrPart';
import type { PanelContexts } from '../../../contracts/panels';
import type { SoundId } from '../../../contracts/rows';
import type { Done } from '../../../contracts/shared';
import type { ResLoader } from '../../../core/load/ResLoader';
import { clearTween, numberTo, OPTION, PROP, tween } from '../../../core/motion/tween';
import { mgrPanel } from '../../../core/panel/mgrPanel';
import { PANEL_STYLE } from '../../../core/panel/PANEL_STYLE';
import { mgrSound } from '../../../core/sound/mgrSound';
import { SimpleFSM } from '../../../core/states/SimpleFSM';
import { Timer } from '../../../core/Timer';
import { registerTouchHander, type Touch, unRegisterTouchHander } from '../../../core/tools/nodes';
import { randomOne } from '../../../core/tools/picks';
import { ANIMATION_DB_ID, EFFECT_DB_ID } from '../../../data/constants/resourceIds';
import { models } from '../../../data/models/models';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { db } from '../../../data/tables/db';
import { mgrGame } from '../../../hub/game/mgrGame';
import { mgrJumpPanel } from '../../../hub/game/mgrJumpPanel';
import { mgrAlert } from '../../../hub/mgrAlert';
import { ColorFilter, type Sprite, Vector3, Vector4 } from '../../../platform';
import { fieldOfViewFor } from '../../../render/camera/fieldOfViewFor';
import { ParticleNode } from '../../../render/models/ParticleNode';
import { GConfig } from '../../../sdk/GConfig';
import { mgrVideoRecorder } from '../../../services/share/mgrVideoRecorder';
import { JUMP_PANEL } from '../../../tables/codes';
import { CURRENCY } from '../../../tables/items';
import { PanelBase3D } from '../../../ui/base/PanelBase3D';
import { withNodes } from '../../../ui/base/withNodes';
import { PanelWait } from '../../../ui/loading/PanelWait';
import { CurrencyBar } from '../../../ui/widgets/CurrencyBar';
import { FASHION_SKATING_STATE } from '../constants';
import { countDown } from '../track/countDown';
import { EffectSlots } from '../track/EffectSlots';
import { GroundShadow } from '../track/GroundShadow';
import type { TrackThing } from '../track/TrackThing';
import { LevelBoards } from './LevelBoards';
import { mgrSummerParkour } from './mgrSummerParkour';
import { drawQuestions } from './questions';
import { SummerFairy } from './SummerFairy';
import type { SummerGate } from './SummerGate';
import { drawSegments, SummerTrack, summerModels } from './SummerTrack';

const MUSIC = { menu: 'bj_xzsj', run: 'bj_xzsj_ks' } as const satisfies Record<string, SoundId>;
const SOUND = {
  gate: 'gyfm',
  coin: 'cjb',
  butterfly: 'cml',
  obstacle: 'csk',
  gauge: 'mltc',
  won: 'ggcg',
  lost: 'ggsb',
  egg: 'zlvsd_02',
} as const satisfies Record<string, SoundId>;

const {
  xz_gaoxin_gaoxin: HAPPY,
  xz_nanguo_nanguo: SAD,
  zjm_idle_01: IDLE,
  zouxiu_diedao_zouxiu_diedao: FALL,
  zouxiu_move_zouxiu_move: WALK,
} = ANIMATION_DB_ID;
const EFFECT = {
  pickUp: EFFECT_DB_ID['83_e_once_flash_04'],
  pickUp2: EFFECT_DB_ID['83_e_once_flash_05'],
  hit: EFFECT_DB_ID['83_e_once_flash_06'],
  fall: EFFECT_DB_ID['83_e_once_ring_01'],
};
const CHIP_LIGHT = '132';

const FIELD_OF_VIEW = 80;
/** With a nearer plane, far things would flicker. */
const PLANES = { nearPlane: 0.2, farPlane: 200 };
/** The tallest screens look past the upper edge of the sky, into the same blue. */
const SKY = { clearFlag: 'color', clearColor: new Vector4(0.33, 0.67, 0.97, 1) } as const;
/** The camera before her in the menu, and behind her in the run. */
const CAMERA = { menu: { y: 0.8, z: -8.9, pitch: 4 }, run: { y: 2.5, z: -7.9, pitch: -24 } };
const CAMERA_BEFORE_HER = 1.8;
const LEAN = 15;

/** Track units a second. */
const WALKING_SPEED = 2;
const LONGEST_STEP = 0.05;
const PIXELS_A_UNIT = 100;
const FARTHEST_X = 1.5;
const roleCollideHeight = 1.5;
const STUMBLE_SECONDS = 1.1;

const BUTTERFLY_CHARM = 5;
const OBSTACLE_CHARM = -2;
const EGG_SCORE = 20;
const EGG_TAPS = 8;
/** Coins for each that she has gathered, before the stage raises them. */
const PAY = { won: 5, lost: 2 };

const AWAY = 500;
const SLIDE = 0.3;
const GAUGE_SECONDS = 4;
const SHARE = 56;
const CHIP = 'pwjsb_chip';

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
 * A walk through the summer. At each gate she puts on one of two garments, and her charm grows or shrinks. At the end it
 * must reach what the stage asks for.
 */
export class PanelSummerParkour extends withNodes(PanelBase3D<PanelContexts['PanelSummerParkour']>, NODES) {
  override resourceName = 'res/ui/PanelSummerParkour.json';
  override panelStyle = PANEL_STYLE.fullScreen;

  private readonly stageData =
    db.get_summer_parkour_stage_db_map()[this.context?.stageId ?? mgrSummerParkour.getStageId()]!;
  private readonly segments = drawSegments(this.stageData.stageModelIds);
  private readonly fairy = new SummerFairy();
  private levelBoards!: LevelBoards;

  private track!: SummerTrack;
  private avatar!: RoleAvatar;
  private readonly shadow = new GroundShadow();
  private effects!: EffectSlots<'pickUp' | 'pickUp2' | 'fall'>;
  private currencyBar: CurrencyBar | null = null;
  private readonly fsm = new SimpleFSM();

  private SPEED = WALKING_SPEED;
  private coinNum = 0;
  private charmNum = 0;
  private bWin = false;
  private bColorEgg = false;
  /** The menu stands, and takes taps until a run begins. */
  private bUiIn = false;
  private bCanOperate = false;
  private touchProgressCount = 0;
  private fingerX = 0;

  override addPreloadRes(loader: ResLoader) {
    for (const id of summerModels(this.segments)) loader.addModelId(id);
    mgrPart.addPartResList(mgrPart.partsWear, loader, true);
    this.fairy.addFiles(loader);
    for (const id of [...Object.values(EFFECT), CHIP_LIGHT]) loader.addParticleId(id);
    for (const id of [IDLE, WALK, FALL, HAPPY, SAD]) loader.addAnimationId(id);
  }

  override buildUi() {
    this.createScene3DEffect();
    this.putAway();
    mgrSound.playMusic(MUSIC.menu);
    this.spriteCharmProgressBg.filters = [new ColorFilter().color(0, 0, 0).adjustSaturation(-100)];
    this.barMaskCharm.style = 'vertical';
    this.labelStage.text = `第${this.stageData.id}关`;
    const chips = models.mItem.getItemCount(CHIP);
    this.boxProgress.children.forEach((chip, index) => {
      chip.visible = index < chips;
    });
    this.levelBoards = new LevelBoards(this);
    this.labelCountDown.font = GConfig.bmf_laji;
    this.labelCountDown.text = '';
    this.nodeCountDown.visible = false;
    registerTouchHander(this.spriteProgress, ({ isClick }) => {
      if (isClick) this.onTouchProgress();
    });
    const { init, avatarMoving, display, finish } = FASHION_SKATING_STATE;
    this.fsm.registerState(init, this, this.enterInit);
    this.fsm.registerState(avatarMoving, this, this.enterAvatarMoving, this.exeAvatarMoving, this.leaveAvatarMoving);
    this.fsm.registerState(display, this, this.enterDisplay, this.exeDisplay);
    this.fsm.registerState(finish, this, this.enterFinish);
    this.fsm.setNextState(init);
    const { statisticsId } = this.stageData;
    if (statisticsId) GameStatistics.statisOnStageStart(statisticsId);
    mgrVideoRecorder.startRecordGameVideo();
  }
  override update() {
    this.fsm.updateState(Timer.deltaTime);
    if (this.avatar) this.shadow.follow(this.avatar);
  }

  // The menu.

  /** What slides in and out, with where it waits. */
  private get menu(): [Sprite, { x?: number; y?: number; scaleX?: number; scaleY?: number }][] {
    return [
      [this.boxTop, { y: -AWAY }],
      [this.imageStage, PROP.SCALE0],
      [this.spriteProgress, { x: AWAY }],
      [this.spriteCharm, { x: -AWAY }],
      [this.spriteEnergy, { x: -AWAY }],
    ];
  }
  private putAway() {
    for (const [node, away] of this.menu) Object.assign(node, away);
    this.buttonClose.node.x -= AWAY;
    for (const node of [this.spriteCoin, this.spriteCharmNum]) Object.assign(node, { x: -AWAY, visible: false });
    Object.assign(this.spriteTitle, { y: -AWAY, visible: false });
    for (const node of [this.nodeCharmProgress, this.imageSuc, this.imageFail, this.buttonSure.node]) {
      node.visible = false;
    }
  }
  private slideIn(node: Sprite, done: Done = () => {}) {
    node.visible = true;
    tween(node, true)
      .to(SLIDE, { x: 0, y: 0, ...PROP.SCALE1 }, OPTION.BACK_OUT)
      .call(done)
      .start();
  }

  on_click_buttonCharmLvUp() {
    if (this.bUiIn) this.levelBoards.raiseCharm();
  }
  on_click_buttonEnergyLvUp() {
    if (this.bUiIn) this.levelBoards.raiseEnergy();
  }

  // The track.

  private enterInit() {
    this.createScene3DBack(1, fieldOfViewFor(FIELD_OF_VIEW));
    Object.assign(this.camera, PLANES, SKY);
    this.track = new SummerTrack(this.scene3DBack.root, this.segments);
    this.track.whenLoaded(() => {
      if (!this.isDisposed) this.enterTrack();
    });
  }
  private enterTrack() {
    const { gates, marks } = this.track;
    const category = randomOne(this.stageData.questionCategoryPool) ?? 0;
    const questions = drawQuestions(category, gates.length);
    for (const [index, gate] of gates.entries()) gate.ask(questions[index]!);

    this.currencyBar = new CurrencyBar();
    this.currencyBar.setParent(this.boxTop);
    this.avatar = this.scene3DBack.root.addChild(new RoleAvatar(mgrPart.partsWear));
    this.avatar.transform.localPosition = new Vector3(0, 0, marks.start);
    this.avatar.transform.localRotationEuler = new Vector3(LEAN, 0, 0);
    this.avatar.playAnimation(IDLE, true);
    this.avatar.playZaYang();
    this.effects = new EffectSlots(this.avatar);
    this.scene3DBack.root.addChild(this.shadow);

    const { y, z, pitch } = CAMERA.menu;
    this.camera.transform.localPosition = new Vector3(0, y, z);
    this.camera.transform.localRotationEuler = new Vector3(pitch, 0, 0);
    this.scheduleOnce(0.6, this.openMenu);
  }
  private openMenu() {
    for (const [node] of this.menu) this.slideIn(node);
    const { node } = this.buttonClose;
    tween(node)
      .to(SLIDE, { x: node.x + AWAY }, OPTION.BACK_OUT)
      .call(() => {
        this.bUiIn = true;
      })
      .start();
  }

  on_click_buttonStart() {
    if (!this.bUiIn) return;
    if (!this.isAllPassed) return this.begin();
    const words = '已全部通关，是否重复挑战？重复挑战无法获得奖励。';
    mgrAlert.alertDialog(words, '提示', () => this.begin(), null, '开始挑战', '放弃挑战');
  }
  private get isAllPassed() {
    return mgrSummerParkour.getPassedStageId() >= mgrSummerParkour.getMaxStageId();
  }
  /** Many taps on her chips find an egg: she walks as the summer fairy. */
  private onTouchProgress() {
    this.touchProgressCount += 1;
    if (this.touchProgressCount < EGG_TAPS || !this.bUiIn || !mgrSummerParkour.checkColorEgg()) return;
    mgrSound.playSound(SOUND.egg);
    this.bColorEgg = true;
    this.avatar.setParts(this.fairy.parts);
    this.begin();
  }

  private begin() {
    if (!this.bUiIn || this.isDisposed) return;
    this.bUiIn = false;
    mgrSound.playMusic(MUSIC.run);
    for (const [node, away] of this.menu) tween(node, true).to(SLIDE, away, OPTION.BACK_IN).start();
    this.charmNum = Math.round(
      db.get_summer_parkour_charm_level_db_map()[mgrSummerParkour.getCharmLevel()]?.charmNum ?? 0,
    );
    this.labelCoinNum.text = `${this.coinNum}`;
    this.labelCharmNum.text = `${this.charmNum}`;
    this.labelCharmNumAdd.text = '';
    this.labelTitle.text = this.stageData.name;
    for (const node of [this.spriteCoin, this.spriteCharmNum, this.spriteTitle]) this.slideIn(node);

    const { y, z, pitch } = CAMERA.run;
    tween(this.avatar.transform).to(1, { localRotationEulerY: -180 }).start();
    tween(this.camera.transform, true)
      .to(1, { localPositionY: y, localPositionZ: z, localRotationEulerX: pitch })
      .call(() => {
        countDown(this, this.nodeCountDown, this.labelCountDown, () =>
          this.fsm.setNextState(FASHION_SKATING_STATE.avatarMoving),
        );
      })
      .start();
  }

  // The walk.

  private enterAvatarMoving() {
    this.bCanOperate = true;
    registerTouchHander(this.boxBackPanel, (touch) => this.onTouchSpriteBg(touch));
    this.avatar.playAnimation(WALK, true, null, 0.1);
    // The clip walks a unit a second.
    this.avatar.baseBody.setSpeed(this.SPEED);
  }
  private leaveAvatarMoving() {
    this.bCanOperate = false;
    unRegisterTouchHander(this.boxBackPanel);
  }
  private onTouchSpriteBg({ isMove, pos }: Touch) {
    const way = (pos.x - this.fingerX) / PIXELS_A_UNIT;
    this.fingerX = pos.x;
    if (!isMove || !this.bCanOperate) return;
    const { transform } = this.avatar;
    transform.localPositionX = Math.min(FARTHEST_X, Math.max(-FARTHEST_X, transform.localPositionX + way));
  }

  private exeAvatarMoving() {
    if (mgrPanel.findPanel(PanelWait)) return;
    if (this.avatar.transform.position.z <= this.track.marks.end) {
      this.fsm.setNextState(FASHION_SKATING_STATE.display);
    } else {
      this.advance();
    }
    this.meetThings();
  }
  /** She walks on for a frame, with the camera behind her. */
  private advance() {
    const way = Math.min(Timer.deltaTime, LONGEST_STEP) * this.SPEED;
    for (const { transform } of [this.avatar, this.camera]) transform.localPositionZ -= way;
    this.track.follow(this.avatar.transform.localPositionZ);
  }

  private meetThings() {
    const { butterflies, coins, gates, obstacles } = this.track;
    for (const gate of this.metOf(gates)) this.passGate(gate);
    for (const coin of this.metOf(coins)) {
      this.pickUp(coin, SOUND.coin);
      this.coinNum += 1;
      this.labelCoinNum.text = `${this.coinNum}`;
    }
    for (const butterfly of this.metOf(butterflies)) {
      this.pickUp(butterfly, SOUND.butterfly);
      const row = db.get_summer_parkour_energy_level_db_map()[mgrSummerParkour.getEnergyLevel()];
      this.addCharm(Math.round(BUTTERFLY_CHARM * (1 + (row?.charmAddition ?? 0))));
    }
    for (const obstacle of this.metOf(obstacles)) this.runInto(obstacle);
  }
  /** What she touches now for the first time. */
  private metOf<Thing extends TrackThing>(things: readonly Thing[]): Thing[] {
    const { x, y, z } = this.avatar.transform.position;
    const body = { x, z, bottom: y, top: y + roleCollideHeight };
    const touched = things.filter((thing) => !thing.isTouched && thing.touches(body));
    for (const thing of touched) thing.isTouched = true;
    return touched;
  }

  private pickUp(thing: TrackThing, sound: SoundId) {
    mgrSound.playSound(sound);
    thing.vanish();
    this.effects.show('pickUp', EFFECT.pickUp);
    this.effects.show('pickUp2', EFFECT.pickUp2);
  }
  private passGate(gate: SummerGate) {
    const answer = gate.answerAt(this.avatar.transform.position);
    this.pickUp(gate, SOUND.gate);
    if (answer && !this.bColorEgg) this.avatar.setParts([answer.partId]);
    const score = this.bColorEgg ? EGG_SCORE : (answer?.score ?? 0);
    this.addCharm(Math.round((this.charmNum * score) / 100));
  }
  private runInto(obstacle: TrackThing) {
    mgrSound.playSound(SOUND.obstacle);
    const { x, z } = obstacle.position;
    const burst = this.scene3DBack.root.addChild(new ParticleNode(EFFECT.hit));
    burst.transform.localPosition = new Vector3(x, 0, z);
    burst.playAndAutoDestroy(0.5, 1);
    this.effects.show('fall', EFFECT.fall);
    this.stumble();
    this.addCharm(OBSTACLE_CHARM);
  }
  private stumble() {
    this.SPEED /= 2;
    this.bCanOperate = false;
    this.avatar.baseBody.setSpeed(1);
    this.avatar.playAnimations([FALL, WALK], true);
    this.scheduleOnce(STUMBLE_SECONDS, () => {
      const state = this.fsm.getState();
      this.SPEED = WALKING_SPEED;
      this.bCanOperate = state === FASHION_SKATING_STATE.avatarMoving;
      if (state !== FASHION_SKATING_STATE.finish) this.avatar.baseBody.setSpeed(WALKING_SPEED);
    });
  }

  private addCharm(gain: number) {
    this.charmNum += gain;
    const change = this.labelCharmNumAdd;
    change.text = gain > 0 ? `+${gain}` : `${gain}`;
    change.alpha = 0;
    tween(change, true)
      .to(0.3, PROP.ALPHA1)
      .delay(0.4)
      .call(() => {
        this.labelCharmNum.text = `${this.charmNum}`;
      })
      .to(0.3, PROP.ALPHA0)
      .start();
  }

  // The end.

  private enterDisplay() {
    const { transform } = this.avatar;
    const way = transform.localPositionZ - this.track.marks.stop;
    tween(transform, true)
      .to(way / this.SPEED, { localPositionX: 0 })
      .start();
  }
  private exeDisplay() {
    const { stop } = this.track.marks;
    this.advance();
    const { transform } = this.avatar;
    if (transform.localPositionZ > stop) return;
    transform.localPositionZ = stop;
    this.fsm.setNextState(FASHION_SKATING_STATE.finish);
  }

  private enterFinish() {
    this.buttonClose.node.visible = false;
    this.bWin = this.charmNum >= this.stageData.needCharmNum;
    const coins = this.payRun();
    if (this.bColorEgg) mgrSummerParkour.markColorEggTriggered();

    this.avatar.baseBody.setSpeed(1);
    this.avatar.playAnimation(IDLE, true);
    tween(this.avatar.transform, true).to(1, { localPositionX: 0, localRotationEulerY: 0 }).start();
    const { y, pitch } = CAMERA.menu;
    const z = this.avatar.transform.localPositionZ + CAMERA_BEFORE_HER;
    tween(this.camera.transform, true)
      .to(1, { localPositionX: 0, localPositionY: y, localPositionZ: z, localRotationEulerX: pitch })
      .call(() => {
        if (this.bColorEgg) this.dance(() => this.showResult(coins));
        else this.fillGauge(() => this.showResult(coins));
      })
      .start();
  }
  /** Pays the run at once, and notes the stage. Who has passed all of them plays for fun. */
  private payRun(): number {
    if (this.isAllPassed) return 0;
    const { id } = this.stageData;
    const coins = Math.ceil((this.bWin ? PAY.won : PAY.lost) * this.coinNum * (1 + id / 10));
    if (this.bWin && id === mgrSummerParkour.getStageId()) mgrSummerParkour.passStage();
    if (coins) models.mItem.addItem(CURRENCY.coin, coins);
    return coins;
  }

  private fillGauge(done: Done) {
    const share = Math.min(1, Math.max(0, this.charmNum / this.stageData.needCharmNum));
    const whole = (value: number) => `${Math.floor(value)}`;
    mgrSound.playSound(SOUND.gauge);
    this.nodeCharmProgress.visible = true;
    this.barMaskCharm.progress = 0;
    tween(this.labelCharmNum, true)
      .then(numberTo(GAUGE_SECONDS, this.charmNum, 0, whole))
      .start();
    tween(this.labelCharmProgress, true)
      .then(numberTo(GAUGE_SECONDS, 0, 100 * share, (value) => `${whole(value)}%`))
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
    this.scheduleOnce(5, done);
    this.fairy.meetPartner(this, this.scene3DBack.root, this.avatar);
  }

  private showResult(coins: number) {
    mgrSound.playSound(this.bWin ? SOUND.won : SOUND.lost);
    for (const node of [this.bWin ? this.imageSuc : this.imageFail, this.buttonSure.node]) {
      Object.assign(node, PROP.SCALE0, { visible: true });
      tween(node, true).to(SLIDE, PROP.SCALE1, OPTION.BACK_OUT).start();
    }
    this.scheduleOnce(1, () => {
      if (this.bWin) {
        mgrAlert.openPanelLoading('PanelSummerParkourContract', { fOnContract: () => this.onContract() });
        mgrAlert.tryOpenShare(this, SHARE, '快和小伙伴们分享吧！', '恭喜你完成了仙子暑假！');
      } else {
        mgrAlert.tryOpenShare(this, SHARE, '快向小伙伴们求助吧！', '再接再厉！');
      }
      if (coins) mgrAlert.alertItems({ itemId: CURRENCY.coin, count: coins });
    });
  }

  on_click_buttonSure() {
    mgrJumpPanel.jumpTo(JUMP_PANEL.SUMMER_PARKOUR);
  }
  on_click_buttonClose() {
    mgrGame.tryEnterMain(() => this.close());
  }
  private onContract() {
    this.close();
  }

  override dispose() {
    if (this.isDisposed) return;
    mgrVideoRecorder.stopRecordGameVideo();
    const { statisticsId } = this.stageData;
    const hasEnded = this.fsm.getState() === FASHION_SKATING_STATE.finish;
    if (statisticsId) GameStatistics.statisOnStageEnd(statisticsId, Number(this.bWin), Number(hasEnded));
    this.fsm.dispose();
    this.currencyBar?.dispose();
    this.track?.dispose();
    if (this.camera) clearTween(this.camera.transform);
    if (this.avatar) {
      clearTween(this.avatar.transform);
      this.avatar.destroy();
    }
    this.fairy.dispose();
    super.dispose();
  }
}
