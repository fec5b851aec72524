import { system } from '#system';

const memory = new Map<string, string>();
/**
 * The device's storage, or null where there is none. One that throws on reading counts as none: it may hold what must
 * not be written over.
 */
let device = system.storage;

/** Texts that outlive the run; where there is no storage, for this run only. */
export const storage = {
  /** Whether texts outlive the run. */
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
  /** Throws when the text cannot be kept. */
  setItem(key: string, text: string): void {
    if (device) device.setItem(key, text);
    else memory.set(key, text);
  },
  removeItem(key: string): void {
    if (device) device.removeItem(key);
    else memory.delete(key);
  },
};
