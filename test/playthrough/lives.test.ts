/** The life story: a child tells six lives, scratches the cards open, and the pianist comes. */
import { expect, test } from 'vitest';
import { JUMP_PANEL } from '../../src/tables/codes';
import { CURRENCY } from '../../src/tables/items';
import { FAILED_LOAD } from '../../tools/ErrorLog';
import type { Game } from './Game';
import { CARD, choose, ENTRY, GAME, live, scratch } from './lifePlay';
import { press, turnBack } from './presses';
import { clearRewards, enterHub, tapThrough, tapTwice } from './services';
import { wildTaps } from './wildTaps';

const CONTRACT = 'PanelZhenzhenLifeContract';
const CHIP = 'smttzz_chip';
const PIANIST = 35;

async function openEntry(earlier?: Game, seconds?: number) {
  const game = await enterHub(earlier, seconds);
  game.goTo(JUMP_PANEL.ZHENZHEN_LIFE, ENTRY);
  return game;
}
const seen = (game: Game) => game.textOf(`${ENTRY}/cc_labelEnding`);

test('music makes the girl a pianist; the ending pays once, and with five chips the pianist comes', async () => {
  const game = await openEntry();
  game.give(CHIP, 3);
  game.give(CURRENCY.diamond, 2000);
  live(game, 1);
  scratch(game);
  game.waitFor(CONTRACT, 20);
  const diamonds = game.count(CURRENCY.diamond);
  tapTwice(game, `${CONTRACT}/cc_buttonAdd`);
  game.run(4);
  expect([game.count(CHIP), game.count(CURRENCY.diamond)]).toEqual([4, diamonds - 480]);
  game.tap(`${CONTRACT}/cc_buttonSure`);
  game.run(1);
  game.tap(`${CARD}/cc_buttonBack`);
  game.waitFor(ENTRY);
  expect([seen(game), game.panels.includes(GAME)]).toEqual(['1/9', false]);

  game.tap(`${ENTRY}/cc_buttonEnding`);
  game.waitFor('PanelZhenZhenLifeEndingCollect');
  const before = game.count(CURRENCY.diamond);
  tapTwice(game, 'PanelZhenZhenLifeEndingCollect/cc_spriteRewardGet');
  game.run(2);
  expect(game.count(CURRENCY.diamond) - before).toBe(80);
  clearRewards(game);

  const sameDay = await openEntry(game, 60);
  expect([seen(sameDay), sameDay.registry.mgrGame.getZhenzhenLifeEndingData(1).bReward]).toEqual(['1/9', true]);
  live(sameDay, 2);
  scratch(sameDay);
  press(sameDay, `${CONTRACT}/cc_buttonAdd`);
  sameDay.run(4);
  expect(sameDay.count(CHIP)).toBe(5);
  sameDay.tap(`${CONTRACT}/cc_buttonContract`);
  press(sameDay, 'PanelDialog/cc_buttonYes');
  tapThrough(sameDay);
  expect(sameDay.registry.mgrGame.contractIndex).toBe(PIANIST);
  expect(sameDay.panels.filter((panel) => panel.startsWith('PanelZhen'))).toEqual([]);
  expect(sameDay.registry.mgrGame.getZhenzhenLifeEndingData(2).bShow).toBe(true);
});

test('after the page has closed, a life gets its ending and its card on the next visit', async () => {
  const game = await openEntry();
  live(game, 1);
  const later = await openEntry(game, 60);
  expect(seen(later)).toBe('1/9');
  later.waitFor(CARD);
  scratch(later);
  later.run(1);
  expect(later.find(`${CARD}/cc_spriteNew`)).not.toBeNull();
  const third = await openEntry(later, 60);
  third.run(3);
  expect(third.panels).not.toContain(CARD);
});

test('who closes the page after scratching the card open is offered her chip on the next visit, once', async () => {
  const game = await openEntry();
  live(game, 1);
  scratch(game);
  game.run(1.2);
  expect(game.panels).not.toContain(CONTRACT);
  const later = await openEntry(game, 60);
  later.waitFor(CONTRACT, 20);
  expect(later.panels).not.toContain(CARD);
  const again = await openEntry(later, 60);
  press(again, `${CONTRACT}/cc_buttonClose`);
  again.run(2);
  const last = await openEntry(again, 60);
  last.run(3);
  expect(last.panels).not.toContain(CONTRACT);
});

test('a quick finger opens the card with a few long strokes', async () => {
  const game = await openEntry();
  game.openSample(CARD);
  game.run(2);
  const cover = game.find(`${CARD}/cc_spriteMask`)!;
  for (let y = 20; y <= 300; y += 40) game.drag([20, 380].map((x) => cover.localToGlobal({ x, y })));
  expect(game.find(`${CARD}/cc_touchMask`)).toBeNull();
});

test('a life counts from its last choice on', async () => {
  const game = await openEntry();
  choose(game, 1);
  game.until(() => game.find(`${GAME}/cc_spriteLeftItem`) === null);
  expect(game.find(`${GAME}/cc_buttonClose`)).toBeNull();
  game.inside.FileRecord.flush();
  expect(seen(await openEntry(game, 60))).toBe('1/9');
});

test('a card that does not come waits for the next visit', async () => {
  const game = await openEntry();
  choose(game, 1);
  game.errors.allow(FAILED_LOAD);
  game.setConnection(() => ({ failure: 0 }));
  turnBack(game);
  game.setConnection(() => ({}));
  game.run(2);
  expect(game.panels).toEqual([ENTRY]);
  (await openEntry(game, 60)).waitFor(CARD);
});

test('a player who leaves in the middle of a life has used the turn, and nothing is told', async () => {
  const game = await openEntry();
  game.tap(`${ENTRY}/cc_buttonStart`);
  press(game, `${GAME}/cc_buttonClose`);
  game.run(30);
  expect([game.registry.mgrGame.zhenzhenLifeCount, seen(game), game.panels.includes(CARD)]).toEqual([1, '0/9', false]);
});

test('a player without a connection who turns back before a life has started has used no turn', async () => {
  const game = await openEntry();
  const plays = () => game.registry.mgrGame.zhenzhenLifeCount;
  const before = plays();
  game.errors.allow(/\.mp3/);
  game.setConnection(() => ({ failure: 0 }));
  game.tap(`${ENTRY}/cc_buttonStart`);
  turnBack(game);
  game.run(5);
  expect([plays(), game.panels.includes(GAME)]).toEqual([before, false]);
});

wildTaps(ENTRY);
wildTaps(CARD);
