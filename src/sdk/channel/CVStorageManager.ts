import * as shape from '../../core/save/shape';
import { parseJson } from '../../core/tools/json';
import type { CVEventDispatcher } from '../bus/CVEventDispatcher';
import { CVSDK } from '../console/CVSDK';
import { CVConfig } from '../settings/CVConfig';

/** The parts of the SDK that save a record. */
type Keeper = 'CVCopManager' | 'CVAdvManager' | 'CVStatisManager' | 'CVResLogTracer';

function recordKeyOf(keeper: Keeper) {
  return `${keeper}_record_${CVConfig.getConfig().s_sdk_megadata_game_id}`;
}

/** Saves the texts of the SDK in the channel's storage, or only for this run if the channel has none. */
export class CVStorageManager {
  private readonly cacheStorage = new Map<string, string>();

  constructor(private readonly bus: CVEventDispatcher) {}

  getStorage(key: string): string | null {
    const stored = this.bus.dispatchWithReturn('/sdk/getStorge', { key });
    if (stored !== null) this.cacheStorage.set(key, stored);
    return this.cacheStorage.get(key) ?? null;
  }

  /** Returns false if the text is kept only for this run. */
  setStorage(key: string, data: string): boolean {
    this.cacheStorage.set(key, data);
    const isStored = this.bus.dispatch('/sdk/setStorge', { key, data });
    if (!isStored) CVSDK.console.warn('CVStorageManager.setStorage 未找到实现！');
    return isStored;
  }

  /** Reads a record. Whatever is missing or damaged gets its start value. */
  getRecord<Saved extends object>(keeper: Keeper, declared: shape.Safe<Saved>): Saved {
    return shape.read(declared, parseJson(this.getStorage(recordKeyOf(keeper)) ?? ''));
  }

  setRecord(keeper: Keeper, record: object): boolean {
    return this.setStorage(recordKeyOf(keeper), JSON.stringify(record));
  }
}
