import type { Sprite } from '../../src/platform';
import type { Game } from './Game';

const says = (node: Sprite, text: string) =>
  ('text' in node && node.text === text) || ('label' in node && node.label === text);

function findAll(node: Sprite, text: string): Sprite[] {
  if (!node.visible) return [];
  return [...(says(node, text) ? [node] : []), ...node.children.flatMap((child) => findAll(child, text))];
}

/** The label or button that says this; of several, the one in front. */
export function findText(game: Game, text: string): Sprite {
  const found = findAll(game.stage, text).at(-1);
  if (!found) throw new Error(`Nothing says "${text}"`);
  return found;
}
/** Panels that are built in code have no names to tap. */
export function tapText(game: Game, text: string): Sprite {
  const found = findText(game, text);
  game.tap(found);
  game.run(1);
  return found;
}
