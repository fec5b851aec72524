/** The lucky cat: its shop with its savings and levels, and the game in which the player shakes coins out of it. */
import { expect, test } from 'vitest';
import { JUMP_PANEL } from '../../src/tables/codes';
import { CURRENCY } from '../../src/tables/items';
import type { Game } from './Game';
import { press } from './presses';
import { clearRewards, enterHub, listOf, mainQuestsOf, tapTwice, watchPurse } from './services';
import { shownCards, tapWords } from './shelves';
import { wildTaps } from './wildTaps';

const CAT_SLOTS = 47;
/** The first piece of the suit that only the cat sells. */
const CAT_RIBBON = '14084';
const ALWAYS = { cat_ratios: listOf(CAT_SLOTS, 100) };

const cards = (game: Game) => shownCards(game, 'PanelShopLvup/cc_scrollView1');
const shopOf = (game: Game) => ({
  sign: game.textOf('PanelShopLvup/cc_desc'),
  progress: game.textOf('PanelShopLvup/cc_barValue'),
});
const openShop = (game: Game) => game.goTo(JUMP_PANEL.SHOP_LVUP, 'PanelShopLvup');
/** Raises the player to the level that the cat's next step requires. */
function growUp(game: Game, level: number) {
  while (game.registry.mgrGame.getRoleLevel() < level) {
    game.give(CURRENCY.experience, 1000);
    press(game, 'PanelRoleLvup/cc_buttonOk');
    clearRewards(game);
  }
}

test('the main quest leads to the shop; when the shelf is empty the cat can rise, which brings new goods', async () => {
  const game = await enterHub();
  const { mQuest } = game.inside.models;
  const quests = mainQuestsOf(game);
  const ofCat = quests.findIndex(({ guideId }) => guideId === 'QUEST_GOTO_CAT_SHOP');
  for (const { id } of quests.slice(0, ofCat)) mQuest.commit(id);
  game.run(1);
  game.tap('PanelMain/cc_buttonMainQuest');
  game.waitFor('PanelShopLvup');
  expect([shopOf(game), cards(game)]).toEqual([
    { sign: '当前猫咪小店等级：1', progress: '0/6' },
    ['*5 3购买', '*3 5购买', '*3000 10购买', '*1 6购买', '*1 12购买', '*1 12购买'],
  ]);

  const gained = watchPurse(game);
  const buy = (price: string) => {
    tapWords(game, 'PanelShopLvup', price);
    const rewards = clearRewards(game);
    game.run(2);
    return rewards;
  };
  expect([buy('3购买'), buy('5购买'), buy('10购买')]).toEqual([['点赞券*5'], ['委托券*3'], ['金币*3000']]);
  expect([gained(), shopOf(game).progress]).toEqual([{ diamonds: -18, coins: 3000 }, '3/6']);
  // The bag contains coins, and sometimes diamonds.
  expect(buy('6购买').length).toBeGreaterThan(0);
  // A garment that the player already has is only counted.
  game.give(CAT_RIBBON, 1);
  const diamonds = game.count(CURRENCY.diamond);
  buy('12购买');
  expect(game.count(CURRENCY.diamond)).toBe(diamonds);
  buy('12购买');
  expect([game.count(CURRENCY.diamond), shopOf(game).progress]).toEqual([diamonds - 12, '6/6']);
  expect(cards(game)).toEqual(['*5 已购买', '*3 已购买', '*3000 已购买', '*1 已购买', '*1 已购买', '*1 已购买']);

  const raise = () => {
    game.tap('PanelShopLvup/cc_buttonLvup');
    game.waitFor('PanelCatLvup');
    tapTwice(game, 'PanelCatLvup/cc_buttonLvup');
    return clearRewards(game);
  };
  expect(raise()).toEqual(['娃娃等级达到3级以后才能继续升级哦']);
  game.tap('PanelCatLvup/cc_buttonClose');
  game.run(1);
  growUp(game, 3);
  const coins = game.count(CURRENCY.coin);
  expect(raise()).toEqual(['升级成功']);
  expect(coins - game.count(CURRENCY.coin)).toBe(3000);

  const atLevel2 = { sign: '当前猫咪小店等级：2', progress: '0/6' };
  expect([shopOf(game), cards(game).length]).toEqual([atLevel2, 6]);
  const later = await enterHub(game, 60);
  openShop(later);
  expect([shopOf(later), cards(later).length]).toEqual([atLevel2, 6]);
});

test('the jar fills while the player is away, and pays once', async () => {
  const game = await enterHub(await enterHub(), 600);
  const gained = watchPurse(game);
  openShop(game);
  const saved = Number(game.textOf('PanelShopLvup/cc_coinCount'));
  expect(saved).toBeGreaterThanOrEqual(100);
  tapTwice(game, 'PanelShopLvup/cc_buttonCoin');
  game.run(1);
  game.tap('PanelShopLvup/cc_buttonCoin');
  game.run(1);
  expect([gained().coins, game.panels]).toEqual([saved, ['PanelMain', 'PanelShopLvup']]);
  const later = await enterHub(game, 3);
  openShop(later);
  expect(gained(later).coins).toBe(saved);
});

/** Opens the shop, and collects the coins so that the cat appears. */
async function meetCat() {
  const game = await enterHub(await enterHub(), 600);
  openShop(game);
  game.playtest.setParameters(ALWAYS);
  game.tap('PanelShopLvup/cc_buttonCoin');
  game.run(2);
  expect(game.textOf('PanelDialogCat/cc_descLabel')).toContain('招财猫出现了');
  expect(game.find('PanelDialogCat/cc_buttonClose')).toBeNull();
  tapTwice(game, 'PanelDialogCat/cc_buttonYes');
  game.waitFor('PanelCat');
  return game;
}

test('the cat appears, and the player shakes coins out of it', async () => {
  const game = await meetCat();
  const gained = watchPurse(game);
  // The time does not run before the first tap.
  game.run(20);
  let taps = 0;
  for (; !game.playtest.isOpen('PanelDialogCatResult'); taps++) {
    game.tap('PanelCat/cc_buttonGet');
    game.run(0.2);
  }
  game.run(1);
  const result = game.textOf('PanelDialogCatResult/cc_descLabel');
  const coins = Number(/\d+/.exec(result)![0]);
  // A tap pays least in the longest game, which takes eight seconds. Some taps may come too soon to count.
  const leastPay = (450 * game.registry.mgrOffline.offlinePerSecond) / 8;
  expect(coins).toBeGreaterThan(0.8 * taps * leastPay);
  // The page may close before the player has read it.
  expect(gained().coins).toBe(coins);
  tapTwice(game, 'PanelDialogCatResult/cc_buttonYes');
  expect(clearRewards(game)).toEqual([`金币*${coins}`]);
  expect([gained().coins, game.panels]).toEqual([coins, ['PanelMain', 'PanelShopLvup']]);
  expect(gained(await enterHub(game, 60)).coins).toBe(coins);
});

test.each(['PanelDialogCat', 'PanelCat', 'PanelCatLvup', 'PanelShopLvup'] as const)(
  '%s never opens without the cat, however late its picture is',
  async (panel) => {
    const game = await enterHub();
    const picture = 'res/spine/zhaocaimao.webp';
    game.setConnection((url) => ({ delay: url === picture ? 3 : 0 }));
    game.openSample(panel);
    expect(game.isLoaded(picture)).toBe(true);
  },
);

test('a player who leaves the game is asked, and gets nothing; a player who stays continues', async () => {
  const game = await meetCat();
  const gained = watchPurse(game);
  game.tap('PanelCat/cc_buttonGet');
  game.run(0.5);
  for (const answer of ['cc_buttonNo', 'cc_buttonYes']) {
    game.tap('PanelCat/cc_buttonClose');
    // The time stops while the player thinks.
    game.run(20);
    expect(game.textOf('PanelDialog/cc_descLabel')).toBe('离开会错失一大波金币哦，是否退出？');
    game.tap(`PanelDialog/${answer}`);
    game.run(0.5);
  }
  game.run(10);
  expect([gained().coins, game.panels]).toEqual([0, ['PanelMain', 'PanelShopLvup']]);
});

test('the cat waits between its visits, and never comes where its chance is 0', async () => {
  const game = await enterHub();
  const visit = (slot: number) => {
    game.inside.PanelDialogCat.tryOpenPanel(slot);
    game.run(2);
    const hasCome = game.playtest.isOpen('PanelDialogCat');
    game.playtest.close('PanelDialogCat');
    game.run(1);
    return hasCome;
  };
  expect(visit(3)).toBe(false);
  game.playtest.setParameters(ALWAYS);
  expect([visit(48), visit(3), visit(3)]).toEqual([false, true, false]);
  game.run(60);
  expect(visit(3)).toBe(true);
});

test('the cat waits until the player has answered the offer to share the game', async () => {
  const game = await enterHub();
  game.playtest.switchOn('share_mode');
  game.playtest.setParameters(ALWAYS);
  game.openSample('PanelCanteenReward');
  game.run(5);
  expect(game.panels).toEqual(['PanelMain', 'PanelCanteenReward', 'PanelShare']);
  game.playtest.close('PanelShare');
  game.run(1);
  expect(game.panels).toEqual(['PanelMain', 'PanelCanteenReward', 'PanelDialogCat']);
});

test('the cat does not follow the player into another game, but to the hub', async () => {
  const game = await enterHub();
  game.playtest.setParameters(ALWAYS);
  game.openSample('PanelDouFuOver');
  game.playtest.close('PanelDouFuOver');
  game.openSample('PanelMangHe');
  game.run(5);
  expect(game.panels).toEqual(['PanelMain', 'PanelMangHe']);
  game.playtest.close('PanelMangHe');
  game.until(() => game.panels.includes('PanelDialogCat'));
});

const withCat = { prepare: (game: Game) => game.playtest.setParameters(ALWAYS) };
wildTaps('PanelShopLvup', withCat);
wildTaps('PanelCat', withCat);
wildTaps('PanelCatLvup');
