import type { Done } from '../../contracts/shared';

/**
 * What tweens are made of. A step has no state of its own: each run starts from the target's current values. So one
 * step may be used for many targets, any number of times.
 */
export interface Step {
  /** The length in seconds. With `Infinity` the step runs until it is removed. */
  readonly duration: number;
  begin(target: object): Run;
}

/**
 * A running step. It receives the seconds that have passed, and returns how many are left over at its end, or -1 while
 * it continues.
 */
export type Run = (seconds: number) => number;

/** Runs a call only once, even if it throws. */
export function once(call: Done): Run {
  let called = false;
  return (seconds) => {
    if (!called) {
      called = true;
      call();
    }
    return seconds;
  };
}

export function instant<Target extends object>(call: (target: Target) => void): Step {
  return { duration: 0, begin: (target) => once(() => call(target as Target)) };
}

export function sequence(steps: readonly Step[]): Step {
  return {
    duration: steps.reduce((sum, step) => sum + step.duration, 0),
    begin(target) {
      let index = 0;
      let run = steps[0]?.begin(target);
      return (seconds) => {
        let left = seconds;
        while (run) {
          left = run(left);
          if (left < 0) return -1;
          index += 1;
          run = steps[index]?.begin(target);
        }
        return left;
      };
    },
  };
}

/** Runs steps in parallel, and ends with the longest of them. */
export function parallel(steps: readonly Step[]): Step {
  return {
    duration: Math.max(0, ...steps.map((step) => step.duration)),
    begin(target) {
      let runs = steps.map((step) => step.begin(target));
      return (seconds) => {
        let left = seconds;
        runs = runs.filter((run) => {
          const rest = run(seconds);
          if (rest >= 0) left = Math.min(left, rest);
          return rest < 0;
        });
        return runs.length > 0 ? -1 : left;
      };
    },
  };
}

export function repeat(step: Step, times: number): Step {
  return {
    duration: times === Infinity ? Infinity : step.duration * times,
    begin(target) {
      let count = 0;
      let run = step.begin(target);
      return (seconds) => {
        let left = seconds;
        while (count < times) {
          const rest = run(left);
          if (rest < 0) return -1;
          count += 1;
          run = step.begin(target);
          // An endless repetition of a step that takes no time runs once per frame.
          if (rest === left && times === Infinity) return -1;
          left = rest;
        }
        return left;
      };
    },
  };
}
