/** How a child asks about her star sign. */
import type { Game } from './Game';
import { entriesOf } from './onScreen';
import { press } from './presses';

export const BOOK = 'PanelConstellationTestBook';
export const AGE = 'PanelAgeconstellation';
export const START = 'PanelConstellationTest';
export const SHOW = 'PanelConstellationTestOver';

const entries = (game: Game, panel: string) =>
  entriesOf(game, `${panel}/cc_scrollView`).map((entry) => entry.getChildByName('cc_btnClick')!);

/** Chooses a sign in the book, and types an age. */
export function chooseSign(game: Game, sign: number, ...digits: readonly number[]) {
  game.waitFor(BOOK, 20);
  game.run(1);
  game.tap(entries(game, BOOK)[sign - 1]!);
  game.waitFor(AGE);
  game.run(1);
  for (const digit of digits) game.tap(entries(game, AGE)[digit]!);
}
export function goToStart(game: Game) {
  game.tap(`${AGE}/cc_buttonToGo`);
  game.waitFor(START, 20);
}
/** Presses a button of the show as soon as this is possible. */
export function pressInShow(game: Game, button: string) {
  press(game, `${SHOW}/cc_${button}`);
  game.run(0.5);
}
export function watchShow(game: Game) {
  game.waitFor(SHOW, 40);
  pressInShow(game, 'buttonNext');
  pressInShow(game, 'buttonStart');
  pressInShow(game, 'buttonNext');
  pressInShow(game, 'buttonStartDance');
  pressInShow(game, 'buttonNext');
}
