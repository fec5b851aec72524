/** The daily quests: six a day, each with a reward and a ticket, and a garment for all of them. */
import { expect, test } from 'vitest';
import { namesOf } from '../../content/pipeline/namesOf';
import type { PanelName } from '../../src/contracts/panels';
import { DAY } from '../../src/core/tools/seconds';
import { SAVED } from '../../src/hub/saved';
import { JUMP_PANEL } from '../../src/tables/codes';
import { ROOM_ITEM } from '../../src/tables/dress-up-room';
import { CURRENCY } from '../../src/tables/items';
import { QUEST_TYPE } from '../../src/tables/progress';
import { endVideos, holdAds } from './channel';
import { fillBall, openFateTest, showResult } from './fateBall';
import { Game } from './Game';
import { ALONE, OVER } from './jumps';
import { press } from './presses';
import { clearRewards, mainQuestsOf, tapTwice, wakeDoll } from './services';
import { wildTaps } from './wildTaps';

const LIST = 'PanelQuest';
const GIFT = `${LIST}/cc_buttonGift`;
const FATE_QUEST = '8108';
/** One of them can be done in a minute. */
const QUESTS = ['8101', '8102', '8103', FATE_QUEST, '8203', '8205'];

async function comeHome(earlier?: Game, seconds?: number, parameters = {}) {
  const game = await Game.startToTitle(earlier, seconds, { withGreetings: true });
  game.playtest.setParameters(parameters);
  // Otherwise the garden of the sign-in would come first, and the anniversary's list after the day's quests have been
  // paid.
  const { mgrSign } = game.registry;
  mgrSign.signData = { ...mgrSign.signData, index: 5 };
  game.playtest.endAnniversary();
  game.enterHub();
  return game;
}
function openList(game: Game) {
  if (!game.panels.includes(LIST)) game.tap('PanelMain/cc_buttonDaily');
  game.waitFor(LIST);
}
const garments = (game: Game) =>
  game.registry.db.game_cnf.daily_quest_lottery_drop_id
    .flatMap((drop) => game.registry.db.get_drop_db(drop)!.items)
    .filter(({ id }) => game.count(id) > 0).length;
/** Closes the rewards and the words of the two girls, whichever come first. */
function clearAll(game: Game) {
  const shown = clearRewards(game);
  if (!game.panels.includes('PanelQuestTip')) return shown;
  game.tap('PanelQuestTip/cc_buttonOk');
  return [...shown, ...clearRewards(game)];
}

/** The player has only this quest, and the list leads to its game. */
function goToQuest(game: Game, id: string, door: PanelName) {
  const { mQuest } = game.inside.models;
  for (const earlier of game.registry.mgrDailyQuest.getCurQuests()) mQuest.cancel(earlier);
  mQuest.accept(id);
  if (!game.panels.includes(LIST)) game.registry.mgrPanel.openPanel(LIST);
  game.waitFor(LIST);
  game.tap(`${LIST}/cc_buttonGo`);
  game.waitFor(door, 30);
}
function goHome(game: Game) {
  game.playtest.goHome();
  game.until(() => game.panels.join() === 'PanelMain', 20);
  game.run(2);
}

// `beginDailyQuest` is tested in the playthroughs of these games.
test('each quest leads from the list to its game', async () => {
  const game = await comeHome();
  const quests = Object.values(game.registry.db.get_quest_db_map()).filter(({ type }) => type === QUEST_TYPE.daily);
  for (const { id, jump } of quests) {
    const name = namesOf(JUMP_PANEL).find((each) => JUMP_PANEL[each] === jump)!;
    // Who has never competed gets an invitation first.
    const door = name === 'PVP' ? 'PanelPvpCard' : (ALONE[name] ?? OVER[name])![0]!;
    goToQuest(game, id, door);
    expect(game.panels).not.toContain(LIST);
    // The tailor's shop starts with a story.
    game.playtest.close('vCinemaDialog');
    goHome(game);
  }
});

test('a tired doll has skincare left for all who need a game with her', async () => {
  const game = await comeHome();
  const { mQuest } = game.inside.models;
  game.inside.FileRecord.setData(SAVED.ACCOMPANY_GAME_COUNT, 0);
  expect(game.registry.mgrDailyQuest.fitsInDay('8102')).toBe(true);
  goToQuest(game, '8102', 'PanelSkincare');
  goHome(game);

  const leading = mainQuestsOf(game);
  const lastGame = leading.findIndex(({ name }) => name === '出门玩耍');
  for (const { id, name } of leading.slice(0, lastGame + 1)) {
    game.until(() => game.textOf('PanelMain/cc_mainQuestTitle') === name);
    if (name === '护肤时间' || name === '出门玩耍') {
      game.tap('PanelMain/cc_buttonMainQuest');
      game.waitFor('PanelSkincare', 30);
      goHome(game);
    }
    mQuest.finishQuest(id);
    game.tap('PanelMain/cc_buttonMainQuest');
    clearRewards(game);
  }
});

test('a day holds what each quest asks for, and without diamonds none costs any', async () => {
  const game = await comeHome();
  const { db, mgrDailyQuest } = game.registry;
  const { newYear, chips, newFriend, daily } = QUEST_TYPE;
  const quests = Object.values(db.get_quest_db_map()).filter(({ type }) =>
    [newYear, chips, newFriend, daily].includes(type as typeof daily),
  );
  game.setCount(CURRENCY.diamond, 100);
  expect(quests.filter(({ id }) => !mgrDailyQuest.fitsInDay(id)).map(({ id }) => id)).toEqual([]);

  game.setCount(CURRENCY.diamond, 0);
  for (let day = 0; day < 20; day++) {
    mgrDailyQuest.beginDay();
    const drawn = mgrDailyQuest.getCurQuests();
    expect(drawn).toHaveLength(6);
    expect(drawn).not.toContain(FATE_QUEST);
  }
});

test('one quest is played, one and then all others are finished by ads, and a garment is drawn once', async () => {
  const game = await comeHome();
  const { mQuest } = game.inside.models;
  const { mgrDailyQuest } = game.registry;
  expect(mgrDailyQuest.getCurQuests()).toHaveLength(6);
  for (const id of mgrDailyQuest.getCurQuests()) mQuest.cancel(id);
  for (const id of QUESTS) mQuest.accept(id);

  openFateTest(game);
  fillBall(game);
  showResult(game);
  clearRewards(game);

  // The player comes back, and the list opens by itself.
  const again = await comeHome(game, 60);
  openList(again);
  const tickets = again.count(ROOM_ITEM.ticket);
  tapTwice(again, `${LIST}/cc_buttonReceive`);
  expect(clearAll(again).some((words) => words.startsWith('转盘花'))).toBe(true);
  expect([again.count(ROOM_ITEM.ticket) - tickets, again.textOf(`${LIST}/cc_labelProgressLeft`)]).toEqual([1, '1']);
  tapTwice(again, `${LIST}/cc_buttonAd`);
  clearAll(again);
  expect([again.count(ROOM_ITEM.ticket) - tickets, again.textOf(`${LIST}/cc_labelProgressLeft`)]).toEqual([2, '2']);
  again.tap(GIFT);
  expect(clearRewards(again)).toEqual(['需要完成6个任务，才能领取哦~']);

  const last = await comeHome(again, 60, { b_ad_finish_all_daily_quest: 1 });
  openList(last);
  tapTwice(last, `${LIST}/cc_buttonAdAll`);
  last.run(1);
  while (clearRewards(last).length > 0);
  expect([last.count(ROOM_ITEM.ticket) - tickets, last.textOf(`${LIST}/cc_labelProgressLeft`)]).toEqual([6, '6']);

  // The gift gives two tickets, but only once: the player leaves the board without a draw, and comes back.
  const owned = garments(last);
  for (const _ of [1, 2]) {
    last.tap(GIFT);
    clearRewards(last);
    press(last, 'PanelPartLottery/cc_buttonClose');
    last.run(1);
  }
  expect([last.count(ROOM_ITEM.ticket) - tickets, garments(last)]).toEqual([8, owned]);
  last.tap(GIFT);
  last.waitFor('PanelPartLottery');
  tapTwice(last, 'PanelPartLottery/cc_buttonLottery');
  last.run(3);
  clearRewards(last);
  expect(garments(last)).toBe(owned + 1);
  last.tap(GIFT);
  expect(clearRewards(last)).toEqual(['该奖励已领取啦~']);
  // Nothing is left there.
  last.tap(`${LIST}/cc_buttonClose`);
  last.run(2);
  expect([last.panels, last.find('PanelMain/cc_buttonDaily/tip')]).toEqual([['PanelMain'], null]);

  const nextDay = await comeHome(last, DAY);
  const { mgrDailyQuest: quests } = nextDay.registry;
  expect([quests.getCurQuests().length, quests.isDailyAward, quests.getCompleteCount()]).toEqual([6, false, 0]);
});

test('after the gift of the day, the two girls no longer ask to be taken home', async () => {
  const game = await comeHome();
  for (const id of game.registry.mgrDailyQuest.getCurQuests()) game.inside.models.mQuest.finishQuest(id);
  openList(game);
  const collect = () => {
    game.tap(`${LIST}/cc_buttonReceive`);
    clearRewards(game);
    return game.panels.includes('PanelQuestTip');
  };
  expect(collect()).toBe(true);
  game.tap('PanelQuestTip/cc_buttonOk');
  game.run(1);
  game.tap(GIFT);
  clearRewards(game);
  game.waitFor('PanelPartLottery');
  game.tap('PanelPartLottery/cc_buttonLottery');
  game.run(3);
  clearRewards(game);
  expect(collect()).toBe(false);
});

test('a late ad for a quest interrupts nothing: its rewards and the new level are shown at home', async () => {
  const game = await comeHome();
  const ads = holdAds(game);
  openList(game);
  game.tap(`${LIST}/cc_buttonAd`);
  game.run(1);
  game.tap(`${LIST}/cc_buttonClose`);
  game.run(1);
  game.openSample('PanelSuitType');
  game.run(2);
  // The quest's reward completes the level.
  const { mItem, mUp } = game.inside.models;
  mItem.setItem(CURRENCY.experience, mUp.getUpDb('role_level')!.reqCnt1 - 1);
  const before = game.panels;
  ads.end();
  game.run(5);
  expect(game.panels).toEqual(before);
  game.playtest.close('PanelSuitType');
  const shown = new Set<string>();
  game.until(() => {
    for (const panel of game.panels) shown.add(panel);
    const [way] = game.playtest.waysOut;
    if (way && game.panels.length > 1) game.tap(way);
    return shown.has('PanelItemGet') && shown.has('PanelRoleLvup');
  }, 40);
});

test('a level that the quests of yesterday complete is celebrated after the title, even on a slow device', async () => {
  const game = await comeHome();
  const { mItem, mQuest, mUp } = game.inside.models;
  mItem.setItem(CURRENCY.experience, mUp.getUpDb('role_level')!.reqCnt1 - 1);
  for (const id of game.registry.mgrDailyQuest.getCurQuests()) mQuest.finishQuest(id);
  game.run(2);

  const nextDay = await Game.start(game, DAY);
  nextDay.frameMs = 250;
  nextDay.until(() => nextDay.panels.length > 0, 60);
  nextDay.run(10);
  expect(nextDay.panels).toEqual(['PanelSplash']);
  nextDay.enterHub();
  wakeDoll(nextDay);
  nextDay.waitFor('PanelRoleLvup');
});

test('what was earned but not collected in the evening comes in the morning, with the garment', async () => {
  const game = await comeHome();
  const { mQuest } = game.inside.models;
  for (const id of game.registry.mgrDailyQuest.getCurQuests()) mQuest.finishQuest(id);
  const dresses = garments(game);
  const tickets = game.count(ROOM_ITEM.ticket);
  const coins = game.count(CURRENCY.coin);
  game.run(2);

  const nextDay = await comeHome(game, DAY);
  // Six quests, the gift, and the presents of the day.
  expect([garments(nextDay), nextDay.count(ROOM_ITEM.ticket)]).toEqual([dresses + 1, tickets + 6 + 2]);
  expect(nextDay.count(CURRENCY.coin)).toBeGreaterThan(coins);
  // The doll sleeps. When she has woken up, new levels are celebrated first.
  wakeDoll(nextDay);
  const shown = [clearRewards(nextDay), clearRewards(nextDay)].flat();
  expect(shown.filter((words) => words.startsWith('转盘花'))).toEqual(['转盘花*8']);
  expect(nextDay.registry.mgrDailyQuest.getCompleteCount()).toBe(0);
});

test.each([
  { button: 'cc_buttonClose', diamonds: 10 },
  { button: 'cc_buttonAdvGet', diamonds: 30 },
  { button: 'cc_buttonGet', diamonds: 10, lacksVideos: true },
])(
  'a player who has all garments gets $diamonds diamonds by $button, once',
  async ({ button, diamonds, lacksVideos }) => {
    const game = await comeHome();
    if (lacksVideos) endVideos(game);
    const before = game.count(CURRENCY.diamond);
    for (const _ of [1, 2]) {
      game.playtest.open('PanelQuestGift');
      game.waitFor('PanelQuestGift');
      tapTwice(game, `PanelQuestGift/${button}`);
      game.run(1);
      clearRewards(game);
    }
    expect(game.count(CURRENCY.diamond)).toBe(before + diamonds);
  },
);

wildTaps(LIST);
