import type { Done } from '../../contracts/shared';
import { callAll } from '../../core/guarded';
import { mgrPanel } from '../../core/panel/mgrPanel';
import { registry } from '../../core/registry';
import { loader } from '../../platform';
import { PanelWait } from './PanelWait';

/** How each of those who wait now gives up. Who has no way to do so has null. */
const waits = new Map<object, Done | null>();
let sign: PanelWait | null = null;

/**
 * Keeps touches away and, after a moment, shows that something loads, until the answer is called. Several may wait at
 * once: the sign stays for the last of them. So whoever goes on waiting begins the next wait before he ends this one.
 *
 * `giveUp` runs when the line is dead and the player does not want to wait any longer. It goes on without the file.
 */
export function beginWait(giveUp: Done | null): Done {
  const wait = {};
  waits.set(wait, giveUp);
  if (!sign || sign.isClosing || sign.isDisposed) {
    sign = new PanelWait();
    sign.wayBack = findWayBack;
    mgrPanel.openPanelInstance(sign, PanelWait);
  }
  return () => {
    if (waits.delete(wait) && waits.size === 0) sign?.close();
  };
}

/** Only on a dead line: what comes late is better than a scene that lacks something. */
function findWayBack(): Done | null {
  const calls = [...waits.values()].filter((giveUp) => giveUp !== null);
  return loader.isSilent && calls.length > 0 ? () => callAll('PanelWait', calls) : null;
}

/** What follows may begin a wait of its own, for which the sign then stays. */
export function endAfter(done: Done, endWait: Done) {
  try {
    done();
  } finally {
    endWait();
  }
}

/** Waits for one answer. It is null when the player has given up waiting. */
export function waitFor<Answer>(
  ask: (answer: (value: Answer | null) => void) => void,
  done: (value: Answer | null) => void,
) {
  let isWaiting = true;
  const end = (value: Answer | null) => {
    if (!isWaiting) return;
    isWaiting = false;
    endAfter(() => done(value), endWait);
  };
  const endWait = beginWait(() => end(null));
  ask(end);
}

registry.beginWait = beginWait;
declare module '../../core/registry' {
  interface Registry {
    beginWait: typeof beginWait;
  }
}
