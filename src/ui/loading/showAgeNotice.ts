import type { Label, Sprite } from '../../platform';

/** How many signs fill the dialog in small letters. */
const LONG = 140;
const LARGE = { fontSize: 26, leading: 12 };

/** Writes the channel's words. A few of them are large, and leave room for the badge. */
export function showAgeNotice(label: Label, badge: Sprite, words: string) {
  label.text = words;
  badge.visible = words.length < LONG;
  if (badge.visible) Object.assign(label, LARGE);
}
