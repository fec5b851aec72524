import { system } from '#system';

const memory: Record<string, string> = {};

/** Texts that outlive the run; where there is no storage, for this run only. */
export const storage = {
  getItem(key: string): string | null {
    return system.storage ? system.storage.getItem(key) : (memory[key] ?? null);
  },
  /** Throws when the text cannot be kept. */
  setItem(key: string, text: string): void {
    if (system.storage) system.storage.setItem(key, text);
    else memory[key] = text;
  },
  removeItem(key: string): void {
    if (system.storage) system.storage.removeItem(key);
    else delete memory[key];
  },
};
