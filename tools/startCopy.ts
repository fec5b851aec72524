import { spawn } from 'node:child_process';
import { stripVTControlCharacters } from 'node:util';

/**
 * Runs `npm start` in another copy of the project, calls `visit` with the address as soon as it is printed, and then
 * stops the game. Throws if the game ends before.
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
  const stop = () => process.kill(-game.pid!, 'SIGKILL');
  // Ctrl+C does not reach another process group.
  process.once('SIGINT', () => process.exit(130));
  process.once('exit', stop);
  const ended = new Promise<void>((done) => game.once('exit', () => done()));
  ended.then(() => process.off('exit', stop));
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
  try {
    await Promise.race([ready.then(visit), failed]);
  } finally {
    if (game.exitCode === null) stop();
    await ended;
  }
}
