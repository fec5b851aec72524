/** What a player sees on a screen. */
import type { Scene3D, Sprite } from '../../src/platform';
import type { Game } from './Game';

/** The open screen or dialog of this name. */
export const findOpen = ({ registry }: Game, name: string) =>
  registry.mgrPanel.getDialogViewStack().find(({ panelName }) => panelName === name);

/** A node with everything below it that is visible, in the order in which it is drawn. */
export const shownBelow = (node: Sprite): Sprite[] =>
  node.visible ? [node, ...node.children.flatMap(shownBelow)] : [];

export const isScene = (node: Sprite): node is Scene3D => 'root' in node;
