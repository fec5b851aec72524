/**
 * For CI: tries the finished content as others have it, with another Node and in a folder with a difficult name. A few
 * tests must pass there, and `npm start` must lead to the title.
 */
import { spawnSync } from 'node:child_process';
import { cpSync, mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { delimiter, dirname, join } from 'node:path';
import { openBrowser } from './browser';
import { GamePage } from './GameBrowser';
import { SMALL_WINDOW } from './PlayedPage';
import { startCopy } from './startCopy';

/** A fixed version, so that a new one breaks nothing by itself. */
const NODE = '26.15.1';
const FOLDER = '娃娃 game (1)';
/** The server translates two thousand modules for the first visit, while all cores are busy with other tests. */
const PATIENCE_MS = 600_000;
/** Without a connection npm would try again for a quarter of an hour. */
const DOWNLOAD_MS = 180_000;
/** Of the cache only what the builders remember: other tests remove their files there while this copies. */
const COPIED = ['.', '.cache/content', '.cache/made'];
const NOT_COPIED = ['.git', '.cache', '.cache/content/lock', 'node_modules', 'dist', 'shots'];

/** Returns the path of this Node, or null if it cannot be downloaded. */
function downloadNode(): string | null {
  // This package is the only one that needs its install script. Without it, the command would find our own Node.
  const words = ['--yes', '--ignore-scripts=false', `--package=node@${NODE}`, '--call=node -p process.execPath'];
  const { status, stdout } = spawnSync('npx', words, {
    encoding: 'utf8',
    stdio: ['ignore', 'pipe', 'inherit'],
    timeout: DOWNLOAD_MS,
  });
  const path = stdout.trim();
  return status === 0 && path !== process.execPath ? path : null;
}

async function visitTitle(address: string) {
  const browser = await openBrowser();
  try {
    const game = new GamePage(await browser.newPage({ viewport: SMALL_WINDOW }));
    game.page.setDefaultTimeout(PATIENCE_MS);
    await game.page.goto(address);
    await game.waitFor(`globalThis.playtest?.state().panels.includes('PanelSplash')`);
  } finally {
    await browser.close();
  }
}

const node = downloadNode();
if (!node) {
  console.log(`SKIPPED: Node ${NODE} could not be downloaded, so nothing was tried with it.`);
  process.exit();
}
const place = `Node ${NODE} in a folder called "${FOLDER}"`;
const temporary = mkdtempSync(join(tmpdir(), 'elsewhere-'));
process.once('exit', () => rmSync(temporary, { recursive: true, force: true, maxRetries: 5, retryDelay: 200 }));
const copy = join(temporary, FOLDER);
const env = { ...process.env, PATH: dirname(node) + delimiter + process.env.PATH };

function npm(...words: string[]) {
  const { status } = spawnSync('npm', words, { cwd: copy, env, stdio: 'inherit' });
  if (status !== 0) throw new Error(`"npm ${words.join(' ')}" has failed.`);
}

try {
  for (const folder of COPIED) {
    cpSync(folder, join(copy, folder), { recursive: true, filter: (path) => !NOT_COPIED.includes(path) });
  }
  // The same packages are installed here, so npm has all of them in its cache.
  npm('ci', '--prefer-offline');
  npm('run', 'unit', '--', 'src/core');
  await startCopy(copy, visitTitle, env);
  console.log(`ok     ${place}`);
} catch (error) {
  console.error(`FAILED ${place}: ${error}`);
  process.exitCode = 1;
}
// If the game has ended by itself, the browser is still waiting for it.
process.exit();
