import type { Done } from '../../contracts/shared';
import { Logger } from '../../core/Logger';
import { Timer } from '../../core/Timer';

/** How many seconds the start waits for the channel. */
export const PATIENCE = 8;
/** Seconds between two checks of the channel. */
const LOOK = 0.05;

/**
 * Continues when the channel is ready, or without it after a while: a lost answer must not keep the player out of the
 * game.
 */
export function waitUntil(what: string, isReady: () => boolean, next: Done) {
  if (isReady()) return next();
  Timer.callLoop(LOOK, (timer) => {
    if (!isReady() && timer.count * LOOK < PATIENCE) return;
    if (!isReady()) Logger.warn('---> 等待超时:', what);
    timer.stop();
    next();
  });
}
