/** The page of one part, and the ways from it to the place where the part is won. */
import { expect, test } from 'vitest';
import { PART_SOURCE } from '../../src/avatar/sources/PART_SOURCE';
import { handInTestChannel } from '../../src/sdk/testing';
import type { Game } from './Game';
import { clearRewards, enterHub, tapTwice, watchPurse } from './services';
import { wildTaps } from './wildTaps';

const PAGE = 'PanelPartInfo';
const GET = `${PAGE}/cc_buttonGet`;
const OK = `${PAGE}/cc_buttonOk`;
const CLOSE = `${PAGE}/cc_buttonClose`;
const FREE_DRESS = '12018';

function openPage(game: Game, partId: string) {
  game.openPanel(PAGE, { partId });
}

/** For each source in the content, one part that the player lacks. */
function partsBySource(game: Game): Map<number, string> {
  const { db, PartGetter } = game.registry;
  const lacking = Object.values(db.get_suit_db_map())
    .flatMap(({ parts }) => parts)
    .filter((partId) => game.count(partId) === 0);
  return new Map(lacking.map((partId) => [PartGetter.getPartJumpType(partId), partId]));
}

test('an ad gives the free part once, and the player has it the next day', async () => {
  const game = await enterHub();
  const gained = watchPurse(game);
  openPage(game, FREE_DRESS);
  expect(game.textOf(`${PAGE}/cc_partName`)).toBe(game.registry.db.get_item_db(FREE_DRESS)?.name);
  expect([game.textOf(`${GET}/cc_getLabel`), game.find(OK)]).toEqual(['免费获取', null]);
  expect(game.find(`${GET}/cc_spriteAdFlag`)).not.toBeNull();

  tapTwice(game, GET);
  expect(clearRewards(game)).toHaveLength(1);
  expect([game.count(FREE_DRESS), gained(), game.find(GET)]).toEqual([1, { coins: 0, diamonds: 0 }, null]);
  game.tap(OK);
  game.run(2);
  expect(game.panels).toEqual(['PanelMain']);

  const later = await enterHub(game, 60);
  openPage(later, FREE_DRESS);
  expect([later.count(FREE_DRESS), later.find(GET)]).toEqual([1, null]);
  expect(later.find(OK)).not.toBeNull();
});

test('a failed ad gives nothing, and late answers give the part once after the page has closed', async () => {
  const channel = handInTestChannel();
  const game = await enterHub();
  const gained = watchPurse(game);
  openPage(game, FREE_DRESS);
  channel.answer('/c/openAdv', () => ({ code: 0 }));
  game.tap(GET);
  game.run(2);
  expect(game.count(FREE_DRESS)).toBe(0);

  channel.answer('/c/openAdv', () => null);
  game.tap(GET);
  game.run(1);
  game.tap(CLOSE);
  game.run(1);
  channel.endAd();
  channel.endAd();
  expect(clearRewards(game)).toHaveLength(1);
  expect([game.count(FREE_DRESS), gained()]).toEqual([1, { coins: 0, diamonds: 0 }]);
});

test('Go leads to the client who gives the part, and the closed phone to the page of its suit', async () => {
  const game = await enterHub();
  openPage(game, '12015');
  expect([game.textOf(`${GET}/cc_getLabel`), game.find(`${GET}/cc_spriteAdFlag`)]).toEqual(['委托获取', null]);
  tapTwice(game, GET);
  game.waitFor('PanelPhone');
  expect(game.panels).toEqual(['PanelPhone']);
  game.tap('PanelPhone/cc_buttonClose');
  game.waitFor('PanelSuitDetail', 20);
});

test('the ball gives the garment that led the player there', async () => {
  const game = await enterHub();
  const part = partsBySource(game).get(PART_SOURCE.secretBall)!;
  const suit = game.registry.mgrSuit.findSuit(part)!;
  for (const id of game.registry.db.get_suit_db(suit)!.parts) game.setCount(id, Number(id !== part));
  openPage(game, part);
  tapTwice(game, GET);
  game.waitFor('PanelDanceDraw', 20);
  game.inside.bookDance();
  expect(game.count(part)).toBe(1);
});

test('Go leads to the sign-in for parts that it gives', async () => {
  const game = await enterHub();
  openPage(game, partsBySource(game).get(PART_SOURCE.signIn)!);
  tapTwice(game, GET);
  game.waitFor('PanelSign', 20);
});

test.each([
  { ratios: '0;0;100', shows: true },
  { ratios: '100;100;0', shows: false },
])('with ad_embedded_ratios $ratios the page shows a native ad: $shows', async ({ ratios, shows }) => {
  const game = await enterHub();
  game.playtest.setParameters({ ad_embedded_ratios: ratios });
  openPage(game, FREE_DRESS);
  expect(game.find(`${PAGE}/cc_advNode`) !== null).toBe(shows);
  expect(game.find(`${PAGE}/cc_bgImage`)?.height).toBe(shows ? 550 : 390);
  game.tap(GET);
  game.until(() => game.count(FREE_DRESS) === 1);
});

test('the page closes when a level starts, and at once without a part', async () => {
  const game = await enterHub();
  openPage(game, FREE_DRESS);
  game.inside._G.sendMsg('JOIN_LEVEL');
  game.run(1);
  expect(game.panels).not.toContain(PAGE);

  game.errors.expect(/找不到partId/);
  game.registry.mgrAlert.openPanelLoading(PAGE);
  game.run(2);
  expect(game.playtest.isOpen(PAGE)).toBe(false);
});

wildTaps(PAGE);
