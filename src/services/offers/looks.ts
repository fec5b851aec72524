/** What the screens for the channel's offers share. */
import type { ItemInfo } from '../../contracts/shared';
import { PROP, tween } from '../../core/motion/tween';
import { iconOf } from '../../data/tables/items';
import type { Label, Sprite } from '../../platform';

const FADE_SECONDS = 0.3;

export function showGift({ itemId, count }: ItemInfo, icon: Sprite, amount: Label) {
  icon.loadImage(iconOf(itemId));
  amount.text = `*${count}`;
}

/** The channel may delay the link that declines an offer. It fades in after this many seconds. */
export function showAfter(seconds: number, link: Sprite) {
  link.visible = seconds <= 0;
  if (link.visible) return;
  link.alpha = 0;
  tween(link).delay(seconds).show().to(FADE_SECONDS, PROP.ALPHA1).start();
}
