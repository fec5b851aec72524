/** A row closes the gap if something is hidden. An item that stays in it and shows nothing leaves a gap. */
import type { Sprite } from '../../src/platform';
import type { Game } from './Game';
import { findOpen, shownBelow } from './onScreen';

/** Narrower places look like normal space between two things. */
const GAP = 64;

/** The names of the nodes that keep their place in a row of this screen without showing anything. */
export function gapsIn(game: Game, name: string): string[] {
  const panel = findOpen(game, name);
  if (!panel) return [];
  const { Text, UIHVLayout } = game.inside;
  const isFull = (node: Sprite): boolean =>
    node.visible &&
    (node.texture !== null ||
      'root' in node ||
      (node instanceof Text && node.text !== '') ||
      node.children.some(isFull));
  const rows = shownBelow(panel.resNode).filter((node) => node.getComponent(UIHVLayout)?.horizon);
  return rows
    .flatMap(({ children }) => children)
    .filter((child) => child.visible && child.width >= GAP && !isFull(child))
    .map((child) => child.name);
}
