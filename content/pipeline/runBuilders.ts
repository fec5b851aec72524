/** Runs the builders, each in a process of its own, all at the same time. */
import { existsSync, mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { setTimeout } from 'node:timers/promises';
import { Cores, type Order } from './cores';
import { letsGameStart } from './gameStart';
import { LastBuild } from './lastBuild';

const FOLDER = 'content/builders';
const CACHE = '.cache/content';
const LOCK = `${CACHE}/lock`;
/** Milliseconds between two lines that tell how far a long build is. */
const PROGRESS_MS = 5000;

/** Whatever process this one starts has it, too. */
process.execArgv.push('--import', new URL('./witness.mjs', import.meta.url).href);

/**
 * Runs those of the builders, or of those named, for which something has changed. One that fails sets the exit code; the
 * others go on. `onPlayable` is called when only files that single features need are still missing.
 */
export async function runBuilders(wanted: readonly string[] = [], onPlayable?: () => void): Promise<void> {
  const all = readdirSync(FOLDER).flatMap((file) => file.match(/^(\w+)\.ts$/)?.[1] ?? []);
  if (!existsSync(CACHE)) {
    console.log('Making all pictures, models and sounds. This first time it takes some minutes; later builds make');
    console.log('only what has changed.');
  }
  await waitForOthers();
  try {
    const lastBuild = new LastBuild();
    const names = all.filter((name) => (wanted.length === 0 || wanted.includes(name)) && !lastBuild.isCurrent(name));
    if (names.length > 0) return await runAll(names, lastBuild, onPlayable);
    console.log('✓ No content has changed');
    onPlayable?.();
  } finally {
    rmSync(LOCK, { force: true });
  }
}

async function runAll(names: readonly string[], lastBuild: LastBuild, onPlayable?: () => void) {
  const cores = new Cores();
  const running = new Set(names);
  const ticker = setInterval(() => {
    const { done, ordered } = cores.progress;
    const jobs = done < ordered ? ` (${done} of ${ordered} models and sounds made)` : '';
    console.log(`… still building ${[...running].join(', ')}${jobs}`);
  }, PROGRESS_MS);
  const holdsUp = new Set(names);
  const letStart = (name: string) => {
    if (!holdsUp.delete(name) || holdsUp.size > 0 || !onPlayable) return;
    clearInterval(ticker);
    onPlayable();
  };
  const runOne = async (name: string) => {
    lastBuild.forget(name);
    const hasPassed = await run(name, cores, () => letStart(name));
    if (hasPassed) lastBuild.remember(name);
    else process.exitCode = 1;
    running.delete(name);
    letStart(name);
  };
  try {
    await Promise.all(names.map(runOne));
  } finally {
    clearInterval(ticker);
    cores.close();
  }
}

const run = (name: string, cores: Cores, letStart: () => void) =>
  new Promise<boolean>((done) => {
    const start = performance.now();
    const builder = cores.fork(`${FOLDER}/${name}.ts`);
    builder.on('message', (order: Order) => {
      if (letsGameStart(order)) letStart();
    });
    builder.on('exit', (code) => {
      console.log(`${code === 0 ? '✓' : '✗'} ${name} ${((performance.now() - start) / 1000).toFixed(1)} s`);
      done(code === 0);
    });
  });

/** Two builds at once would remove each other's files. The lock holds the process that builds. */
async function waitForOthers(): Promise<void> {
  mkdirSync(CACHE, { recursive: true });
  for (;;) {
    try {
      writeFileSync(LOCK, `${process.pid}`, { flag: 'wx' });
      return;
    } catch {
      if (isOver()) rmSync(LOCK, { force: true });
      else await setTimeout(100);
    }
  }
}

/** The process that holds the lock has ended without giving it back. */
function isOver(): boolean {
  try {
    process.kill(Number(readFileSync(LOCK, 'utf8')), 0);
    return false;
  } catch {
    return true;
  }
}
