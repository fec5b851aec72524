/** The friends' houses: from the hub over the map, with guests, riddles and locked toys, and all of it there tomorrow. */
import { expect, test } from 'vitest';
import type { Sprite, XY } from '../../src/platform';
import type { Game } from './Game';
import { enterHub } from './services';
import { wildTaps } from './wildTaps';

const LONG = { timeout: 120_000 };
const MAP = 'PanelRoleHouseMap';
const HOUSE = 'PanelRoleHouse';
/** The part as which every invited friend comes. */
const GUEST = 'jue_se';

function enterHouse(game: Game, button: number) {
  if (!game.panels.includes(MAP)) game.tap('PanelMain/cc_buttonRoleHouse');
  game.waitFor(MAP, 20);
  game.tap(`${MAP}/cc_buttonHouse${button}`);
  game.waitFor(HOUSE, 30);
  // The house scrolls to where she was last.
  game.run(5);
}
function leaveHouse(game: Game) {
  game.tap(`${HOUSE}/cc_buttonClose`);
  game.waitFor(MAP, 30);
  game.run(3);
}

const thing = (game: Game, name: string) => game.find(`${HOUSE}/${name}`)!;
const placeOf = (game: Game, name: string): XY => {
  const place = game.placeOf(thing(game, name));
  if (!place) throw new Error(`${name} is not on the screen`);
  return place;
};
/** Carries one thing to another. What she carries is slower than her finger. */
function carry(game: Game, name: string, onto: string) {
  const from = placeOf(game, name);
  const to = placeOf(game, onto);
  const above = { x: to.x, y: to.y + 30 };
  game.drag([from, ...Array.from({ length: 40 }, () => above)]);
  game.run(2);
}
/** A tap where the thing is, and an answer to what it says. */
function touch(game: Game, name: string) {
  const { x, y } = placeOf(game, name);
  game.tapAt(x, y);
  game.run(2);
  if (game.panels.includes('PanelDialog')) game.tap('PanelDialog/cc_buttonYes');
  game.run(1);
}

const entries = (game: Game) =>
  game.find(`${HOUSE}/cc_scrollView`)!.children[0]!.children.filter(({ visible }) => visible);
const backButton = (entry: Sprite) => entry.getChildByName('cc_buttonBack')!;
function invite(game: Game, entry: number) {
  game.tap(`${HOUSE}/cc_buttonInvite`);
  game.run(1);
  const head = entries(game)[entry]!;
  game.tap(head);
  game.tap(head);
  game.run(2);
  game.tap(`${HOUSE}/cc_buttonOk`);
  game.run(1);
}

test('a friend is invited, sits down and eats, and is still there tomorrow', LONG, async () => {
  const game = await enterHub();
  enterHouse(game, 1);
  invite(game, 3);
  const guests = thing(game, GUEST).parent!;
  expect(guests.children.filter(({ name }) => name === GUEST)).toHaveLength(1);
  carry(game, GUEST, 'left_stool');
  expect(thing(game, GUEST).parent!.name).toBe('leftstool-seat');
  carry(game, 'dangao', GUEST);
  leaveHouse(game);

  const tomorrow = await enterHub(game, 24 * 3600);
  enterHouse(tomorrow, 1);
  expect(thing(tomorrow, GUEST).parent!.name).toBe('leftstool-seat');
  tomorrow.tap(`${HOUSE}/cc_buttonInvite`);
  tomorrow.run(1);
  const shown = entries(tomorrow).map((entry) => backButton(entry).visible);
  expect(shown.filter(Boolean)).toHaveLength(1);
  tomorrow.tap(backButton(entries(tomorrow)[shown.indexOf(true)]!));
  tomorrow.run(1);
  expect(tomorrow.find(`${HOUSE}/${GUEST}`)).toBeNull();
});

test('three keys open the next floor, for good', LONG, async () => {
  const game = await enterHub();
  enterHouse(game, 1);
  const isOpen = () => game.registry.mgrRoleHouse.isFloorUnlock('House_TGZ', 2);
  touch(game, 'fridge');
  carry(game, 'carrot', 'bunny');
  touch(game, 'key21');
  carry(game, 'can', 'plant');
  touch(game, 'key22');
  touch(game, 'candy_chest');
  expect(isOpen()).toBe(false);
  touch(game, 'key23');
  game.run(3);
  expect(isOpen()).toBe(true);

  const tomorrow = await enterHub(game, 24 * 3600);
  enterHouse(tomorrow, 1);
  expect([tomorrow.find(`${HOUSE}/2chuanlian`), tomorrow.find(`${HOUSE}/3chuanlian`)?.name]).toEqual([
    null,
    '3chuanlian',
  ]);
});

test('an ad opens a closed house once, and another one a toy in it', LONG, async () => {
  const game = await enterHub();
  game.tap('PanelMain/cc_buttonRoleHouse');
  game.waitFor(MAP, 20);
  expect(game.find(`${MAP}/cc_spriteAd5`)).not.toBeNull();
  game.tap(`${MAP}/cc_buttonHouse5`);
  game.tap(`${MAP}/cc_buttonHouse5`);
  game.waitFor(HOUSE, 40);
  expect(game.registry.mgrRoleHouse.getRoleHouseAdvCount('House_TTB')).toBe(1);
  leaveHouse(game);
  expect(game.find(`${MAP}/cc_spriteAd5`)).toBeNull();

  enterHouse(game, 1);
  const { x, y } = placeOf(game, 'tgz_bird');
  game.tapAt(x, y);
  game.tapAt(x, y);
  game.run(5);
  expect(game.registry.mgrRoleHouse.isPartUnlock('tgz_bird')).toBe(true);
  expect(thing(game, 'tgz_bird').getChildByName('tgz_bird')).toBeNull();
});

wildTaps(MAP);
wildTaps(HOUSE);
