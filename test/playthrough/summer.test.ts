/** A child plays the summer run. */
import { expect, test } from 'vitest';
import { JUMP_PANEL } from '../../src/tables/codes';
import { CURRENCY } from '../../src/tables/items';
import type { Game } from './Game';
import { clearRewards, enterHub } from './services';
import { START, SURE, walk } from './summerPlay';
import { wildTaps } from './wildTaps';

const OFFER = 'PanelSummerParkourContract';

async function enter(earlier?: Game) {
  const game = await enterHub(earlier, 60);
  game.registry.mgrJumpPanel.jumpTo(JUMP_PANEL.SUMMER_PARKOUR);
  return game;
}
async function openMenu(earlier?: Game) {
  const game = await enter(earlier);
  game.waitToTap(START);
  game.run(1);
  return game;
}

test('in good clothes the player passes the stage, in bad ones not', async () => {
  const game = await openMenu();
  const coins = game.count(CURRENCY.coin);
  walk(game, true);
  expect(game.registry.mgrSummerParkour.getStageId()).toBe(2);
  const paid = game.count(CURRENCY.coin) - coins;
  expect(paid).toBeGreaterThan(0);

  // When the player has seen her pay, the fairy offers a chip for diamonds.
  game.waitFor('PanelItemGet');
  clearRewards(game);
  game.waitFor(OFFER);
  game.give(CURRENCY.diamond, 300);
  clearRewards(game);
  game.tapAtOnce(`${OFFER}/cc_buttonAdd`, `${OFFER}/cc_buttonAdd`);
  game.run(4);
  expect(game.count('pwjsb_chip')).toBe(1);

  const again = await openMenu(game);
  expect([again.textOf('PanelSummerParkour/cc_labelStage'), again.count('pwjsb_chip')]).toEqual(['第2关', 1]);
  expect(again.count(CURRENCY.coin)).toBe(coins + paid);
  walk(again, false);
  expect(again.registry.mgrSummerParkour.getStageId()).toBe(2);
  // The heart that shows how close the player came is completely on the screen.
  const heart = again.find('PanelSummerParkour/cc_spriteCharmProgressBg')!;
  expect(heart.localToGlobal({ x: heart.width, y: 0 }).x).toBeLessThan(again.stage.width);
});

test('who turns back on the way keeps the coins that she has collected', async () => {
  const game = await openMenu();
  const before = game.count(CURRENCY.coin);
  game.tap(START);
  const collected = () => Number(game.textOf('PanelSummerParkour/cc_labelCoinNum'));
  game.until(() => collected() > 0, 60);
  const coins = collected();
  game.tap('PanelSummerParkour/cc_buttonClose');
  game.waitFor('PanelMain');
  expect(game.count(CURRENCY.coin) - before).toBeGreaterThanOrEqual(2 * coins);
});

test('who closes the page at the end of a won walk is offered her chip on the next visit', async () => {
  const game = await openMenu();
  walk(game, true);
  const later = await enter(game);
  later.waitFor(OFFER, 30);
  later.tap(`${OFFER}/cc_buttonClose`);
  later.waitToTap(START);
  later.run(1);
  const last = await openMenu(later);
  expect(last.panels).not.toContain(OFFER);
});

test("many taps on the fairy's chips let the player walk as the fairy, once", async () => {
  const game = await openMenu();
  const chips = game.placeOf(game.find('PanelSummerParkour/cc_spriteProgress')!)!;
  for (let tap = 0; tap < 12; tap++) game.tapAt(chips.x, chips.y);
  game.until(() => game.find(SURE) !== null, 90);
  expect(game.registry.mgrSummerParkour.getStageId()).toBe(2);
});

wildTaps('PanelSummerParkour');
wildTaps(OFFER);
