/** How a child jumps onto the cakes. */
import type { PanelName } from '../../src/contracts/panels';
import type { DouFuGame } from '../../src/features/arcade/cakes/run/DouFuGame';
import { DOUFU_GAME_STATE } from '../../src/features/arcade/constants';
import type { Game } from './Game';
import { pressTwice } from './presses';

/** Confirms the start, and jumps onto every cake until this screen covers the game. */
export function jumpCakes(game: Game, panel: 'PanelDouFuGame' | 'PanelDouFuGamePZ', next: PanelName) {
  pressTwice(game, 'PanelDouFuLevelStart/cc_buttonOk');
  const run = game.view<{ game: DouFuGame }>(panel).game;
  // The doll may fall before this screen opens; then the run is over, and the caller goes on from its result.
  for (let frame = 0; frame < 60 * 200 && !game.panels.includes(next); frame++) {
    if (run.getState() === DOUFU_GAME_STATE.MOVE_IN && Math.abs(run.cakeX) < 340) game.tapAt(288, 600);
    else game.run(0);
  }
}
