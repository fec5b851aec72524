import { Timer } from '../../core/Timer';
import { host } from '../../platform';
import { CVSDK } from '../console/CVSDK';

const FOR_EVER = -1;

type Callback = (timer: CVTimer) => void;

/** A timer that continues while the page is hidden. All times are in seconds. */
export class CVTimer {
  /** How often it has called since its start. */
  count = 0;
  /** The time from its start to its last call. */
  usedTime = 0;

  private beginTime = 0;
  private intervalId: number | null = null;

  static callLater(seconds: number, callback: Callback) {
    return new CVTimer(seconds, 1, callback).start();
  }

  /** Calls back until the timer is stopped. */
  static callLoop(seconds: number, callback: Callback) {
    return new CVTimer(seconds, FOR_EVER, callback).start();
  }

  constructor(
    readonly span: number,
    private readonly repeatCount: number,
    private readonly callback: Callback,
  ) {}

  /** Starts or restarts the timer. */
  start() {
    this.stop();
    this.count = 0;
    this.beginTime = Timer.elapsed;
    this.intervalId = host.setInterval(() => this.onSpan(), this.span * 1000);
    return this;
  }

  stop() {
    if (this.intervalId !== null) host.clearInterval(this.intervalId);
    this.intervalId = null;
  }

  isRunning() {
    return this.intervalId !== null;
  }

  private onSpan() {
    this.count += 1;
    this.usedTime = Timer.elapsed - this.beginTime;
    // It stops before the last call, so that the callback may restart it.
    if (this.repeatCount >= 0 && this.count >= this.repeatCount) this.stop();
    try {
      this.callback(this);
    } catch (error) {
      CVSDK.console.warn('警告] CVTimer._onSpan callback has error', error);
    }
  }
}
