import { host, timer } from '../platform';
import { Logger } from './Logger';
import { getMidnightTime } from './tools/dates';

type Call = (timer: Timer) => void;

/** The `repeatCount` of a timer that goes on until it is stopped. */
const FOREVER = -1;
const DAY = 24 * 3600;
/** Clocks are put right by a few minutes now and then. A longer way back means that somebody has set the date. */
const CORRECTION = 600;
/** A longer way forward is taken for that, too. After a pause that long nothing is left to wait for in any case. */
const LONGEST_PAUSE = 30 * DAY;

/**
 * What the game's clock shows when nobody has watched it for a while. `time` is what it showed last, `before` and `now`
 * are what the device's clock showed then and shows now.
 *
 * The game goes on by what the device has counted. Where the date was set meanwhile, nobody knows how long that was. Then
 * it is the next day, at the hour that the device shows: so every day brings a new one wherever the date may jump, and a
 * date that was decades behind leaves no trace.
 */
export function timeAfterPause(time: number, before: number, now: number): number {
  const passed = now - before;
  if (passed > -CORRECTION && passed < LONGEST_PAUSE) return Math.max(now, time + Math.max(0, passed));
  const daysAhead = Math.round((getMidnightTime(time) - getMidnightTime(now)) / DAY) + 1;
  return now + Math.max(0, daysAhead) * DAY;
}

/** What the game's clock and the device's have shown at the same moment. */
interface Reading {
  readonly time: number;
  readonly device: number;
}

/** The device's clock, which the player may set as she likes. */
const readDevice = () => host.now() / 1000;
const readRunning = () => host.runningTime() / 1000;

/**
 * The shared clock, and calls for later. All in seconds.
 *
 * The game's clock is the device's at first. It never runs backwards and never stands still, also over restarts: where
 * the device's clock is set back, the game's stays ahead. It is read once in every frame, so that all code of a frame
 * sees the same time.
 */
export class Timer {
  private static offset = 0;
  private static delta = 0;
  private static startedAt = 0;
  // What the three clocks have shown at the last reading.
  private static game = 0;
  private static device = 0;
  private static running = 0;

  /** The game's clock at this very moment, without the developers' offset. It is never behind the device's. */
  static get now() {
    return Math.max(readDevice(), this.game + readRunning() - this.running);
  }
  /**
   * The game's clock in seconds, for all that counts down or renews daily. It is the same during a frame, and goes on
   * while the game is closed.
   */
  static get time() {
    return this.game + this.offset;
  }
  /** Seconds since the page was opened, at this very moment: for how long something of this run takes. */
  static get elapsed() {
    return readRunning();
  }
  /** Seconds since the last frame. After a pause it is as long as that pause, so callers clamp it. */
  static get deltaTime() {
    return this.delta;
  }
  static get timeFromGameStart() {
    return this.running - this.startedAt;
  }

  static initTime() {
    this.updateTime();
    this.startedAt = this.running;
  }
  /** Reads the clock, at the start of every frame. */
  static updateTime() {
    this.read(this.now);
  }
  /** Reads the clock when the page is shown again. The running clock of many a device stands still while it sleeps. */
  static catchUp() {
    this.goOnFrom(this.reading);
  }

  /** What the save record keeps, so that the next start goes on from there. */
  static get reading(): Reading {
    return { time: this.game, device: this.device };
  }
  static goOnFrom({ time, device }: Reading) {
    this.read(Math.max(this.now, timeAfterPause(time, device, readDevice())));
  }

  private static read(time: number) {
    const running = readRunning();
    this.delta = running - this.running;
    this.game = time;
    this.device = readDevice();
    this.running = running;
  }

  /** Moves `time` by this many seconds. It is a tool for developers. */
  static setTimeOffset(seconds: number) {
    this.offset = seconds;
  }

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

  /** `span` counts seconds or frames; `repeatCount` -1 goes on without end. */
  constructor(
    readonly span: number,
    private readonly repeatCount: number,
    private readonly callback?: Call,
    private readonly owner?: object,
  ) {}

  get count() {
    return this.calls;
  }
  get isRunning() {
    return this.running;
  }
  get isDone() {
    return this.repeatCount >= 0 && this.calls >= this.repeatCount;
  }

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

  private prepare() {
    this.stop();
    if (this.callback) {
      this.calls = 0;
      this.running = true;
    } else {
      Logger.warn('警告] Timer.start callback未设置！');
    }
    return this.running;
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
    try {
      this.callback?.call(this.owner, this);
    } catch (error) {
      Logger.catchError('Timer._onSpan:', error);
    }
    if (this.isDone) this.stop();
  }
}
