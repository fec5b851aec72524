import type { EffectId } from '../../../../contracts/rows';
import type { Done } from '../../../../contracts/shared';
import { _G } from '../../../../core/_G';
import { Logger } from '../../../../core/Logger';
import { tween } from '../../../../core/motion/tween';
import { mgrSound } from '../../../../core/sound/mgrSound';
import { SimpleFSMCenter } from '../../../../core/states/SimpleFSMCenter';
import { Timer } from '../../../../core/Timer';
import { Mathf } from '../../../../core/tools/Mathf';
import { SPINE_DB_ID } from '../../../../data/constants/resourceIds';
import { GameStatistics } from '../../../../data/statistics/GameStatistics';
import { db } from '../../../../data/tables/db';
import { mgrAlert } from '../../../../hub/mgrAlert';
import type { Sprite } from '../../../../platform';
import { mgrVideoRecorder } from '../../../../services/share/mgrVideoRecorder';
import type { DoufuLevelRow } from '../../../../tables/arcade';
import type { ValueOf } from '../../../../tables/types';
import {
  DOUFU_VERSION,
  DOUFU_VERSIONS,
  type DouFuVersion,
  PartnerState,
  DOUFU_GAME_STATE as STATE,
} from '../../constants';
import { winLevel } from '../levelChips';
import { PeiZhengEnergy } from '../PeiZhengEnergy';
import { type PartnerRow, type ScoreRow, scoreRowOf } from '../settings';
import type { DouFu } from './DouFu';
import { CAKE, distanceAt, type Side } from './measures';
import { Tower } from './Tower';

/** A frame counts for at most this many seconds. Otherwise a cake could pass the dancer unnoticed. */
const LONGEST_FRAME = 0.03;
/** Further than this from the middle, the edge of the cake gives way under the dancer. */
const EDGE = CAKE.width / 4;
/** Where a waiting partner stands on the cake. */
const PARTNER_OFFSET = 50;
/** The partner starts to blink this many seconds before her time is over. */
const BLINKS = 3;
const PARTNER = SPINE_DB_ID.q_daironghei;

type Timing = Pick<DoufuLevelRow, 'deltaTime' | 'moveInTime' | 'moveOutTime' | 'jumpTime' | 'jumpHeight' | 'makeCount'>;
const FIRST_TIMING: Timing = {
  deltaTime: 0.5,
  moveInTime: 1,
  moveOutTime: 0.2,
  jumpTime: 0.5,
  jumpHeight: 240,
  makeCount: 10,
};

/**
 * Cakes glide in, and a tap makes the dancer jump. She must land on the cake; if its side touches her, the run is lost.
 * A level is won with enough cakes. The endless mode gathers energy, and partners come who multiply the score.
 */
export class DouFuGame extends SimpleFSMCenter {
  static instance: DouFuGame | null = null;

  static create(root: Sprite, gameBg: Sprite, version: DouFuVersion) {
    if (DouFuGame.instance) {
      Logger.warn('豆腐游戏已经存在.');
      DouFuGame.instance.dispose();
    }
    DouFuGame.instance = new DouFuGame(root, gameBg, version);
    // For the console of a test build: `doufu.showDebugRect()`.
    if (_G.H5_TEST) Reflect.set(globalThis, 'doufu', DouFuGame.instance);
    return DouFuGame.instance;
  }

  levelIdx = 0;
  curScore = 0;
  /** Whether the one revival of the run has been used. */
  isAlived = false;
  /** The settings of the partner who is there, or who comes next. */
  curPartnerCfg: PartnerRow | null = null;

  private readonly tower: Tower;
  private timing = FIRST_TIMING;
  private isPlaying = false;
  private leftStateTime = 0;

  /** The dancer's speed towards the ground in pixels a second; null while she stands. */
  private curRoleSpeed: number | null = null;
  /** The height at which the dancer stands when no cake catches her. */
  private roleLimitY = 0;

  /** The latest cake, the side it came from, and where it started. */
  private curDouFu: DouFu | null = null;
  private direct: Side = 1;
  private curDoufuOffset = 0;
  /** Where the cake was when its board started to go back. */
  private curDoufuX = 0;

  /** How many cakes are left until the endless mode changes its speed, and how much longer the current cake takes. */
  private changeDeltaCount = 0;
  private changeTimeRate = 1;
  private lastCfg: ScoreRow | null = null;

  private partnerState: ValueOf<typeof PartnerState> = PartnerState.None;
  /** A partner is called when the tower has this many cakes. */
  private partnerCount = 0;
  private bCheckPartner = false;
  private leftPartnerTime: number | null = null;
  /** In levels, a landing with a partner counts twice. This is the extra score. */
  private addScore = 0;

  private constructor(
    root: Sprite,
    gameBg: Sprite,
    readonly version: DouFuVersion,
  ) {
    super(true);
    this.tower = new Tower(root, gameBg, DOUFU_VERSIONS[version]);
    this.registerState(STATE.EMPTY, this);
    this.registerState(STATE.IDLE, this, this.enterIdle, this.updateIdle);
    this.registerState(STATE.MOVE_IN, this, this.enterMoveIn, this.updateMoveIn);
    this.registerState(STATE.MOVE_OUT, this, this.enterMoveOut, this.updateMoveOut, this.leaveMoveOut);
    this.registerState(STATE.MAKE_FINISH, this, null, this.updateRole);
    this.registerState(STATE.FAIL, this, this.enterFail);
    this.registerState(STATE.SUCCESS, this, this.enterSuccess);
    this.registerState(STATE.PARTNER_COME, this, this.enterPartnerCome);
    this.registerState(STATE.GET_CHIP, this, this.enterGetChip);
    Timer.callLoopFrame(1, () => this.updateState(Math.min(Timer.deltaTime, LONGEST_FRAME)), this);
  }

  private get isEndless() {
    return this.version === DOUFU_VERSION.endless;
  }
  get role() {
    return this.tower.role;
  }
  /** How many cakes the tower has. */
  get curFloor() {
    return this.tower.cakes.length;
  }
  /** How far the top cake is from the middle. @public For a computer player. */
  get cakeX() {
    return this.tower.cakes.at(-1)?.x ?? 0;
  }
  private get gravity() {
    return (2 * this.timing.jumpHeight) / this.timing.jumpTime ** 2;
  }
  /** The saved energy plus what this run has earned. */
  private get energy() {
    return PeiZhengEnergy.curPeiZhengEnergy + this.curScore;
  }

  loadLevel(levelIdx: number) {
    const row = db.get_doufu_level_db(levelIdx);
    this.levelIdx = levelIdx;
    if (row) this.timing = row;
    this.partnerCount = row?.partnerCount ?? 0;
    if (this.isEndless) this.startStage();
    else if (row?.statisticsId) GameStatistics.statisCommonEvent(row.statisticsId);
    this.reset();
  }
  /** In endless mode, the settings follow the player's energy. */
  private startStage() {
    const { curPeiZhengEnergy, curStageCfg } = PeiZhengEnergy;
    const stage = PeiZhengEnergy.getCurPartnerConfig(curPeiZhengEnergy);
    this.curPartnerCfg = stage;
    if (stage !== curStageCfg) Object.assign(PeiZhengEnergy, { curStageCfg: stage, failCount: 0 });
    this.partnerCount = Mathf.random(stage.minCount, stage.maxCount);
    if (stage.statistics) {
      const permille = Math.floor(PeiZhengEnergy.percentOf(curPeiZhengEnergy) * 10);
      GameStatistics.statisCommonEvent(stage.statistics, 0, permille);
    }
  }

  reset() {
    PeiZhengEnergy.keepScore();
    this.tower.reset();
    this.roleLimitY = this.tower.topY;
    this.curDouFu = null;
    this.curRoleSpeed = null;
    this.isPlaying = false;
    this.isAlived = false;
    this.curScore = 0;
    this.addScore = 0;
    this.lastCfg = null;
    this.partnerState = PartnerState.None;
    this.leftPartnerTime = null;
    this.bCheckPartner = this.isEndless;
    this.setNextState(STATE.EMPTY);
  }
  start() {
    if (this.isPlaying) this.reset();
    this.isPlaying = true;
    this.setNextState(STATE.IDLE);
  }
  /** @public For a screen that pauses the game. */
  stop() {
    this.setNextState(STATE.EMPTY);
  }
  /** For developers: outlines what can collide. */
  showDebugRect() {
    this.tower.showDebugRect();
  }
  override dispose() {
    super.dispose();
    PeiZhengEnergy.keepScore();
    if (DouFuGame.instance === this) DouFuGame.instance = null;
  }

  jump() {
    const state = this.getState();
    const isRunning = [STATE.IDLE, STATE.MOVE_IN, STATE.MOVE_OUT, STATE.MAKE_FINISH].some((each) => each === state);
    if (!this.isPlaying || !isRunning || !this.curDouFu || !this.role.jump()) return;
    this.curRoleSpeed = -this.gravity * this.timing.jumpTime;
    mgrSound.playSound('tiao');
  }

  /** Revives the dancer after a lost run, once. `start` goes on. */
  alive(): boolean {
    if (this.isAlived || this.getState() !== STATE.FAIL) return false;
    this.isAlived = true;
    this.tower.dropTopCake();
    this.curDouFu = null;
    this.standStill();
    return true;
  }
  /** Gets ready to go on after a pause. `start` goes on. */
  resume() {
    this.curDouFu?.removeGirl();
    this.standStill();
  }
  private standStill() {
    this.isPlaying = false;
    this.tower.showAtOnce();
    this.tower.standOnTop();
    this.tower.hideBoards();
    this.roleLimitY = this.tower.topY;
    this.curRoleSpeed = null;
    this.role.idle();
  }

  // The path of a cake: a pause, the way in, and the way back of its board.

  private enterIdle() {
    this.leftStateTime = this.timing.deltaTime;
  }
  private updateIdle(seconds: number) {
    this.play(seconds, () => {
      this.createNextDouFu();
      this.setNextState(STATE.MOVE_IN);
    });
  }
  private createNextDouFu() {
    this.direct = Mathf.randomPlusOrMinus();
    const cake = this.tower.bringCake(this.direct);
    if (this.partnerState === PartnerState.Coming) {
      this.partnerState = PartnerState.In;
      cake.addGirl(PARTNER, PARTNER_OFFSET * this.direct);
    }
    this.roleLimitY = cake.y;
    if (this.bCheckPartner && this.curFloor >= this.partnerCount) {
      this.bCheckPartner = false;
      this.addPartner();
    }
  }

  private enterMoveIn() {
    const cake = this.tower.cakes.at(-1);
    if (!cake) {
      Logger.warn('enterMoveIn:没有豆腐.');
      this.setNextState(STATE.EMPTY);
      return;
    }
    this.curDouFu = cake;
    this.curDoufuOffset = cake.x;
    this.changeTimeRate = this.isEndless ? this.nextTimeRate() : 1;
    this.leftStateTime = this.moveInTime;
  }
  private get moveInTime() {
    return this.timing.moveInTime * this.changeTimeRate;
  }
  /** Every few cakes, one comes faster or slower. */
  private nextTimeRate(): number {
    const row = this.getCurScoreCfg(this.curFloor - 1);
    if (row !== this.lastCfg) {
      this.lastCfg = row;
      this.changeDeltaCount = Mathf.random(...row.changeDelta);
    }
    this.changeDeltaCount -= 1;
    if (this.changeDeltaCount >= 0) return 1;
    this.changeDeltaCount = Mathf.random(...row.changeDelta);
    return Mathf.random(...row.changeSpeed) / 100;
  }
  private updateMoveIn(seconds: number) {
    const share = Mathf.clamp01(1 - this.leftStateTime / this.moveInTime);
    this.moveCake(distanceAt(share) * this.direct);
    this.play(seconds, () => {
      this.moveCake(0);
      this.curDouFu!.isCool = true;
      this.curDouFu!.act(this.direct > 0 ? 'rightIn' : 'leftIn');
      this.setNextState(STATE.MOVE_OUT);
    });
  }
  private moveCake(x: number) {
    this.curDouFu!.x = x;
    this.tower.moveBoard(this.direct, x);
  }

  private enterMoveOut() {
    this.leftStateTime = this.timing.moveOutTime;
    this.curDoufuX = this.curDouFu!.x;
  }
  private updateMoveOut(seconds: number) {
    const share = Mathf.clamp01(1 - this.leftStateTime / this.timing.moveOutTime);
    this.tower.moveBoard(this.direct, Mathf.lerp(this.curDoufuX, this.curDoufuOffset, share));
    this.play(seconds, () => {
      this.setNextState(this.isWon ? STATE.MAKE_FINISH : STATE.IDLE);
    });
  }
  private leaveMoveOut() {
    this.tower.hideBoards();
  }

  /** Moves the dancer and the clock. A landing or a hit may already have ended the state. */
  private play(seconds: number, timeIsOver: Done) {
    const state = this.getState();
    this.updateRole(seconds);
    this.updatePartnerTime(seconds);
    if (this.getState() !== state) return;
    this.leftStateTime -= seconds;
    if (this.leftStateTime <= 0) timeIsOver();
  }

  // The dancer.

  private updateRole(seconds: number) {
    if (this.curRoleSpeed !== null) {
      this.curRoleSpeed += seconds * this.gravity;
      this.role.y += seconds * this.curRoleSpeed;
    }
    this.checkCol();
  }
  private checkCol() {
    const { curDouFu: cake, role } = this;
    if (!cake || role.y < cake.top) return;
    if (role.left >= cake.left && role.right <= cake.right) {
      if (role.y === cake.top) return;
      this.land(cake.top);
      this.onDownTheDouFu(cake);
    } else if (straddles(role, cake.left) || straddles(role, cake.right)) {
      this.onHitTheDouFu(cake);
    } else if (role.y > this.roleLimitY) {
      this.land(this.roleLimitY);
      role.down();
      if (this.curFloor > 2) this.tower.cakes.at(-2)!.act('down');
    }
  }
  private land(y: number) {
    this.role.y = y;
    this.curRoleSpeed = null;
  }

  private onDownTheDouFu(cake: DouFu) {
    this.tower.scroll();
    if (Math.abs(cake.x) <= EDGE) {
      cake.act('down');
      this.role.down();
    } else {
      const edge = cake.x > 0 ? 'leftDown' : 'rightDown';
      cake.act(edge);
      this.role.act(edge);
    }
    if (this.role.hasPartner()) {
      playAbove('297', cake, 130, 1);
      if (cake.isCool) playAbove('299', cake, 130, 1.5);
    }
    // The dancer may jump again on the same cake, which scores only once.
    if (cake.isScored) return;
    cake.isScored = true;
    this.score();
    if (this.isWon) {
      this.setNextState(STATE.SUCCESS);
      return;
    }
    if (this.getState() === STATE.MOVE_IN) this.setNextState(STATE.MOVE_OUT);
    if (this.isEndless && PeiZhengEnergy.refreshChip(this.energy)) this.setNextState(STATE.GET_CHIP);
    else if (cake.hasGirl()) this.setNextState(STATE.PARTNER_COME);
  }
  private score() {
    if (this.isEndless) {
      const { addScore } = this.getCurScoreCfg(this.curFloor);
      this.curScore += addScore * (this.role.hasPartner() ? (this.curPartnerCfg?.rate ?? 0) + 1 : 1);
      PeiZhengEnergy.holdScore(this.curScore);
    } else {
      if (this.role.hasPartner()) this.addScore += 1;
      this.curScore = this.curFloor - 1 + this.addScore;
    }
    _G.sendMsg('MSG_DOU_FU_ADD_SCORE', this.curScore);
  }
  private get isWon() {
    return !this.isEndless && this.curScore >= this.timing.makeCount;
  }
  /** What a landing scores on a tower of this many cakes. */
  getCurScoreCfg(cakes: number): ScoreRow {
    return scoreRowOf(PeiZhengEnergy.gameCfg, cakes, PeiZhengEnergy.percentOf(this.energy));
  }

  private onHitTheDouFu(cake: DouFu) {
    const hit = this.direct > 0 ? 'rightHit' : 'leftHit';
    this.role.act(hit);
    cake.act(hit);
    playAbove('298', this.role, 120, 1.5);
    mgrSound.playSound('zhuang');
    this.setNextState(STATE.FAIL);
  }

  // The partner.

  /** Lets a partner come on the cake after the next one. */
  addPartner(): boolean {
    const isFree = this.partnerState === PartnerState.None;
    Logger.log(isFree ? '添加小伙伴' : '已添加小伙伴');
    if (isFree) this.partnerState = PartnerState.Coming;
    return isFree;
  }
  private enterPartnerCome() {
    const cake = this.curDouFu!;
    const goOn = () => _G.sendMsg('MSG_DOU_FU_GAME_RESUMT');
    const onSuccess = () => {
      const from = cake.getGirlPos();
      cake.removeGirl();
      this.role.addPartner(PARTNER, from, this.direct);
      this.role.setSingleState();
      this.leftPartnerTime = this.curPartnerCfg?.time ?? 0;
      goOn();
    };
    const onCancel = () => {
      cake.removeGirl();
      goOn();
    };
    mgrAlert.openPanelLoading('PanelDouFuPartnerConfirm', { onSuccess, onCancel });
  }
  private updatePartnerTime(seconds: number) {
    if (this.leftPartnerTime === null) return;
    const wasLong = this.leftPartnerTime > BLINKS;
    this.leftPartnerTime -= seconds;
    if (wasLong && this.leftPartnerTime <= BLINKS) this.blinkPartner();
    if (this.leftPartnerTime > 0) return;
    this.leftPartnerTime = null;
    this.role.removePartner();
    this.partnerState = PartnerState.None;
    if (!this.isEndless) return;
    this.curPartnerCfg = PeiZhengEnergy.getCurPartnerConfig(this.energy);
    const { minCount, maxCount } = this.curPartnerCfg;
    this.partnerCount = this.curFloor + Mathf.random(minCount, maxCount);
    this.bCheckPartner = true;
  }
  private blinkPartner() {
    const { partner } = this.role;
    if (partner) tween(partner).to(0.3, { alpha: 1 }).delay(0.4).to(0.3, { alpha: 0.1 }).union().repeat(BLINKS).start();
  }

  // The end of a run, and the pauses for a chip.

  private enterFail() {
    this.tower.showWhole();
    this.later(1.5, () => {
      const { levelIdx, curScore: score, isAlived } = this;
      const panel = this.isEndless ? 'PanelDouFuOverPeiZheng' : 'PanelDouFuOver';
      mgrAlert.openPanelLoading(panel, { success: false, levelIdx, score, isAlived });
    });
  }
  private enterSuccess() {
    winLevel(this.levelIdx);
    this.later(0.5, () => {
      mgrAlert.openPanelLoading('PanelDouFuOver', { success: true, levelIdx: this.levelIdx });
    });
  }
  private later(seconds: number, openResult: Done) {
    Timer.callLater(
      seconds,
      () => {
        mgrVideoRecorder.stopRecordGameVideo();
        openResult();
      },
      this,
    );
  }
  private enterGetChip() {
    const onClose = () => _G.sendMsg('MSG_DOU_FU_GAME_RESUMT');
    const context = { levelIdx: this.levelIdx, bNewPiece: true, score: this.energy, onClose };
    mgrAlert.openPanelLoading('PanelStavesPeiZheng', context);
  }
}

const straddles = (role: { left: number; right: number }, edge: number) => role.left < edge && role.right > edge;

/** Plays an effect this far above a node, and makes it follow the node. */
function playAbove(effect: EffectId, node: Sprite, height: number, seconds: number) {
  const above = node.localToGlobal({ x: node.pivotX, y: node.pivotY - height });
  mgrAlert.playParticleEffect(effect, above, seconds)?.followTarget(node, _G.effectCamera, 0, -height);
}
