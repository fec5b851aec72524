/** Simple tweens, and curves to move along. All times are in milliseconds. */
import { EventDispatcher } from './events';
import { HAIR, loop } from './loop';
import { timer } from './timer';

export type Ease = 'linear' | 'backIn' | 'backOut' | 'sineInOut';

/** How far the back eases overshoot. */
const BACK = 1.70158;
const backIn = (t: number) => t * t * ((BACK + 1) * t - BACK);

const EASES: Record<Ease, (t: number) => number> = {
  linear: (t) => t,
  backIn,
  backOut: (t) => 1 - backIn(1 - t),
  sineInOut: (t) => (1 - Math.cos(Math.PI * t)) / 2,
};

/** An object that has these numbers. */
type With<Props> = string extends keyof Props ? object : { [Name in keyof Props]: number };
type Numbers = Record<string, number>;

/** Moves some numbers from their current values to their goals. */
class Motion {
  private from: Numbers | null = null;

  constructor(
    readonly target: object,
    private readonly props: Readonly<Numbers>,
    readonly ms: number,
    private readonly ease: Ease,
  ) {}

  restart() {
    this.from = null;
  }
  /** Shows the state after `passed` ms; true at the end. */
  show(passed: number) {
    const target = this.target as Numbers;
    this.from ??= Object.fromEntries(Object.keys(this.props).map((name) => [name, target[name] ?? 0]));
    const ended = passed + HAIR >= this.ms;
    const part = ended ? 1 : EASES[this.ease](Math.max(0, passed) / this.ms);
    for (const [name, to] of Object.entries(this.props)) {
      const from = this.from[name] ?? 0;
      target[name] = ended ? to : from + (to - from) * part;
    }
    return ended;
  }
}

/** Moves numbers of an object to new values. Continues if its target is destroyed; such writes do no harm. */
export class Tween {
  private static readonly running = new Set<Tween>();
  private readonly start: number;

  private constructor(
    private readonly motion: Motion,
    delay: number,
    private readonly complete?: () => void,
  ) {
    this.start = loop.time + delay;
    Tween.running.add(this);
    timer.frameLoop(1, this, this.step);
  }

  /** Starts from the values at the time when it starts to move, after `delay`. */
  static to<Props extends Record<string, number>>(
    target: With<NoInfer<Props>>,
    props: Props,
    ms: number,
    ease: Ease = 'linear',
    complete?: () => void,
    delay = 0,
  ): void {
    new Tween(new Motion(target, { ...props }, ms, ease), delay, complete);
  }
  /** Ends the tweens of the target where they are, without `complete`. */
  static clear(target: object): void {
    for (const tween of [...Tween.running]) if (tween.motion.target === target) tween.end();
  }

  private step() {
    const passed = loop.time - this.start;
    if (passed + HAIR < 0 || !this.motion.show(passed)) return;
    this.end();
    this.complete?.();
  }
  private end() {
    Tween.running.delete(this);
    timer.clearAll(this);
  }
}

/**
 * A series of tweens that plays as one and can be replayed. Sends `COMPLETE` at the end.
 * @public For movements with several steps at once.
 */
export class NodeTimeline extends EventDispatcher<{ COMPLETE: void }> {
  private readonly steps: { motion: Motion; start: number; ended: boolean }[] = [];
  private length = 0;
  private start = 0;

  /**
   * Adds a step. It starts `offset` ms after the end of all steps so far; with a negative offset it overlaps them. A
   * step without properties waits.
   */
  to<Props extends Record<string, number>>(
    target: With<NoInfer<Props>>,
    props: Props,
    ms: number,
    ease: Ease = 'linear',
    offset = 0,
  ): this {
    const start = Math.max(0, this.length + offset);
    this.steps.push({ motion: new Motion(target, { ...props }, ms, ease), start, ended: false });
    this.length = Math.max(this.length, start + ms);
    return this;
  }
  /** Plays from the start, even if it is already playing. */
  play(): void {
    this.start = loop.time;
    for (const step of this.steps) {
      step.ended = false;
      step.motion.restart();
    }
    timer.frameLoop(1, this, this.step);
  }
  pause(): void {
    timer.clear(this, this.step);
  }

  private step() {
    const passed = loop.time - this.start;
    for (const step of this.steps) {
      if (!step.ended && passed + HAIR >= step.start) step.ended = step.motion.show(passed - step.start);
    }
    if (passed + HAIR < this.length) return;
    this.pause();
    this.event('COMPLETE');
  }
}

/**
 * Samples a curve with the control points x0, y0, x1, y1, ... `order` 2 uses three points, 3 uses four, and so on;
 * `segments` is the number of pieces. Returns a flat list too, including the first and the last point.
 */
export function curvePoints(points: readonly number[], segments: number, order: number): number[] {
  const samples: number[] = [];
  for (let piece = 0; piece <= segments; piece += 1) {
    const t = piece / segments;
    const row = points.slice(0, 2 * (order + 1));
    for (let left = row.length - 2; left > 0; left -= 2) {
      for (let i = 0; i < left; i += 1) row[i] = row[i]! + (row[i + 2]! - row[i]!) * t;
    }
    samples.push(...row.slice(0, 2));
  }
  return samples;
}
