/** A cheap phone ends a page that takes too much memory. So the textures keep to their budget on every screen. */
import type { Game } from './Game';

const BUDGET = 180;
/** After so many seconds without loading anything, a screen must have room again. */
const PATIENCE = 15;

/** Reports a screen on which the textures stay above their budget. */
export function watchMemory(game: Game, tell: (text: string) => void) {
  let seconds = 0;
  game.inside.timer.loop(1000, {}, () => {
    const megabytes = game.playtest.textureMegabytes;
    seconds = megabytes > BUDGET && !game.inside.loader.isLoading ? seconds + 1 : 0;
    if (seconds === PATIENCE) tell(`${Math.round(megabytes)} MB of textures stay in memory on ${game.panels}`);
  });
}
