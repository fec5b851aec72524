import { mgrPart } from '../../../../avatar/parts/mgrPart';
import { partsOfSuit } from '../../../../avatar/parts/outfits';
import { isBodyLoaded } from '../../../../avatar/parts/partFiles';
import type { PanelContexts } from '../../../../contracts/panels';
import type { EffectId, PartId, SoundId } from '../../../../contracts/rows';
import type { Done, ItemInfo } from '../../../../contracts/shared';
import type { ResLoader } from '../../../../core/load/ResLoader';
import { OPTION, PROP, tween } from '../../../../core/motion/tween';
import { PANEL_STYLE } from '../../../../core/panel/PANEL_STYLE';
import { mgrSound } from '../../../../core/sound/mgrSound';
import { SimpleFSM } from '../../../../core/states/SimpleFSM';
import { Timer } from '../../../../core/Timer';
import { SUITID_NAME_MAP } from '../../../../data/constants/collectIds';
import { models } from '../../../../data/models/models';
import { GameStatistics } from '../../../../data/statistics/GameStatistics';
import { PanelDialogCat } from '../../../../hub/cat/PanelDialogCat';
import { whenInFront } from '../../../../hub/game/afterGame';
import { mgrAlert } from '../../../../hub/mgrAlert';
import type { XYZ } from '../../../../platform';
import { fieldOfViewFor } from '../../../../render/camera/fieldOfViewFor';
import { isModelLoaded } from '../../../../render/models/isModelLoaded';
import { ParticleNode } from '../../../../render/models/ParticleNode';
import { mgrVideoRecorder } from '../../../../services/share/mgrVideoRecorder';
import { CURRENCY } from '../../../../tables/items';
import type { SkatingTrackRow } from '../../../../tables/running';
import { PanelBase3D } from '../../../../ui/base/PanelBase3D';
import { withNodes } from '../../../../ui/base/withNodes';
import { growIn } from '../../../../ui/effects/entrances';
import { FASHION_SKATING_STATE } from '../../constants';
import { countDown } from '../../track/countDown';
import { frameStep } from '../../track/frameStep';
import type { TrackThing } from '../../track/TrackThing';
import { celebrate, FINALE_CLIPS, mourn } from './finale';
import { REACHED } from './flyRequest';
import { type Move, SKATER_CLIPS, SKATER_EFFECTS, Skater } from './Skater';
import { Swipes } from './Swipes';
import { GLOWS, type PrizeKind, Track } from './Track';

const SOUND = { music: 'hb_01', pickUp: 'cj', hit: 'csk' } as const satisfies Record<string, SoundId>;

const CAMERA = { y: 3.05, pitch: -24, fieldOfView: 80, nearPlane: 0.2, farPlane: 200 };
const FINISH_SPEED = 2;

/** How far outside the screen the nodes wait, in design pixels. */
const AWAY = 500;
const FLAG_WAY = 255;
const INTRO_DELAY = 0.6;
const POP = 0.3;
/** How many seconds an effect on the track plays, and how long its last sparks stay. */
const BURST = [0.5, 1];
const BURST_Y = 0.6;

const EFFECT = {
  pickUp: '83_e_once_flash_04',
  pickUp2: '83_e_once_flash_05',
  hit: '83_e_once_flash_06',
  breaks: '83_e_once_flash_07',
  fall: '83_e_once_ring_01',
  rush: '83_e_loop_rush_01',
  shield: '83_e_loop_shield_01',
  ribbon: '83_e_loop_ribbon_01',
} satisfies Record<string, EffectId>;

const WON = { picture: 'res/ui/pnl_skating_show/art_03.png', voice: 'zlvsd_22' } as const;
const LOST = { picture: 'res/ui/pnl_skating_show/art_09.png', voice: 'zlvsd_19' } as const;

/** Obstacles whose names start with this break when they are hit. */
const FRAGILE = 'zhangai04';

const NODES = {
  cc_boxBackPanel: 'Box',
  cc_boxTop: 'Box',
  cc_barMask: 'UIBarMask',
  cc_spritePosFlag: 'Sprite',
  cc_spritePefect: 'Sprite',
  cc_spriteResult: 'Sprite',
  cc_nodeCountDown: 'Sprite',
  cc_labelCountDown: 'Label',
  cc_buttonAgain: 'UIButton',
  cc_buttonClose: 'UIButton',
} as const;

type Context = PanelContexts['PanelFashionSkating'] | undefined;

/**
 * A skating run in three lanes: with swipes the skater dodges, jumps and ducks, and she collects what is on her way.
 * The phases add a reason to hurry, and the rewards.
 */
export abstract class SkatingPanel extends withNodes(PanelBase3D<Context>, NODES) {
  override panelStyle = PANEL_STYLE.fullScreen;

  protected abstract readonly stageData: Readonly<SkatingTrackRow>;
  /** The camera's place at the start, and how much closer it comes after a lost run. */
  protected abstract readonly cameraZ: number;
  protected abstract readonly lossStep: number;
  /** Whether the run stops while the player is asked if she wants to leave. */
  protected abstract readonly waitsForExit: boolean;
  /** The places of the run in the settings for sharing, and in those for the lucky cat. */
  protected abstract readonly offers: { readonly share: number; readonly cat: number };

  protected track!: Track;
  protected skater!: Skater;
  private swipes!: Swipes;
  protected readonly fsm = this.own(new SimpleFSM());

  /** In units of the track per second. */
  protected SPEED = 0;
  /** Whether the run is stopped for a lesson, a countdown, or an offer. */
  protected bStopMoving = false;
  /** Whether the run is stopped because the player is asked if she wants to leave. */
  private isAsking = false;
  private bHaveShield = false;
  private baoshiNum = 0;
  private jinbiNum = 0;
  /** Whether the skater has crossed the finish line. */
  protected bWin = false;

  protected get stageId() {
    return this.context?.stageId ?? 1;
  }
  protected get partIds(): readonly PartId[] {
    return this.context?.partIds ?? partsOfSuit(SUITID_NAME_MAP.ZSY);
  }

  override addPreloadRes(loader: ResLoader) {
    loader.addModelId(this.stageData.stageModelId);
    mgrPart.addPartResList(this.partIds, loader, true);
    loader.addParticleId(...Object.values(EFFECT), ...GLOWS, ...SKATER_EFFECTS, REACHED);
    loader.addAnimationId(...FINALE_CLIPS, ...SKATER_CLIPS);
  }
  protected override get canStand() {
    return isModelLoaded(this.stageData.stageModelId) && isBodyLoaded();
  }

  override buildUi() {
    mgrSound.playMusic(SOUND.music);
    this.createScene3DEffect();
    this.playUiOut();
    const { init, avatarMoving, display, finish } = FASHION_SKATING_STATE;
    this.fsm.registerState(init, this, this.enterInit);
    this.fsm.registerState(avatarMoving, this, this.enterAvatarMoving, this.exeAvatarMoving, this.leaveAvatarMoving);
    this.fsm.registerState(display, this, this.enterDisplay, this.exeDisplay);
    this.fsm.registerState(finish, this, this.enterFinish);
    this.fsm.setNextState(init);
    const { statisticsId } = this.stageData;
    if (statisticsId) GameStatistics.statisOnStageStart(statisticsId);
    this.own(mgrVideoRecorder.record());
  }
  override update() {
    this.fsm.updateState(Timer.deltaTime);
    if (!this.skater) return;
    this.skater.castShadow();
    this.track.showAround(this.skater.z);
  }
  protected get isFinished() {
    return this.fsm.getState() === FASHION_SKATING_STATE.finish;
  }

  /** Hides everything that appears later. */
  private playUiOut() {
    for (const { node } of [this.buttonAgain, this.buttonClose]) Object.assign(node, PROP.SCALE0);
    this.spriteResult.visible = false;
    this.spriteResult.y = -AWAY;
    this.boxTop.y = -AWAY;
    this.spritePefect.x = -AWAY;
    this.barMask.progress = 0;
  }
  /** Shows what the run needs, and then calls `done`. */
  protected abstract playUiIn(done: Done): void;
  protected popIn(button: 'buttonClose' | 'buttonAgain', delay = 0) {
    growIn(this[button].node, { delay, seconds: POP });
  }
  protected dropIn(node: { y: number }, delay = 0, done: Done = () => {}) {
    tween(node).delay(delay).to(POP, { y: 0 }, OPTION.BACK_OUT).call(done).start();
  }

  // The start.

  protected enterInit() {
    const place = { x: 0, y: CAMERA.y, z: this.cameraZ };
    this.createScene3DBack(1, fieldOfViewFor(CAMERA.fieldOfView), place, { x: CAMERA.pitch, y: 0, z: 0 });
    this.camera.nearPlane = CAMERA.nearPlane;
    this.camera.farPlane = CAMERA.farPlane;
    const { root } = this.scene3DBack;
    this.skater = this.own(new Skater(root, this.camera, this.partIds, (move) => this.mayMove(move)));
    this.track = this.own(new Track(this.stageData.stageModelId, root));
    this.SPEED = this.stageData.normalSpeed;
    this.skater.avatar.whenReady(() => this.prepare());
  }
  /** Runs when the skater has loaded. */
  protected prepare() {
    const { start } = this.track.marks;
    this.skater.z = start;
    this.scheduleOnce(INTRO_DELAY, this.playIntro);
  }
  private playIntro() {
    this.playUiIn(() => this.fsm.setNextState(FASHION_SKATING_STATE.avatarMoving));
  }

  // The run.

  protected enterAvatarMoving() {
    this.skater.start();
    this.swipes = this.own(new Swipes(this.boxBackPanel, this.skater));
  }
  protected leaveAvatarMoving() {
    this.skater.banAnimOperate();
    this.swipes.dispose();
  }
  /** Whether the move is allowed. A lesson may only allow one. */
  protected mayMove(_move: Move) {
    return true;
  }

  protected exeAvatarMoving() {
    if (this.bStopMoving || this.isAsking) return;
    const { start, end } = this.track.marks;
    if (this.skater.z <= end) this.fsm.setNextState(FASHION_SKATING_STATE.display);
    else this.advance(frameStep());
    this.checkCollide();
    this.checkIfPerfect();
    const progress = Math.abs(this.skater.z - start) / Math.abs(end - start);
    this.barMask.progress = progress;
    this.spritePosFlag.x = FLAG_WAY * progress;
  }
  protected advance(seconds: number) {
    this.skate(seconds);
  }
  /** Moves the skater and the camera along the track. */
  private skate(seconds: number) {
    const way = seconds * this.SPEED;
    this.skater.z -= way;
    this.camera.transform.localPositionZ -= way;
  }

  private checkCollide() {
    for (const obstacle of this.track.obstacles) {
      if (obstacle.isTouched || !this.checkIsCollide(obstacle)) continue;
      obstacle.isTouched = true;
      this.hit(obstacle);
    }
    this.checkTreasures();
    for (const prize of this.touchedOf('quickenNode')) {
      this.pickUp(prize);
      this.speedUp();
    }
    for (const prize of this.touchedOf('shieldNode')) {
      this.pickUp(prize);
      this.bHaveShield = true;
      this.skater.effects.show('shield', EFFECT.shield);
    }
  }
  protected checkIsCollide(thing: TrackThing) {
    return thing.touches(this.skater);
  }
  protected touchedOf(kind: PrizeKind) {
    return this.track.prizesOf(kind).filter((prize) => !prize.isTouched && this.checkIsCollide(prize));
  }

  /** Collects the things that are counted. */
  protected checkTreasures() {
    this.gather('baoshi', () => {
      this.baoshiNum += 1;
    });
    this.gather('jinbi', () => {
      this.jinbiNum += 1;
    });
  }
  protected gather(kind: PrizeKind, gathered: Done) {
    for (const prize of this.touchedOf(kind)) this.collect(prize, gathered);
  }
  protected collect(prize: TrackThing, gathered: Done) {
    this.pickUp(prize);
    gathered();
  }
  private pickUp(prize: TrackThing) {
    mgrSound.playSound(SOUND.pickUp);
    prize.isTouched = true;
    prize.vanish();
    this.playGetDaoJuParticle();
  }
  protected playGetDaoJuParticle() {
    this.skater.effects.show('pickUp', EFFECT.pickUp);
    this.skater.effects.show('pickUp2', EFFECT.pickUp2);
  }

  private speedUp() {
    this.SPEED = this.stageData.quickenSpeed;
    this.skater.skateFast(true);
    this.skater.effects.show('rush', EFFECT.rush);
    this.scheduleOnce(this.stageData.quickenDuration, this.endSpeedUp);
  }
  private endSpeedUp() {
    this.SPEED = this.stageData.normalSpeed;
    this.skater.skateFast(false);
    this.skater.effects.hide('rush');
  }

  /** The skater runs into an obstacle. If she has a shield, it protects her. */
  protected hit(obstacle: TrackThing) {
    this.burst(EFFECT.hit, obstacle.position);
    if (!this.hurts(obstacle)) return;
    mgrSound.playSound(SOUND.hit);
    if (obstacle.name.startsWith(FRAGILE)) this.breakUp(obstacle);
    else obstacle.flatten();
    // Somebody who has just fallen cannot dodge what she slides into.
    if (this.skater.isBanned) return;
    if (this.bHaveShield) {
      this.bHaveShield = false;
      this.skater.effects.hide('shield');
      return;
    }
    this.skater.effects.hide('rush');
    this.skater.effects.show('pickUp2', EFFECT.fall);
    this.doFall();
  }
  protected hurts(_obstacle: TrackThing) {
    return true;
  }
  protected breakUp(obstacle: TrackThing) {
    this.burst(EFFECT.breaks, obstacle.position);
    obstacle.vanish();
  }
  protected burst(id: EffectId, { x, z }: XYZ) {
    const effect = this.scene3DBack.root.addChild(new ParticleNode(id));
    effect.transform.localPosition = { x, y: BURST_Y, z };
    effect.playAndAutoDestroy(...BURST);
  }
  protected abstract doFall(): void;
  /** The skater stumbles, and then skates on at the usual speed. */
  protected stumble(speed: number) {
    this.SPEED = speed;
    this.skater.doFall(() => {
      this.SPEED = this.stageData.normalSpeed;
    });
  }

  /** Praises the player when the skater gets past an obstacle in her lane. */
  private checkIfPerfect() {
    for (const obstacle of this.track.obstacles) {
      if (obstacle.isJudged || obstacle.isTouched || this.skater.z > obstacle.end) continue;
      obstacle.isJudged = true;
      if (obstacle.isInLaneOf(this.skater) && this.isFeat(obstacle)) this.playPerfect();
    }
  }
  protected isFeat(_obstacle: TrackThing) {
    return true;
  }
  private playPerfect() {
    Object.assign(this.spritePefect, PROP.SCALE1, { x: -AWAY });
    tween(this.spritePefect, true).to(0.2, { x: 0 }, OPTION.BACK_OUT).delay(0.1).to(0.1, PROP.SCALE0).start();
  }

  /** Counts 3, 2, 1 while the run is stopped. */
  protected doCountDown(done: Done) {
    this.bStopMoving = true;
    countDown(this, this.nodeCountDown, this.labelCountDown, () => {
      this.bStopMoving = false;
      done();
    });
  }

  // After the course, the skater glides to the finish line.

  protected enterDisplay() {
    const { end, finish } = this.track.marks;
    this.unschedule(this.endSpeedUp);
    for (const slot of ['shield', 'rush', 'magnet'] as const) this.skater.effects.hide(slot);
    this.skater.glideToMiddle(Math.abs(finish - end) / this.SPEED);
    this.skater.skateFast(true);
    tween(this.buttonClose.node, true).to(POP, PROP.SCALE0).start();
  }
  protected exeDisplay() {
    const { finish } = this.track.marks;
    const before = this.skater.z;
    this.skate(frameStep());
    const ribbon = this.track.markAt('particleEndPos');
    if (ribbon !== null && before > ribbon && this.skater.z <= ribbon) this.playRibbon(ribbon);
    if (this.skater.z > finish) return;
    this.skater.z = finish;
    this.bWin = true;
    this.fsm.setNextState(FASHION_SKATING_STATE.finish);
  }
  private playRibbon(z: number) {
    const ribbon = this.scene3DBack.root.addChild(new ParticleNode(EFFECT.ribbon));
    ribbon.transform.localPosition = { x: 0, y: 0, z };
    ribbon.play();
  }

  // The end.

  protected enterFinish() {
    this.unschedule(this.endSpeedUp);
    // The player gets what she has won before the screens that show it.
    models.mItem.giveAll(this.earned);
    this.track.hideObstacles();
    this.SPEED = FINISH_SPEED;
    this.skater.stopSkating();
    // Leaving now would lose the reward, so the button disappears.
    this.buttonClose.node.visible = false;
    const { skater, camera, track } = this;
    const seconds = this.bWin
      ? celebrate(skater, camera, track.marks, FINISH_SPEED)
      : mourn(skater, camera, this.lossStep);
    this.spriteResult.loadImage((this.bWin ? WON : LOST).picture);
    this.scheduleOnce(seconds, this.showResult);
  }
  private showResult() {
    mgrSound.playTalk((this.bWin ? WON : LOST).voice);
    this.spriteResult.visible = true;
    this.dropIn(this.spriteResult);
    // The skater may arrive while the player is asked whether she wants to leave.
    this.scheduleOnce(1, () => whenInFront(this, () => this.reward()));
  }
  private reward() {
    this.popIn('buttonAgain');
    this.popIn('buttonClose');
    this.payOut();
  }
  /** Shows the player what she has earned, and leads on. */
  protected abstract payOut(): void;
  /** What the run has earned. A lost run earns nothing. */
  private get earned(): ItemInfo[] {
    const items = [
      { itemId: CURRENCY.coin, count: this.jinbiNum },
      { itemId: CURRENCY.diamond, count: this.baoshiNum },
    ];
    return this.bWin ? items.filter(({ count }) => count > 0) : [];
  }
  protected showEarned(done: Done = () => {}) {
    if (this.earned.length > 0) mgrAlert.alertItems(this.earned, true, done);
    else done();
  }
  protected offerMore() {
    const { share, cat } = this.offers;
    mgrAlert.tryOpenShare({}, share, '快和小伙伴们分享你的滑冰技巧吧！', '恭喜你完成了滑冰！');
    PanelDialogCat.tryOpenPanel(cat);
  }

  // Leaving.

  override on_click_buttonClose() {
    if (this.isFinished) return this.close();
    this.isAsking = this.waitsForExit;
    const leave = () => (this.isFinished ? mgrAlert.alertText('请先领取奖励！') : this.close());
    const stay = () => {
      this.isAsking = false;
    };
    mgrAlert.askBeforeLeaving('退出将丢失滑冰进度，确定退出吗？', leave, '坚持退出', '返回继续', stay);
  }
  on_click_buttonAgain() {
    this.close();
  }

  override dispose() {
    const { statisticsId } = this.stageData;
    if (statisticsId) GameStatistics.statisOnStageEnd(statisticsId, this.bWin ? 1 : 0, this.isFinished ? 1 : 0);
    super.dispose();
  }
}
