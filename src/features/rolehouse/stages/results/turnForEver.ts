import { tween } from '../../../../core/motion/tween';
import type { Sprite } from '../../../../platform';

const TURN_SECONDS = 6;

/** Light turns slowly behind a reward. */
export function turnForEver(light: Sprite) {
  tween(light).to(TURN_SECONDS, { rotation: 360 }).set({ rotation: 0 }).union().repeatForever().start();
}
