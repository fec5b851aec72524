/** How a finger calls a partner for a dance. */
import type { Game } from './Game';

/** Draws a line across the pad of a ball, from one corner to the other. */
export function drawLine(game: Game, ball: string) {
  const pad = game.find(`${ball}/cc_nodePad`)!;
  const place = (share: number) => pad.localToGlobal({ x: pad.width * share, y: pad.height * share });
  game.drag([0.1, 0.2, 0.35, 0.5, 0.65, 0.8, 0.9].map(place));
}
