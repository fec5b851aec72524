import type { AnimationId, ModelId, ModelRow } from '../../contracts/rows';
import type { Done } from '../../contracts/shared';
import { Logger } from '../../core/Logger';
import { mgrRes } from '../../core/load/mgrRes';
import { RES_TYPE } from '../../core/load/RES_TYPE';
import { Timer } from '../../core/Timer';
import { db } from '../../data/tables/db';
import { type AnimationClip, Animator, AnimatorState, type Prefab3D, timer } from '../../platform';
import { AnimStateScript } from './AnimStateScript';
import { SpriteBase3D } from './SpriteBase3D';

/** The usual length of a fade, as a share of the current clip. */
const DEFAULT_TRANSITION_DURATION = 0.1;
/** After this many seconds a clip that fails to load counts as played, and one that is still loading. */
const LOST_CLIP = 1;
const LATE_CLIP = 5;
/** At this speed an animator practically stands still. */
const NEARLY_STILL = 0.000001;
/** Seconds that an unused file is kept. */
const KEPT = 30;

interface Start {
  readonly fade?: number;
  readonly normalizedTime?: number;
  /** Whether the clip repeats. If missing, the clip keeps its own setting. */
  readonly loop?: boolean;
}

/**
 * A model that plays animations. It loads each clip when it is first requested, and sends events when the clip starts
 * and ends.
 */
export class Model extends SpriteBase3D {
  readonly modelDb: ModelRow | undefined;
  private prefab: Prefab3D | null = null;
  private animator: Animator | null = null;
  private readonly animStates: Record<AnimationId, 'loading' | 'loaded'> = {};
  private curAnimId: AnimationId = '';
  private lastAnimId: AnimationId = '';
  private curStart: Start = {};
  /** The animations that follow the current one. */
  private playList: readonly AnimationId[] = [];
  private listStart: Start = {};
  /** The callbacks that wait for the end of the current animation. */
  private endings: Done[] = [];
  /**
   * The object that currently moves the model instead of its own animations, and the speed that the model will get
   * back.
   */
  private mover: object | null = null;
  private ownSpeed = 1;
  /** Whether the current animation waits until the mover releases the model. */
  private isWaiting = false;

  constructor(readonly modelId: ModelId) {
    super();
    this.modelDb = db.get_model_db(modelId);
    this.resourceName = this.modelDb?.resPath ?? '';
  }

  protected override onResourceLoaded(prefab: Prefab3D) {
    // From now on the file stays in memory because it is used, and no longer because it was preloaded.
    prefab.__auto_release_lastActiveTime = timer.seconds;
    prefab.addReference();
    this.prefab = prefab;
    this.resNode = prefab.create();
    this.animator = this.resNode.getComponent(Animator);
    this.listenToEnd();
  }
  /** The model listens before all others, so that they find the next animation of the list already running. */
  private listenToEnd() {
    this.resNode.on('Exit', this, this.onAnimExit);
  }

  get curAnimationId(): AnimationId {
    return this.curAnimId;
  }
  /** The animation that was started last, even if it has ended. */
  get lastAnimationId(): AnimationId {
    return this.lastAnimId;
  }
  getAnimator(): Animator | null {
    if (!this.callable) this.logNotFinishError();
    return this.animator;
  }
  /** Adds an animator to a model whose file has none. */
  initAnimator(withLayer = true) {
    this.callIfLoaded(() => {
      if (this.animator) return;
      this.animator = this.resNode.addComponent(Animator);
      if (withLayer) this.animator.addLayer('');
    });
  }
  /** @public For effects that match a model's speed. */
  getSpeed(): number | undefined {
    return this.mover ? this.ownSpeed : this.animator?.speed;
  }
  setSpeed(speed: number) {
    this.callIfLoaded(() => {
      if (this.mover) this.ownSpeed = speed;
      else if (this.animator) this.animator.speed = speed;
    });
  }
  /** The length of an animation in seconds, or 0 if the model does not have it. */
  getAnimationDuration(id: AnimationId): number {
    return this.animator?.layers[0]?.getState(id)?.clip.duration ?? 0;
  }

  /** Fades to an animation; `fade` is a share of the current clip. The node sends `Enter` and `Exit`. */
  playAnim(id: AnimationId, fade = DEFAULT_TRANSITION_DURATION, loop?: boolean) {
    this.callIfLoaded(() => {
      this.playList = [];
      this.startAnim(id, { fade, loop });
    });
  }
  /** Plays animations one after the other. `loop` applies to all but the first, or to the only one. */
  playAnims(fade = DEFAULT_TRANSITION_DURATION, ids: readonly AnimationId[] = [], loop?: boolean) {
    this.callIfLoaded(() => {
      const [first, ...rest] = ids;
      this.listStart = { fade, loop };
      if (first === undefined) return;
      this.playList = rest;
      this.startAnim(first, { fade, loop: rest.length ? false : loop });
    });
  }
  /** Shows one moment of an animation, from 0 to 1. */
  simulate(id: AnimationId, normalizedTime: number) {
    this.callIfLoaded(() => {
      this.playList = [];
      this.startAnim(id, { normalizedTime, loop: false });
    });
  }
  private onAnimExit() {
    if (this.isWaiting) return;
    this.curAnimId = '';
    const endings = this.endings.splice(0);
    const [next, ...rest] = this.playList;
    this.playList = rest;
    if (next !== undefined) this.startAnim(next, this.listStart);
    for (const call of endings) call();
  }
  /**
   * Runs `call` when the current animation is over, because it has ended or something else has replaced it. Use this if
   * you cannot continue without it, because `Exit` is sent only by animations that reach their own end.
   */
  whenOver(call: Done) {
    this.callIfLoaded(() => {
      if (this.curAnimId) this.endings.push(call);
      else call();
    });
  }
  /** The waiting callbacks run at the end of the frame, when the next animation has started. */
  private breakOff() {
    for (const call of this.endings.splice(0)) timer.callLater(this, () => this.isDisposed || call());
  }

  private startAnim(id: AnimationId, start: Start) {
    if (!this.animator) return;
    this.breakOff();
    this.curAnimId = this.lastAnimId = id;
    this.curStart = start;
    this.isWaiting = this.mover !== null;
    if (!this.isWaiting) this.begin();
  }
  private begin() {
    const { curAnimId: id } = this;
    if (!id) this.animator?.play();
    else if (this.animStates[id] === 'loaded') this.playLoaded(id);
    else this.loadAnim(id);
  }

  /** From now on `mover` moves the model. What the model is told to play waits until it is released. */
  takeBy(mover: object) {
    if (this.mover === mover) return;
    this.ownSpeed = this.getSpeed() ?? 1;
    this.mover = mover;
    if (!this.isWaiting) this.breakOff();
  }
  /** Freezes the model at a place of an animation, from 0 to 1, unless somebody else has taken control. */
  holdAt(mover: object, id: AnimationId, place: number) {
    if (this.mover !== mover || !this.animator) return;
    this.animator.speed = NEARLY_STILL;
    this.animator.play(id, 0, place);
  }
  letGo(mover: object) {
    if (this.mover !== mover) return;
    this.mover = null;
    this.setSpeed(this.ownSpeed);
    if (!this.isWaiting) return;
    this.isWaiting = false;
    this.begin();
  }

  private loadAnim(id: AnimationId) {
    const row = db.get_animation_db(id);
    if (!row) return;
    if (!this.curStart.loop) timer.once(LATE_CLIP * 1000, this, this.endLost, id);
    if (this.animStates[id]) return;
    this.animStates[id] = 'loading';
    mgrRes.loadRes(row.path, RES_TYPE.ANIMATIONCLIP, (clip) => {
      if (this.isDisposed) return;
      // After a failure the next request tries again.
      delete this.animStates[id];
      this.addAnimatorState(id, clip);
      // Something else may have been requested meanwhile.
      if (id !== this.curAnimId || this.mover) return;
      if (clip) this.playLoaded(id);
      else if (!this.curStart.loop) this.passOver(id);
    });
  }
  /** A clip that fails to load still starts and ends, because somebody may wait for its end. */
  private passOver(id: AnimationId) {
    this.resNode.event('Enter', id);
    timer.once(LOST_CLIP * 1000, this, this.endLost, id);
  }
  private endLost(id: AnimationId) {
    const isMissed = this.curAnimId === id && this.animStates[id] !== 'loaded';
    if (this.callable && isMissed) this.resNode.event('Exit', id);
  }
  private playLoaded(id: AnimationId) {
    const { animator } = this;
    const { fade = 0, normalizedTime = 0, loop } = this.curStart;
    const layer = animator?.layers[0];
    const state = layer?.getState(id);
    if (!animator || !layer || !state) return;
    if (loop !== undefined) state.clip.looping = loop;
    if (fade) animator.crossFade(id, fade * (layer.playing?.clip.duration ?? 0), 0, normalizedTime);
    else animator.play(id, 0, normalizedTime);
  }

  addAnimatorState(id: AnimationId, clip: AnimationClip | null) {
    const layer = this.animator?.layers[0];
    if (!layer) return;
    if (!clip) return Logger.error('Model.addAnimatorState: 未知动画:', id);
    this.animStates[id] = 'loaded';
    if (layer.getState(id)) return Logger.error('Model.addAnimatorState: 重复添加动画:', id);
    const state = new AnimatorState(id, clip);
    state.addScript(AnimStateScript).setEventData(this.resNode, id, () => this.playAgain(id));
    layer.addState(state);
  }
  /**
   * If this animation ends while the next one is still loading, it plays again. Otherwise the model would stand still,
   * or whoever answered the end would take the place of the next one.
   */
  private playAgain(id: AnimationId): boolean {
    if (this.animStates[this.curAnimId] !== 'loading') return false;
    this.animator?.play(id);
    return true;
  }
  /** Adds an animation whose clip is in the cache. */
  addAnimatorStateById(id: AnimationId) {
    if (this.animator?.layers[0]?.getState(id)) return;
    const row = db.get_animation_db(id);
    const clip = row && mgrRes.tryLoadRes(row.path, RES_TYPE.ANIMATIONCLIP);
    if (clip) this.addAnimatorState(id, clip);
    else Logger.error('Model.addAnimatorStateById: 动画未加载:', id);
  }

  reuse() {
    this.tryCreate();
    this.setSpeed(1);
    this.show();
  }
  unuse() {
    this.curAnimId = '';
    this.playList = [];
    this.listStart = {};
    this.endings = [];
    this.mover = null;
    this.isWaiting = false;
    this.callIfLoaded(() => {
      // The last user must not hear of the next user's animations.
      this.resNode.offAll();
      this.listenToEnd();
      this.animator?.reset();
      this.prefab?.putBack(this.resNode);
    });
    this.setSpeed(0);
    this.removeFromParent();
    this.hide();
    this.clearDelayCalls();
  }

  /** The file is freed half a minute later, unless somebody needs it again. */
  override dispose() {
    super.dispose();
    const { prefab } = this;
    this.prefab = null;
    if (!prefab) return;
    // A file that was preloaded for somebody else stays fresh.
    const mark = Math.max(timer.seconds, prefab.__auto_release_lastActiveTime ?? 0);
    prefab.removeReference();
    prefab.__auto_release_lastActiveTime = mark;
    if (prefab._referenceCount > 0) return;
    Timer.callLater(KEPT, () => {
      const isUnused = prefab._referenceCount <= 0 && prefab.__auto_release_lastActiveTime === mark;
      if (isUnused) prefab.destroy();
    });
  }
  /** Frees the file at once. Returns false if it was used recently. @public For a device that runs out of memory. */
  static tryDestroyRes(modelId: ModelId): boolean {
    const row = db.get_model_db(modelId);
    if (!row) return false;
    const prefab = mgrRes.tryLoadRes(row.resPath, RES_TYPE.PREFAB3D) as Prefab3D | null;
    if (!prefab) return true;
    const age = timer.seconds - (prefab.__auto_release_lastActiveTime ?? 0);
    Logger.warn('Model.desroyRes', row.resPath, age);
    if (age <= KEPT) {
      Logger.warn('  model is fresh, ignore destroy');
      return false;
    }
    prefab.destroy();
    return true;
  }
}
