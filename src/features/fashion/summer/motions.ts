import { OPTION, PROP, tween } from '../../../core/motion/tween';
import type { Sprite } from '../../../platform';

/** How far from its place a node waits for its entrance. */
export const AWAY = 500;
/** How many seconds a node takes to slide in or out. */
export const SLIDE = 0.3;

/** Shows a node, and brings it to its place from wherever it waits. */
export function slideIn(node: Sprite) {
  node.visible = true;
  tween(node, true)
    .to(SLIDE, { x: 0, y: 0, ...PROP.SCALE1 }, OPTION.BACK_OUT)
    .start();
}
