/*
 * Plays the whole sequence of steps with a mouse, once per window size, and checks the coins
 * gained. One browser serves all sizes. Each run enters the hub, reads the balance, plays the
 * steps in the order of their list and confirms the last panel before it reads the balance again.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import { GameBrowser } from '../../tools/GameBrowser';
import { WATCH_DRAWING } from '../../tools/shot/drawing';
import { playStepInBrowser, SKINCARE_STEPS, TOOL_BUTTON } from '../playthrough/skincareStrokes';

let browser: GameBrowser;
beforeAll(async () => {
  browser = await GameBrowser.open();
}, 120_000);
afterAll(() => browser.close(), 60_000);

/** The shapes are played in small windows, and nothing is drawn on the screen: both save much time. */
test.each([
  [288, 512],
  [288, 626],
  [384, 512],
])('a mouse plays all nine steps of skincare in a window of %i x %i', { timeout: 400_000 }, async (width, height) => {
  const game = await browser.visit(width, height, WATCH_DRAWING);
  await game.enterHub();
  await game.tap('PanelMain/cc_buttonPlay');
  // Without an entry the balance counts as 0, and the run must then end at exactly 175.
  const coins = (await game.state()).items['1001'] ?? 0;
  for (const step of SKINCARE_STEPS) {
    if (!step.startsWith('SI_')) await game.tap(TOOL_BUTTON.free);
    await playStepInBrowser(game, step);
  }
  await game.tap('PanelOverCommon/cc_buttonOk');
  expect((await game.state()).items['1001']).toBe(coins + 175);
  await game.close();
});
