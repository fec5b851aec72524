/** The games inside the shop, from the hub's door to their rewards. */
import { expect, test, vi } from 'vitest';
import type { RoleAvatar } from '../../src/avatar/doll/RoleAvatar';
import { ACCOMPANY_GAMES } from '../../src/data/constants/features';
import type { PanelInside } from '../../src/features/shopfloor/inside/PanelInside';
import type { Label, Sprite } from '../../src/platform';
import { handInTestChannel } from '../../src/sdk/testing';
import { JUMP_PANEL } from '../../src/tables/codes';
import type { Game } from './Game';
import { clearRewards, enterHub, isGameOver, waitForResult } from './services';
import { prepareLevel } from './streetPlayer';
import { wildTaps } from './wildTaps';

const BEST_TITLE = '太棒了！你真厉害！';
const CIRCLE = 'PanelInside/circleNode';
const VISIT = '5';

function enterShop(game: Game) {
  game.registry.mgrJumpPanel.jumpTo(JUMP_PANEL.INSIDE);
  game.waitFor('PanelInside', 20);
  game.run(2);
}
function start(game: Game) {
  game.until(() => game.playtest.canTap('PanelInside/cc_buttonStart'), 20);
  game.tap('PanelInside/cc_buttonStart');
  game.until(() => game.playtest.canTap('PanelDialog/cc_buttonYes'));
  game.tap('PanelDialog/cc_buttonYes');
}
/** Closes the result and what follows it, and returns its title. */
function closeResult(game: Game): string {
  waitForResult(game);
  game.until(() => game.playtest.canTap('PanelOverCommon/cc_buttonOk'), 20);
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

/** Whether the hand with the light in it is the higher one. */
function isRaised(game: Game) {
  const { avatar } = game.registry.mgrPanel.findViewByName('PanelInside') as unknown as { avatar: RoleAvatar };
  const heightOf = (hand: string): number => {
    const find = (node: typeof avatar.baseBody.node): typeof node | undefined =>
      node.name === hand ? node : node.children.map(find).find(Boolean);
    return find(avatar.baseBody.node)!.transform.position.y;
  };
  const isOnRight = game.find(CIRCLE)!.x > game.stage.width / 2;
  const [raised, other] = [heightOf('Guadian_handl'), heightOf('Guadian_handr')];
  return isOnRight ? raised > other : other > raised;
}
/** Claps each raised hand a moment after it has stopped. */
function clapToTheEnd(game: Game) {
  game.until(() => {
    const circle = game.find(CIRCLE);
    if (circle && circle.alpha > 0.999) {
      expect(isRaised(game)).toBe(true);
      game.run(0.2);
      game.tap(circle);
    }
    return isGameOver(game);
  }, 90);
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
    expect([seconds > 18, seconds < 60]).toEqual([true, true]);
    expect(closeResult(game)).toBe(BEST_TITLE);
  }
});

test('a player who starts too early sees the seconds count down', async () => {
  const game = await enterHub();
  game.registry.mgrAccompany.randomNextGame();
  enterShop(game);
  game.until(() => game.playtest.canTap('PanelInside/cc_buttonStart'), 20);
  game.tap('PanelInside/cc_buttonStart');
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
  enterShop(game);
  prepareLevel(game, VISIT, 5);
  game.until(() => game.playtest.canTap('PanelInside/cc_buttonStart'), 20);
  game.tap('PanelInside/cc_buttonStart');
  game.until(() => game.panels.some((panel) => ['PanelDialog', 'PanelSkincare', 'PanelOutside'].includes(panel)), 20);
});

/** The visible parts on offer, each with its price. An ad lends some of them. */
function shownOffers(game: Game) {
  const window = game.find('PanelOrder/cc_partList')!;
  const left = window.localToGlobal({ x: 0, y: 0 }).x;
  return window.children[0]!.children.flatMap((cell) => {
    const place = cell.visible && game.placeOf(cell);
    const price = cell.getChildByName('cc_tipText') ?? cell;
    return place && place.x > left + 20 && place.x < left + window.width - 20
      ? { place, price: Number((price as Label).text), isLent: cell.getChildByName('cc_adv')?.visible === true }
      : [];
  });
}
/** Looks through the list for a part of this price, and if there is none, back again for one that is nearly right. */
function choose(game: Game, price: number) {
  for (const [tolerance, way] of [
    [0, -150],
    [1, 150],
  ] as const) {
    for (let turn = 0; turn < 12; turn += 1) {
      const found = shownOffers(game).find((offer) => Math.abs(offer.price - price) <= tolerance);
      if (found) {
        game.tapAt(found.place.x, found.place.y);
        game.run(2);
        return;
      }
      const { x, y } = game.placeOf(game.find('PanelOrder/cc_partList')!)!;
      game.swipe({ x: x - way, y }, { x: x + way, y });
      game.run(1);
    }
  }
  throw new Error(`There is no part for ${price}`);
}
/** Serves the first order of the letter. */
function serve(game: Game) {
  game.until(() => game.playtest.isOpen('PanelOrderList') && game.find('PanelOrderList/cc_head') !== null, 20);
  game.run(1);
  game.tap('PanelOrderList/cc_head');
  game.until(() => game.playtest.canTap('PanelOrder/cc_buttonOk'), 20);
  game.run(1);
  const slots = game.find('PanelOrder/cc_layout')!.children;
  for (const slot of slots) {
    game.tap(slot);
    choose(game, Number(game.textOf('PanelOrder/cc_moneyCount')) / (slots.length - slots.indexOf(slot)));
  }
  expect(game.find('PanelOrder/cc_hearts')!.children.filter(({ visible }) => visible)).toHaveLength(5);
  game.tap('PanelOrder/cc_buttonOk');
  game.run(1);
}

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
    for (let customer = 0; customer < customers; customer += 1) serve(game);
    expect(closeResult(game)).toBe(BEST_TITLE);
  }
});

test('an order is lent a part for one ad, however often it is tapped', async () => {
  const game = await enterHub();
  game.openSample('PanelOrder');
  game.until(() => game.playtest.canTap('PanelOrder/cc_buttonOk'), 20);
  game.run(1);
  const ads = vi.spyOn(game.registry.mgrAdv, 'dispatchAdv');
  const lent = shownOffers(game).find(({ isLent }) => isLent)!;
  game.tapAt(lent.place.x, lent.place.y);
  game.tapAt(lent.place.x, lent.place.y);
  game.run(3);
  expect(ads.mock.calls.map(([point]) => point)).toEqual(['order_try']);
  const budget = game.registry.mgrInside.curOrders![0]!.czDb.money;
  expect(game.textOf('PanelOrder/cc_moneyCount')).toBe(`${budget - lent.price}`);
});

test('nearly right parts fill the pale hearts, starting with the first', async () => {
  const game = await enterHub();
  game.openSample('PanelOrder');
  game.until(() => game.playtest.canTap('PanelOrder/cc_buttonOk'), 20);
  game.run(1);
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
  const loans = () => channel.asked('/c/openAdv').filter(({ userData }) => `${userData}`.includes('order_try'));
  const borrow = () => {
    game.openSample('PanelOrder');
    game.until(() => game.playtest.canTap('PanelOrder/cc_buttonOk'), 20);
    game.run(1);
    const { place } = shownOffers(game).find(({ isLent }) => isLent)!;
    game.tapAt(place.x, place.y);
    game.run(3);
    return game.find('PanelOrder/cc_hearts')!.children.some(({ visible }) => visible);
  };
  expect([borrow(), loans().length]).toEqual([false, 1]);
  game.tap('PanelOrder/cc_buttonOk');
  game.run(1);
  channel.say('/c/openAdvResult', { ...loans()[0], code: 1 });
  borrow();
  const budget = game.registry.mgrInside.curOrders![0]!.czDb.money;
  expect([Number(game.textOf('PanelOrder/cc_moneyCount')) < budget, loans().length]).toEqual([true, 1]);
});

test('the orders come even without their letter, but not to a shop that has closed', async () => {
  const game = await enterHub();
  enterShop(game);
  const shopOf = () => game.registry.mgrPanel.findViewByName('PanelInside') as PanelInside;
  const awaitLetter = () => {
    prepareLevel(game, ACCOMPANY_GAMES.CZTG, 1);
    start(game);
    game.until(() => (shopOf() as unknown as { xinfeng: object | null }).xinfeng !== null);
  };
  awaitLetter();
  shopOf().on_click_buttonClose();
  game.run(3);
  expect(game.panels).toEqual(expect.arrayContaining(['PanelInside', 'PanelOrderList']));
  game.registry.mgrPanel.getDialogViewStack().at(-1)!.close(true);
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
  game.waitFor('PanelDiamondGift');
  expect(game.registry.mgrPanel.findViewByName('PanelInside')?.enable).toBe(true);
});

wildTaps('PanelInside');
wildTaps('PanelOrder');
