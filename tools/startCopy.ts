import { spawn } from 'node:child_process';

const PORT = '5199';
const PRINTED = 'The game is at';

/**
 * Runs `npm start` in another copy of the project, calls `visit` with the address as soon as it is printed, and then
 * stops the game. Throws if the game ends before.
 */
export async function startCopy(
  folder: string,
  visit: (address: string) => Promise<void> | void,
  env = process.env,
): Promise<void> {
  const command = ['start', '--', '--port', PORT];
  // In its own process group it can be stopped together with all its builders.
  const game = spawn('npm', command, { cwd: folder, env, detached: true, stdio: ['ignore', 'pipe', 'inherit'] });
  const ended = new Promise<void>((done) => game.once('exit', () => done()));
  const ready = new Promise<void>((done) => {
    game.stdout.on('data', (text) => String(text).includes(PRINTED) && done());
  });
  const failed = ended.then(() => {
    throw new Error('"npm start" has ended by itself.');
  });
  try {
    await Promise.race([ready.then(() => visit(`http://localhost:${PORT}`)), failed]);
  } finally {
    if (game.exitCode === null) process.kill(-game.pid!, 'SIGKILL');
    await ended;
  }
}
