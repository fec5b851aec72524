/** How things in the nursery appear and disappear. */
import { clearTween, OPTION, tween } from '../../../../core/motion/tween';
import type { Sprite } from '../../../../platform';

export const FADE = 0.3;
/** How far the buttons in the corners slide out. */
const AWAY = 200;

/** Corners have their place at 0, 0 and slide in from outside. */
export function slideIn(corner: Sprite, side: 'left' | 'bottom') {
  if (!corner.visible) Object.assign(corner, side === 'left' ? { x: -AWAY } : { y: AWAY }, { visible: true });
  tween(corner, true).delay(FADE).to(FADE, { x: 0, y: 0 }, OPTION.BACK_OUT).start();
}
export function slideOut(corner: Sprite) {
  tween(corner, true).to(FADE, { y: AWAY }, OPTION.BACK_IN).hide().start();
}

export function hideAtOnce(node: Sprite) {
  clearTween(node);
  node.visible = false;
}
