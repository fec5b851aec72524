/** The first run and a whole skincare in a browser, with real taps and drags. */
import { afterAll, beforeAll, expect, test } from 'vitest';
import { GameBrowser, type GamePage } from '../../tools/GameBrowser';
import { WATCH_DRAWING } from '../../tools/shot/drawing';
import { readSign, type Sign } from '../playthrough/guideSigns';
import { playStepInBrowser, SKINCARE_STEPS, type SkincareStep, TOOL_BUTTON } from '../playthrough/skincareStrokes';

/** More signs than the tutorial has. */
const MOST_SIGNS = 40;
const END = 'PanelRoom/cc_btnBack';
const COINS = '1001';
/** Where the offers after a game are declined, and the result is left. */
const OFFERS = ['PanelAccompanyPartAdv/cc_buttonCancel', 'PanelAdvDialog1/cc_buttonClose'];
const RESULT = 'PanelOverCommon/cc_buttonOk';
const TWO_FRAMES = 'new Promise((done) => requestAnimationFrame(() => requestAnimationFrame(done)))';
const WAIT = { timeout: 60_000, polling: 60 };

let browser: GameBrowser;
beforeAll(async () => {
  browser = await GameBrowser.open();
}, 120_000);
afterAll(() => browser.close(), 60_000);

/** The game takes a tap in its next frame, and a button rests for half a second after it. */
async function tapTaken({ page }: GamePage) {
  await page.evaluate(TWO_FRAMES);
  await page.waitForTimeout(600);
}

/** She cannot read, so she does what the fingers show her, from the choice of her doll to the makeup room. */
async function followTutorial(game: GamePage) {
  const { page } = game;
  const next = `playtest.canTap('${END}') ? { tap: '${END}' } : (${readSign})(playtest)`;
  for (let count = 0; count < MOST_SIGNS; count += 1) {
    const sign = await (await page.waitForFunction<Sign>(next, null, WAIT)).jsonValue();
    if ('tap' in sign) await game.tap(sign.tap);
    else await playStepInBrowser(game, sign.stroke as SkincareStep);
    if ('tap' in sign && sign.tap === END) return;
    await tapTaken(game);
  }
  throw new Error('The tutorial leads nowhere');
}

const SKINCARE_PAY = 175;
/** The second skincare also brings her to the next level. */
const LEVEL_REWARD = 700;

async function playSkincare(game: GamePage) {
  for (const step of SKINCARE_STEPS) {
    if (!step.startsWith('SI_')) await game.tap(TOOL_BUTTON.free);
    await playStepInBrowser(game, step);
  }
  // From her second game on, a prize or a part is offered for an ad in front of the result.
  for (let button = ''; button !== RESULT; ) {
    const next = `${JSON.stringify([...OFFERS, RESULT])}.find((path) => playtest.canTap(path))`;
    button = await (await game.page.waitForFunction<string>(next, null, WAIT)).jsonValue();
    await game.tap(button);
    // Until then the offer that was just refused could still be tapped.
    if (button !== RESULT) await tapTaken(game);
  }
}

/** The shapes are played side by side, in small windows, and nothing is drawn on the screen: all that saves time. */
test.concurrent.each([
  [288, 512],
  [288, 626],
  [384, 512],
])('a mouse plays the tutorial and all nine steps of skincare at %i x %i', { timeout: 500_000 }, async (...size) => {
  const game = await browser.visit(...size, WATCH_DRAWING);
  await game.quiet();
  await game.page.evaluate('playtest.skipGreetings()');
  await game.tap('PanelSplash/cc_bg');
  await followTutorial(game);
  // What the doll wants to play next is her own choice, so the skincare is opened by its name.
  await game.page.waitForFunction(`playtest.canTap('PanelMain/cc_buttonPlay')`, null, WAIT);
  await game.page.evaluate(`playtest.open('PanelSkincare')`);
  const coins = (await game.state()).items[COINS] ?? 0;
  await playSkincare(game);
  const { items, panels } = await game.state();
  expect(items[COINS]).toBe(coins + SKINCARE_PAY + LEVEL_REWARD);
  expect(panels).not.toContain('PanelGuide');
  await game.close();
});
