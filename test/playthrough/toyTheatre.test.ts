/**
 * The toy theatre: the player hands out fifteen things, the kitten helps one of her friends, and the toys can play
 * again.
 */
import { expect, test, vi } from 'vitest';
import type { GModel } from '../../src/render/models/GModel';
import { handInTestChannel } from '../../src/sdk/testing';
import { JUMP_PANEL } from '../../src/tables/codes';
import { FAILED_LOAD } from '../../tools/ErrorLog';
import type { Game } from './Game';
import { press, pressTwice, turnBack } from './presses';
import { enterHub, tapTwice } from './services';
import { wildTaps } from './wildTaps';

const THEATRE = 'PanelStory';
const CHOICE = 'PanelStoryEnd';
const LIST = 'PanelHotActivity';
const CLOSE = `${THEATRE}/cc_buttonClose`;
const item = (number: number) => `${THEATRE}/cc_buttonItem${number}`;
const offered = (game: Game) => [1, 2, 3, 4].filter((number) => game.find(item(number)));

async function enterTheatre(earlier?: Game) {
  const game = await enterHub(earlier, 60);
  game.goTo(JUMP_PANEL.FIND_TRUE_LOVE, THEATRE);
  game.run(1);
  return game;
}
/** Hands out the things of a step in this order. Fast fingers change nothing. */
function handOut(game: Game, ...order: readonly number[]) {
  for (const number of order) {
    pressTwice(game, item(number));
    const left = offered(game);
    game.run(1);
    for (const other of left) game.tap(item(other));
    expect(offered(game)).toEqual(left);
    game.run(5);
  }
}
function handOutAll(game: Game) {
  const order = [4, 2, 1, 3];
  for (let step = 0; step < 3; step++) handOut(game, ...order);
  expect(offered(game)).toEqual([1, 2, 3]);
  handOut(game, 3, 1, 2);
}
/** How many things the kitten holds in her left hand. */
function heldByKitten(game: Game) {
  const panel = game.view<{
    readonly stage: { readonly toys: { readonly kitten: GModel } };
  }>(THEATRE);
  return panel.stage.toys.kitten.findChild('Bip001 L Hand')!.children.length;
}

test('both endings are reached, one of them after a restart', async () => {
  const today = await enterTheatre();
  handOutAll(today);
  today.waitFor(CHOICE);
  today.run(1);
  expect([today.playtest.canTap(CLOSE), heldByKitten(today)]).toEqual([false, 1]);
  tapTwice(today, `${CHOICE}/cc_button1`);
  today.waitToTap(`${THEATRE}/cc_buttonAgain`);
  // The box with plasters is used up, though the drinks came after it.
  expect(heldByKitten(today)).toBe(0);
  // Watching an ad lets the toys play again.
  tapTwice(today, `${THEATRE}/cc_buttonAgain`);
  today.waitToTap(item(4));
  expect([today.panels, offered(today)]).toEqual([[THEATRE], [1, 2, 3, 4]]);

  // The theatre can be left while the last thing of a step is falling: nothing continues after that.
  handOut(today, 4, 2, 1);
  today.tap(item(3));
  today.tap(CLOSE);
  today.waitFor('PanelMain', 20);
  today.run(5);
  expect(today.panels).toEqual(['PanelMain']);

  const game = await enterTheatre(today);
  handOutAll(game);
  game.waitFor(CHOICE);
  game.run(1);
  game.tap(`${CHOICE}/cc_button2`);
  pressTwice(game, `${THEATRE}/cc_buttonBack`);
  game.waitFor('PanelMain', 20);
  game.run(3);
  expect(game.panels).toEqual(['PanelMain']);
});

test('a player who turns back without a connection after the ad for the play enters the next time without one', async () => {
  const game = await enterHub();
  const { mgrAdv, db } = game.registry;
  mgrAdv.checkActive = () => true;
  db.cop.hot_activity_list_v2 = [78];
  const ads = vi.spyOn(mgrAdv, 'dispatchAdv');
  const button = `${LIST}/cc_buttonGoAd`;
  game.openSample(LIST);
  game.waitToTap(button);
  game.errors.allow(FAILED_LOAD);
  game.setConnection(() => ({ failure: 0 }));
  press(game, button);
  turnBack(game);
  game.waitFor('PanelMain', 20);
  game.setConnection(() => ({}));
  game.openSample(LIST);
  press(game, button);
  game.waitFor(THEATRE, 30);
  const forPlay = ads.mock.calls.filter(([point]) => point === 'find_true_love_start');
  expect([forPlay.length, mgrAdv.freeWishes('find_true_love_start')]).toEqual([1, 0]);
});

test('a player who looks at other activities during the ad for the play gets into the theatre', async () => {
  const channel = handInTestChannel();
  const game = await enterHub();
  game.registry.mgrAdv.checkActive = () => true;
  channel.answer('/c/openAdv', () => null);
  game.openSample(LIST);
  game.run(1);
  press(game, `${LIST}/cc_buttonGoAd`);
  for (let turn = 0; turn < 4; turn++) game.swipe({ x: 288, y: 700 }, { x: 288, y: 300 });
  game.run(2);
  expect(game.find(`${LIST}/cc_buttonGoAd`)).toBeNull();
  channel.endAd();
  game.waitFor(THEATRE, 20);
});

test('a play without its last question ends too, and a late ad for another one interrupts nobody', async () => {
  const channel = handInTestChannel();
  const game = await enterTheatre();
  game.registry.mgrAdv.checkActive = () => true;
  game.frameMs = 50;
  game.errors.expect(FAILED_LOAD);
  game.splitViews();
  game.setConnection((url) => (url.includes(CHOICE) ? { failure: 404 } : {}));
  handOutAll(game);
  game.until(() => game.find('NetworkNotice') !== null, 20);
  game.tap('NetworkNotice/button');
  game.waitToTap(`${THEATRE}/cc_buttonAgain`);

  const ads = () => channel.asked('/c/openAdv').filter(({ tag }) => tag === 'find_true_love_start');
  /** The player has gone home before the ad ends. */
  const endLate = () => {
    channel.endAd(ads().at(-1));
    game.run(5);
    expect(game.panels).not.toContain(THEATRE);
  };
  const askInList = () => {
    game.openSample(LIST);
    game.run(1);
    press(game, `${LIST}/cc_buttonGoAd`);
  };
  game.registry.db.cop.hot_activity_list_v2 = [78];
  channel.answer('/c/openAdv', () => null);
  game.tap(`${THEATRE}/cc_buttonAgain`);
  game.tap(`${THEATRE}/cc_buttonBack`);
  game.waitFor('PanelMain', 20);
  endLate();
  // The ad counts for the next entrance, which is the list of activities.
  const count = ads().length;
  askInList();
  game.waitFor(THEATRE, 20);
  expect(ads()).toHaveLength(count);

  press(game, CLOSE);
  game.waitFor('PanelMain', 20);
  askInList();
  game.tap(`${LIST}/cc_buttonClose`);
  game.run(1);
  endLate();
  expect(ads()).toHaveLength(count + 1);
  askInList();
  game.waitFor(THEATRE, 20);
  expect(ads()).toHaveLength(count + 1);
});

wildTaps(THEATRE);
wildTaps(CHOICE);
