import type { EffectId } from '../../../contracts/rows';
import { OPTION, tween } from '../../../core/motion/tween';
import { mgrAlert } from '../../../hub/mgrAlert';
import type { Sprite } from '../../../platform';
import { growIn, playUiBackOutFrom } from '../../../ui/effects/entrances';
import { middleOf } from '../../../ui/helper/places';

export const CIRCLE_LIGHT: EffectId = '250';
export const GEM_LIGHT: EffectId = '132';
const LIGHT_SECONDS = 5;
/** How far away the close button comes from. */
const WAY = 400;

/** The magic circle turns and shines, its frames open one after the other, and the close button slides in. */
export function openMagicCircle(circle: Sprite, frames: readonly Sprite[], close: Sprite) {
  tween(circle)
    .to(1.5, { rotation: 360 }, OPTION.SINE_IN_OUT)
    .call(() => shine(CIRCLE_LIGHT, circle))
    .start();
  playUiBackOutFrom(close, -WAY, 0, 1, 0.5);
  for (const [index, frame] of frames.entries()) {
    growIn(frame, { delay: 1.8 + 0.2 * index, grown: () => shine(GEM_LIGHT, frame) });
  }
}
/** Nothing shines where the player has left. */
export function shine(effect: EffectId, node: Sprite) {
  if (!node.destroyed) mgrAlert.playParticleEffect(effect, middleOf(node), LIGHT_SECONDS);
}
