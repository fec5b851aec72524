/** A row closes the gap if something is hidden. An item that stays in it and shows nothing leaves a gap. */
import type { Sprite } from '../../src/platform';
import type { Game } from './Game';

/** Narrower places look like normal space between two things. */
const GAP = 64;

/** The names of the nodes that keep their place in a row of this screen without showing anything. */
export function gapsIn(game: Game, name: string): string[] {
  const panel = game.registry.mgrPanel.getDialogViewStack().find(({ panelName }) => panelName === name);
  if (!panel) return [];
  const { Text, UIHVLayout } = game.inside;
  const isFull = (node: Sprite): boolean =>
    node.visible &&
    (node.texture !== null ||
      'root' in node ||
      (node instanceof Text && node.text !== '') ||
      node.children.some(isFull));
  const below = (node: Sprite): Sprite[] => (node.visible ? [node, ...node.children.flatMap(below)] : []);
  const rows = below(panel.resNode).filter((node) => node.getComponent(UIHVLayout)?.horizon);
  return rows
    .flatMap(({ children }) => children)
    .filter((child) => child.visible && child.width >= GAP && !isFull(child))
    .map((child) => child.name);
}
