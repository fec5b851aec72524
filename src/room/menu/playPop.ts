import { OPTION, PROP, tween } from '../../core/motion/tween';
import type { Sprite } from '../../platform';

/** A short swelling that answers a choice. The node stands about its middle. */
export function playPop(node: Sprite) {
  tween(node, true).to(0.08, { scaleX: 1.12, scaleY: 1.12 }).to(0.18, PROP.SCALE1, OPTION.BACK_OUT).start();
}
