/** Gifts for quick fingers, and cards with prizes. */
import { expect, test, vi } from 'vitest';
import { CURRENCY } from '../../src/tables/items';
import type { Game } from './Game';
import { press } from './presses';
import { clearRewards, enterHub, tapTwice } from './services';
import { wildTaps } from './wildTaps';

function confirm(game: Game) {
  press(game, 'PanelDialogEgg/cc_buttonYes');
}
function openEgg(game: Game) {
  game.registry.mgrAlert.openPanelLoading('PanelEgg');
  confirm(game);
  // The time starts with the first tap.
  game.run(40);
}

test('ten quick taps win diamonds three times a day, then coins; slow ones win nothing', async () => {
  const game = await enterHub();
  const grab = (taps: number) => {
    const before = [game.count(CURRENCY.diamond), game.count(CURRENCY.coin)];
    openEgg(game);
    for (let tap = 0; tap < taps; tap++) game.tap('PanelEgg/cc_buttonGet');
    game.run(taps < 10 ? 31 : 1);
    if (taps < 10) confirm(game);
    else clearRewards(game);
    game.run(2);
    return [game.count(CURRENCY.diamond) - before[0]!, game.count(CURRENCY.coin) - before[1]!];
  };
  expect([grab(12), grab(9), grab(10), grab(10), grab(10)]).toEqual([
    [10, 0],
    [0, 0],
    [10, 0],
    [10, 0],
    [0, 1000],
  ]);
  expect(game.panels).toEqual(['PanelMain']);
});

test('a won gift uses up its chance before it is shown, and only once', async () => {
  const game = await enterHub();
  const { mgrRankHuDong } = game.registry;
  const before = mgrRankHuDong.giftCount;
  openEgg(game);
  for (let tap = 0; tap < 10; tap++) game.tap('PanelEgg/cc_buttonGet');
  expect(mgrRankHuDong.giftCount).toBe(before - 1);
  clearRewards(game);
  game.run(2);
  expect([game.panels, mgrRankHuDong.giftCount]).toEqual([['PanelMain'], before - 1]);
});

test('cards cost more and more, and the player gets what they contain', async () => {
  const game = await enterHub();
  game.inside.models.mItem.addItem(CURRENCY.diamond, 100);
  vi.spyOn(game.registry.mgrAdv, 'getActive').mockReturnValue(false);
  const cards = Array.from({ length: 9 }, () => ({ itemId: CURRENCY.coin, count: 300 }));
  vi.spyOn(game.registry.mgrPartLottery, 'getAllLotteryItems').mockReturnValue(cards);
  game.openSample('PanelFlopCard');
  game.run(1);
  const places = [150, 300];
  for (const [turn, x] of places.entries()) {
    const before = [game.count(CURRENCY.diamond), game.count(CURRENCY.coin)] as const;
    game.tapAt(x, 380);
    game.tapAt(x, 380);
    game.run(1.5);
    expect([before[0] - game.count(CURRENCY.diamond), game.count(CURRENCY.coin) - before[1]]).toEqual([turn * 10, 300]);
    tapTwice(game, 'PanelFlopCard/cc_buttonOpenSure');
    game.run(1);
  }
  expect(game.textOf('PanelFlopCard/cc_labelDesc')).toBe('本次消耗20钻石');
});

wildTaps('PanelEgg');
wildTaps('PanelFlopCard');
