/** The game's four budgets, on the page as it is shipped and with an empty cache. */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import { expect, test } from 'vitest';
import { GamePage } from '../../tools/GameBrowser';
import { browser } from './shippedPage';

const MB = 1_000_000;
const MIB = 1024 * 1024;
const BUDGETS = { megabytesUntilTitle: 3, megabytesUntilHub: 5, texturesInHub: 110, texturesInPlay: 180 };
/** A line of 10 Mbit/s, in bytes a second. On a faster one, more would have come by the time the title shows. */
const LINE = { offline: false, latency: 20, downloadThroughput: 1.25 * MB, uploadThroughput: 1.25 * MB };

/** An expression for the page: the addresses of all files that have come so far. */
const ARRIVED = `performance.getEntriesByType('resource').map(({ name }) => name)`;

/** Matches what no player loads. */
const NOT_SHIPPED = /^\/(favicon\.ico|assets\/(playtest|debugTools)-.+\.js)$/;

function gzippedMegabytes(addresses: readonly string[]): number {
  const paths = new Set(['/index.html', ...addresses.map((each) => decodeURIComponent(new URL(each).pathname))]);
  const sizes = [...paths]
    .filter((path) => !NOT_SHIPPED.test(path))
    .map((path) => gzipSync(readFileSync(join(browser.folder, path))).length);
  return sizes.reduce((sum, size) => sum + size) / MB;
}

/** The first client, with a photo shoot: the way on which most is in memory at once. */
async function serveClient(game: GamePage) {
  await game.page.evaluate(`playtest.open('PanelPhone')`);
  for (const button of [
    'PanelPhone/cc_buttonYes',
    'PanelTalk/cc_buttonStart',
    // A suit for four ads offers itself.
    'PanelPartLotteryProgress/cc_buttonClose',
    'PanelRoom/cc_btnOk',
    'PanelOver/cc_buttonAdv',
  ]) {
    await game.tap(button);
  }
  await game.tap('PanelPhoto/cc_buttonOk');
  await game.page.waitForFunction(`playtest.find('PanelItemGet') !== null`);
  await game.quiet();
}

test('the game is as light as it should be', { timeout: 600_000 }, async () => {
  const page = await browser.browser.newPage({ viewport: { width: 216, height: 384 } });
  const game = new GamePage(page);
  await page.addInitScript('performance.setResourceTimingBufferSize(10000)');
  await (await page.context().newCDPSession(page)).send('Network.emulateNetworkConditions', LINE);
  await page.goto(browser.address);
  const untilTitle = await page.waitForFunction<string[]>(`globalThis.playtest?.find('PanelSplash') && ${ARRIVED}`);

  await game.enterHub();
  await game.quiet();
  const untilHub = await page.evaluate<string[]>(ARRIVED);
  const inHub = await page.evaluate<number>('playtest.textureBytes');

  await page.evaluate('globalThis.most = 0; setInterval(() => { most = Math.max(most, playtest.textureBytes); }, 50)');
  await serveClient(game);
  const weights: typeof BUDGETS = {
    megabytesUntilTitle: gzippedMegabytes(await untilTitle.jsonValue()),
    megabytesUntilHub: gzippedMegabytes(untilHub),
    texturesInHub: inHub / MIB,
    texturesInPlay: (await page.evaluate<number>('most')) / MIB,
  };
  await game.close();
  console.log(weights);
  for (const name of Object.keys(BUDGETS) as (keyof typeof BUDGETS)[]) {
    expect.soft(weights[name], name).toBeLessThan(BUDGETS[name]);
  }
});
