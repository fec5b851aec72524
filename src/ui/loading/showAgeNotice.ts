import type { Label, Sprite } from '../../platform';

/** With this many characters or more, the text fills the dialog in small letters. */
const LONG = 140;
const LARGE = { fontSize: 26, leading: 12 };

/** Writes the channel's text. A short one is large, and leaves room for the badge. */
export function showAgeNotice(label: Label, badge: Sprite, words: string) {
  label.text = words;
  badge.visible = words.length < LONG;
  if (badge.visible) Object.assign(label, LARGE);
}
