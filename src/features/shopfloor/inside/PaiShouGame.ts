import type { RoleAvatar } from '../../../avatar/doll/RoleAvatar';
import type { AnimationId, StatisticsId } from '../../../contracts/rows';
import { _G } from '../../../core/_G';
import { ResLoader } from '../../../core/load/ResLoader';
import { PROP, scaleTo } from '../../../core/motion/tween';
import { mgrSound } from '../../../core/sound/mgrSound';
import { Timer } from '../../../core/Timer';
import { Mathf } from '../../../core/tools/Mathf';
import { findChild } from '../../../core/tools/nodes';
import { randomOne } from '../../../core/tools/picks';
import { MODEL_ANIM } from '../../../data/constants/MODEL_ANIM';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { mgrAlert } from '../../../hub/mgrAlert';
import { type Camera, Sprite, stage, timer, type XY } from '../../../platform';
import { playPopup } from '../../../ui/effects/flights';
import { worldToScreen } from '../../../ui/helper/places';
import { CLAP_RESULT, mgrInside } from './mgrInside';

interface Clap {
  readonly id: AnimationId;
  /** The hand that the doll raises, left or right as she sees it. */
  readonly hand: 'left' | 'right';
}
const CLAPS: readonly Clap[] = [
  { id: MODEL_ANIM.PAISHOU01, hand: 'right' },
  { id: MODEL_ANIM.PAISHOU02, hand: 'left' },
  { id: MODEL_ANIM.PAISHOU03, hand: 'left' },
  { id: MODEL_ANIM.PAISHOU04, hand: 'left' },
  { id: MODEL_ANIM.PAISHOU05, hand: 'right' },
  { id: MODEL_ANIM.PAISHOU06, hand: 'right' },
  { id: MODEL_ANIM.PAISHOU07, hand: 'right' },
  { id: MODEL_ANIM.PAISHOU08, hand: 'left' },
  { id: MODEL_ANIM.PAISHOU09, hand: 'right' },
];
const FACES: readonly AnimationId[] = [
  MODEL_ANIM.FACE_PAISHOU01,
  MODEL_ANIM.FACE_PAISHOU02,
  MODEL_ANIM.FACE_PAISHOU03,
  MODEL_ANIM.FACE_PAISHOU04,
];
const HANDS = { left: 'Guadian_handl', right: 'Guadian_handr' } as const;

/** Seconds for the pause before a clap, and for the clap itself without the rest at the top, at normal speed. */
const PAUSE = 0.5;
const CLAP = 0.5;
/** The hand is highest at this share of the clip. */
const TOP = 0.5;
/** A longer frame makes the game slower, but skips no part of a clap. */
const LONGEST_FRAME = 1 / 30;

const CIRCLE = { picture: 'res/ui/pnl_inside/light.png', size: 120, smallest: 0.8, largest: 1.5 };
const POPUPS = {
  missed: 'res/ui/pnl_inside/text0.png',
  good: 'res/ui/pnl_inside/text1.png',
  perfect: 'res/ui/pnl_inside/text2.png',
};

/** The speed of the doll's animators. They almost stand still, because the game moves her. */
const NEARLY_STILL = 0.0001;
/** The doll cheers after this many perfect claps in a row. */
const CHEERED = 3;
/** Statistics event: the first tap of a game. */
const TAPPED: StatisticsId = 3033;

type Phase = 'choosing' | 'pausing' | 'rising' | 'resting' | 'sinking' | 'over';

/** The doll raises one hand after the other, and the player taps the light in it. */
export class PaiShouGame {
  /** They appear with each clap, so the panel loads them ahead. */
  static readonly pictures: readonly string[] = Object.values(POPUPS);

  /** The light that the player taps. The panel shows it. */
  readonly circleNode = new Sprite();

  private phase: Phase = 'over';
  private speed = 1;
  private rest = 0;
  private clapsLeft = 0;
  /** How long the current phase has lasted at normal speed, and how long the rest at the top, in seconds. */
  private curAnimTime = 0;
  private waitTime = 0;

  private index = 0;
  private face = FACES[0]!;
  private nextFace = FACES[0]!;
  private isTapped = false;
  private hasTapped = false;
  private combo = 0;

  constructor(
    private readonly avatar: RoleAvatar,
    private readonly camera: Camera,
  ) {
    const { picture, size } = CIRCLE;
    this.circleNode.loadImage(picture);
    Object.assign(this.circleNode, {
      name: 'circleNode',
      width: size,
      height: size,
      pivotX: size / 2,
      pivotY: size / 2,
      alpha: 0,
      ...PROP.SCALE0,
    });
    this.circleNode.on('mousedown', this, this.onClickCircle);
  }

  start() {
    mgrInside.startPaiShou();
    const { animSpeed, waitTime, paiShouCount } = mgrInside.curPaiShouDb;
    this.speed = animSpeed;
    this.rest = waitTime;
    this.clapsLeft = paiShouCount;
    this.nextFace = randomOne(FACES)!;
    this.avatar.playAnimation(CLAPS[0]!.id);
    this.setSpeed(NEARLY_STILL);
    this.phase = 'choosing';
  }
  private setSpeed(speed: number) {
    for (const model of [this.avatar.baseBody, this.avatar.baseFace]) model.setSpeed(speed);
  }

  /** Runs in every frame in which the panel is in front. */
  update() {
    if (this.phase === 'over') return;
    if (this.phase === 'choosing') return this.chooseNext();
    this.move();
    this.placeCircle();
  }
  private move() {
    if (this.phase === 'pausing') this.pause();
    else if (this.phase === 'resting') this.restAtTop();
    else this.clap();
  }

  private chooseNext() {
    this.face = this.nextFace;
    this.nextFace = randomOne(FACES)!;
    this.phase = 'pausing';
    // Without loaded clips, the doll would have no raised hand.
    const clips = new ResLoader();
    clips.addAnimationId(CLAPS[this.index]!.id, this.nextClap.id, this.face, this.nextFace);
    clips.loadAll();
  }
  private get nextClap() {
    return CLAPS[(this.index + 1) % CLAPS.length]!;
  }
  private pause() {
    const share = this.advance(PAUSE);
    this.pose(MODEL_ANIM.PAISHOU_IDLE, MODEL_ANIM.FACE_PAISHOU_IDLE, share);
    if (share < 1) return;
    this.phase = 'rising';
    this.curAnimTime = 0;
  }
  private restAtTop() {
    this.waitTime = Math.min(this.waitTime + frameStep(), this.rest);
    if (this.waitTime === this.rest) this.phase = 'sinking';
  }
  private clap() {
    const share = this.advance(CLAP);
    this.pose(CLAPS[this.index]!.id, this.face, share);
    const height = Mathf.clamp01((this.phase === 'rising' ? share : 1 - share) / TOP);
    const scale = Mathf.lerp(CIRCLE.smallest, CIRCLE.largest, height);
    Object.assign(this.circleNode, { alpha: height, ...scaleTo(scale) });
    if (this.phase === 'rising' && share >= TOP) this.phase = 'resting';
    else if (share >= 1) this.endClap();
  }
  /** Moves the phase on by one frame, and returns how much of it is over. */
  private advance(seconds: number) {
    this.curAnimTime += frameStep() * this.speed;
    return Mathf.clamp01(this.curAnimTime / seconds);
  }
  private pose(body: AnimationId, face: AnimationId, share: number) {
    this.avatar.baseBody.simulate(body, share);
    this.avatar.baseFace.simulate(face, share);
  }
  private placeCircle() {
    const hand = findChild(this.avatar.baseBody.node, HANDS[CLAPS[this.index]!.hand])!;
    const place = worldToScreen(this.camera, hand.transform.position);
    const { x, y } = this.circleNode.parent!.globalToLocal(place);
    this.circleNode.pos(x, y);
  }

  private endClap() {
    this.curAnimTime = 0;
    this.waitTime = 0;
    this.isTapped = false;
    this.clapsLeft -= 1;
    if (this.clapsLeft <= 0) return this.end();
    this.index = (this.index + 1) % CLAPS.length;
    this.phase = 'choosing';
  }
  private end() {
    this.phase = 'over';
    this.circleNode.visible = false;
    this.setSpeed(1);
    this.avatar.playIdle();
    timer.frameOnce(1, this, () => _G.sendMsg('PAI_SHOU_OVER'));
  }

  private onClickCircle() {
    if (this.isTapped) return;
    this.isTapped = true;
    if (!this.hasTapped) GameStatistics.statisCommonEvent(TAPPED);
    this.hasTapped = true;
    const point = stage.mouse;
    mgrAlert.playParticleEffect('107', point);
    if (this.phase === 'pausing') {
      this.combo = 0;
      playPopup(POPUPS.missed, point);
    } else this.score(point);
    // As a sound and not as speech, which would interrupt her.
    mgrSound.playSound('zlvsd_10');
  }
  private score(point: XY) {
    const share = (this.curAnimTime + this.waitTime) / (CLAP + this.rest);
    const isPerfect = mgrInside.addPaiShouScore(share) === CLAP_RESULT.perfect;
    playPopup(isPerfect ? POPUPS.perfect : POPUPS.good, point);
    this.combo = isPerfect ? this.combo + 1 : 0;
    if (this.combo > 0 && this.combo % CHEERED === 0) mgrSound.playTalk('zlv_25');
    // The doll can lower her hand now.
    if (this.phase === 'resting') this.waitTime = this.rest;
    _G.sendMsg('CLICK_PAI_SHOU_CIRCLE', point);
  }

  dispose() {
    this.phase = 'over';
    timer.clearAll(this);
    this.circleNode.destroy();
  }
}

const frameStep = () => Math.min(Timer.deltaTime, LONGEST_FRAME);
