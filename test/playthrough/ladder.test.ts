/** The ladder of dress-up duels: a child signs up, dresses for a theme, and wins her way to the last rank. */
import { expect, test } from 'vitest';
import { isPart } from '../../src/avatar/parts/outfits';
import type { PartId } from '../../src/contracts/rows';
import { DAY } from '../../src/core/tools/seconds';
import { MUSIC } from '../../src/data/constants/MUSIC';
import { PART_TYPE } from '../../src/data/constants/PART_TYPE';
import { CURRENCY } from '../../src/tables/items';
import { holdAds } from './channel';
import type { Game } from './Game';
import { enterRoom, fight, goToLadder, leave, signUp } from './ladderPlay';
import { press } from './presses';
import { handIn } from './Room';
import { beginDailyQuest, clearRewards, enterHub, tapTwice } from './services';
import { wildTaps } from './wildTaps';

test('a new player dresses for the theme, wins, and is one match further on the next day', async () => {
  const game = await enterHub();
  const { mgrPvp } = game.registry;
  expect([mgrPvp.isJoin, mgrPvp.curFreeTicket]).toEqual([false, 2]);
  signUp(game);
  const opponent = mgrPvp.otherData!;
  const room = enterRoom(game);
  expect(mgrPvp.otherData).toBe(opponent);

  // The player looks for the tags of the theme among makeup and jewellery.
  const { tag1, tag2 } = mgrPvp.curLevelDb;
  for (const type of [PART_TYPE.eyebrows, PART_TYPE.eyeShadow, PART_TYPE.lips, PART_TYPE.necklace, PART_TYPE.gloves]) {
    room.openList(type);
    const signsOf = ({ partDb }: (typeof room.list)[number]) =>
      [partDb?.num0, partDb?.num1].filter((sign) => sign === tag1 || sign === tag2).length;
    const [best] = room.list.filter(({ menu }) => menu.data.owned).sort((one, other) => signsOf(other) - signsOf(one));
    if (best && !room.worn.includes(best.partId)) room.tapPart(best.partId);
  }
  const coins = game.count(CURRENCY.coin);
  const { mgrSound } = game.registry;
  expect(mgrSound.getPlayingMusicSoundId()).toBe('bj_002');
  const isQuestDone = beginDailyQuest(game, '8107');
  expect(fight(game, 2)).toEqual(['水晶', '金币'].map((item) => expect.stringContaining(item)));
  expect([game.count(CURRENCY.crystal), game.count(CURRENCY.coin) - coins, mgrPvp.curFreeTicket]).toEqual([40, 200, 1]);
  expect(isQuestDone()).toBe(true);
  leave(game);
  expect(mgrSound.getPlayingMusicSoundId()).toBe(MUSIC.bedroom);
  // The first win earns a part.
  expect(game.count(mgrPvp.allPvpPartAward[0]!)).toBe(1);
  expect(mgrPvp.otherData).not.toBe(opponent);

  const nextDay = await enterHub(game, DAY);
  expect(nextDay.registry.mgrPvp.curLevelStates).toEqual([2, 1]);
  expect(nextDay.registry.mgrPvp.curFreeTicket).toBe(2);
  goToLadder(nextDay);
  nextDay.waitFor('PanelPvp', 20);
});

test('who loses the page before her match is decided need not dress again', async () => {
  const game = await enterHub();
  signUp(game);
  const room = enterRoom(game);
  room.openList(PART_TYPE.lips);
  room.tapPart(room.list.find(({ partId, menu }) => menu.data.owned && !room.worn.includes(partId))!.partId);
  const { worn } = room;
  handIn(game);
  game.waitFor('PanelPvpDeclare', 20);
  game.run(1);

  const later = await enterHub(game, 60);
  goToLadder(later);
  later.waitFor('PanelPvp', 20);
  const sameRoom = enterRoom(later);
  sameRoom.openList(PART_TYPE.lips);
  expect(sameRoom.worn).toEqual(worn);
});

/** What money can buy, up to this many stars. */
function goods({ inside }: Game, stars: number): PartId[] {
  const rows = Object.values(inside.db.get_item_db_map());
  return rows
    .filter(isPart)
    .filter(({ costItem, quality = 0 }) => costItem === CURRENCY.coin && quality <= stars)
    .map(({ id }) => id);
}
/** The player has bought what suits the next theme best, and the doll wears it. */
function goShopping(game: Game) {
  const { mgrPvp, mgrPart } = game.registry;
  const match = mgrPvp.curLevelDb;
  const best = new Map<number, PartId>();
  const worth = (partId?: PartId) => (partId ? mgrPart.calcPartScore(partId, match) : -1);
  for (const partId of goods(game, 3)) {
    const type = game.inside.db.get_item_db(partId)!.gid!;
    if (worth(partId) > worth(best.get(type))) best.set(type, partId);
  }
  for (const partId of best.values()) {
    if (game.count(partId) === 0) game.give(partId, 1);
    mgrPart.setWearPart(partId);
  }
}

test('five wins per rank lead to the last one, and to the whole suit', async () => {
  const game = await enterHub();
  const { mgrPvp } = game.registry;
  signUp(game);
  const ranks: string[] = [];
  for (let rank = 0; rank < 4; rank++) {
    ranks.push(game.textOf('PanelPvp/cc_labelNextRank'));
    for (let win = 0; win < 5; win++) {
      game.setCount(CURRENCY.duelTicket, 1);
      goShopping(game);
      enterRoom(game);
      fight(game, win);
      leave(game);
    }
    expect(mgrPvp.duanwei).toBe(rank + 1);
  }
  expect(ranks).toEqual(['晋级市级比赛', '晋级省级比赛', '晋级全国大赛', '晋级世界杯']);
  expect(game.find('PanelPvp/cc_labelFinish')).not.toBeNull();
  expect([mgrPvp.totalStar, mgrPvp.isAllPartsGetted]).toEqual([21, true]);

  game.tap('PanelPvp/cc_buttonHonour');
  press(game, 'PanelPvpRongYao/cc_buttonClose');
  game.run(1);
  game.tap('PanelPvp/cc_buttonBack');
  game.waitFor('PanelMain', 20);
  expect((await enterHub(game, DAY)).registry.mgrPvp.duanwei).toBe(4);
});

/** Opens a duel in which the player's outfit has earned this many points. */
function fightWith(game: Game, points: number) {
  const { mgrPart } = game.registry;
  const { calcLevelScore } = mgrPart;
  mgrPart.calcLevelScore = (...look) =>
    Object.assign(calcLevelScore.apply(mgrPart, look), { partsScore: { [PART_TYPE.dress]: points } });
  game.playtest.open('PanelPvpOver');
  game.waitFor('PanelPvpOver', 30);
}
const fightInRags = (game: Game) => fightWith(game, 0);

test('the number of crystals does not reveal a win before the points are counted', async () => {
  const game = await enterHub();
  fightWith(game, 10_000);
  const shown = () => game.textOf('PanelPvpOver/cc_labelCrystal');
  expect([game.count(CURRENCY.crystal), shown()]).toEqual([40, '0']);
  game.run(1);
  expect(shown()).toBe('40');
  const crowns = ['Left', 'Right'].filter((side) => game.find(`PanelPvpOver/cc_crown${side}`));
  expect(crowns).toEqual(['Right']);
});

test('crystals help once, if they can win; an ad wins any match', async () => {
  const game = await enterHub();
  const { mgrPvp } = game.registry;
  game.give(CURRENCY.crystal, 150);
  fightWith(game, Math.trunc(mgrPvp.curLevelDb.score) - 10);
  game.waitFor('PanelDialog');
  tapTwice(game, 'PanelDialog/cc_buttonYes');
  game.until(() => game.count(CURRENCY.crystal) !== 150);
  // The player has what she has paid for at once.
  expect([mgrPvp.curLevelStates, game.count(CURRENCY.crystal)]).toEqual([[2, 1], 30 + 40]);
  game.run(5);
  clearRewards(game);
  game.playtest.closeAllBut('PanelMain');
  game.run(1);

  game.give(CURRENCY.crystal, 120);
  fightInRags(game);
  game.waitFor('PanelAdvDialog');
  tapTwice(game, 'PanelAdvDialog/cc_buttonYes');
  game.until(() => mgrPvp.curLevelStates.length === 3, 20);
  expect([mgrPvp.curLevelStates, game.count(CURRENCY.crystal)]).toEqual([[2, 2, 1], 30 + 40 + 120 + 120 + 40]);
});

test('the match waits while the player is offered the same ad again', async () => {
  const game = await enterHub();
  const { mgrPvp, db } = game.registry;
  db.cop.b_ad_video_replay_prompt = 1;
  // The game has no loading screen for ads.
  game.errors.expect(/panelAdvLoading/);
  const ads = holdAds(game);
  fightInRags(game);
  press(game, 'PanelAdvDialog/cc_buttonYes');
  game.run(1);
  ads.end(false);
  press(game, 'PanelDialog/cc_buttonYes');
  game.run(1);
  ads.end();
  game.until(() => mgrPvp.curLevelStates.length === 2, 20);
  expect(mgrPvp.curLevelStates).toEqual([2, 1]);
});

wildTaps('PanelPvpCard');
wildTaps('PanelPvp');
wildTaps('PanelPvpSelect');
wildTaps('PanelPvpDeclare');
wildTaps('PanelPvpOver');
wildTaps('PanelPvpReward');
wildTaps('PanelPvpRongYao');
