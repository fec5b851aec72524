import { host, timer } from '../platform';
import { guarded } from './guarded';
import { Logger } from './Logger';
import { getMidnightTime } from './tools/dates';
import { DAY } from './tools/seconds';

type Call = (timer: Timer) => void;

/** The `repeatCount` of a timer that runs until it is stopped. */
const FOREVER = -1;
/** Devices sometimes correct their clocks by a few minutes. If a clock goes back further, somebody has set the date. */
const CORRECTION = 600;
/** A longer way forward also counts as a set date. After such a long pause there is nothing left to wait for anyway. */
const LONGEST_PAUSE = 30 * DAY;

/**
 * What the game's clock shows after a time in which nobody read it. `time` is its last value; `before` and `now` are
 * the device's clock then and now.
 *
 * Usually the game's clock moves on by what the device's clock has counted. If the date was set meanwhile, nobody knows
 * how much time has passed. Then the game continues on the next day, at the hour that the device shows. So every real
 * day brings a new one wherever the date may jump, and a date that was decades behind leaves no trace.
 */
export function timeAfterPause(time: number, before: number, now: number): number {
  const passed = now - before;
  if (passed > -CORRECTION && passed < LONGEST_PAUSE) return Math.max(now, time + Math.max(0, passed));
  const daysAhead = Math.round((getMidnightTime(time) - getMidnightTime(now)) / DAY) + 1;
  return now + Math.max(0, daysAhead) * DAY;
}

/** What the game's clock and the device's clock showed at the same moment. */
interface Reading {
  readonly time: number;
  readonly device: number;
}

/** The device's clock, which the player can set freely. */
const readDevice = () => host.now() / 1000;
const readRunning = () => host.runningTime() / 1000;

/**
 * The shared clock, and delayed calls, all in seconds.
 *
 * The game's clock starts as the device's clock. It never goes back and never stands still, even across restarts: if
 * the device's clock is set back, the game's clock stays ahead. It is read once in every frame, so that all code in a
 * frame sees the same time.
 */
export class Timer {
  private static offset = 0;
  private static startedAt = 0;
  // What the three clocks showed at the last reading.
  private static lastGame = 0;
  private static lastDevice = 0;
  private static lastRunning = 0;

  /** The game's clock at this very moment, without the developers' offset. It is never behind the device's clock. */
  static get now() {
    return Math.max(readDevice(), this.lastGame + readRunning() - this.lastRunning);
  }
  /**
   * The game's clock in seconds, for everything that counts down or renews daily. It does not change during a frame,
   * and it goes on while the game is closed.
   */
  static get time() {
    return this.lastGame + this.offset;
  }
  /** Seconds since the page was opened, at this very moment. It measures durations within a run. */
  static get elapsed() {
    return readRunning();
  }
  /** Seconds since the last frame, one at most. A pause in which the player has seen nothing does not count. */
  static get deltaTime() {
    return timer.delta / 1000;
  }
  static get timeFromGameStart() {
    return this.lastRunning - this.startedAt;
  }

  static initTime() {
    this.updateTime();
    this.startedAt = this.lastRunning;
  }
  /** Reads the clock, at the start of every frame. */
  static updateTime() {
    this.read(this.now);
  }
  /** Reads the clock when the page becomes visible again. On many devices the running clock stops while they sleep. */
  static catchUp() {
    this.goOnFrom(this.reading);
  }

  /** What the save record keeps, so that the next start can continue from there. */
  static get reading(): Reading {
    return { time: this.lastGame, device: this.lastDevice };
  }
  static goOnFrom({ time, device }: Reading) {
    this.read(Math.max(this.now, timeAfterPause(time, device, readDevice())));
  }

  private static read(time: number) {
    this.lastGame = time;
    this.lastDevice = readDevice();
    this.lastRunning = readRunning();
  }

  /** Moves `time` by this many seconds. For developers. */
  static setTimeOffset(seconds: number) {
    this.offset = seconds;
  }

  /** @public For code that waits with `await`. */
  static waitTime(seconds: number): Promise<void> {
    return new Promise((done) => {
      this.callLater(seconds, () => done());
    });
  }

  static callLater(seconds: number, call: Call, owner?: object) {
    return new Timer(seconds, 1, call, owner).start();
  }
  static callLaterFrame(frames: number, call: Call, owner?: object) {
    return new Timer(frames, 1, call, owner).startFrame();
  }
  static callLoop(seconds: number, call: Call, owner?: object) {
    return new Timer(seconds, FOREVER, call, owner).start();
  }
  static callLoopFrame(frames: number, call: Call, owner?: object) {
    return new Timer(frames, FOREVER, call, owner).startFrame();
  }

  private calls = 0;
  private running = false;

  /** `span` is in seconds or frames; with a `repeatCount` of -1 the timer runs forever. */
  constructor(
    readonly span: number,
    private readonly repeatCount: number,
    private readonly callback?: Call,
    private readonly owner?: object,
  ) {}

  get count() {
    return this.calls;
  }
  /** @public For code that must not start the same timer twice. */
  get isRunning() {
    return this.running;
  }
  get isDone() {
    return this.repeatCount >= 0 && this.calls >= this.repeatCount;
  }

  /** @public For a loop that starts to count again. */
  resetCount() {
    this.calls = 0;
  }

  start() {
    if (this.prepare()) timer.loop(this.span * 1000, this, this.fire);
    return this;
  }
  startFrame() {
    if (this.prepare()) timer.frameLoop(this.span, this, this.fire);
    return this;
  }

  /** Returns false if there is nothing to call. */
  private prepare() {
    this.stop();
    if (!this.callback) {
      Logger.warn('警告] Timer.start callback未设置！');
      return false;
    }
    this.calls = 0;
    this.running = true;
    return true;
  }

  stop() {
    if (this.running) timer.clear(this, this.fire);
    this.running = false;
    return this;
  }

  private fire() {
    if (this.owner && 'destroyed' in this.owner && this.owner.destroyed) {
      this.stop();
      return;
    }
    this.calls += 1;
    guarded('Timer._onSpan:', () => this.callback?.call(this.owner, this));
    if (this.isDone) this.stop();
  }
}
