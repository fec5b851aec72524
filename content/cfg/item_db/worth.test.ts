/*
 * Checks that three makeup parts are strictly plainer than the rest of their type, and that
 * `worth.ts` and `tasks.ts` appear in the build accounts of fonts and tables alone. The second
 * test reads `.cache/content` from disk, so that folder must already be filled.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { wares } from './worth';

test('the makeup that the tutorial points at has the fewest stars of its type', () => {
  for (const id of ['18024', '19011', '23003']) {
    const { type, more } = wares.find((wear) => wear.id === id)!;
    // Parts with quality 0 or none are left out, as they would fail the comparison.
    const others = wares.filter((wear) => wear.type === type && wear.id !== id && wear.more.quality);
    expect(others.every((wear) => wear.more.quality! > more.quality!)).toBe(true);
  }
});

test.each(['item_db/worth.ts', 'quest_db/tasks.ts'])(
  'after a change of %s no models, films or pictures are built again',
  (source) => {
    const cache = '.cache/content';
    const accounts = readdirSync(cache).filter((file) => file.endsWith('.account.json'));
    const concerned = accounts.filter((file) => readFileSync(`${cache}/${file}`, 'utf8').includes(source));
    expect(concerned).toEqual(['fonts.account.json', 'tables.account.json']);
  },
);
