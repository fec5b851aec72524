/** With a mouse, a player turns its wheel to see the rest of a list. */
import type { Sprite } from '../../src/platform';
import type { Game } from './Game';
import { findOpen, shownBelow } from './onScreen';

/** Less than this is only the edge of an entry. */
const MUCH = 20;
const TURN = 50;

/** The first child of a window is what moves behind it. */
const isLong = ({ scrollRect, pointerListeners, width, height, children: [content] }: Sprite) => {
  const hides = content && Math.max(content.width - width, content.height - height) > MUCH;
  return scrollRect !== null && pointerListeners > 0 && hides;
};

/** The names of the lists on a screen that do not follow the wheel, although they are longer than their window. */
export function stuckLists(game: Game, name: string): string[] {
  const panel = findOpen(game, name);
  if (!panel) return [];
  const { isInside, stage } = game.inside;
  const isStuck = (list: Sprite) => {
    const place = game.placeOf(list);
    if (!place || !isInside(stage.nodeAt(place.x, place.y), list)) return false;
    const [content] = list.children;
    const wayOf = (turn: number) => {
      const { x, y } = content!;
      game.turnWheel(place, 0, turn);
      game.run(0.5);
      return Math.abs(content!.x - x) + Math.abs(content!.y - y);
    };
    // The list may be at its end.
    return wayOf(TURN) < 1 && wayOf(-TURN) < 1;
  };
  return shownBelow(panel.resNode)
    .filter(isLong)
    .filter(isStuck)
    .map((list) => list.name);
}
