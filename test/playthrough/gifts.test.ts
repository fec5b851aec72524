/** Gifts for quick fingers, and cards with prizes. */
import { expect, test, vi } from 'vitest';
import { CURRENCY } from '../../src/tables/items';
import type { Game } from './Game';
import { press } from './presses';
import { clearRewards, enterHub, tapTwice, watchPurse } from './services';
import { wildTaps } from './wildTaps';

const YES = 'PanelDialogEgg/cc_buttonYes';
/** How many diamonds and coins the player gets meanwhile. */
function gains(game: Game, play: () => void) {
  const gained = watchPurse(game);
  play();
  return gained();
}
function openEgg(game: Game) {
  game.registry.mgrAlert.openPanelLoading('PanelEgg');
  press(game, YES);
  // The time starts with the first tap.
  game.run(40);
}

test('ten quick taps win diamonds three times a day, then coins; slow ones win nothing', async () => {
  const game = await enterHub();
  const grab = (taps: number) =>
    gains(game, () => {
      openEgg(game);
      for (let tap = 0; tap < taps; tap++) game.tap('PanelEgg/cc_buttonGet');
      if (taps < 10) {
        game.run(31);
        press(game, YES);
      } else clearRewards(game);
      game.run(2);
    });
  expect([grab(12), grab(9), grab(10), grab(10), grab(10)]).toEqual([
    { diamonds: 10, coins: 0 },
    { diamonds: 0, coins: 0 },
    { diamonds: 10, coins: 0 },
    { diamonds: 10, coins: 0 },
    { diamonds: 0, coins: 1000 },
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
  game.give(CURRENCY.diamond, 100);
  vi.spyOn(game.registry.mgrAdv, 'getActive').mockReturnValue(false);
  const cards = Array.from({ length: 9 }, () => ({ itemId: CURRENCY.coin, count: 300 }));
  vi.spyOn(game.registry.mgrPartLottery, 'getAllLotteryItems').mockReturnValue(cards);
  game.openSample('PanelFlopCard');
  game.run(1);
  const turns = [
    { x: 150, gained: { diamonds: 0, coins: 300 } },
    { x: 300, gained: { diamonds: -10, coins: 300 } },
  ];
  for (const { x, gained } of turns) {
    const change = gains(game, () => {
      game.tapAt(x, 380);
      game.tapAt(x, 380);
      game.run(1.5);
    });
    expect(change).toEqual(gained);
    tapTwice(game, 'PanelFlopCard/cc_buttonOpenSure');
    game.run(1);
  }
  expect(game.textOf('PanelFlopCard/cc_labelDesc')).toBe('本次消耗20钻石');
});

wildTaps('PanelEgg');
wildTaps('PanelFlopCard');
