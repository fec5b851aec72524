import { spawn } from 'node:child_process';
import { setTimeout as wait } from 'node:timers/promises';
import { stripVTControlCharacters } from 'node:util';

/** Long enough for a first start on a slow machine, which draws all pictures. */
const START_MS = 1_800_000;

/**
 * Runs `npm start` in another copy of the project, calls `visit` with the address as soon as it is printed, and then
 * stops the game. Throws if the game ends before, or prints no address.
 */
export async function startCopy(
  folder: string,
  visit: (address: string) => Promise<void> | void,
  env = process.env,
): Promise<void> {
  // Port 0 stands for any free one.
  const command = ['start', '--', '--port', '0'];
  // In its own process group it can be stopped together with all its builders.
  const game = spawn('npm', command, { cwd: folder, env, detached: true, stdio: ['ignore', 'pipe', 'inherit'] });
  const stop = () => {
    try {
      process.kill(-game.pid!, 'SIGKILL');
    } catch {
      // It has ended by itself.
    }
  };
  // What ends this process does not reach another process group, and a signal alone would not cause an "exit".
  for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.once(signal, () => process.exit(1));
  process.prependOnceListener('exit', stop);
  const ended = new Promise<void>((done) => game.once('exit', () => done()));
  const ready = new Promise<string>((done) => {
    let printed = '';
    game.stdout.on('data', (text) => {
      printed += text;
      const [address] = stripVTControlCharacters(printed).match(/http:\S+\//) ?? [];
      if (address) done(address);
    });
  });
  const failed = ended.then(() => {
    throw new Error('"npm start" has ended by itself.');
  });
  const late = wait(START_MS, null, { ref: false }).then(() => {
    throw new Error('"npm start" has printed no address.');
  });
  try {
    const address = await Promise.race([ready, failed, late]);
    await Promise.race([visit(address), failed]);
  } finally {
    stop();
    process.off('exit', stop);
    await ended;
  }
}
