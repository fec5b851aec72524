/** A cheap phone ends a page that takes too much memory. So the textures keep to their budget on every screen. */
import type { Sprite, Texture2D } from '../../src/platform';
import type { Game } from './Game';

/** The game's own budget, and what a hasty child sees in the seconds before anything of it is freed. */
const LIMIT = 180 + 30;
/** After so many seconds with a connection, a screen must have room again. */
const PATIENCE = 15;
/**
 * Above its budget, the game takes pictures off the graphics card that were not visible for so many seconds. There is
 * no card here, so they are only left out of the sum.
 */
const UNSEEN = 10;

/** Reports a screen on which the textures stay above their limit. */
export function watchMemory(game: Game, tell: (text: string) => void) {
  const { loader, timer } = game.inside;
  const lastSeen = new WeakMap<Texture2D, number>();
  let now = 0;
  let seconds = 0;
  const look = (node: Sprite) => {
    if (!node.visible) return;
    if (node.texture) lastSeen.set(node.texture.bitmap, now);
    for (const child of node.children) look(child);
  };
  timer.loop(1000, {}, () => {
    now += 1;
    look(game.stage);
    let megabytes = 0;
    for (const texture of loader.textures) {
      const isUnseen = now - (lastSeen.get(texture) ?? now) > UNSEEN;
      if (!isUnseen) megabytes += texture.bytes / 2 ** 20;
    }
    seconds = megabytes > LIMIT && !loader.isSilent ? seconds + 1 : 0;
    if (seconds === PATIENCE) tell(`${Math.round(megabytes)} MB of textures stay in memory on ${game.panels}`);
  });
}
