/** Runs the builders, each in its own process, all at the same time. */
import { once } from 'node:events';
import { existsSync, mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { setTimeout } from 'node:timers/promises';
import { loadEnv } from 'vite';
import { Cores, type Order } from './cores';
import { letsGameStart } from './gameStart';
import { LastBuild } from './lastBuild';

const FOLDER = 'content/builders';
const CACHE = '.cache/content';
const LOCK = `${CACHE}/lock`;
/** Nobody sees what these make before the hub, so the very first start does not wait for them. */
const LATE = ['creatures', 'figures', 'garments', 'tracks'];
/** The milliseconds between two lines that show the progress of a long build. */
const PROGRESS_MS = 5000;

/** Every process that this one starts has it, too. */
process.execArgv.push('--import', new URL('./witness.mjs', import.meta.url).href);
/** Drawings need large pieces of memory again and again. Returning them at once took 40 % of the drawing time. */
process.env.MIMALLOC_PURGE_DELAY = '1000';
/** A builder that reads this runs again when the settings have changed. Vite also finds them in a file ".env". */
process.env.SETTINGS_OF_BUILD = loadEnv('production', '.').VITE_SDK_SETTINGS ?? '';

/**
 * Runs all builders, or the named ones, if something has changed for them. If one fails, it sets the exit code, and the
 * others continue. `onPlayable` is called when only files for single features are still missing.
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
    console.log(`✓ Nothing has changed for ${wanted.join(', ') || 'any builder'}`);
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

  /** `playable` ends when the game does not need the rest of what this builder makes. */
  const start = (name: string) => {
    lastBuild.forget(name);
    const begin = performance.now();
    const builder = cores.fork(`${FOLDER}/${name}.ts`);
    const done = once(builder, 'exit').then(([code]) => {
      console.log(`${code === 0 ? '✓' : '✗'} ${name} ${((performance.now() - begin) / 1000).toFixed(1)} s`);
      if (code === 0) lastBuild.remember(name);
      else process.exitCode = 1;
      running.delete(name);
    });
    const letStart = new Promise<void>((resolve) => {
      builder.on('message', (order: Order) => {
        if (letsGameStart(order)) resolve();
      });
    });
    return { playable: Promise.race([letStart, done]), done };
  };

  // Files of an earlier build may be outdated, and the game must not show them.
  const canWait = (name: string) => LATE.includes(name) && !existsSync(`${CACHE}/${name}.json`);
  const late = onPlayable ? names.filter(canWait) : [];
  const first = names.filter((name) => !late.includes(name)).map(start);
  try {
    await Promise.all(first.map(({ playable }) => playable));
    if (onPlayable) {
      clearInterval(ticker);
      onPlayable();
    }
    await Promise.all([...first, ...late.map(start)].map(({ done }) => done));
  } finally {
    clearInterval(ticker);
    cores.close();
  }
}

/** Two builds at once would remove each other's files. The lock contains the id of the process that builds. */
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

/** Whether the process with the lock has ended without removing it. */
function isOver(): boolean {
  try {
    process.kill(Number(readFileSync(LOCK, 'utf8')), 0);
    return false;
  } catch {
    return true;
  }
}
