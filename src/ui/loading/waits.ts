import type { Done } from '../../contracts/shared';
import { callAll } from '../../core/guarded';
import { mgrPanel } from '../../core/panel/mgrPanel';
import { registry } from '../../core/registry';
import { loader } from '../../platform';
import { PanelWait } from './PanelWait';

/** Returns what ends the wait for the player, or null as long as she must wait. */
type FindWayBack = () => Done | null;

/** All current waits. */
const waits = new Map<object, FindWayBack>();
let sign: PanelWait | null = null;

/**
 * Blocks touches and, after a moment, shows that something is loading, until the returned function is called. Several
 * waits may run at once; the sign stays until the last one ends. So to keep waiting without a gap, start the next wait
 * before you end this one.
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
 * For a wait that the player can skip. It is better to wait for late files, so she may skip only if the connection is
 * dead. Once offered, the way on stays open, even if some other file arrives.
 */
export function ifSilent(giveUp: Done): FindWayBack {
  let wasSilent = false;
  return () => {
    wasSilent ||= loader.isSilent;
    return wasSilent ? giveUp : null;
  };
}

/** `done` may start another wait, and then the sign stays for it. */
export function endAfter(done: Done, endWait: Done) {
  try {
    done();
  } finally {
    endWait();
  }
}

/** Waits for one answer. It is null if the player has stopped waiting. */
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
