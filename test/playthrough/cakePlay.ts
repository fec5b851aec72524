/** How a child jumps onto the cakes. */
import type { PanelName } from '../../src/contracts/panels';
import type { DouFuGame } from '../../src/features/arcade/cakes/run/DouFuGame';
import { DOUFU_GAME_STATE } from '../../src/features/arcade/constants';
import type { Game } from './Game';
import { tapTwice } from './services';

/** Confirms the start, and jumps onto every cake until this screen covers the game. */
export function jumpCakes(game: Game, panel: 'PanelDouFuGame' | 'PanelDouFuGamePZ', next: PanelName) {
  game.waitFor('PanelDouFuLevelStart');
  game.run(1);
  tapTwice(game, 'PanelDouFuLevelStart/cc_buttonOk');
  const run = game.view<{ game: DouFuGame }>(panel).game;
  game.until(() => {
    if (run.getState() === DOUFU_GAME_STATE.MOVE_IN && Math.abs(run.cakeX) < 340) game.tapAt(288, 600);
    return game.panels.includes(next);
  }, 200);
}
