/** How a child opens the blind boxes. */
import type { XY } from '../../src/platform';
import { JUMP_PANEL } from '../../src/tables/codes';
import type { Game } from './Game';
import { press } from './presses';
import { clearRewards } from './services';

export function enterBoxes(game: Game) {
  const button = game.find('PanelMain/cc_buttonBox');
  // After a night the doll sleeps, and the buttons are hidden.
  if (button && game.placeOf(button)) game.tap(button);
  else game.registry.mgrJumpPanel.jumpTo(JUMP_PANEL.MANG_HE);
  game.waitFor('PanelMangHe', 20);
  game.run(2);
}
/** A place on the box with this index, counted from the top left one. */
function placeOfBox(game: Game, index: number) {
  const { x, y } = game.registry.PanelMangHe.getBoxPos();
  const COLUMN = 156;
  const ROW = 198;
  return { x: x + ((index % 3) - 1) * COLUMN, y: y - 50 + Math.floor(index / 3) * ROW };
}
export function tapBox(game: Game, index: number) {
  const { x, y } = placeOfBox(game, index);
  game.tapAt(x, y);
  game.run(2);
}
/** Connects two stars of the magic circle, which is enough. */
export function joinStars(game: Game) {
  const [start, end] = [0, 3].map((star) => game.registry.PanelMangHeOpen.getPointPos(star)) as [XY, XY];
  game.swipe(start, end);
}

/** Connects the stars in front of a box, which then opens. */
export function startBox(game: Game, index: number) {
  tapBox(game, index);
  press(game, 'PanelMangHeOpen/cc_buttonOpenBox');
  game.run(3);
  joinStars(game);
}
/** Opens a box, and returns what was in it. */
export function openBox(game: Game, index: number): string[] {
  startBox(game, index);
  game.waitFor('PanelItemGet');
  return clearRewards(game);
}
