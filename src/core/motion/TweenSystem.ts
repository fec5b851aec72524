import { timer } from '../../platform';
import { ActionManager } from './ActionManager';

/** Drives all tweens, once in every frame. */
export class TweenSystem {
  static readonly ID = 'tween';
  private static instance: TweenSystem | null = null;

  private readonly actionMgr = new ActionManager();

  /** Makes the one system when there is none. */
  static create(): TweenSystem {
    if (!this.instance) {
      this.instance = new TweenSystem();
      timer.frameLoop(1, this.instance, this.instance.postUpdate);
    }
    return this.instance;
  }

  get ActionManager() {
    return this.actionMgr;
  }

  private postUpdate() {
    this.actionMgr.update(timer.delta / 1000);
  }
}
