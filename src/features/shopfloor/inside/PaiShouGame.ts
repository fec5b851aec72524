import type { RoleAvatar } from '../../../avatar/doll/RoleAvatar';
import type { AnimationId, StatisticsId } from '../../../contracts/rows';
import { _G } from '../../../core/_G';
import { ResLoader } from '../../../core/load/ResLoader';
import { mgrSound } from '../../../core/sound/mgrSound';
import { Mathf } from '../../../core/tools/Mathf';
import { findChild } from '../../../core/tools/nodes';
import { randomOne } from '../../../core/tools/picks';
import { MODEL_ANIM } from '../../../data/constants/MODEL_ANIM';
import { GameStatistics } from '../../../data/statistics/GameStatistics';
import { mgrAlert } from '../../../hub/mgrAlert';
import { type Camera, Sprite, stage, timer } from '../../../platform';
import { playPopup } from '../../../ui/effects/flights';
import { worldToScreen } from '../../../ui/helper/places';
import { CLAP_RESULT, mgrInside } from './mgrInside';

interface Clap {
  readonly id: AnimationId;
  /** The hand that she raises: her own left or right one. */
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

/** Seconds of the pause before a clap, and of the clap itself without its rest, at the usual speed. */
const PAUSE = 0.5;
const CLAP = 0.5;
/** At this share of its clip the hand is highest. */
const TOP = 0.5;

const CIRCLE = { picture: 'res/ui/pnl_inside/light.png', size: 120, smallest: 0.8, largest: 1.5 };
const POPUPS = {
  missed: 'res/ui/pnl_inside/text0.png',
  good: 'res/ui/pnl_inside/text1.png',
  perfect: 'res/ui/pnl_inside/text2.png',
};

/** Her animators all but stand still, so that only the game moves her. */
const NEARLY_STILL = 0.0001;
/** She cheers at every third perfect clap in a row. */
const CHEERED = 3;
/** Statistics event: the first tap of a game. */
const TAPPED: StatisticsId = 3033;

type Phase = 'choosing' | 'pausing' | 'rising' | 'resting' | 'sinking' | 'over';

/**
 * She raises a hand again and again, and the player taps the light in it. The game goes by a fixed step for each frame,
 * so that a slow device slows it down and skips no part of a clap.
 */
export class PaiShouGame {
  /** The light that is tapped. The panel shows it. */
  readonly circleNode = new Sprite();
  private circleScale = 0;
  private circleAlpha = 0;

  private phase: Phase = 'over';
  private step = 1 / 60;
  private speed = 1;
  private rest = 0;
  private clapsLeft = 0;
  /** Seconds of the present phase at the usual speed, and of the rest at the top. */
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
    });
    this.circleNode.on('mousedown', this, this.onClickCircle);
  }

  start() {
    mgrInside.startPaiShou();
    const { animSpeed, waitTime, paiShouCount } = mgrInside.curPaiShouDb!;
    this.speed = animSpeed;
    this.rest = waitTime;
    this.clapsLeft = paiShouCount;
    this.step = Mathf.clamp(1 / _G.FPS, 1 / 60, 1 / 30);
    this.circleNode.alpha = 0;
    this.nextFace = randomOne(FACES)!;
    this.avatar.playAnimation(CLAPS[0]!.id);
    this.setSpeed(NEARLY_STILL);
    this.phase = 'choosing';
  }
  private setSpeed(speed: number) {
    for (const model of [this.avatar.baseBody, this.avatar.baseFace]) model.setSpeed(speed);
  }

  /** Runs in every frame in which the panel has the focus. */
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
    // Clips that come late would leave her without a raised hand.
    const clips = new ResLoader();
    for (const id of [CLAPS[this.index]!.id, this.nextClap.id, this.face, this.nextFace]) clips.addAnimationId(id);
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
    this.waitTime = Math.min(this.waitTime + this.step, this.rest);
    if (this.waitTime === this.rest) this.phase = 'sinking';
  }
  private clap() {
    const share = this.advance(CLAP);
    this.pose(CLAPS[this.index]!.id, this.face, share);
    const height = Mathf.clamp01((this.phase === 'rising' ? share : 1 - share) / TOP);
    this.circleScale = Mathf.lerp(CIRCLE.smallest, CIRCLE.largest, height);
    this.circleAlpha = height;
    if (this.phase === 'rising' && share >= TOP) this.phase = 'resting';
    else if (share >= 1) this.endClap();
  }
  /** Goes one step on, and answers how much of the phase is over. */
  private advance(seconds: number) {
    this.curAnimTime += this.step * this.speed;
    return Mathf.clamp01(this.curAnimTime / seconds);
  }
  private pose(body: AnimationId, face: AnimationId, share: number) {
    this.avatar.baseBody.simulate(body, share);
    this.avatar.baseFace.simulate(face, share);
  }
  private placeCircle() {
    const { circleNode, camera, circleScale, circleAlpha } = this;
    const hand = findChild(this.avatar.baseBody.node, HANDS[CLAPS[this.index]!.hand])!;
    const place = { x: 0, y: 0 };
    worldToScreen(camera, hand.transform.position, place);
    const { x, y } = (circleNode.parent as Sprite).globalToLocal(place);
    Object.assign(circleNode, { x, y, scaleX: circleScale, scaleY: circleScale, alpha: circleAlpha });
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
    const point = { x: stage.mouseX, y: stage.mouseY };
    mgrAlert.playParticleEffect('107', point, 1);
    if (this.phase === 'pausing') {
      this.combo = 0;
      playPopup(POPUPS.missed, point);
    } else this.score(point);
    // Not as a talk, which would cut her off.
    mgrSound.playSound('zlvsd_10');
  }
  private score(point: { x: number; y: number }) {
    const share = (this.curAnimTime + this.waitTime) / (CLAP + this.rest);
    const isPerfect = mgrInside.addPaiShouScore(share) === CLAP_RESULT.perfect;
    playPopup(isPerfect ? POPUPS.perfect : POPUPS.good, point);
    this.combo = isPerfect ? this.combo + 1 : 0;
    if (this.combo > 0 && this.combo % CHEERED === 0) mgrSound.playTalk('zlv_25');
    // She need not wait any longer.
    if (this.phase === 'resting') this.waitTime = this.rest;
    _G.sendMsg('CLICK_PAI_SHOU_CIRCLE', point);
  }

  dispose() {
    this.phase = 'over';
    timer.clearAll(this);
    this.circleNode.destroy();
  }
}
