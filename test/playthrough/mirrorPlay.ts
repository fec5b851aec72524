/** How a child rates the dolls in the magic mirror. */
import { JUMP_PANEL } from '../../src/tables/codes';
import type { Game } from './Game';
import { pressTwice } from './presses';

export const MIRROR = 'PanelSzz';

export function enterMirror(game: Game) {
  game.goTo(JUMP_PANEL.SZZ, MIRROR);
  game.run(2);
}
/** Taps a face twice, which is one vote, and waits for the next doll. */
export function vote(game: Game, face: 1 | 2 | 3) {
  const button = `${MIRROR}/cc_buttonYes${face}`;
  pressTwice(game, button);
  game.run(4);
}
