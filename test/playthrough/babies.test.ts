/**
 * Magic dolls: from the page of the princess who keeps them to a named baby, who is fed and dressed, and still here
 * tomorrow.
 */
import { expect, test } from 'vitest';
import { DAY } from '../../src/core/tools/seconds';
import { handInTestChannel } from '../../src/sdk/testing';
import { CURRENCY } from '../../src/tables/items';
import { endVideos, holdAds } from './channel';
import type { Game } from './Game';
import { press, pressTwice } from './presses';
import { clearRewards, enterHub, watchPurse } from './services';
import { wildTaps } from './wildTaps';

const ROOM = 'PanelMakeBabyMain';
const DRAW = 'PanelMakeBabyRandomRole';
const NAMING = 'PanelMakeBabyGetBaby';
/** The princess whose chips come with the first babies. */
const KEEPER = 2;

async function enterRoom(earlier?: Game, seconds?: number) {
  const game = await enterHub(earlier, seconds);
  game.playtest.open('PanelCollectRoleGet', { roleIdx: KEEPER });
  press(game, 'PanelCollectRoleGet/cc_buttonGo');
  game.waitFor(ROOM, 20);
  return game;
}
/** Chooses a character who needs no ad, and draws a partner for her. */
function makeBaby(game: Game) {
  press(game, `${ROOM}/cc_buttonStart`);
  game.waitToTap(`${ROOM}/cc_buttonChangeRole`);
  const seat = [1, 2, 3, 4, 5, 6].find((each) => !game.find(`${ROOM}/cc_nodeSeat${each}/cc_spriteAdFlag`))!;
  press(game, `${ROOM}/cc_nodeSeat${seat}/cc_bg`, `${DRAW}/cc_buttonStart`);
  game.run(0.5);
  press(game, `${DRAW}/cc_buttonStop`, `${DRAW}/cc_buttonMake`);
  game.waitToTap(`${ROOM}/cc_buttonReduceTime`);
}
/** Names the baby and pays for it. */
function name(game: Game, payment: 'cc_buttonFinishBuy' | 'cc_buttonFinishAd') {
  game.waitFor(NAMING, 20);
  press(game, `${NAMING}/cc_buttonSelectName`, `${NAMING}/cc_buttonLetterOk`);
  pressTwice(game, `${NAMING}/${payment}`);
  game.run(2);
}

test('a baby is made, named, fed and dressed, and is still here tomorrow', async () => {
  const game = await enterRoom();
  const { mgrMakeBaby, mgrRoleTest } = game.registry;
  makeBaby(game);
  const { finishTime } = mgrMakeBaby.getMakingBabyData()!;
  for (let tap = 0; tap < 10; tap++) {
    game.tap(`${ROOM}/cc_buttonReduceTime`);
    game.run(0.1);
  }
  // At the latest, the tenth tap is a great one.
  expect(finishTime - mgrMakeBaby.getMakingBabyData()!.finishTime).toBeGreaterThanOrEqual(19);
  game.run(200);
  name(game, 'cc_buttonFinishAd');
  expect(clearRewards(game)).toHaveLength(1);
  expect([mgrMakeBaby.getBabyDatas().length, mgrMakeBaby.getMakingBabyData()]).toEqual([1, null]);
  expect(mgrRoleTest.getRoleTestedCount(KEEPER)).toBe(1);
  const [baby] = mgrMakeBaby.getBabyDatas();
  expect(game.textOf(`${NAMING}/cc_labelName`)).toBe(baby!.name);

  press(game, `${NAMING}/cc_buttonEat`);
  game.until(() => game.find('PanelMakeBabyEat/cc_nodePlate') !== null);
  press(
    game,
    'PanelMakeBabyEat/cc_nodeFood1',
    'PanelMakeBabyEat/cc_nodeFood2',
    'PanelMakeBabyEat/cc_buttonFinishSelect',
    'PanelDialog/cc_buttonYes',
    `${ROOM}/cc_buttonWear`,
  );
  game.waitFor('PanelMakeBabyChangePart');
  game.run(1);
  game.tap(game.find('PanelMakeBabyChangePart/cc_listPart')!.children[0]!.children[0]!);
  press(game, 'PanelMakeBabyChangePart/cc_buttonClose');
  const dressed = mgrMakeBaby.getBabyDatas()[0]!;
  expect(dressed.parts?.['0']).toBeTruthy();
  game.run(2);

  const tomorrow = await enterRoom(game, DAY);
  expect(tomorrow.registry.mgrMakeBaby.getBabyDatas()).toEqual([dressed]);
  tomorrow.until(() => tomorrow.textOf(`${ROOM}/cc_nodeFloor/cc_labelName`) === dressed.name);
  expect(tomorrow.find(`${ROOM}/cc_nodeFloor/cc_spritePart`)).not.toBeNull();
  press(tomorrow, `${ROOM}/cc_buttonClose`);
  tomorrow.waitFor('PanelClassRoom', 20);
});

test('the machine continues while the game is closed, and its baby is paid for once', async () => {
  const earlier = await enterRoom();
  makeBaby(earlier);
  press(earlier, `${ROOM}/cc_buttonClose`);
  earlier.run(2);

  const game = await enterRoom(earlier, 300);
  game.give(CURRENCY.diamond, 400);
  const gained = watchPurse(game);
  name(game, 'cc_buttonFinishBuy');
  clearRewards(game);
  expect(gained().diamonds).toBe(-150);
  expect(game.registry.mgrMakeBaby.getBabyDatas()).toHaveLength(1);
});

test('an ad that speeds up a baby counts even if the player leaves before it ends', async () => {
  const earlier = await enterRoom();
  makeBaby(earlier);
  press(earlier, `${ROOM}/cc_buttonFinishAd`);
  earlier.until(() => earlier.find(`${ROOM}/cc_nodeMaking`) === null);
  earlier.run(1.5);
  expect(earlier.panels).not.toContain(NAMING);

  const game = await enterRoom(earlier, 1);
  game.waitFor(NAMING, 20);
});

test('an ad that ends after the baby has come by itself speeds up the next one', async () => {
  const channel = handInTestChannel();
  const game = await enterRoom();
  game.registry.mgrAdv.checkActive = (point) => point === 'make_baby_finish_immediately';
  const ads = () => channel.asked('/c/openAdv').filter(({ tag }) => tag === 'make_baby_finish_immediately');
  channel.answer('/c/openAdv', () => null);
  makeBaby(game);
  press(game, `${ROOM}/cc_buttonFinishAd`);
  game.run(200);
  game.waitFor(NAMING, 20);
  channel.endAd(ads()[0]);
  press(game, `${NAMING}/cc_buttonClose`, 'PanelDialog/cc_buttonYes');

  makeBaby(game);
  press(game, `${ROOM}/cc_buttonFinishAd`);
  game.waitFor(NAMING, 20);
  expect(ads()).toHaveLength(1);
});

test('a baby that is ready waits until the others are fed', async () => {
  const game = await enterHub();
  const [roleId1, roleId2] = Object.keys(game.inside.db.get_make_baby_role_db_map()) as [string, string];
  game.playtest.open(ROOM);
  press(game, `${ROOM}/cc_buttonEat`);
  game.waitFor('PanelMakeBabyEat');
  game.registry.mgrMakeBaby.saveMakingBabyData({ roleId1, roleId2, finishTime: 0 });
  game.run(8);
  expect(game.panels.at(-1)).toBe('PanelMakeBabyEat');
  press(game, 'PanelMakeBabyEat/cc_buttonClose');
  game.waitFor(NAMING, 20);
});

test('a player who leaves before the baby has a name loses it', async () => {
  const game = await enterRoom();
  makeBaby(game);
  game.run(201);
  game.waitFor(NAMING, 20);
  press(game, `${NAMING}/cc_buttonClose`, 'PanelDialog/cc_buttonYes', `${ROOM}/cc_buttonStart`);
  game.waitToTap(`${ROOM}/cc_buttonChangeRole`);
  expect(game.registry.mgrMakeBaby.getBabyDatas()).toEqual([]);
});

test('after a restart a baby still waits for its name, until the player gives it up', async () => {
  const game = await enterHub();
  const [roleId1, roleId2] = Object.keys(game.inside.db.get_make_baby_role_db_map()) as [string, string];
  game.registry.mgrMakeBaby.saveMakingBabyData({ roleId1, roleId2, finishTime: 0 });
  game.playtest.open(ROOM);
  game.waitFor(NAMING, 20);
  const figureOf = (one: Game) => one.find(`${NAMING}/cc_imageRole`)?.texture?.url;
  const figure = figureOf(game);
  game.run(2);

  const later = await enterHub(game, 60);
  later.playtest.open(ROOM);
  later.waitFor(NAMING, 20);
  expect(figureOf(later)).toBe(figure);
  press(later, `${NAMING}/cc_buttonClose`, 'PanelDialog/cc_buttonYes');
  later.run(10);
  expect([later.registry.mgrMakeBaby.getMakingBabyData(), later.panels.includes(NAMING)]).toEqual([null, false]);
});

test.each(['no videos are left', 'the video fails'])('a baby whom she cannot pay for waits: %s', async (reason) => {
  const game = await enterRoom();
  const { mgrMakeBaby } = game.registry;
  const [roleId1, roleId2] = Object.keys(game.inside.db.get_make_baby_role_db_map()) as [string, string];
  game.inside.models.mItem.subItem(CURRENCY.diamond, game.count(CURRENCY.diamond));
  mgrMakeBaby.saveMakingBabyData({ roleId1, roleId2, finishTime: 0 });
  if (reason === 'no videos are left') endVideos(game);
  press(game, `${NAMING}/cc_buttonSelectName`, `${NAMING}/cc_buttonLetterOk`);
  if (reason === 'the video fails') {
    const ads = holdAds(game);
    press(game, `${NAMING}/cc_buttonFinishAd`);
    game.until(() => ads.count > 0);
    ads.end(false);
    ads.letGo();
  }
  press(game, `${NAMING}/cc_buttonClose`);
  game.run(10);
  expect(game.panels.at(-1)).toBe(ROOM);

  game.give(CURRENCY.diamond, 150);
  press(game, `${ROOM}/cc_buttonStart`);
  name(game, 'cc_buttonFinishBuy');
  expect([mgrMakeBaby.getBabyDatas().length, mgrMakeBaby.getMakingBabyData()]).toEqual([1, null]);
});

wildTaps(ROOM);
wildTaps(NAMING);
wildTaps('PanelMakeBabyEat');
wildTaps('PanelMakeBabyChangePart');
