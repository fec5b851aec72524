import { afterAll, beforeAll, expect, test } from 'vitest';
import { actOldest } from '../../tools/oldestBrowser';
import { Pages } from './inPage';

let pages: Pages;
beforeAll(async () => {
  pages = await Pages.open();
  pages.firstScript = actOldest();
}, 60_000);
afterAll(() => pages.close(), 60_000);

/** Each page checks itself and lists what is wrong. */
test.each([
  ['context'],
  ['materials'],
  ['painting'],
  ['touching'],
  ['fingers'],
  ['wheel'],
  ['doll'],
  ['ownGarments'],
  ['files'],
  ['film'],
  ['panels'],
  ['pictures'],
  ['rooms'],
  ['scene3d'],
  ['sounds'],
  ['textInput'],
  // On a canvas with two pixels for each stage unit.
  ['texts', 1152, 2048],
])('%s', { timeout: 300_000 }, async (name, width?: number, height?: number) => {
  expect(await pages.run(name, width, height)).toEqual([]);
});
