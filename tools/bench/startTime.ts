/** How long `npm start` takes in a fresh clone until it prints the address. Its packages are already installed. */
import { spawnSync } from 'node:child_process';
import { mkdtempSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { startCopy } from '../startCopy';

/** In minutes. Only what is committed counts. */
export async function startTime(): Promise<number> {
  const clone = mkdtempSync(join(tmpdir(), 'clone-'));
  spawnSync('git', ['clone', '--quiet', '.', clone], { stdio: 'inherit' });
  symlinkSync(resolve('node_modules'), join(clone, 'node_modules'));
  const start = performance.now();
  let minutes = 0;
  await startCopy(clone, () => {
    minutes = (performance.now() - start) / 60_000;
  });
  rmSync(clone, { recursive: true, force: true, maxRetries: 5, retryDelay: 200 });
  return minutes;
}
