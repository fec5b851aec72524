import { PROP, tween } from '../../core/motion/tween';
import type { Sprite } from '../../platform';

const FADE_SECONDS = 0.3;

/** The channel may delay the link that declines an offer. It fades in after this many seconds. */
export function showAfter(seconds: number, link: Sprite) {
  link.visible = seconds <= 0;
  if (link.visible) return;
  link.alpha = 0;
  tween(link).delay(seconds).show().to(FADE_SECONDS, PROP.ALPHA1).start();
}
