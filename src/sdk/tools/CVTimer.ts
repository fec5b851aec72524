import { host } from '../../platform';

/** Calls later, by the clock of the device: it goes on while the page is hidden. In seconds. */
export class CVTimer {
  private readonly id: number;

  static callLater(seconds: number, call: () => void) {
    return new CVTimer(seconds, (timer) => {
      timer.stop();
      call();
    });
  }
  /** Until it is stopped. */
  static callLoop(seconds: number, call: (timer: CVTimer) => void) {
    return new CVTimer(seconds, call);
  }

  private constructor(seconds: number, call: (timer: CVTimer) => void) {
    this.id = host.setInterval(() => call(this), seconds * 1000);
  }
  stop() {
    host.clearInterval(this.id);
  }
}
