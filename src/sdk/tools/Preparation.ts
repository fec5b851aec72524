import { CVTimer } from './CVTimer';

const FRAME = 1 / 60;

/** Lists what still has to happen before something can continue. */
export class Preparation {
  private readonly flags = new Set<string>();

  addPreparationFlag(name: string) {
    this.flags.add(name);
  }

  removePreparationFlag(name: string) {
    this.flags.delete(name);
  }

  /** Returns the flags in the order in which they were added. */
  getPreparationFlags(): string[] {
    return [...this.flags];
  }

  isReady() {
    return this.flags.size === 0;
  }

  /** Calls back as soon as no flag is left, or after this many seconds with the flags that are still there. */
  whenReady(seconds: number, goOn: (missing: readonly string[]) => void) {
    if (this.isReady()) {
      goOn([]);
      return;
    }
    CVTimer.callLoop(FRAME, (timer) => {
      if (!this.isReady() && timer.usedTime < seconds) return;
      timer.stop();
      goOn(this.getPreparationFlags());
    });
  }
}
