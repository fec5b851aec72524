import type { AnimationId } from '../../contracts/rows';
import type { Done } from '../../contracts/shared';
import { Logger } from '../../core/Logger';
import { EventDispatcher, timer } from '../../platform';
import type { Model } from './Model';

/** Plays one animation on each of several models in sync: all of them are always at the same share of their clips. */
export class AnimatorFixedPlayer extends EventDispatcher<{ COMPLETE: void }> {
  duration = 0;
  destroyed = false;
  private modelsInfo: { readonly model: Model; readonly animId: AnimationId }[] = [];
  private callbackList: { readonly fraction: number; readonly callback: Done }[] = [];
  private curCallbackIndex = 0;
  private curTime = 0;
  private loop = false;

  /** `dt` is a fixed step in seconds per frame. Without it the real time of the frame is used. */
  constructor(private dt?: number) {
    super();
  }

  /** Adds a model's animation; the longest clip sets the duration. A model that has not loaded is left out. */
  addModelAnim(model: Model | null | undefined, animId: AnimationId): this | undefined {
    if (!model?.callable) return undefined;
    this.modelsInfo.push({ model, animId });
    model.addAnimatorStateById(animId);
    return this.setDuration(Math.max(this.duration, model.getAnimationDuration(animId)));
  }
  setDuration(seconds: number) {
    if (!seconds) Logger.error('AnimatorFixedPlayer duration <= 0.');
    this.duration = seconds;
    return this;
  }
  /** @public For a pose between two frames. */
  setDt(seconds: number) {
    this.dt = seconds;
    return this;
  }
  /** Calls back at this share of the duration, 0 to 1. */
  addTimeCallback(fraction: number, callback: Done) {
    this.callbackList.push({ fraction, callback });
    return this;
  }
  clearTimeCallbacks() {
    this.callbackList = [];
  }

  /** Plays from the start. */
  play(loop = false) {
    this.loop = loop;
    this.curTime = 0;
    this.curCallbackIndex = 0;
    this.callbackList.sort((a, b) => a.fraction - b.fraction);
    this.simulate(0);
    timer.frameLoop(1, this, this.update);
  }
  /** Takes control of all models, and freezes them at this place of their clips, 0 to 1. */
  simulate(normalizedTime: number) {
    for (const { model } of this.modelsInfo) model.takeBy(this);
    this.hold(normalizedTime);
  }
  /** Of two animations of one model, the one that was added first is shown. */
  private hold(place: number) {
    for (const { model, animId } of this.modelsInfo.toReversed()) model.holdAt(this, animId, place);
  }

  private update() {
    this.curTime += this.dt || timer.delta / 1000;
    const place = this.curTime / this.duration;
    this.hold(place);
    if (place >= 1 && !this.loop) return this.end();
    if (place >= 1) {
      this.curTime -= this.duration;
      this.curCallbackIndex = 0;
    }
    const next = this.callbackList[this.curCallbackIndex];
    if (!next || place < next.fraction) return;
    this.curCallbackIndex += 1;
    next.callback();
  }
  private end() {
    const left = this.callbackList.slice(this.curCallbackIndex);
    this.stop();
    this.event('COMPLETE');
    for (const { callback } of left) callback();
  }

  /** Releases the models, which then continue on their own. */
  stop() {
    for (const { model } of this.modelsInfo) model.letGo(this);
    timer.clear(this, this.update);
  }
  clear() {
    this.stop();
    this.modelsInfo = [];
    this.duration = 0;
    this.offAll();
    this.clearTimeCallbacks();
    return this;
  }
  dispose() {
    this.destroyed = true;
    this.clear();
  }
}
