/** Runs the builders, each in a process of its own, all at the same time. */
import { fork } from 'node:child_process';
import { mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { setTimeout } from 'node:timers/promises';

const FOLDER = 'content/builders';
const LOCK = '.cache/content/lock';

/** All, or those named. One that fails sets the exit code; the others go on. */
export async function runBuilders(wanted: readonly string[] = []): Promise<void> {
  const names = readdirSync(FOLDER).map((file) => file.replace(/\.ts$/, ''));
  await waitForOthers();
  try {
    await Promise.all(names.filter((name) => !wanted.length || wanted.includes(name)).map(run));
  } finally {
    rmSync(LOCK, { force: true });
  }
}

const run = (name: string) =>
  new Promise<void>((done) => {
    const start = performance.now();
    fork(`${FOLDER}/${name}.ts`).on('exit', (code) => {
      console.log(`${code ? '✗' : '✓'} ${name} ${((performance.now() - start) / 1000).toFixed(1)} s`);
      if (code) process.exitCode = 1;
      done();
    });
  });

/** Two builds at once would remove each other's files. The lock holds the process that builds. */
async function waitForOthers(): Promise<void> {
  mkdirSync('.cache/content', { recursive: true });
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
