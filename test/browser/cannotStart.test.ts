/** What the page says when the game itself cannot run. */
import { afterAll, beforeAll, expect, test } from 'vitest';
import { FAILED_LOAD } from '../../tools/ErrorLog';
import { GameBrowser } from '../../tools/GameBrowser';

const SCRIPT = /assets\/index.*\.js/;

let browser: GameBrowser;
beforeAll(async () => {
  browser = await GameBrowser.open();
}, 60_000);
afterAll(() => browser.close(), 60_000);

test('without WebGL 2 the page says so', { timeout: 60_000 }, async () => {
  const { page } = await browser.visit(288, 512);
  // Init scripts run only when a page loads, before its own scripts, hence the reload. Every kind
  // of context is then refused.
  await page.addInitScript('HTMLCanvasElement.prototype.getContext = () => null');
  await page.reload();
  await page.locator('#noGraphics').waitFor();
  expect(await page.locator('p:visible').count()).toBe(1);
  await page.close();
});

test('a lost script is told of, and the game starts by itself when it can be had', { timeout: 120_000 }, async () => {
  const game = await browser.visit(288, 512);
  const { page } = game;
  // This failure is provoked, so the game's error log is told to expect it.
  game.errors.expect(FAILED_LOAD);
  await page.route(SCRIPT, (route) => route.abort());
  await page.reload();
  await page.locator('#cannotStart').waitFor();
  // From here on the script can be fetched. The test does not reload again, so the page itself has
  // to try once more.
  await page.unroute(SCRIPT);
  await game.quiet();
  // The title panel is open and no message is left on the page.
  expect([(await game.state()).panels, await page.locator('p:visible').count()]).toEqual([['PanelSplash'], 0]);
  await page.close();
});
