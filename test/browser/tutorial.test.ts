/** The first run and a whole skincare in a browser, with real taps and drags. */
import { afterAll, beforeAll, expect, test } from 'vitest';
import { GameBrowser, type GamePage } from '../../tools/GameBrowser';
import { WATCH_DRAWING } from '../../tools/shot/drawing';
import { readSign, type Sign } from '../playthrough/guideSigns';
import { playStepInBrowser, SKINCARE_STEPS, type SkincareStep, TOOL_BUTTON } from '../playthrough/skincareStrokes';

/**
 * The signs of the tutorial: the bubble, the button and the two fingers of the first contract; then eleven holes, three
 * bubbles, five strokes and the result of the skincare.
 */
const SIGNS = 24;
const COINS = '1001';
const TWO_FRAMES = 'new Promise((done) => requestAnimationFrame(() => requestAnimationFrame(done)))';
const WAIT = { timeout: 60_000, polling: 60 };

let browser: GameBrowser;
beforeAll(async () => {
  browser = await GameBrowser.open();
}, 120_000);
afterAll(() => browser.close(), 60_000);

/** She cannot read, so she does what the fingers show her. That ends in the makeup room. */
async function followTutorial(game: GamePage) {
  const { page } = game;
  for (let count = 0; count < SIGNS; count += 1) {
    const sign = await (await page.waitForFunction<Sign>(`(${readSign})(playtest)`, null, WAIT)).jsonValue();
    if ('tap' in sign) await game.tap(sign.tap);
    else await playStepInBrowser(game, sign.stroke as SkincareStep);
    // The game takes a tap in its next frame, and a button rests for half a second after it.
    await page.evaluate(TWO_FRAMES);
    await page.waitForTimeout(600);
  }
}

async function playSkincare(game: GamePage) {
  for (const step of SKINCARE_STEPS) {
    if (!step.startsWith('SI_')) await game.tap(TOOL_BUTTON.free);
    await playStepInBrowser(game, step);
  }
  // From her second game on, a prize is offered for an ad.
  await game.tap('PanelAdvDialog1/cc_buttonClose');
  await game.tap('PanelOverCommon/cc_buttonOk');
}

/** The shapes are played side by side, in small windows, and nothing is drawn on the screen: all that saves time. */
test.concurrent.each([
  [288, 512],
  [288, 626],
  [384, 512],
])('a mouse plays the tutorial and all nine steps of skincare at %i x %i', { timeout: 500_000 }, async (...size) => {
  const game = await browser.visit(...size, WATCH_DRAWING);
  await game.tap('PanelSplash/cc_bg');
  await followTutorial(game);
  await game.tap('PanelRoom/cc_btnBack');
  await game.tap('PanelMain/cc_buttonPlay');
  const coins = (await game.state()).items[COINS] ?? 0;
  await playSkincare(game);
  const { items, panels } = await game.state();
  expect(items[COINS]).toBe(coins + 175);
  expect(panels).not.toContain('PanelGuide');
  await game.close();
});
