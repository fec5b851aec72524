/**
 * Magic dolls: from the page of the princess who keeps them to a named baby, who is fed and dressed, and still here
 * tomorrow.
 */
import { expect, test } from 'vitest';
import { DAY } from '../../src/core/tools/seconds';
import { handInTestChannel } from '../../src/sdk/testing';
import { CURRENCY } from '../../src/tables/items';
import { BABY_ROOM, dress, feed, finishBaby, makeBaby, NAMING } from './babyPlay';
import { endVideos, holdAds, offerVideos, requestsAt } from './channel';
import type { Game } from './Game';
import { hiddenWords } from './hiddenWords';
import { press, pressTwice } from './presses';
import { clearRewards, enterHub, offerAds, watchPurse } from './services';
import { wildTaps } from './wildTaps';

/** The princess whose chips come with the first babies. */
const KEEPER = 2;
/** The ad that finishes a baby at once. */
const AD = 'make_baby_finish_immediately';

async function enterRoom(earlier?: Game, seconds?: number) {
  const game = await enterHub(earlier, seconds);
  // Making a doll is no lesson: the way there is open when today's lessons are used up.
  const { mgrClassRoom } = game.registry;
  while (mgrClassRoom.getDailyCourseCount() > 0) mgrClassRoom.finishCourse();
  game.playtest.open('PanelCollectRoleGet', { roleIdx: KEEPER });
  press(game, 'PanelCollectRoleGet/cc_buttonGo');
  game.waitFor(BABY_ROOM, 20);
  return game;
}
/** Names the baby and pays for it. */
function name(game: Game, payment: 'cc_buttonFinishBuy' | 'cc_buttonFinishAd') {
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
    game.tap(`${BABY_ROOM}/cc_buttonReduceTime`);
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

  feed(game);
  dress(game);
  const dressed = mgrMakeBaby.getBabyDatas()[0]!;
  expect(dressed.parts?.['0']).toBeTruthy();
  game.run(2);

  const tomorrow = await enterRoom(game, DAY);
  expect(tomorrow.registry.mgrMakeBaby.getBabyDatas()).toEqual([dressed]);
  tomorrow.until(() => tomorrow.textOf(`${BABY_ROOM}/cc_nodeFloor/cc_labelName`) === dressed.name);
  expect(tomorrow.find(`${BABY_ROOM}/cc_nodeFloor/cc_spritePart`)).not.toBeNull();
  press(tomorrow, `${BABY_ROOM}/cc_buttonClose`);
  tomorrow.waitFor('PanelClassRoom', 20);
});

test('whichever baby has a wish, its bubble covers no gift in the room', async () => {
  const game = await enterHub();
  game.frameMs = 100;
  game.openSample(BABY_ROOM);
  game.run(2);
  // Only one of the two lies there at a time.
  const room = game.find(`${BABY_ROOM}/cc_nodeFloor`)!.parent!;
  for (const gift of ['cc_nodeGiftBag1', 'cc_nodeGiftBag2']) room.getChildByName(gift)!.visible = true;
  const clashes: string[] = [];
  for (let look = 0; look < 60; look++) {
    game.run(5);
    clashes.push(...game.playtest.clashesOn(BABY_ROOM));
  }
  expect(clashes.filter((clash) => clash.endsWith('over cc_nodeGiftBag'))).toEqual([]);
});

test('the machine continues while the game is closed, and its baby is paid for once', async () => {
  const earlier = await enterRoom();
  makeBaby(earlier);
  press(earlier, `${BABY_ROOM}/cc_buttonClose`);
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
  press(earlier, `${BABY_ROOM}/cc_buttonFinishAd`);
  earlier.until(() => earlier.find(`${BABY_ROOM}/cc_nodeMaking`) === null);
  earlier.run(1.5);
  expect(earlier.panels).not.toContain(NAMING);

  const game = await enterRoom(earlier, 1);
  game.waitFor(NAMING, 20);
});

test('an ad that ends after the baby has come by itself speeds up the next one', async () => {
  const channel = handInTestChannel();
  const game = await enterRoom();
  offerAds(game, AD);
  const ads = () => requestsAt(channel, AD);
  channel.answer('/c/openAdv', () => null);
  makeBaby(game);
  press(game, `${BABY_ROOM}/cc_buttonFinishAd`);
  game.run(200);
  game.waitFor(NAMING, 20);
  channel.endAd(ads()[0]);
  press(game, `${NAMING}/cc_buttonClose`, 'PanelDialog/cc_buttonYes');

  makeBaby(game);
  press(game, `${BABY_ROOM}/cc_buttonFinishAd`);
  game.waitFor(NAMING, 20);
  expect(ads()).toHaveLength(1);
});

test('the draw of the second parent starts with a face, and each new draw brings somebody else', async () => {
  const DRAW = 'PanelMakeBabyRandomRole';
  const game = await enterHub();
  game.openSample(DRAW);
  offerVideos(game);
  press(game, `${DRAW}/cc_buttonStart`);
  const face = () => game.pictureOf(`${DRAW}/cc_imageRole`) ?? '';
  expect(face()).toContain('parent_');
  // Of two characters, the other one must come each time.
  game.view<{ roleDatas: unknown[] }>(DRAW).roleDatas.length = 2;
  press(game, `${DRAW}/cc_buttonStop`, `${DRAW}/cc_buttonReselect`);
  const drawn = [0, 1, 2, 3, 4, 5, 6].map(() => {
    press(game, `${DRAW}/cc_buttonStop`);
    const partner = face();
    press(game, `${DRAW}/cc_buttonReselectAd`);
    return partner;
  });
  expect(drawn.filter((partner, index) => partner === drawn[index - 1])).toEqual([]);
});

test('the food on the plate does not cover the name of the baby', async () => {
  const game = await enterHub();
  game.openSample('PanelMakeBabyEat');
  game.until(() => game.find('PanelMakeBabyEat/cc_nodePlate') !== null);
  press(game, 'PanelMakeBabyEat/cc_nodeFood1', 'PanelMakeBabyEat/cc_nodeFood2');
  game.run(2);
  expect(await hiddenWords(game.playtest.coversOn('PanelMakeBabyEat'), [])).toEqual([]);
});

test('a food that an ad has unlocked long ago still makes the baby happy who wants it', async () => {
  const MEAL = 'PanelMakeBabyEat';
  const FOOD = '5';
  const earlier = await enterHub();
  const { mgrMakeBaby } = earlier.registry;
  mgrMakeBaby.saveBabyData({ babyId: '1', name: '甜甜', bornTime: 0 });
  mgrMakeBaby.setFoodAdvGet(FOOD);
  earlier.run(2);

  const game = await enterHub(earlier, DAY);
  offerAds(game, 'make_baby_unlock_food');
  game.playtest.open(MEAL, { wantFoodData: { 0: FOOD }, curIdx: 0 });
  game.until(() => game.find(`${MEAL}/cc_nodePlate`) !== null);
  expect(game.pictureOf(`${MEAL}/cc_spriteFoodRight`)).toContain(`food_${FOOD}.`);
  press(game, `${MEAL}/cc_nodeFood${FOOD}`, `${MEAL}/cc_buttonFinishSelect`);
  game.until(() => game.pictureOf(`${MEAL}/cc_spriteFace`)?.includes('happy') ?? false);
  expect(game.pictureOf(`${MEAL}/cc_spriteFace`)).not.toContain('unhappy');
});

test('a baby that is ready waits until the others are fed', async () => {
  const game = await enterHub();
  game.playtest.open(BABY_ROOM);
  press(game, `${BABY_ROOM}/cc_buttonEat`);
  game.waitFor('PanelMakeBabyEat');
  finishBaby(game);
  game.run(8);
  expect(game.panels.at(-1)).toBe('PanelMakeBabyEat');
  press(game, 'PanelMakeBabyEat/cc_buttonClose');
  game.waitFor(NAMING, 20);
});

test('a player who leaves before the baby has a name loses it', async () => {
  const game = await enterRoom();
  makeBaby(game);
  game.run(201);
  press(game, `${NAMING}/cc_buttonClose`, 'PanelDialog/cc_buttonYes', `${BABY_ROOM}/cc_buttonStart`);
  game.waitToTap(`${BABY_ROOM}/cc_buttonChangeRole`);
  expect(game.registry.mgrMakeBaby.getBabyDatas()).toEqual([]);
});

test('after a restart a baby still waits for its name, until the player gives it up', async () => {
  const game = await enterHub();
  finishBaby(game);
  game.playtest.open(BABY_ROOM);
  game.waitFor(NAMING, 20);
  const figureOf = (one: Game) => one.pictureOf(`${NAMING}/cc_imageRole`);
  const figure = figureOf(game);
  game.run(2);

  const later = await enterHub(game, 60);
  later.playtest.open(BABY_ROOM);
  later.waitFor(NAMING, 20);
  expect(figureOf(later)).toBe(figure);
  press(later, `${NAMING}/cc_buttonClose`, 'PanelDialog/cc_buttonYes');
  later.run(10);
  expect([later.registry.mgrMakeBaby.getMakingBabyData(), later.panels.includes(NAMING)]).toEqual([null, false]);
});

test.each(['no videos are left', 'the video fails'])('a baby whom she cannot pay for waits: %s', async (reason) => {
  const game = await enterRoom();
  const { mgrMakeBaby } = game.registry;
  game.setCount(CURRENCY.diamond, 0);
  finishBaby(game);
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
  expect(game.panels.at(-1)).toBe(BABY_ROOM);

  game.give(CURRENCY.diamond, 150);
  press(game, `${BABY_ROOM}/cc_buttonStart`);
  name(game, 'cc_buttonFinishBuy');
  expect([mgrMakeBaby.getBabyDatas().length, mgrMakeBaby.getMakingBabyData()]).toEqual([1, null]);
});

wildTaps(BABY_ROOM);
wildTaps(NAMING);
wildTaps('PanelMakeBabyEat');
wildTaps('PanelMakeBabyChangePart');
