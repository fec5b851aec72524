import type { Done } from '../../contracts/shared';
import { Logger } from '../../core/Logger';
import { Timer } from '../../core/Timer';

/** Seconds that the start waits for the channel. */
export const PATIENCE = 8;
/** Seconds between two looks at the channel. */
const LOOK = 0.05;

/** Goes on when the channel is ready, or without it: a lost answer must not keep the player from the game. */
export function waitUntil(what: string, isReady: () => boolean, next: Done) {
  if (isReady()) return next();
  let waited = 0;
  Timer.callLoop(LOOK, (timer) => {
    waited += LOOK;
    if (!isReady() && waited < PATIENCE) return;
    if (!isReady()) Logger.warn('---> 等待超时:', what);
    timer.stop();
    next();
  });
}
