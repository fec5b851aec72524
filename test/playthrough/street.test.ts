/** The street from the hub's door to its rewards: butterflies, waste sorting, and what both have in common. */
import { expect, test } from 'vitest';
import type { RoleAvatar } from '../../src/avatar/doll/RoleAvatar';
import { SAVED } from '../../src/hub/saved';
import { handInTestChannel } from '../../src/sdk/testing';
import { JUMP_PANEL } from '../../src/tables/codes';
import { CURRENCY } from '../../src/tables/items';
import { FAILED_LOAD } from '../../tools/ErrorLog';
import { SCREENS } from '../../tools/shot/screen';
import { Game } from './Game';
import { PartShop, tabOf } from './PartShop';
import { press } from './presses';
import { beginDailyQuest, clearRewards, enterHub, tapTwice, waitForResult, watchPurse } from './services';
import {
  BUTTERFLIES,
  catchButterflies,
  flightsOf,
  leaveResult,
  prepareLevel,
  sortWaste,
  startGame,
  streetOf,
  WASTE,
} from './streetPlayer';
import { wildTaps } from './wildTaps';

const BEST = '太棒了！你真厉害！';
const STAFF = '16001';

/** The lowest level of the player for each row. */
const PLAYER_LEVELS = [0, 5, 11, 19, 28, 39];

async function enterStreet(gameId: string, prepare?: (game: Game) => void) {
  const game = await enterHub();
  game.playtest.wish(gameId);
  prepare?.(game);
  game.goTo(JUMP_PANEL.OUTSIDE, 'PanelOutside');
  return game;
}

test('the doll invites the player to the butterflies; the game pays once, and a restart keeps everything', async () => {
  const game = await enterHub();
  game.playtest.wish(BUTTERFLIES);
  const gained = watchPurse(game);
  const plays = game.registry.mgrAccompany.getGameCount();
  game.tap('PanelMain/cc_buttonPlay');
  game.waitFor('PanelOutside', 20);
  expect(game.textOf('PanelOutside/cc_labelDesc')).toBe('和棠公主一起寻找灵感的蝴蝶吧！');
  const questsDone = ['8102', '8202'].map((id) => beginDailyQuest(game, id));
  startGame(game);
  catchButterflies(game);
  expect(questsDone.map((isDone) => isDone())).toEqual([true, true]);
  const { lingGanCoins } = game.registry.mgrOutside;
  const [coins, , diamonds] = game.registry.mgrOutside.curLingGanDb.items.map(([, count]) => count);
  expect(game.textOf('PanelOverCommon/cc_myCoins')).toBe(`${lingGanCoins}`);
  tapTwice(game, 'PanelOverCommon/cc_buttonOk');
  game.run(1);
  expect(gained()).toEqual({ coins: lingGanCoins + coins!, diamonds });
  // A character whose keys can be found in the street shows her board.
  press(game, 'PanelCollectOverRole/cc_buttonClose');
  game.run(1);

  // The doll would like some parts; one is bought, once.
  expect(game.find('PanelOutside/cc_nodePart1')).not.toBeNull();
  const change = watchPurse(game);
  const price = Number(game.textOf('PanelOutside/cc_costCount1'));
  tapTwice(game, 'PanelOutside/cc_buttonBuyPart1');
  clearRewards(game);
  expect(Math.abs(change().coins + change().diamonds)).toBe(price);
  expect(game.find('PanelOutside/cc_labelOwned1')).not.toBeNull();

  game.tap('PanelOutside/cc_buttonClose');
  game.run(2);
  game.tap('PanelOutside/cc_buttonClose');
  game.until(() => !game.panels.includes('PanelOutside'), 20);
  const later = await enterHub(game, 5);
  expect(later.registry.mgrAccompany.getGameCount()).toBe(plays - 1);
  expect([later.count(CURRENCY.coin), later.count(CURRENCY.diamond)]).toEqual([
    game.count(CURRENCY.coin),
    game.count(CURRENCY.diamond),
  ]);
});

test('a player who lacks only one part is offered only this one, until she has bought it in the shop', async () => {
  const game = await enterStreet(BUTTERFLIES);
  game.setCount(CURRENCY.coin, 100_000);
  game.setCount(CURRENCY.diamond, 100_000);
  const [, ...others] = game.registry.mgrPart.getBuyParts();
  for (const part of others) game.setCount(part, 1);
  startGame(game);
  catchButterflies(game);
  press(game, 'PanelOverCommon/cc_buttonOk', 'PanelCollectOverRole/cc_buttonClose');
  game.run(1);
  const places = [1, 2, 3].map((place) => game.find(`PanelOutside/cc_nodePart${place}`) !== null);
  expect(places).toEqual([true, false, false]);

  const [wanted] = game.registry.mgrPart.getBuyParts();
  press(game, 'PanelOutside/cc_buttonShopPart');
  const shop = new PartShop(game);
  shop.openTab(tabOf(game.registry.db.get_item_db(wanted)!.gid!));
  shop.choose(wanted!);
  press(game, 'PanelShopPart/cc_buttonBuy');
  clearRewards(game);
  press(game, 'PanelShopPart/cc_buttonBack');
  game.run(1);
  const shown = ['buttonBuyPart1', 'labelOwned1'].map((name) => game.find(`PanelOutside/cc_${name}`) !== null);
  expect(shown).toEqual([false, true]);
});

test('the doll puts away her own staff while she holds the wand for the butterflies', async () => {
  const game = await enterStreet(BUTTERFLIES, (hub) => {
    hub.give(STAFF, 1);
    hub.registry.mgrPart.setWearPart(STAFF);
  });
  const isHeld = () => {
    const { avatar } = game.view<{ avatar: RoleAvatar }>('PanelOutside');
    return avatar.getShouChi()!.views.every(({ model }) => model?.enable);
  };
  game.run(1);
  expect(isHeld()).toBe(true);
  startGame(game);
  game.until(() => streetOf(game).butterflies !== null, 20);
  game.run(1);
  expect(isHeld()).toBe(false);
  catchButterflies(game);
  leaveResult(game);
  game.run(2);
  expect(isHeld()).toBe(true);
});

test('without butterflies the doll stays in the street, and the game can be started again', async () => {
  const game = await enterStreet(BUTTERFLIES);
  game.errors.expect(FAILED_LOAD);
  game.setConnection((url) => (/hudie.*\.lh/.test(url) ? { failure: 404 } : {}));
  startGame(game);
  game.run(2);
  game.setConnection(() => ({}));
  startGame(game);
  catchButterflies(game);
});

test('careful taps catch enough butterflies for the best title on every level', async () => {
  const game = await enterStreet(BUTTERFLIES);
  for (const [row, level] of PLAYER_LEVELS.entries()) {
    prepareLevel(game, BUTTERFLIES, level);
    startGame(game);
    catchButterflies(game);
    const { lingGanScore, curLingGanIndex } = game.registry.mgrOutside;
    expect([curLingGanIndex, game.textOf('PanelOverCommon/cc_titleLabel')]).toEqual([row, BEST]);
    expect(lingGanScore).toBeGreaterThanOrEqual(150);
    leaveResult(game);
  }
});

test('waste that is sorted with one mistake earns the best title on every level', async () => {
  const game = await enterStreet(WASTE);
  for (const [row, level] of PLAYER_LEVELS.entries()) {
    prepareLevel(game, WASTE, level);
    startGame(game);
    sortWaste(game, [2]);
    const { lajiScore, curLajiIndex } = game.registry.mgrOutside;
    expect([curLajiIndex, game.textOf('PanelOverCommon/cc_titleLabel')]).toEqual([row, BEST]);
    expect(lajiScore).toBeGreaterThanOrEqual(150);
    leaveResult(game);
  }
});

test('on a slow connection the doll holds no thing without its picture, except for the first moment', async () => {
  const game = await enterStreet(WASTE, (hub) => prepareLevel(hub, WASTE, 0));
  game.setConnection(() => ({ delay: 0.3 }));
  let unseen = 0;
  game.inside.timer.frameLoop(1, {}, () => {
    const held = streetOf(game).laJiMaker?.held;
    if (held && !held.icon.texture?.url) unseen += game.frameMs / 1000;
  });
  startGame(game);
  sortWaste(game);
  expect(unseen).toBeLessThan(0.4);
});

test('a wrong bin shows a tip, running out of time does not, and the page of waste types stops the clock', async () => {
  const game = await enterStreet(WASTE, (hub) => prepareLevel(hub, WASTE, 0));
  startGame(game);
  const maker = () => streetOf(game).laJiMaker!;
  const waitForThing = () => {
    game.until(() => !!streetOf(game).laJiMaker?.held, 12);
    game.run(1);
  };
  waitForThing();
  const { name, typeName, type } = maker().held!.row;
  game.tap(`PanelOutside/bin${(type + 1) % 4}`);
  // The right bin opens, because not everybody can read the tip.
  expect(maker().lids.map(({ curAnimName }) => curAnimName?.startsWith('open'))).toEqual(
    [0, 1, 2, 3].map((bin) => bin === type),
  );
  game.tap(`PanelOutside/bin${type}`);
  // The tip waits while the player reads something else.
  game.tap('PanelOutside/cc_buttonLaJiType');
  game.waitFor('PanelLaJiType');
  game.run(5);
  expect(game.panels).not.toContain('PanelDialog');
  game.tap('PanelLaJiType/cc_buttonYes');
  game.waitFor('PanelDialog');
  expect(game.textOf('PanelDialog/cc_descLabel')).toBe(`“${name}”是${typeName}哦`);
  expect(game.registry.mgrOutside.lajiCoins).toBe(0);
  game.tap('PanelDialog/cc_buttonYes');
  waitForThing();

  // The doll swings her arm with the thing in her hand before she throws it.
  const { icon, row } = maker().held!;
  game.tap(`PanelOutside/bin${row.type}`);
  const heights = [1, 2, 3, 4].map(() => {
    game.run(0.15);
    return Math.round(icon.y);
  });
  expect(new Set(heights).size).toBe(4);
  waitForThing();

  game.tap('PanelOutside/cc_buttonLaJiType');
  game.waitFor('PanelLaJiType');
  const left = maker().leftTime;
  game.run(5);
  expect(maker().leftTime).toBe(left);
  game.tap('PanelLaJiType/cc_buttonYes');
  game.run(1);
  expect(Number(game.textOf('PanelOutside/cc_timeCountdown'))).toBe(Math.ceil(maker().leftTime));

  // Nobody touches the rest: each thing has its time limit, and after the last one the result comes at once.
  waitForResult(game, 200);
  expect(game.textOf('PanelOverCommon/cc_titleLabel')).toBe('就差一点了，加油！');
});

test('both games end with their panel', async () => {
  for (const gameId of [BUTTERFLIES, WASTE]) {
    const game = await enterStreet(gameId);
    startGame(game);
    const isRunning = () => streetOf(game).butterflies !== null || !!streetOf(game).laJiMaker?.held;
    game.until(isRunning, 20);
    game.run(6);
    game.playtest.close('PanelOutside');
    game.run(10);
    game.goTo(JUMP_PANEL.OUTSIDE, 'PanelOutside');
    expect(isRunning()).toBe(false);
  }
});

test('the doll promises only what she can give: for an ad, and not what the player already has', async () => {
  const channel = handInTestChannel();
  const game = await enterStreet(WASTE, (hub) => {
    const { rewardDropIds } = hub.registry.db.get_accompany_config_db(1);
    const [garment] = hub.inside.models.mDrop.getAllDropItems(rewardDropIds[0]);
    hub.give(garment!.itemId, 1);
    hub.inside.FileRecord.setData(SAVED.ACCOMPANY_REWARD, { itemId: garment!.itemId, count: 1 });
  });
  const shown = () => game.pictureOf('PanelOutside/cc_spriteReward');
  game.run(1);
  const { db, mgrAccompany } = game.registry;
  const { sellItemId = '' } = db.get_item_db(mgrAccompany.getCurReward()!.itemId)!;
  expect(shown()).toBe(db.get_item_db(sellItemId)!.icon);

  channel.say('/c/advValidCountResult', { video: 0 });
  game.playtest.close('PanelOutside');
  game.goTo(JUMP_PANEL.OUTSIDE, 'PanelOutside');
  game.run(1);
  expect(shown()).toBeUndefined();
});

test('a tired doll continues for diamonds or an ad, three games each', async () => {
  const game = await enterStreet(WASTE, (hub) => {
    hub.inside.FileRecord.setData(SAVED.ACCOMPANY_GAME_COUNT, 0);
    hub.setCount(CURRENCY.diamond, 150);
  });
  const { mgrAccompany } = game.registry;
  game.run(1);
  expect(game.textOf('PanelOutside/cc_labelDesc')).toBe('还没玩够呢，再和我玩玩嘛！');
  tapTwice(game, 'PanelOutside/cc_buttonBuyCount');
  game.run(1);
  expect([mgrAccompany.getGameCount(), mgrAccompany.getAdvCount(), game.count(CURRENCY.diamond)]).toEqual([3, 2, 50]);

  game.inside.FileRecord.setData(SAVED.ACCOMPANY_GAME_COUNT, 0);
  game.inside.FileRecord.setData(SAVED.ACCOMPANY_ADV_COUNT, 0);
  game.playtest.close('PanelOutside');
  game.goTo(JUMP_PANEL.OUTSIDE, 'PanelOutside');
  game.run(1);
  expect(game.textOf('PanelOutside/cc_labelBtn')).toBe('好的');
  game.tap('PanelOutside/cc_buttonStart');
  game.until(() => !game.panels.includes('PanelOutside'), 20);
});

test('if leaving asks for confirmation, the player may also stay', async () => {
  const game = await enterStreet(WASTE);
  game.registry.db.cop.prompt_dialog_switch = [0, 1];
  const answer = (button: string) => {
    game.run(1);
    game.tap('PanelOutside/cc_buttonClose');
    press(game, `PanelDialog/${button}`);
    game.run(5);
    return game.panels.includes('PanelOutside');
  };
  expect(answer('cc_buttonNo')).toBe(true);
  expect(answer('cc_buttonYes')).toBe(false);
});

test.each(SCREENS)(
  'on a screen of %i x %i butterflies fly where they are visible and nothing covers them',
  async (width, height) => {
    const game = await Game.newPlayer({ screen: [width, height] });
    game.enterHub();
    game.playtest.wish(BUTTERFLIES);
    game.goTo(JUMP_PANEL.OUTSIDE, 'PanelOutside');
    startGame(game);
    game.until(() => streetOf(game).butterflies !== null, 20);
    game.run(6);
    const flights = flightsOf(game);
    expect(flights).toHaveLength(6);
    const buttons = game.targets.filter(({ path }) => /button/i.test(path)).map(({ node }) => node);
    for (const { x, y, half } of flights.flat()) {
      expect(Math.abs(x - game.stage.width / 2)).toBeLessThan(game.stage.width / 2 - half);
      expect(Math.abs(y - game.stage.height / 2)).toBeLessThan(game.stage.height / 2 - half);
      for (const button of buttons) {
        const { x: left, y: top } = button.localToGlobal({ x: 0, y: 0 });
        const isOver =
          x + half > left && x - half < left + button.width && y + half > top && y - half < top + button.height;
        expect([button.name, isOver]).toEqual([button.name, false]);
      }
    }
  },
);

wildTaps('PanelOutside');
wildTaps('PanelLaJiType');
