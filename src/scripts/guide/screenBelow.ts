/** What a guide needs to know about the game below it. */
import { mgrPanel } from '../../core/panel/mgrPanel';
import { PANEL_LAYER } from '../../core/panel/PANEL_LAYER';
import { type Sprite, stage } from '../../platform';
import type { PanelBase } from '../../ui/base/PanelBase';
import { isInside } from '../../ui/helper/places';

/** Shares of the screen's width and height where a finger might reach something. */
const SPOTS = [0.1, 0.3, 0.5, 0.7, 0.9];

/** The topmost screen or dialog that is not closing. */
export function frontPanel(): PanelBase | undefined {
  const panels = mgrPanel.getDialogViewStack();
  return panels.findLast(({ panelLayer, isClosing }) => panelLayer === PANEL_LAYER.UI && !isClosing);
}
export const panelOf = (node: Sprite) => mgrPanel.getDialogViewStack().find(({ resNode }) => isInside(node, resNode));

/** Whether no tap gets past the nodes below this one, not even through their hole. */
export function takesAllTaps(root: Sprite, hole: Sprite): boolean {
  const takes = (x: number, y: number) => isInside(stage.nodeAt(x, y), root);
  if (!takes(hole.x + hole.width / 2, hole.y + hole.height / 2)) return false;
  return SPOTS.every((x) => SPOTS.every((y) => takes(x * stage.width, y * stage.height)));
}
