import { OPTION, tween } from '../../core/motion/tween';
import type { Sprite } from '../../platform';

const FROM_BELOW = 400;
const SECONDS = 0.5;

/** Slides the list below the doll up to its place. */
export function slideUp(list: Sprite) {
  const { y } = list;
  Object.assign(list, { y: y + FROM_BELOW, alpha: 0 });
  tween(list).to(SECONDS, { y, alpha: 1 }, OPTION.SINE_IN).start();
}
