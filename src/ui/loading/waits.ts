import type { Done } from '../../contracts/shared';
import { callAll } from '../../core/guarded';
import { mgrPanel } from '../../core/panel/mgrPanel';
import { registry } from '../../core/registry';
import { loader } from '../../platform';
import { PanelWait } from './PanelWait';

/** What ends the wait for the player, or null as long as she has to wait. */
type FindWayBack = () => Done | null;

/** Everybody who waits now. */
const waits = new Map<object, FindWayBack>();
let sign: PanelWait | null = null;

/**
 * Keeps touches away and, after a moment, shows that something loads, until the answer is called. Several may wait at
 * once: the sign stays for the last of them. So whoever goes on waiting begins the next wait before he ends this one.
 */
export function beginWait(findWayBack: FindWayBack): Done {
  const wait = {};
  waits.set(wait, findWayBack);
  if (!sign || sign.isClosing || sign.isDisposed) {
    sign = new PanelWait();
    sign.wayBack = findWaysBack;
    mgrPanel.openPanelInstance(sign, PanelWait);
  }
  return () => {
    if (waits.delete(wait) && waits.size === 0) sign?.close();
  };
}

function findWaysBack(): Done | null {
  const calls = [...waits.values()].map((find) => find()).filter((call) => call !== null);
  return calls.length > 0 ? () => callAll('PanelWait', calls) : null;
}

/**
 * For who can go on without what he waits for. What comes late is better, so only a dead line lets the player do so. What
 * she was offered then stays open, also when some other file comes.
 */
export function ifSilent(giveUp: Done): FindWayBack {
  let wasSilent = false;
  return () => {
    wasSilent ||= loader.isSilent;
    return wasSilent ? giveUp : null;
  };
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
  const endWait = beginWait(ifSilent(() => end(null)));
  ask(end);
}

registry.beginWait = beginWait;
declare module '../../core/registry' {
  interface Registry {
    beginWait: typeof beginWait;
  }
}
