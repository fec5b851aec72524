import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';
import { expect, onTestFinished, test } from 'vitest';
import { LastBuild } from './lastBuild';

const write = (home: string, path: string, text: string) => {
  mkdirSync(dirname(join(home, path)), { recursive: true });
  writeFileSync(join(home, path), text);
};

/** The home of a project whose content is built. */
function builtHome(): string {
  const home = mkdtempSync(join(tmpdir(), 'content-'));
  onTestFinished(() => rmSync(home, { recursive: true }));
  for (const path of ['content/cfg/a.ts', 'src/b.ts', 'package-lock.json', 'public/res/a.json', '.cache/made/a.json']) {
    write(home, path, path);
  }
  const build = new LastBuild(home);
  expect(build.isCurrent()).toBe(false);
  build.remember();
  return home;
}

test('a build is current as long as nobody has changed what it read or made', () => {
  expect(new LastBuild(builtHome()).isCurrent()).toBe(true);
});

test.each<[string, (home: string) => void]>([
  ['a source is changed', (home) => write(home, 'content/cfg/a.ts', 'new')],
  ['a source is added', (home) => write(home, 'content/cfg/c.ts', '')],
  ['a source is removed', (home) => rmSync(join(home, 'src/b.ts'))],
  ['a developer saves in the editors', (home) => write(home, 'content/saves/a.json', '{}')],
  ['another package is installed', (home) => write(home, 'node_modules/.package-lock.json', 'new')],
  ['a made file is changed', (home) => write(home, 'public/res/a.json', 'new')],
  ['a made file is removed', (home) => rmSync(join(home, 'public/res/a.json'))],
  ['a file is added among the made ones', (home) => write(home, 'public/res/cfg/3dConfig.json', '')],
  ['what the editors compare with is gone', (home) => rmSync(join(home, '.cache/made'), { recursive: true })],
  [
    'a source is changed during the build',
    (home) => {
      const build = new LastBuild(home);
      write(home, 'src/b.ts', 'new');
      build.remember();
    },
  ],
])('content is built again when %s', (_, change) => {
  const home = builtHome();
  change(home);
  expect(new LastBuild(home).isCurrent()).toBe(false);
});
