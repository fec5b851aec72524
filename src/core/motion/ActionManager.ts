import { Logger } from '../Logger';
import type { Run, Step } from './step';

/** Building a screen takes long. Its movements must not lose their start in that one frame. */
const LONGEST_FIRST_FRAME = 1 / 60;

interface Motion {
  readonly target: object;
  readonly run: Run;
  readonly endless: boolean;
  fresh: boolean;
  removed: boolean;
}

/** Runs steps on their targets once per frame, the oldest first. */
export class ActionManager {
  private motions: Motion[] = [];

  /** Starts a step on a target, and returns a function that removes it. */
  addAction(step: Step, target: object): () => void {
    const endless = step.duration === Infinity;
    const motion: Motion = { target, run: step.begin(target), endless, fresh: true, removed: false };
    this.motions.push(motion);
    return () => {
      motion.removed = true;
    };
  }

  removeAllActionsFromTarget(target: object | null | undefined) {
    for (const motion of this.motions) if (motion.target === target) motion.removed = true;
  }

  update(seconds: number) {
    for (const motion of [...this.motions]) {
      if (motion.removed) continue;
      // Only an endless movement ends with its target. The others continue, because their later steps may contain
      // callbacks.
      if (motion.endless && 'destroyed' in motion.target && motion.target.destroyed) {
        motion.removed = true;
        continue;
      }
      const passed = motion.fresh ? Math.min(seconds, LONGEST_FIRST_FRAME) : seconds;
      motion.fresh = false;
      try {
        if (motion.run(passed) >= 0) motion.removed = true;
      } catch (error) {
        Logger.catchError('TweenSystem.postUpdate', error);
      }
    }
    this.motions = this.motions.filter((motion) => !motion.removed);
  }
}
