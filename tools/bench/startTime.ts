/** How long `npm start` takes in a fresh clone until it prints the address. Its packages are already installed. */
import { spawn, spawnSync } from 'node:child_process';
import { mkdtempSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';

const PORT = '5199';
const ADDRESS = 'The game is at';

/** In minutes. Only what is committed counts. */
export async function startTime(): Promise<number> {
  const clone = mkdtempSync(join(tmpdir(), 'clone-'));
  spawnSync('git', ['clone', '--quiet', '.', clone], { stdio: 'inherit' });
  symlinkSync(resolve('node_modules'), join(clone, 'node_modules'));
  const start = performance.now();
  const command = ['--import', 'tsx', 'tools/start.ts', '--port', PORT];
  // In its own process group it can be stopped together with all its builders.
  const game = spawn(process.execPath, command, { cwd: clone, detached: true, stdio: ['ignore', 'pipe', 'inherit'] });
  const ended = new Promise((done) => game.once('exit', done));
  const hasStarted = await new Promise<boolean>((done) => {
    game.stdout.on('data', (text) => String(text).includes(ADDRESS) && done(true));
    ended.then(() => done(false));
  });
  const minutes = (performance.now() - start) / 60_000;
  if (!hasStarted) throw new Error('The game did not start in a fresh clone');
  process.kill(-game.pid!, 'SIGKILL');
  await ended;
  rmSync(clone, { recursive: true, force: true, maxRetries: 5, retryDelay: 200 });
  return minutes;
}
