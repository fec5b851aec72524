/** What a player sees on a screen. */
import type { Label, Scene3D, Sprite } from '../../src/platform';
import type { Game } from './Game';

/** The open screen or dialog of this name. */
export const findOpen = ({ registry }: Game, name: string) =>
  registry.mgrPanel.getDialogViewStack().find(({ panelName }) => panelName === name);

/** A node with everything below it that is visible, in the order in which it is drawn. */
export const shownBelow = (node: Sprite): Sprite[] =>
  node.visible ? [node, ...node.children.flatMap(shownBelow)] : [];
/** All visible texts on a node. */
export const wordsOn = (node: Sprite): string[] => shownBelow(node).flatMap((each) => (each as Label).text || []);

/** The visible entries of a list, row by row. */
export const entriesOf = (game: Game, list: string): Sprite[] =>
  game
    .find(list)!
    .children[0]!.children.filter(({ visible }) => visible)
    .sort((one, other) => one.y - other.y || one.x - other.x);

export const isScene = (node: Sprite): node is Scene3D => 'root' in node;
