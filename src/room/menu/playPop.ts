import { OPTION, PROP, scaleTo, tween } from '../../core/motion/tween';
import type { Sprite } from '../../platform';

/** A selected node swells for a moment. Its pivot must be in the middle. */
export function playPop(node: Sprite) {
  tween(node, true).to(0.08, scaleTo(1.12)).to(0.18, PROP.SCALE1, OPTION.BACK_OUT).start();
}
