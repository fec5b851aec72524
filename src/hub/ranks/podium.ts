import { OPTION, tween } from '../../core/motion/tween';
import type { Sprite } from '../../platform';

/** Brings in the three on the podium: the third comes first, and the winner drops in last. */
export function playPodium(first: Sprite, second: Sprite, third: Sprite) {
  slideIn(first, { y: -900 }, 0.7, 0.5, OPTION.BACK_OUT);
  slideIn(second, { x: -564 }, 0.4, 0.3, OPTION.SINE_IN);
  slideIn(third, { x: 386 }, 0.2, 0.3, OPTION.SINE_IN);
}

/** Slides a node from one side to its place. */
function slideIn(
  node: Sprite,
  from: { x: number } | { y: number },
  delay: number,
  seconds: number,
  option: (typeof OPTION)['BACK_OUT'],
) {
  const { x, y } = node;
  Object.assign(node, { ...from, alpha: 0 });
  tween(node).delay(delay).to(seconds, { x, y, alpha: 1 }, option).start();
}
