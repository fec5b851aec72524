/** The first run in a browser, with real taps and drags. */
import { expect, test } from 'vitest';
import { GameBrowser } from '../../tools/GameBrowser';
import { readSign, type Sign } from '../playthrough/guideSigns';
import { playStepInBrowser, type SkincareStep } from '../playthrough/skincareStrokes';

/** The signs of the tutorial: eleven holes, three bubbles, five strokes and the result of the skincare. */
const SIGNS = 20;
const TWO_FRAMES = 'new Promise((done) => requestAnimationFrame(() => requestAnimationFrame(done)))';
const WAIT = { timeout: 60_000, polling: 60 };

test('a child who cannot read follows the fingers to her first makeup', { timeout: 400_000 }, async () => {
  const browser = await GameBrowser.open();
  try {
    const game = await browser.visit(216, 384);
    const { page } = game;
    await game.enterHub({ withGuides: true });
    for (let count = 0; count < SIGNS; count += 1) {
      const sign = await (await page.waitForFunction<Sign>(`(${readSign})(playtest)`, null, WAIT)).jsonValue();
      if ('tap' in sign) await game.tap(sign.tap);
      else await playStepInBrowser(game, sign.stroke as SkincareStep);
      // The game takes a tap in its next frame, and a button rests for half a second after it.
      await page.evaluate(TWO_FRAMES);
      await page.waitForTimeout(600);
    }
    await game.tap('PanelRoom/cc_btnOk');
    await page.waitForFunction(`playtest.isOpen('PanelOver')`, null, WAIT);
    expect((await game.state()).panels).not.toContain('PanelGuide');
  } finally {
    await browser.close();
  }
});
