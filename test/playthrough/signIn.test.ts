/** The daily sign-in: five presents a day, which grow on their stems. */
import { expect, test } from 'vitest';
import { DAY } from '../../src/core/tools/seconds';
import { JUMP_PANEL } from '../../src/tables/codes';
import { CURRENCY } from '../../src/tables/items';
import { Game } from './Game';
import { clearRewards, tapInSettingBox, tapTwice } from './services';
import { wildTaps } from './wildTaps';

const SIGN = 'PanelSign';
const TAKE = `${SIGN}/cc_buttonGet`;
const AD = `${SIGN}/cc_buttonAdv`;

/** The garden opens by itself. */
async function comeHome(earlier?: Game, seconds?: number, parameters = {}) {
  const game = await Game.startToTitle(earlier, seconds, { withGreetings: true });
  game.playtest.setParameters(parameters);
  game.enterHub();
  return game;
}
function openGarden(game: Game) {
  const hubButton = game.find('PanelMain/cc_buttonSettingBox');
  // After a night the doll sleeps, and the buttons are hidden.
  if (!hubButton || !game.placeOf(hubButton)) game.registry.mgrJumpPanel.jumpTo(JUMP_PANEL.SIGN);
  else if (!game.panels.includes(SIGN)) tapInSettingBox(game, 'buttonSign');
  game.waitFor(SIGN);
  game.run(3);
}
/** The last present of a day is a piece of a suit. */
const garmentOf = ({ registry }: Game, day = 0) => registry.db.get_sign_db(day)!.items[4][0];
/** How many presents were taken, the coins, and the piece of the suit. */
const taken = (game: Game, day = 0) => [
  game.registry.mgrSign.signData.index,
  game.count(CURRENCY.coin),
  game.count(garmentOf(game, day)),
];

test('on a page that stays open, the garden opens by itself every morning', async () => {
  const game = await comeHome();
  for (const _ of ['today', 'tomorrow', 'the day after']) {
    game.run(3);
    // After a night, the coins that the doll has earned come first.
    if (game.panels.includes('PanelOffline')) game.tap('PanelOffline/cc_buttonGet');
    clearRewards(game);
    game.waitFor(SIGN);
    game.tap(`${SIGN}/cc_buttonClose`);
    game.run(3);
    expect(game.panels).toEqual(['PanelMain']);
    game.layAside(DAY);
  }
});

test('two presents with a wait, the others for an ad, and new ones on the next day', async () => {
  const game = await comeHome();
  openGarden(game);
  const [, coins = 0] = taken(game);
  tapTwice(game, TAKE);
  clearRewards(game);
  expect(taken(game)).toEqual([1, coins + 500, 0]);
  expect([game.find(TAKE) === null, game.textOf(`${SIGN}/cc_item1/time`)]).toEqual([
    true,
    expect.stringMatching(/^00:5/),
  ]);

  // The second one ripens while the player watches.
  game.run(60);
  game.tap(TAKE);
  clearRewards(game);
  expect(taken(game)).toEqual([2, coins + 500, 0]);

  const later = await comeHome(game, 5);
  openGarden(later);
  tapTwice(later, AD);
  later.run(1);
  expect(clearRewards(later)).toHaveLength(3);
  expect(taken(later)).toEqual([5, coins + 1500, 1]);
  later.tap(TAKE);
  expect(clearRewards(later)).toEqual(['今日已领取完，明日再来吧~']);

  const nextDay = await comeHome(later, DAY);
  expect(taken(nextDay, 1)).toEqual([0, expect.any(Number), 0]);
  openGarden(nextDay);
  nextDay.tap(AD);
  // The player closes the game while the first of five presents is shown.
  nextDay.run(2);
  const afterwards = await comeHome(nextDay, 5);
  expect(taken(afterwards, 1)).toEqual([5, expect.any(Number), 1]);
});

test('a day without a present comes again, and the last three days of the table repeat in turn', async () => {
  const game = await comeHome();
  const { mgrSign, db } = game.registry;
  const days = db.get_sign_db_arr().length;
  const rows = [-4, -3, -1, 0, 1, 3].map((later) => {
    mgrSign.signData = { ...mgrSign.signData, day: days + later };
    return mgrSign.dayToIndex() - days;
  });
  expect(rows).toEqual([-4, -3, -1, -3, -2, -3]);
  mgrSign.signData = { ...mgrSign.signData, day: 3 };
  game.run(2);
  const nextDay = await comeHome(game, DAY);
  expect(nextDay.registry.mgrSign.signData.day).toBe(3);
});

test('a player who never waits for the last presents still has the whole suit in the end', async () => {
  const game = await comeHome();
  const { mgrSign, mgrSuit } = game.registry;
  const suit = mgrSuit.findSuit(garmentOf(game))!;
  for (let day = 0; day < 14; day++) {
    mgrSign.signData = { day, index: 0, gains: [], nextTime: 0 };
    for (let present = 0; present < 3; present++) mgrSign.getAward();
    clearRewards(game);
  }
  expect(mgrSuit.getSuitTypeTitle(suit)).toEqual([7, 7]);
});

test('a present shows what the player got for it: coins for a garment that she had already', async () => {
  const game = await comeHome();
  const { db, mgrSign } = game.registry;
  const last = () => game.textOf(`${SIGN}/cc_item4/count`);
  const takeAll = () => {
    openGarden(game);
    const promised = last();
    game.tap(AD);
    game.run(1);
    clearRewards(game);
    game.tap(`${SIGN}/cc_buttonClose`);
    game.run(2);
    openGarden(game);
    expect(last()).toBe(promised);
    game.tap(`${SIGN}/cc_buttonClose`);
    game.run(2);
    return promised;
  };
  expect(takeAll()).toBe(db.get_item_db(garmentOf(game))!.name);
  mgrSign.signData = { day: 0, index: 0, gains: [], nextTime: 0 };
  expect(takeAll()).toMatch(/^x\d+$/);
});

test('in delay mode only the ad is offered for five seconds, and the fifth present only skips its wait', async () => {
  const game = await comeHome(undefined, 0, { b_sign_delay_mode: 1 });
  openGarden(game);
  game.tap(`${SIGN}/cc_buttonClose`);
  game.run(1);
  game.goTo(JUMP_PANEL.SIGN, SIGN);
  expect([game.find(TAKE) === null, game.textOf(`${SIGN}/cc_countDown`)]).toEqual([true, '剩余3秒']);
  game.run(4);
  expect(game.textOf(`${SIGN}/cc_countDown`)).toBe('');
  for (let present = 0; present < 4; present++) {
    game.until(() => game.registry.mgrSign.canGetAward() && game.playtest.canTap(TAKE), 1000);
    game.tap(TAKE);
    clearRewards(game);
  }
  const diamonds = game.count(CURRENCY.diamond);
  game.tap(AD);
  game.run(1);
  expect(clearRewards(game)).toHaveLength(1);
  expect([game.registry.mgrSign.isTodayFinish, game.count(CURRENCY.diamond)]).toEqual([true, diamonds]);
});

wildTaps(SIGN);
