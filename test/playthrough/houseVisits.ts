/** What a child does in the friends' houses. */
import type { Move } from '../../content/houses/scene';
import { MINUTE } from '../../src/core/tools/seconds';
import type { HousePartBase } from '../../src/features/rolehouse/scene/HousePartBase';
import type { XY } from '../../src/platform';
import type { Game } from './Game';
import { entriesOf } from './onScreen';

export const MAP = 'PanelRoleHouseMap';
export const HOUSE = 'PanelRoleHouse';
export const OFFER = 'PanelRoleHouseStagePreviewWithReward';
/** The part that stands for every invited friend. */
export const GUEST = 'jue_se';

/** The doll does not fall asleep within this many seconds. When she sleeps, the hub has no doors. */
export const TEN_MINUTES = 10 * MINUTE;

/** `button` is the house's place on the map. */
export function enterHouse(game: Game, button: number) {
  if (!game.panels.includes(MAP)) game.tap('PanelMain/cc_buttonRoleHouse');
  game.waitFor(MAP, 20);
  game.tap(`${MAP}/cc_buttonHouse${button}`);
  game.waitFor(HOUSE, 30);
  // The house scrolls to the place of the last visit.
  game.run(5);
  declinePuzzle(game);
}
/** Houses and newly opened floors may offer one of their puzzles. */
export function declinePuzzle(game: Game) {
  if (!game.panels.includes(OFFER)) return;
  game.tap(`${OFFER}/cc_buttonClose`);
  game.run(2);
}
export function leaveHouse(game: Game) {
  declinePuzzle(game);
  game.tap(`${HOUSE}/cc_buttonClose`);
  game.waitFor(MAP, 30);
  game.run(3);
}

export const thing = (game: Game, name: string) => game.find(`${HOUSE}/${name}`)!;
export const placeOf = (game: Game, name: string): XY => {
  const place = game.placeOf(thing(game, name));
  if (!place) throw new Error(`${name} is not on the screen`);
  return place;
};
/** The motion of the figure on a thing, or of a guest. */
export const motionOf = (game: Game, name: string) =>
  (thing(game, name) as HousePartBase).views.spineList[0]!.curAnimName;
/** Drops one thing on another, or so far beside its middle. The thing is slower than the finger. */
export function drop(game: Game, name: string, onto: string, aside = 0) {
  const from = placeOf(game, name);
  const { x, y } = placeOf(game, onto);
  const to = { x: x + aside, y: y + 30 };
  game.drag([from, ...Array.from({ length: 40 }, () => to)]);
}
/** The same, and sees what happens then. */
export function carry(game: Game, name: string, onto: string, aside?: number) {
  drop(game, name, onto, aside);
  game.run(2);
}
/** Does what a riddle of the house asks for. */
export function makeMoves(game: Game, moves: readonly Move[]) {
  for (const move of moves) {
    if ('tap' in move) touch(game, move.tap);
    else carry(game, move.drag, move.onto);
  }
}
/** Taps the visible part of the thing, and answers its dialog. */
export function touch(game: Game, name: string) {
  const node = thing(game, name);
  const { x, y } = game.targets.find((target) => target.node === node)?.place ?? placeOf(game, name);
  game.tapAt(x, y);
  game.run(2);
  if (game.panels.includes('PanelDialog')) game.tap('PanelDialog/cc_buttonYes');
  game.run(1);
}

/** The friends on the strip. */
export const entries = (game: Game) => entriesOf(game, `${HOUSE}/cc_scrollView`);
export function invite(game: Game, entry: number) {
  game.tap(`${HOUSE}/cc_buttonInvite`);
  game.run(1);
  const head = entries(game)[entry]!;
  for (let tap = 0; tap < 2; tap++) {
    game.tap(head);
    game.run(0.5);
  }
  game.run(2);
  game.tap(`${HOUSE}/cc_buttonOk`);
  game.run(1);
}
