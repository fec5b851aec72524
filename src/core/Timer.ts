import { host, timer } from '../platform';
import { Logger } from './Logger';

type Call = (timer: Timer) => void;

/** The `repeatCount` of a timer that goes on until it is stopped. */
const FOREVER = -1;
const DAY = 24 * 3600;

/**
 * The shared clock, and calls for later. All in seconds.
 *
 * The clock is read once in every frame, so that all code of a frame sees the same time.
 */
export class Timer {
  private static startTime = 0;
  private static reading = 0;
  private static offset = 0;
  /** How far the game's clock is ahead of the device's, which was set back. */
  private static lead = 0;
  private static delta = 0;

  /** The device's clock, read at this very moment. */
  static get now() {
    return host.now() / 1000;
  }
  /**
   * The game's clock in seconds, for all that counts down or renews daily. It is the same during a frame, and goes on
   * while the game is closed.
   */
  static get time() {
    return this.steadyTime + this.offset;
  }
  /** The game's clock without the developers' offset. */
  static get steadyTime() {
    return this.reading + this.lead;
  }
  /** Seconds since the last frame. After a pause it is as long as that pause, so callers clamp it. */
  static get deltaTime() {
    return this.delta;
  }
  static get timeFromGameStart() {
    return this.reading - this.startTime;
  }

  static initTime() {
    this.startTime = this.reading = this.now;
    this.updateTime();
  }

  /**
   * Reads the clock: at the start of every frame, and when the page is shown again. The game's clock never runs
   * backwards, else whatever waits for a time would wait for ever. It follows the device's again once that is right.
   */
  static updateTime() {
    const { now } = this;
    const passed = now - this.reading;
    if (now >= this.steadyTime) this.lead = 0;
    else if (passed < 0) this.lead -= passed;
    this.delta = Math.max(0, passed);
    this.reading = now;
  }
  /**
   * Goes on from what the clock showed when the game was played last, less than a day before it. An empty battery may
   * have set the device's clock back by years, and the next present would be as far away.
   */
  static goOnFrom(latest: number) {
    this.lead += Math.max(0, Math.floor((latest - this.steadyTime) / DAY)) * DAY;
  }

  /** Moves `time` by so many seconds. It is a tool for developers. */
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
