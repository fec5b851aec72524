import { _mgrBase } from '../../core/_mgrBase';
import { registry } from '../../core/registry';

/** The rules that all companion games share. */
export class mgrOutside extends _mgrBase {
  /** The award tier of a score, which is also the number of rewards that it earns. */
  static getGameAwardCount(score: number): 0 | 1 | 2 | 3 {
    if (score >= 150) return 3;
    if (score >= 100) return 2;
    return score >= 50 ? 1 : 0;
  }
}

registry.mgrOutside = mgrOutside;
declare module '../../core/registry' {
  interface Registry {
    mgrOutside: typeof mgrOutside;
  }
}
