import { mkdirSync, renameSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';

/** Writes in one step, so that a game or a second build that is running never reads half a file. */
export function writeWhole(file: string, data: Uint8Array | string): void {
  mkdirSync(dirname(file), { recursive: true });
  const half = `${file}.${process.pid}`;
  writeFileSync(half, data);
  rename(half, file);
}

/** Windows refuses this while a server or a virus scanner has one of the files open, so it is tried for a second. */
export function rename(from: string, to: string): void {
  const end = performance.now() + 1000;
  for (;;) {
    try {
      renameSync(from, to);
      return;
    } catch (error) {
      if (performance.now() > end) throw error;
    }
  }
}
