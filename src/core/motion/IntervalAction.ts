import { Mathf } from '../tools/Mathf';
import type { Easing } from './Easing';
import type { Run, Step } from './step';

/** Something that happens to a target over a period of time. */
export abstract class IntervalAction<Target extends object> implements Step {
  private ease: Easing | null | undefined;

  constructor(readonly duration: number) {}

  easing(ease: Easing | null | undefined): this {
    this.ease = ease;
    return this;
  }

  /** Reads the start values from the target, and returns the function that applies the eased progress. */
  protected abstract start(target: Target): (progress: number) => void;

  begin(target: object): Run {
    let passed = 0;
    let ended = false;
    let advance: ((progress: number) => void) | undefined;
    return (seconds) => {
      passed += seconds;
      const left = passed - this.duration;
      // The end is applied only once, even if it throws.
      if (!ended) {
        // Sums of frame times miss round numbers by a tiny bit.
        ended = left > -Mathf.EPSILON;
        const progress = ended ? 1 : passed / this.duration;
        advance ??= this.start(target as Target);
        advance(this.ease ? this.ease(progress) : progress);
      }
      return ended ? Math.max(left, 0) : -1;
    };
  }
}
