/*
 * Runs whole builds in temporary projects and checks which builders ran and what they made. The
 * builders are small modules kept here as text; a Project writes them into its own folder, starts
 * build.ts there as a separate process and reads the log and the results. Their pipeline imports
 * point back to this repository, while relative paths resolve in the project. What one build
 * leaves in the folder decides what the next one runs, so the order of steps in a test matters.
 */
import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { join, resolve } from 'node:path';
import { pathToFileURL } from 'node:url';
import { expect, test } from 'vitest';
import { makeFolder, write } from '../../test/temporaryFolder';

/**
 * Resolves from the folder in which the tests run, and returns a quoted literal that fits into the
 * source texts below.
 */
const urlOf = (path: string) => JSON.stringify(pathToFileURL(resolve(path)).href);

const BUILD = `
import { runBuilders } from ${urlOf('content/pipeline/runBuilders.ts')};
await runBuilders([], () => console.log('playable'));
`;

/** These read files in all the ways in which builders do. */
const fruit = `
import { readFileSync } from 'node:fs';
import { Output } from ${urlOf('content/pipeline/output.ts')};
import { basket } from '../basket';
const output = new Output('fruit');
if (basket === 'torn') process.exitCode = 1;
output.write('res/fruit.txt', basket + readFileSync('content/fruit.txt', 'utf8'));
output.finish();
`;
const trees = `
import { Output } from ${urlOf('content/pipeline/output.ts')};
import { sourcesIn } from ${urlOf('content/pipeline/sources.ts')};
const output = new Output('trees');
output.write('res/trees.txt', Object.values(await sourcesIn('content/trees')).join());
output.finish();
`;

/** One of its many jobs fails at once. */
const cakes = `
import { availableParallelism } from 'node:os';
import bake from './jobs/cake';
await Promise.all(Array.from({ length: 3 * availableParallelism() }, (_, index) => bake(index)));
`;
/**
 * Only job 0 throws; the others each take half a second, so they cannot have finished when it
 * fails.
 */
const cake = `
import { setTimeout } from 'node:timers/promises';
import { onAnyCore } from ${urlOf('content/pipeline/cores.ts')};
export default onAnyCore(import.meta.url, async (index: number) => {
  if (index === 0) throw new Error('burnt');
  await setTimeout(500);
});
`;

/** Files that the game does not need at first. */
const tracks = `
import { existsSync } from 'node:fs';
import { Output } from ${urlOf('content/pipeline/output.ts')};
const output = new Output('tracks');
output.write('res/order.txt', existsSync('public/res/trees.txt') ? 'after the trees' : 'too early');
output.finish();
`;

/** A build that takes longer will never end. */
const PATIENCE_MS = 120_000;

class Project {
  readonly home = makeFolder();

  constructor(files: Readonly<Record<string, string>>) {
    for (const [path, text] of Object.entries(files)) this.write(path, text);
  }
  write(path: string, text: string) {
    write(this.home, path, text);
  }
  /** Builds, and returns the builders that ran: "✓ fruit" or "✗ fruit". */
  build(): string[] {
    // The project has no node_modules, so the loader comes from this repository.
    const tsx = pathToFileURL(resolve('node_modules/tsx/dist/loader.mjs')).href;
    const { stdout: log, signal } = spawnSync(process.execPath, ['--import', tsx, 'build.ts'], {
      cwd: this.home,
      encoding: 'utf8',
      stdio: ['ignore', 'pipe', 'inherit'],
      timeout: PATIENCE_MS,
    });
    // A build stopped by the timeout has a signal here. A failed builder only changes the exit
    // code, which passes.
    expect(signal).toBeNull();
    // This appears even if a builder fails, because its exit also ends the wait for it.
    expect(log).toContain('playable');
    expect(existsSync(join(this.home, '.cache/content/lock'))).toBe(false);
    // Builders end in any order, hence the sorting. No match gives an empty list, and "tracks" is
    // never listed.
    return (log.match(/[✓✗] (fruit|trees|cakes)/g) ?? []).sort();
  }
  made = (path: string) => readFileSync(join(this.home, 'public/res', path), 'utf8');
}

test('only the builders whose sources have changed run, and those that have failed', () => {
  const project = new Project({
    'package.json': '{ "type": "module" }',
    'build.ts': BUILD,
    'content/builders/fruit.ts': fruit,
    'content/builders/trees.ts': trees,
    'content/builders/tracks.ts': tracks,
    'content/basket.ts': "export const basket = 'wicker ';",
    'content/fruit.txt': 'apple',
    'content/trees/ash.ts': "export default 'ash';",
  });
  expect(project.build()).toEqual(['✓ fruit', '✓ trees']);
  // On a first build "tracks" starts only after the other builders are done, so it finds their
  // file.
  expect(project.made('order.txt')).toBe('after the trees');
  expect(project.build()).toEqual([]);

  project.write('content/fruit.txt', 'pear');
  // A result that differs from its recorded hash also makes its builder run again.
  project.write('public/res/trees.txt', 'by hand');
  expect(project.build()).toEqual(['✓ fruit', '✓ trees']);
  expect([project.made('fruit.txt'), project.made('trees.txt')]).toEqual(['wicker pear', 'ash']);

  // The builder has listed this folder, so a new file in it counts as a change.
  project.write('content/trees/oak.ts', "export default 'oak';");
  expect(project.build()).toEqual(['✓ trees']);
  expect(project.made('trees.txt')).toBe('ash,oak');

  project.write('content/basket.ts', "export const basket = 'torn';");
  expect(project.build()).toEqual(['✗ fruit']);
  // Nothing has changed since, but only a builder that exits with 0 is remembered as current.
  expect(project.build()).toEqual(['✗ fruit']);
});

test('a builder that uses the settings of the build runs again when they change', () => {
  const project = new Project({
    'package.json': '{ "type": "module" }',
    'build.ts': BUILD,
    'content/builders/fruit.ts': fruit.replace('basket +', 'process.env.SETTINGS_OF_BUILD +'),
    'content/basket.ts': "export const basket = '';",
    'content/fruit.txt': ' apple',
  });
  project.build();
  // runBuilders copies this setting into SETTINGS_OF_BUILD, which was empty in the first build;
  // now "green" + " apple" is written.
  project.write('.env', 'VITE_SDK_SETTINGS=green');
  expect(project.build()).toEqual(['✓ fruit']);
  expect(project.made('fruit.txt')).toBe('green apple');
});

test('if a job fails, the build ends without the jobs that still wait', () => {
  const project = new Project({
    'package.json': '{ "type": "module" }',
    'build.ts': BUILD,
    'content/builders/cakes.ts': cakes,
    'content/builders/jobs/cake.ts': cake,
  });
  expect(project.build()).toEqual(['✗ cakes']);
});
