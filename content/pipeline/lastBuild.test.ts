/*
 * Checks when LastBuild lets a builder be skipped. builtHome plays one complete build in a
 * temporary folder: it writes sources and a made file, takes the snapshot, then stores an account
 * and the state that belongs to it. Each test changes something and asks a new LastBuild, because
 * the sources are read only in the constructor.
 */
import { createHash } from 'node:crypto';
import { rmSync } from 'node:fs';
import { join } from 'node:path';
import { expect, onTestFinished, test, vi } from 'vitest';
import { makeFolder, write } from '../../test/temporaryFolder';
import { type Account, LastBuild } from './lastBuild';

const hashOf = (text: string) => createHash('sha256').update(text).digest('hex');
const remove = (home: string, path: string) => rmSync(join(home, path), { recursive: true });

/** The folder of a project in which a builder has run. */
function builtHome(change?: (home: string) => void): string {
  // The order matters here: the snapshot must follow the first writes, and `change` must follow
  // the snapshot, so that it acts like an edit during the build. Without an account the builder is
  // not current yet.
  const home = makeFolder();
  const sources = ['src/fruit/index.ts', 'src/fruit/pip.ts', 'src/tree.ts', 'content/taken/a.png', 'package-lock.json'];
  for (const path of [...sources, 'public/res/a.json']) write(home, path, path);
  const build = new LastBuild(home);
  expect(build.isCurrent('fruit')).toBe(false);
  change?.(home);
  // 'content/saves' does not exist, so the state holds no value for it until a file appears there.
  // The null demands that old.json stay absent.
  const account: Account = {
    read: ['', 'src/fruit/index.ts', 'src/fruit', 'src', 'content/taken', 'content/saves'],
    variables: ['FRUIT'],
    made: { 'public/res/a.json': hashOf('public/res/a.json'), 'public/res/old.json': null },
  };
  // remember reads the account from the disk and stores no state if there is none.
  write(home, '.cache/content/fruit.account.json', JSON.stringify(account));
  build.remember('fruit');
  return home;
}

// A change to src/tree.ts doesn't count although 'src' was read, because a folder's entry holds
// only the names of its modules.
test.each<[string, (home: string) => void]>([
  ['nothing has changed', () => {}],
  ['what others read has changed', (home) => write(home, 'src/tree.ts', 'new')],
  [
    'a comment is changed',
    (home) => write(home, 'src/fruit/index.ts', '/** An\n * apple. */\n  // Red.\nsrc/fruit/index.ts'),
  ],
  ['a test is added', (home) => write(home, 'src/fruit/pip.test.ts', '')],
  ['the page is built for publishing', (home) => write(home, 'dist/index.html', '')],
])('a builder need not run when %s', (_, change) => {
  const home = builtHome();
  change(home);
  expect(new LastBuild(home).isCurrent('fruit')).toBe(true);
});

// For other files the folder's entry also holds the hash, so a new a.png changes 'content/taken'.
// A new src/fruit.ts changes 'src' by its name alone.
test.each<[string, (home: string) => void]>([
  ['a module is changed', (home) => write(home, 'src/fruit/index.ts', 'new')],
  ['a module is removed', (home) => remove(home, 'src/fruit/index.ts')],
  ['a new module takes the place of a folder', (home) => write(home, 'src/fruit.ts', '')],
  ['a picture is changed in a folder that it lists', (home) => write(home, 'content/taken/a.png', 'new')],
  ['there is now what it looked for in vain', (home) => write(home, 'content/saves/a.json', '{}')],
  ['other packages are wanted', (home) => write(home, 'package-lock.json', 'new')],
  ['other packages are installed', (home) => write(home, 'node_modules/.package-lock.json', 'new')],
  ['a variable that it reads has another value', () => vi.stubEnv('FRUIT', 'pear')],
  ['a made file is changed', (home) => write(home, 'public/res/a.json', 'new')],
  ['a made file is removed', (home) => remove(home, 'public/res/a.json')],
  ['a removed file is there again', (home) => write(home, 'public/res/old.json', '')],
])('a builder runs again when %s', (_, change) => {
  // Registered before the change, so that FRUIT is reset even if an expectation fails.
  onTestFinished(() => void vi.unstubAllEnvs());
  const home = builtHome();
  change(home);
  expect(new LastBuild(home).isCurrent('fruit')).toBe(false);
});

test('a source that changes during a build counts for the next one', () => {
  // The remembered state still has the hash of the old text, so the next snapshot differs from it.
  const home = builtHome((home) => write(home, 'src/fruit/index.ts', 'new'));
  expect(new LastBuild(home).isCurrent('fruit')).toBe(false);
});
