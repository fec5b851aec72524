/** A cheap phone ends a page that takes too much memory. So the textures keep to their budget on every screen. */
import type { Game } from './Game';

/** The game's own budget, and what a hasty child sees in the seconds before anything of it is freed. */
const LIMIT = 180 + 30;
/** After so many seconds without loading anything, a screen must have room again. */
const PATIENCE = 15;

/** Reports a screen on which the textures stay above their limit. */
export function watchMemory(game: Game, tell: (text: string) => void) {
  let seconds = 0;
  game.inside.timer.loop(1000, {}, () => {
    const megabytes = game.playtest.textureMegabytes;
    seconds = megabytes > LIMIT && !game.inside.loader.isLoading ? seconds + 1 : 0;
    if (seconds === PATIENCE) tell(`${Math.round(megabytes)} MB of textures stay in memory on ${game.panels}`);
  });
}
