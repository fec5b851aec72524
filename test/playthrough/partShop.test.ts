/** The part shop: a child tries things on, buys them, and wears them in the room. */
import { expect, test } from 'vitest';
import type { Offer } from '../../src/avatar/parts/dailySale';
import { DAY } from '../../src/core/tools/seconds';
import { PART_TYPE } from '../../src/data/constants/PART_TYPE';
import { JUMP_PANEL } from '../../src/tables/codes';
import { CURRENCY } from '../../src/tables/items';
import type { Game } from './Game';
import { PartShop, SALE_TAB, tabOf } from './PartShop';
import { pressTwice } from './presses';
import { handIn, Room } from './Room';
import { beginDailyQuest, clearRewards, enterHub, tapTwice, watchPurse } from './services';
import { wildTaps } from './wildTaps';

function enterShop(game: Game) {
  game.registry.mgrAlert.openGameLoading('PanelShopPart');
  return new PartShop(game);
}

test('a dress from the shop is in the room at once, and the doll wears it on the next day', async () => {
  const game = await enterHub();
  const { registry } = game;
  game.give(CURRENCY.coin, 10_000);
  game.tap('PanelMain/cc_buttonFree');
  const room = new Room(game);
  game.tap('PanelRoom/cc_buttonShop');
  const shop = new PartShop(game);
  shop.openTab(tabOf(PART_TYPE.dress));
  const dress = shop.goods
    .map(({ itemId }) => itemId)
    .find((id) => registry.db.get_item_db(id)!.costItem === CURRENCY.coin)!;
  shop.choose(dress);
  expect(shop.tried).toContain(dress);
  const price = registry.db.get_item_db(dress)!.costCount!;
  expect(game.textOf('PanelShopPart/cc_costCount')).toBe(`${price}`);

  const coins = game.count(CURRENCY.coin);
  const questsDone = ['8106', '8204'].map((id) => beginDailyQuest(game, id));
  tapTwice(game, 'PanelShopPart/cc_buttonBuy');
  clearRewards(game);
  expect(questsDone.map((isDone) => isDone())).toEqual([true, true]);
  expect([game.count(dress), coins - game.count(CURRENCY.coin)]).toEqual([1, price]);
  expect(shop.goods.map(({ itemId }) => itemId)).not.toContain(dress);

  game.tap('PanelShopPart/cc_buttonBack');
  game.run(2);
  expect(game.panels).toEqual(['PanelRoom']);
  room.openList(PART_TYPE.hair);
  room.openList(PART_TYPE.dress);
  room.tapPart(dress);
  handIn(game);
  game.waitFor('PanelRoomResult');
  game.run(6);

  const nextDay = await enterHub(game, DAY);
  expect(nextDay.registry.mgrPart.partsWear[PART_TYPE.dress]).toBe(dress);
});

test('after a purchase the list stays where it is, the doll keeps the dress on, and Buy buys nothing more', async () => {
  const game = await enterHub();
  game.give(CURRENCY.coin, 100_000);
  game.give(CURRENCY.diamond, 10_000);
  const shop = enterShop(game);
  shop.openTab(tabOf(PART_TYPE.dress));
  const dress = shop.goods[20]!.itemId;
  shop.choose(dress);
  const place = shop.place;
  const buy = game.lookAt('PanelShopPart/cc_buttonBuy');
  game.tapAt(buy.x, buy.y);
  clearRewards(game);
  game.run(1);
  const gained = watchPurse(game);
  game.tapAt(buy.x, buy.y);
  game.run(1);
  expect(gained()).toEqual({ coins: 0, diamonds: 0 });
  expect([game.count(dress), shop.place]).toEqual([1, place]);
  expect(shop.tried).toContain(dress);

  const next = shop.goods[20]!.itemId;
  shop.choose(next);
  game.tap('PanelShopPart/cc_buttonBuy');
  clearRewards(game);
  expect(game.count(next)).toBe(1);
});

test('the player gets each offer of the day once, by watching an ad, by paying, or by winning it elsewhere', async () => {
  const game = await enterHub();
  game.give(CURRENCY.coin, 10_000);
  game.give(CURRENCY.diamond, 1000);
  const purse = () => game.count(CURRENCY.coin) + game.count(CURRENCY.diamond);
  game.registry.mgrJumpPanel.jumpTo(JUMP_PANEL.SHOP_PAER);
  const shop = new PartShop(game);
  const [free, alsoFree, half] = shop.goods as [Offer, Offer, Offer];
  expect([shop.goods.length, free.sell, alsoFree.sell]).toEqual([8, 0, 0]);
  const wealth = purse();
  tapTwice(game, 'PanelShopPart/cc_buttonAdvBuy');
  clearRewards(game);
  expect([game.count(free.itemId), game.count(alsoFree.itemId), purse()]).toEqual([1, 0, wealth]);

  shop.choose(half.itemId);
  tapTwice(game, 'PanelShopPart/cc_buttonBuy');
  clearRewards(game);
  const cost = game.registry.db.get_item_db(half.itemId)!.costCount!;
  expect([game.count(half.itemId), wealth - purse()]).toEqual([1, Math.ceil((cost * half.sell!) / 10)]);

  game.give(alsoFree.itemId, 1);
  game.run(1.5);
  const left = shop.goods.map(({ itemId }) => itemId);
  expect(left).toHaveLength(5);
  expect(left).not.toContain(alsoFree.itemId);
  game.tap('PanelShopPart/cc_buttonBack');
  game.waitFor('PanelMain');
  game.run(2);
  expect(game.panels).toEqual(['PanelMain']);

  const later = await enterHub(game, 1);
  expect(later.registry.mgrPart.speBuyPartData.map(({ itemId }) => itemId)).toEqual(left);
  const nextDay = await enterHub(later, DAY);
  expect(nextDay.registry.mgrPart.speBuyPartData.length).toBe(8);
});

test("the page of a part leads to the shop, whose way back is the hub's", async () => {
  const game = await enterHub();
  const [partId] = game.registry.mgrPart.getBuyParts();
  game.openPanel('PanelPartInfo', { partId: partId! });
  game.run(1);
  game.tap('PanelPartInfo/cc_buttonGet');
  new PartShop(game);
  tapTwice(game, 'PanelShopPart/cc_buttonBack');
  game.run(2);
  expect(game.panels).toEqual(['PanelMain']);
});

test('a player who is short of coins gets the gift above the shop, and has bought nothing', async () => {
  const game = await enterHub();
  game.setCount(CURRENCY.coin, 0);
  const shop = enterShop(game);
  shop.openTab(tabOf(PART_TYPE.blush));
  const wanted = shop.goods.find(({ itemId }) => game.registry.db.get_item_db(itemId)!.costItem === CURRENCY.coin)!;
  shop.choose(wanted.itemId);
  game.tap('PanelShopPart/cc_buttonBuy');
  game.waitFor('PanelCoinGift');
  expect([game.count(wanted.itemId), game.count(CURRENCY.coin)]).toEqual([0, 0]);
});

test('an empty shelf says so, and shows no part', async () => {
  const game = await enterHub();
  const shop = enterShop(game);
  const words = () => {
    const { x } = game.find('PanelShopPart/cc_nodeInfo')!;
    return [game.textOf('PanelShopPart/cc_labelEmptyInfo'), Math.round(x)];
  };
  for (const { itemId } of shop.goods) game.give(itemId, 1);
  game.run(1.5);
  expect(words()).toEqual(['今天的特惠商品已经买完了，明天再来吧！', 300]);
  shop.openTab(tabOf(PART_TYPE.wings));
  expect(words()).toEqual(['', 0]);
  for (const { itemId } of shop.goods) game.give(itemId, 1);
  game.run(1.5);
  expect(words()).toEqual(['货架上的商品已经买完了，敬请期待后续新品！', 300]);
  shop.openTab(SALE_TAB);
  expect(words()[0]).toMatch(/明天再来/);
});

test('a strict channel asks before the ad of a free part', async () => {
  const game = await enterHub();
  game.playtest.setParameters({ b_headline_strict_ad: 1 });
  const shop = enterShop(game);
  const [{ itemId, sell }] = shop.goods as [Offer];
  expect([sell, game.find('PanelShopPart/cc_buttonAdvBuy')]).toEqual([0, null]);
  game.tap('PanelShopPart/cc_buttonAdvHeadline');
  pressTwice(game, 'PanelAdvDialog/cc_buttonYes');
  clearRewards(game);
  expect(game.count(itemId)).toBe(1);
});

wildTaps('PanelShopPart', {
  prepare: (game) => {
    game.give(CURRENCY.coin, 5000);
    game.give(CURRENCY.diamond, 100);
  },
});
