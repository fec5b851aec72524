/** The first ten minutes of a new player, and what is visible during them. */
import { expect, test } from 'vitest';
import { CURRENCY } from '../../src/tables/items';
import { HURRY } from '../../tools/shot/hurry';
import { todaysShare } from '../today';
import { comeBack, playFirstMinutes, playSkincare } from './newPlayer';
import { Onlooker, saveSights } from './Onlooker';
import { browser } from './shippedPage';

const SKINCARE_PAY = 175;
/** The second skincare also leads to the next level. */
const LEVEL_REWARD = 700;

/** Small windows, because a browser without a graphics card needs time for every pixel. */
const SHAPES = [
  [216, 384],
  [216, 470],
  [288, 384],
] as const;
/**
 * Each day tests one shape. `SHARE=all npx vitest run test/browser/firstMinutes` tests all of them at the same time.
 */
const today = todaysShare(SHAPES, SHAPES.length);

test.concurrent.each(today)('a new player at %i x %i', { timeout: 1_800_000 }, async (width, height) => {
  const game = await browser.visit(width, height, HURRY);
  const onlooker = new Onlooker(game);
  try {
    await playFirstMinutes(game, onlooker);

    const coins = (await game.state()).items[CURRENCY.coin] ?? 0;
    await playSkincare(game, onlooker);
    const after = await game.state();
    expect(after.items[CURRENCY.coin]).toBe(coins + SKINCARE_PAY + LEVEL_REWARD);
    expect(after.panels).not.toContain('PanelGuide');

    await comeBack(game);
    await game.tap('PanelSplash/cc_bg');
    // The page has closed on the result, so the chip that the game offers comes now.
    await game.tap('PanelCollectOverRole/cc_buttonClose');
    await game.waitFor(`playtest.canTap('PanelMain/cc_buttonEntrust')`);
    await onlooker.look('the hub after a restart');
  } finally {
    await saveSights(`first-minutes-${width}x${height}`, onlooker.pictures);
  }
  await game.close();
  expect(onlooker.takeFaults()).toEqual([]);
});
