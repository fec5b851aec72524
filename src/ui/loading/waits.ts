import type { Done } from '../../contracts/shared';
import { mgrPanel } from '../../core/panel/mgrPanel';
import { registry } from '../../core/registry';
import { PanelWait } from './PanelWait';

/** Everybody who waits now. */
const waits = new Set<object>();
let sign: PanelWait | null = null;

/**
 * Keeps touches away and, after a moment, shows that something loads, until the answer is called. Several may wait at
 * once: the sign stays for the last of them. So whoever goes on waiting begins the next wait before he ends this one.
 */
export function beginWait(): Done {
  const wait = {};
  waits.add(wait);
  if (!sign || sign.isClosing || sign.isDisposed) {
    sign = new PanelWait();
    mgrPanel.openPanelInstance(sign, PanelWait);
  }
  return () => {
    if (waits.delete(wait) && waits.size === 0) sign?.close();
  };
}

registry.beginWait = beginWait;
declare module '../../core/registry' {
  interface Registry {
    beginWait: typeof beginWait;
  }
}
