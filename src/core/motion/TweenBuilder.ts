import type { Done } from '../../contracts/shared';
import type { Sprite } from '../../platform';
import { ChangeProps } from './actions/ChangeProps';
import { RemoveSelf } from './actions/RemoveSelf';
import type { Easing } from './Easing';
import { instant, parallel, type Run, repeat, type Step, sequence } from './step';
import { TweenSystem } from './TweenSystem';

/** The fields of an object that hold numbers. */
export type Numbers<Target> = { [Name in keyof Target as Target[Name] extends number ? Name : never]?: number };

interface TweenOptions<Target> {
  /** The curve of the movement. Without one the speed is constant. */
  easing?: Easing;
  onStart?: (target: Target) => void;
  /** Runs in every frame with the eased progress. */
  onUpdate?: (target: Target, progress: number) => void;
  onComplete?: (target: Target) => void;
}

/** A chain of steps for a target. Without a target it is a step for another chain. */
export class TweenBuilder<Target extends object> implements Step {
  private steps: Step[] = [];
  private remove: Done | null = null;

  constructor(private readonly target?: Target) {}

  get duration() {
    return sequence(this.steps).duration;
  }
  begin(target: object): Run {
    return sequence([...this.steps]).begin(this.target ?? target);
  }

  /** Moves to these values, starting from the target's values when the step starts. */
  to(seconds: number, values: Numbers<Target>, options?: TweenOptions<Target>) {
    return this.change(seconds, values, false, options);
  }
  by(seconds: number, amounts: Numbers<Target>, options?: TweenOptions<Target>) {
    return this.change(seconds, amounts, true, options);
  }
  /** Calls `show` in every frame of this time, with the eased progress from 0 to 1. */
  during(seconds: number, show: (progress: number) => void, easing?: Easing | null) {
    const step = new ChangeProps(seconds, {}, false, (_, progress) => show(progress));
    return this.then(step.easing(easing));
  }
  private change(seconds: number, props: Numbers<Target>, relative: boolean, options: TweenOptions<Target> = {}) {
    const { easing, onStart, onUpdate, onComplete } = options as TweenOptions<object>;
    const steps: Step[] = [
      new ChangeProps(seconds, props as Record<string, number>, relative, onUpdate).easing(easing),
    ];
    if (onStart) steps.unshift(instant(onStart));
    if (onComplete) steps.push(instant(onComplete));
    return this.then(sequence(steps));
  }

  /** Sets these values at once. */
  set(values: Numbers<Target>) {
    return this.then(instant((target) => Object.assign(target, values)));
  }
  delay(seconds: number) {
    return this.then(new ChangeProps(seconds, {}, false));
  }
  call(call: Done) {
    return this.then(instant(() => call()));
  }
  show() {
    return this.then(instant((node: Sprite) => node.setVisible(true)));
  }
  hide() {
    return this.then(instant((node: Sprite) => node.setVisible(false)));
  }
  /** Removes the node from its parent, and with `cleanup` destroys it. */
  removeSelf(cleanup = true) {
    return this.then(new RemoveSelf(cleanup));
  }

  // biome-ignore lint/suspicious/noThenProperty: the game's own name; nobody awaits a tween.
  then(step: Step) {
    this.steps.push(step);
    return this;
  }
  sequence(...steps: Step[]) {
    return this.then(sequence(steps));
  }
  /** Runs the steps in parallel; this takes as long as the longest of them. */
  parallel(...steps: Step[]) {
    return this.then(parallel(steps));
  }
  /** Repeats a step, by default the last step of the chain. */
  repeat(times: number, step = this.steps.pop()) {
    return step ? this.then(repeat(step, times)) : this;
  }
  repeatForever(step?: Step) {
    return this.repeat(Infinity, step);
  }
  /** Joins all steps so far into one, so that `repeat` repeats them together. */
  union() {
    this.steps = [sequence(this.steps)];
    return this;
  }

  /** Starts the tween. If it is running, it starts again. */
  start() {
    this.stop();
    this.remove = TweenSystem.create().ActionManager.addAction(this, this.target ?? {});
    return this;
  }
  stop() {
    this.remove?.();
    return this;
  }
}
