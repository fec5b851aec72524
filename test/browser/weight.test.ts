/** The game's four budgets, on the published page and with an empty cache. */
import { expect, test } from 'vitest';
import { namesOf } from '../../content/pipeline/namesOf';
import { loadedUntil, slowDown } from '../../tools/bench/loading';
import { GamePage } from '../../tools/GameBrowser';
import { browser } from './shippedPage';

const BUDGETS = { megabytesUntilTitle: 3, megabytesUntilHub: 5, texturesInHub: 110, texturesInPlay: 180 };

/** The first client, with a photo shoot: the part of the game that needs the most memory at once. */
async function serveClient(game: GamePage) {
  await game.page.evaluate(`playtest.open('PanelPhone')`);
  for (const button of [
    'PanelPhone/cc_buttonYes',
    'PanelTalk/cc_buttonStart',
    // A suit for four ads is offered.
    'PanelPartLotteryProgress/cc_buttonClose',
    'PanelRoom/cc_btnOk',
    'PanelOver/cc_buttonAdv',
    'PanelPhoto/cc_buttonOk',
  ]) {
    await game.tap(button);
  }
  await game.page.waitForFunction(`playtest.find('PanelItemGet') !== null`);
  await game.quiet();
}

test('the game is as light as it should be', { timeout: 600_000 }, async () => {
  const page = await browser.browser.newPage({ viewport: { width: 216, height: 384 } });
  const game = new GamePage(page);
  await slowDown(page);
  await page.goto(browser.address);
  const megabytesUntilTitle = await loadedUntil(page, browser.folder, `globalThis.playtest?.find('PanelSplash')`);

  await game.enterHub();
  await game.quiet();
  const megabytesUntilHub = await loadedUntil(page, browser.folder, 'true');
  const texturesInHub = await page.evaluate<number>('playtest.textureMegabytes');

  await page.evaluate(
    'globalThis.most = 0; setInterval(() => { most = Math.max(most, playtest.textureMegabytes); }, 50)',
  );
  await serveClient(game);
  const texturesInPlay = await page.evaluate<number>('most');
  const weights: typeof BUDGETS = { megabytesUntilTitle, megabytesUntilHub, texturesInHub, texturesInPlay };
  await game.close();
  console.log(weights);
  for (const name of namesOf(BUDGETS)) {
    expect.soft(weights[name], name).toBeLessThan(BUDGETS[name]);
  }
});
