/** The shop, and the gifts for a player who is short of coins or diamonds. */
import { expect, test } from 'vitest';
import { DAY } from '../../src/core/tools/seconds';
import { handInTestChannel } from '../../src/sdk/testing';
import { CURRENCY, PAY_GROUP } from '../../src/tables/items';
import { answerNativeAd, NATIVE_AD, requestsAt } from './channel';
import { Game } from './Game';
import { clearRewards, enterHub, listOf, tapInSettingBox, tapTwice, watchPurse, watchTips } from './services';
import { shownCards, tapWords } from './shelves';
import { wildTaps } from './wildTaps';

const ADS_A_DAY = 5;

const income = (game: Game, seconds: number) => Math.trunc(game.registry.mgrOffline.offlinePerSecond * seconds);

function openShop(game: Game) {
  tapInSettingBox(game, 'buttonShop');
  game.waitFor('PanelShop');
}

const cards = (game: Game, list = 'cc_scrollView1') => shownCards(game, `PanelShop/${list}`);
const buy = (game: Game, words: string, nth?: number) => tapWords(game, 'PanelShop', words, nth);

test('each kind of pack gives once what its card shows, and this is kept across a restart', async () => {
  const game = await enterHub();
  game.setCount(CURRENCY.diamond, 0);
  const gained = watchPurse(game);
  const small = income(game, 4500);
  const large = income(game, 27000);
  game.playtest.setParameters({ isPayEnabled: 'true' });
  openShop(game);
  expect(cards(game)).toEqual(['*10 免费领取', `${small} 免费领取`, `${large} 20购买`, '60 6元购买', '200 18元购买']);
  buy(game, '免费领取', 1);
  expect(clearRewards(game)).toEqual([`金币*${small}`]);
  buy(game, '6元购买');
  expect(clearRewards(game)).toEqual(['钻石*60']);
  buy(game, '20购买');
  expect(clearRewards(game)).toEqual([`金币*${large}`]);
  game.tap('PanelShop/cc_buttonClose');
  game.run(2);
  expect(game.panels).not.toContain('PanelShop');
  expect(gained(await enterHub(game, 60))).toEqual({ diamonds: 40, coins: small + large });
});

test('a pack for ads leaves the shelf after five, and is back on the next day', async () => {
  const game = await enterHub();
  const gained = watchPurse(game);
  openShop(game);
  for (let ad = 0; ad < ADS_A_DAY; ad++) {
    buy(game, '免费领取');
    clearRewards(game);
  }
  expect([gained(), cards(game).length]).toEqual([{ diamonds: 50, coins: 0 }, 2]);

  const later = await enterHub(game, 60);
  openShop(later);
  expect(cards(later)).not.toContain('*10 免费领取');
  const nextDay = await enterHub(later, DAY);
  nextDay.openSample('PanelShop');
  nextDay.run(1);
  expect(cards(nextDay)).toContain('*10 免费领取');
});

test('the plus beside the diamonds goes with the last gift of the day, and is back in the morning', async () => {
  const game = await enterHub();
  const hasPlus = () => game.find('PanelMain/cc_diamondAdd') !== null;
  while (hasPlus()) {
    game.tap('PanelMain/cc_buttonDiamon');
    game.waitFor('PanelDiamondGift');
    game.tap('PanelDiamondGift/cc_buttonFree');
    clearRewards(game);
  }
  expect(game.registry.mgrAdv.getLeftCount('shop_item')).toBe(0);
  game.layAside(DAY);
  game.until(hasPlus);
});

test('the marks beside the purse pay as much as the shop, and go with the last ad', async () => {
  const game = await Game.newPlayer({});
  game.playtest.setParameters({ b_show_currency_ad: 1 });
  game.enterHub();
  openShop(game);
  game.tap('PanelShop/cc_buttonClose');
  game.run(2);
  const hasMarks = () => game.find('PanelMain/cc_spriteAdFlag') !== null;
  while (hasMarks()) {
    game.tap('PanelMain/cc_buttonCoin');
    expect(clearRewards(game)).toEqual([`金币*${income(game, 4500)}`]);
  }
  expect(game.registry.mgrAdv.getLeftCount('shop_item')).toBe(0);
  game.layAside(DAY);
  game.until(hasMarks);
});

test('a player who is short of diamonds gets the gift above the shop, and only the gift pays', async () => {
  const game = await enterHub();
  game.setCount(CURRENCY.diamond, 19);
  const gained = watchPurse(game);
  openShop(game);
  buy(game, '20购买');
  game.waitFor('PanelDiamondGift');
  expect([game.textOf('PanelDiamondGift/cc_freeCount'), game.find('cc_buttonSuper')]).toEqual(['*10', null]);
  tapTwice(game, 'PanelDiamondGift/cc_buttonFree');
  expect(clearRewards(game)).toEqual(['钻石*10']);
  expect([gained(), game.panels.at(-1)]).toEqual([{ diamonds: 10, coins: 0 }, 'PanelShop']);
});

test('the coin gift pays for an ad or for diamonds, and leads on to the diamond gift', async () => {
  const game = await enterHub();
  game.setCount(CURRENCY.diamond, 10);
  const gained = watchPurse(game);
  function openGift() {
    game.tap('PanelMain/cc_buttonCoin');
    game.waitFor('PanelCoinGift');
  }
  openGift();
  expect(game.find('PanelCoinGift/cc_buttonCancel')).toBeNull();
  tapTwice(game, 'PanelCoinGift/cc_buttonFree');
  expect(clearRewards(game)).toEqual([`金币*${income(game, 4500)}`]);

  openGift();
  tapTwice(game, 'PanelCoinGift/cc_buttonSuper');
  game.waitFor('PanelDiamondGift');
  tapTwice(game, 'PanelDiamondGift/cc_buttonFree');
  expect(clearRewards(game)).toEqual(['钻石*10']);
  tapTwice(game, 'PanelCoinGift/cc_buttonSuper');
  expect(clearRewards(game)).toEqual([`金币*${income(game, 27000)}`]);
  expect(gained(await enterHub(game, 60))).toEqual({ diamonds: -10, coins: income(game, 4500) + income(game, 27000) });
});

test.each<[button: string, open: (game: Game) => void]>([
  ['PanelDiamondGift/cc_buttonFree', ({ registry }) => registry.mgrAlert.openPanelLoading('PanelDiamondGift')],
  [
    'PanelItemGet/cc_buttonAdv',
    ({ registry }) => registry.mgrAlert.alertSingleItem({ itemId: CURRENCY.coin, count: 5 }),
  ],
])('who is still tapping when %s appears under her finger is not told that there are no ads', async (button, open) => {
  const game = await enterHub();
  const tips = watchTips(game);
  open(game);
  game.run(3);
  const { x, y } = game.placeOf(game.find(button)!)!;
  game.playtest.closeAllBut('PanelMain');
  game.run(1);
  open(game);
  for (let drum = 0; drum < 20; drum++) {
    game.tapAt(x, y);
    game.run(0.15);
  }
  expect([tips, game.find(button) !== null]).toEqual([[], true]);
  // After a rest she means it.
  const gained = watchPurse(game);
  game.run(1);
  game.tap(button);
  clearRewards(game);
  expect(Object.values(gained()).some((gain) => gain > 0)).toBe(true);
});

test('without ads, only what costs something is offered', async () => {
  const game = await enterHub();
  game.registry.mgrAdv.getActive = () => false;
  game.registry.mgrAlert.openPanelLoading('PanelDiamondGift');
  game.run(2);
  expect(game.panels).not.toContain('PanelDiamondGift');
  game.tap('PanelMain/cc_buttonCoin');
  game.waitFor('PanelCoinGift');
  expect([game.find('PanelCoinGift/cc_freeNode'), game.find('PanelCoinGift/cc_superNode')!.y]).toEqual([null, 0]);
  game.tap('PanelCoinGift/cc_buttonClose');
  game.run(1);
  openShop(game);
  expect(cards(game)).toEqual([`${income(game, 27000)} 20购买`]);
});

test('online parameters add a way to refuse, hide the mark of the ad, and bring a native ad', async () => {
  const parameters = { b_headline_strict_ad: 1, ad_flag_hide_ratios: listOf(6, 100), ad_embedded_ratios: '100;0' };
  const channel = handInTestChannel({}, parameters);
  const game = await enterHub();
  game.tap('PanelMain/cc_buttonCoin');
  game.waitFor('PanelCoinGift');
  const places = ['cc_buttonCancel', 'cc_buttonFree'].map((name) => game.find(`PanelCoinGift/${name}`)!.x);
  expect([places, game.find('cc_spriteButtonFreeAdFlag')]).toEqual([[-80, 80], null]);
  game.tap('PanelCoinGift/cc_buttonCancel');
  game.run(1);

  openShop(game);
  expect(game.find('PanelShop/cc_advNode')).toBeNull();
  answerNativeAd(channel, 'emb_shop', NATIVE_AD);
  game.run(1);
  expect([game.textOf('PanelShop/cc_advNode/title'), game.find('PanelShop/cc_bgImage')!.height]).toEqual([
    NATIVE_AD.title,
    830,
  ]);
  game.tap('PanelShop/cc_buttonClose');
  game.run(1);
  expect(requestsAt(channel, 'emb_shop', '/c/closeAdv')).not.toEqual([]);
});

test('the retired tab still sells a rare part, once', async () => {
  const game = await enterHub();
  const { db } = game.inside;
  const part = db.get_item_db('12015')!;
  // No rare parts are on sale, so the test turns one of the cat's goods, which can be bought once, into one.
  const rare = { gid: PAY_GROUP.rareParts, icon: part.icon, getItemId: part.id, getCount: 1, costCount: 30 };
  Object.assign(db.get_pay_db('3001')!, rare);
  game.setCount(CURRENCY.diamond, 100);
  game.errors.expect(/没有稀有分类/);
  game.openPanel('PanelShop', { curToggle: 2 });
  expect([cards(game, 'cc_scrollView2'), game.find('cc_scrollView1')]).toEqual([[`${part.name} *30`], null]);
  buy(game, '*30');
  clearRewards(game);
  expect([game.count(part.id), game.count(CURRENCY.diamond), cards(game, 'cc_scrollView2')]).toEqual([1, 70, []]);
});

wildTaps('PanelShop', { prepare: (game) => game.playtest.setParameters({ isPayEnabled: 'true' }) });
wildTaps('PanelCoinGift');
