/*
 * Runs three builds in the same folder and checks which files are made, kept and removed.
 */
import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { expect, test } from 'vitest';
import { makeFolder } from '../../test/temporaryFolder';
import { Output } from './output';

test('a build makes again only what changed, and removes what is no longer made', async () => {
  const home = makeFolder();
  // Collects the paths across all builds, but only when a `make` callback really runs.
  const made: string[] = [];
  const buildFrom = async (sources: Record<string, string>) => {
    const output = new Output('test', home);
    for (const [path, source] of Object.entries(sources)) {
      const make = () => {
        made.push(path);
        return Buffer.from(source.toUpperCase());
      };
      await output.make(path, source, make);
    }
    output.finish();
  };

  await buildFrom({ 'res/a.txt': 'apple', 'res/b.txt': 'pear' });
  await buildFrom({ 'res/a.txt': 'apricot', 'res/b.txt': 'pear' });
  // The second build adds only a.txt, whose source went from apple to apricot; pear is unchanged,
  // so b.txt appears once.
  expect(made).toEqual(['res/a.txt', 'res/b.txt', 'res/a.txt']);
  expect(readFileSync(join(home, 'public/res/a.txt'), 'utf8')).toBe('APRICOT');

  // This build never asks for a.txt, so its file must disappear, while b.txt stays.
  await buildFrom({ 'res/b.txt': 'pear' });
  expect(existsSync(join(home, 'public/res/a.txt'))).toBe(false);
  expect(readFileSync(join(home, 'public/res/b.txt'), 'utf8')).toBe('PEAR');
});
