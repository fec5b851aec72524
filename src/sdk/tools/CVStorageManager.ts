import * as shape from '../../core/save/shape';
import type { CVEventDispatcher } from '../bus/CVEventDispatcher';
import { CVSDK } from '../console/CVSDK';
import { parseJson } from './json';

/** Texts that the SDK keeps: in the storage of the channel, or for this run where it has none. */
export class CVStorageManager {
  private readonly cacheStorage = new Map<string, string>();

  constructor(private readonly bus: CVEventDispatcher) {}

  getStorage(key: string): string | null {
    const stored = this.bus.dispatchWithReturn('/sdk/getStorge', { key });
    if (stored !== null) this.cacheStorage.set(key, stored);
    return this.cacheStorage.get(key) ?? null;
  }
  /** False when it will not outlive the run. */
  setStorage(key: string, data: string): boolean {
    this.cacheStorage.set(key, data);
    const isStored = this.bus.dispatch('/sdk/setStorge', { key, data });
    if (!isStored) CVSDK.console.warn('CVStorageManager.setStorage 未找到实现！');
    return isStored;
  }

  /** A record kept as JSON; what is missing or damaged falls back on its start value. */
  getRecord<Saved extends object>(key: string, declared: shape.Safe<Saved>): Saved {
    return shape.read(declared, parseJson(this.getStorage(key) ?? ''));
  }
  setRecord(key: string, record: object) {
    this.setStorage(key, JSON.stringify(record));
  }
}
