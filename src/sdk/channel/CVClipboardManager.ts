import type { CVEventDispatcher } from '../bus/CVEventDispatcher';

/** Accesses the device's clipboard through the channel's module. */
export class CVClipboardManager {
  constructor(private readonly bus: CVEventDispatcher) {}

  /** Calls back with null if the channel has no clipboard. */
  getClipboardData(finishCallback: (text: string | null) => void) {
    const isTaken = this.bus.dispatch('/sdk/getClipboardData', { finishCallback });
    if (!isTaken) finishCallback(null);
  }

  setClipboardData(data: string, finishCallback: (isStored: boolean) => void) {
    const isTaken = this.bus.dispatch('/sdk/setClipboardData', { data, finishCallback });
    if (!isTaken) finishCallback(false);
  }

  isSupport(): boolean {
    return this.bus.dispatchWithReturn('/sdk/isSupportClipboard', {}) ?? false;
  }
}
