/** The games inside the shop, from the hub's door to their rewards. */
import { expect, test, vi } from 'vitest';
import { ACCOMPANY_GAMES } from '../../src/data/constants/features';
import type { PanelInside } from '../../src/features/shopfloor/inside/PanelInside';
import type { Sprite } from '../../src/platform';
import { handInTestChannel } from '../../src/sdk/testing';
import { JUMP_PANEL } from '../../src/tables/codes';
import { requestsAt } from './channel';
import type { Game } from './Game';
import { press } from './presses';
import { clearRewards, enterHub, waitForResult } from './services';
import { CIRCLE, clapToTheEnd, serve, shownOffers } from './shopPlay';
import { prepareLevel } from './streetPlayer';
import { wildTaps } from './wildTaps';

const BEST_TITLE = '太棒了！你真厉害！';
const VISIT = '5';

function enterShop(game: Game) {
  game.goTo(JUMP_PANEL.INSIDE, 'PanelInside');
  game.run(2);
}
function start(game: Game) {
  press(game, 'PanelInside/cc_buttonStart', 'PanelDialog/cc_buttonYes');
}
function openOrder(game: Game) {
  game.openSample('PanelOrder');
  game.waitToTap('PanelOrder/cc_buttonOk');
  game.run(1);
}
/** Closes the result and what follows it, and returns its title. */
function closeResult(game: Game): string {
  waitForResult(game);
  game.waitToTap('PanelOverCommon/cc_buttonOk');
  const title = game.textOf('PanelOverCommon/cc_titleLabel');
  game.tap('PanelOverCommon/cc_buttonOk');
  game.run(2);
  if (game.panels.includes('PanelCollectOverRole')) game.tap('PanelCollectOverRole/cc_buttonClose');
  // A prize may be offered for an ad.
  clearRewards(game);
  if (game.find('PanelInside/cc_nodePartBuy')) {
    game.tap('PanelInside/cc_buttonClose');
    game.run(2);
  }
  return title;
}

test('a player who claps in time earns the best title on every level', async () => {
  const game = await enterHub();
  enterShop(game);
  for (const level of [1, 5, 10, 18, 26, 45]) {
    prepareLevel(game, ACCOMPANY_GAMES.PAISHOU, level);
    start(game);
    const begin = game.inside.Timer.time;
    clapToTheEnd(game);
    const seconds = game.inside.Timer.time - begin;
    expect(seconds).toBeGreaterThan(18);
    expect(seconds).toBeLessThan(60);
    expect(closeResult(game)).toBe(BEST_TITLE);
  }
});

test('a device that stutters when the clapping begins does not play the rest too fast', async () => {
  const game = await enterHub();
  enterShop(game);
  prepareLevel(game, ACCOMPANY_GAMES.PAISHOU, 1);
  const { frameMs } = game;
  game.frameMs = 40;
  start(game);
  game.until(() => game.find(CIRCLE) !== null);
  game.frameMs = frameMs;
  const begin = game.inside.Timer.time;
  clapToTheEnd(game);
  expect(game.inside.Timer.time - begin).toBeGreaterThan(18);
});

test('a player who starts too early sees the seconds count down', async () => {
  const game = await enterHub();
  game.registry.mgrAccompany.randomNextGame();
  enterShop(game);
  press(game, 'PanelInside/cc_buttonStart');
  game.waitFor('PanelDialog');
  const seconds = () => Number.parseInt(game.textOf('PanelDialog/cc_descLabel'), 10);
  const first = seconds();
  game.run(5);
  expect(first - seconds()).toBe(5);
  game.run(first);
  expect(game.textOf('PanelDialog/cc_descLabel')).toBe('现在可以开始啦~');
});

test('if the doll wants to visit somebody instead, the start button still starts a game', async () => {
  const game = await enterHub();
  prepareLevel(game, VISIT, 5);
  enterShop(game);
  const visit = game.registry.db.get_accompany_games_db_arr().find(({ id }) => id === VISIT)!;
  expect(game.textOf('PanelInside/cc_labelBubble')).not.toBe(visit.bubbleText);
  press(game, 'PanelInside/cc_buttonStart');
  game.until(() => game.panels.some((panel) => ['PanelDialog', 'PanelSkincare', 'PanelOutside'].includes(panel)), 20);
});

test('a player who serves the customers well earns the best title on every level', async () => {
  const game = await enterHub();
  enterShop(game);
  for (const [level, customers] of [
    [1, 2],
    [6, 3],
    [13, 2],
    [22, 3],
    [32, 3],
    [45, 4],
  ] as const) {
    prepareLevel(game, ACCOMPANY_GAMES.CZTG, level);
    start(game);
    for (let customer = 0; customer < customers; customer++) serve(game);
    expect(closeResult(game)).toBe(BEST_TITLE);
  }
});

test('an order is lent a part for one ad, however often it is tapped', async () => {
  const game = await enterHub();
  openOrder(game);
  const ads = vi.spyOn(game.registry.mgrAdv, 'dispatchAdv');
  const lent = shownOffers(game).find(({ isLent }) => isLent)!;
  game.tapAt(lent.place.x, lent.place.y);
  game.tapAt(lent.place.x, lent.place.y);
  game.run(3);
  expect(ads.mock.calls.map(([point]) => point)).toEqual(['order_try']);
  const budget = game.registry.mgrInside.curOrders[0]!.czDb.money;
  expect(game.textOf('PanelOrder/cc_moneyCount')).toBe(`${budget - lent.price}`);
});

test('nearly right parts fill the pale hearts, starting with the first', async () => {
  const game = await enterHub();
  openOrder(game);
  game.registry.mgrInside.calcStar = () => 3;
  const { place } = shownOffers(game).find(({ isLent }) => !isLent)!;
  game.tapAt(place.x, place.y);
  game.run(3);
  const hearts = game.find('PanelOrder/cc_hearts')!;
  const rows = hearts.parent!.children;
  const pale = rows[rows.indexOf(hearts) - 1]!;
  const placesOf = (row: Sprite) =>
    row.children.filter(({ visible }) => visible).map((heart) => game.placeOf(heart)?.x);
  expect(placesOf(hearts)).toEqual(placesOf(pale).slice(0, 3));
});

test('an ad for a part that ends after its order was served lends one for the next', async () => {
  const channel = handInTestChannel();
  const game = await enterHub();
  channel.answer('/c/openAdv', () => null);
  const loans = () => requestsAt(channel, 'order_try');
  const borrow = () => {
    openOrder(game);
    const { place } = shownOffers(game).find(({ isLent }) => isLent)!;
    game.tapAt(place.x, place.y);
    game.run(3);
    return game.find('PanelOrder/cc_hearts')!.children.some(({ visible }) => visible);
  };
  expect([borrow(), loans().length]).toEqual([false, 1]);
  game.tap('PanelOrder/cc_buttonOk');
  game.run(1);
  channel.endAd(loans()[0]);
  borrow();
  const budget = game.registry.mgrInside.curOrders[0]!.czDb.money;
  expect([Number(game.textOf('PanelOrder/cc_moneyCount')) < budget, loans().length]).toEqual([true, 1]);
});

test('the orders come even without their letter, but not to a shop that has closed', async () => {
  const game = await enterHub();
  enterShop(game);
  const shopOf = () => game.view<PanelInside>('PanelInside');
  const awaitLetter = () => {
    prepareLevel(game, ACCOMPANY_GAMES.CZTG, 1);
    start(game);
    game.until(() => (shopOf() as unknown as { xinfeng: object | null }).xinfeng !== null);
  };
  awaitLetter();
  shopOf().on_click_buttonClose();
  game.run(3);
  expect(game.panels).toEqual(expect.arrayContaining(['PanelInside', 'PanelOrderList']));
  game.playtest.close('PanelOrderList');
  game.inside._G.sendMsg('UI_CLOSE_ORDRE_LIST');
  game.run(2);

  awaitLetter();
  shopOf().close(true);
  game.run(5);
  expect(game.panels).not.toContain('PanelOrderList');
});

test('the shop stays visible behind a dialog', async () => {
  const game = await enterHub();
  enterShop(game);
  game.openSample('PanelDiamondGift');
  expect(game.registry.mgrPanel.findViewByName('PanelInside')?.enable).toBe(true);
});

wildTaps('PanelInside');
wildTaps('PanelOrder');
