import { system } from '#system';

const memory = new Map<string, string>();
/**
 * The device's storage, or null if there is none. One that throws on reading counts as missing, because it may contain
 * data that must not be overwritten.
 */
let device = system.storage;

/** Texts that are kept between runs, or without a storage only for this run. */
export const storage = {
  /** Whether texts are kept between runs. */
  get isLasting(): boolean {
    return device !== null;
  },
  getItem(key: string): string | null {
    try {
      if (device) return device.getItem(key);
    } catch {
      device = null;
    }
    return memory.get(key) ?? null;
  },
  /** Throws if the text cannot be stored. */
  setItem(key: string, text: string): void {
    if (device) device.setItem(key, text);
    else memory.set(key, text);
  },
  removeItem(key: string): void {
    if (device) device.removeItem(key);
    else memory.delete(key);
  },
};
