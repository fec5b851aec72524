import { timer } from '../../platform';
import { ActionManager } from './ActionManager';

/** Drives all tweens, once per frame. */
export class TweenSystem {
  static readonly ID = 'tween';
  private static instance: TweenSystem | null = null;

  private readonly actionMgr = new ActionManager();

  /** Creates the system if there is none yet. */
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
