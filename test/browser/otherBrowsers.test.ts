/**
 * The first minutes of a new player and a short tour, in Firefox and in WebKit, which all browsers on an iPhone use.
 */
import { expect, inject, test } from 'vitest';
import type { XY } from '../../src/platform/math';
import type { AnyPanel } from '../../src/start/Sample';
import { findOther, OTHER_BROWSERS, visitIn } from '../../tools/browsers/otherBrowsers';
import type { PlayedPage } from '../../tools/PlayedPage';
import { HURRY } from '../../tools/shot/hurry';
import { comeBack, playFirstMinutes } from './newPlayer';
import { Onlooker, saveSights } from './Onlooker';
import { Tourist } from './Tourist';
import { TOUR } from './tour';

/** Runs before the game, and lets a test check whether sounds can be heard. */
const LISTEN = `{
  const contexts = [];
  globalThis.AudioContext = class extends AudioContext {
    constructor(...options) {
      super(...options);
      contexts.push(this);
    }
  };
  globalThis.isHeard = () => contexts.some(({ state, currentTime }) => state === 'running' && currentTime > 0);
}`;

/** Takes the graphics context away and restores it, while the game continues at its normal speed. */
const LOSE_GRAPHICS = `(async () => {
  drawing.isShown = true;
  const canvas = document.querySelector('canvas');
  const loss = canvas.getContext('webgl2').getExtension('WEBGL_lose_context');
  const isBack = new Promise((done) => canvas.addEventListener('webglcontextrestored', done, { once: true }));
  loss.loseContext();
  setTimeout(() => loss.restoreContext(), 100);
  await isBack;
  drawing.isShown = false;
})()`;

/** The page's notices with words beside their box. */
const TOO_WIDE = `[...document.querySelectorAll('p')].filter((p) => p.scrollWidth > p.clientWidth).map(({ id }) => id)`;

const DYE = 'PanelDIYOperationMain/cc_comOperation';
/** A path over the dress on the tailor's bench, in fractions of the screen. */
const OVER_DRESS = [
  [0.7, 0.55],
  [0.55, 0.46],
  [0.42, 0.43],
  [0.57, 0.4],
  [0.43, 0.37],
] as const;

async function enter(game: PlayedPage, panel: AnyPanel) {
  await game.evaluate(`playtest.enter('${panel}')`);
  await game.waitFor(`playtest.isOpen('${panel}') && playtest.isComplete('${panel}') && playtest.isQuiet()`);
}
async function dyeDress(game: PlayedPage) {
  await enter(game, 'PanelDIYOperationMain');
  await game.tap('PanelDIYOperationMain/cc_buttonNext');
  await game.pass(2);
  const place = `playtest.canTap('${DYE}') && playtest.where('${DYE}')`;
  const { x, y } = await game.waitFor<XY>(place);
  await game.moveTo(x, y);
  await game.press();
  for (const [right, down] of OVER_DRESS) {
    await game.moveTo(game.size.width * right, game.size.height * down);
    await game.pass(0.1);
  }
  await game.release();
}
async function fight(game: PlayedPage) {
  await enter(game, 'PanelCardFighting');
  await game.pass(3);
}

/** `SHARE=all` visits all features. */
const SHORT_TOUR = ['summer run', 'dance with me', 'houses'];
const stops = TOUR.filter(({ feature }) => process.env.SHARE === 'all' || SHORT_TOUR.includes(feature));

test.concurrent.for(OTHER_BROWSERS)('$name', { timeout: 3_600_000 }, async (browser, { skip }) => {
  skip(!findOther(browser), 'It is not installed.');
  const game = await visitIn(browser, inject('shippedPage'), LISTEN + HURRY);
  const onlooker = new Onlooker(game);
  try {
    // The window in which Firefox is tested is narrower than any phone.
    if (browser.name === 'WebKit') expect(await game.evaluate(TOO_WIDE)).toEqual([]);
    await playFirstMinutes(game, onlooker);
    // Firefox makes no sound on a machine without an audio device.
    if (browser.name === 'WebKit') expect(await game.evaluate('isHeard()')).toBe(true);
    await comeBack(game);
    await game.evaluate(LOSE_GRAPHICS);
    await onlooker.look('the title after its graphics were lost');
    await game.enterHub();
    const tourist = new Tourist(game, onlooker);
    for (const stop of stops) await tourist.visit(stop);
    await dyeDress(game);
    await onlooker.look('a dyed dress');
    await fight(game);
    await onlooker.look('a card fight');
    expect(onlooker.takeFaults()).toEqual([]);
  } finally {
    await saveSights(browser.name, onlooker.pictures);
    await game.close();
  }
});
