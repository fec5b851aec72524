import type { Label } from '../../platform';
import type { UIBarMask } from '../../ui/components/UIBarMask';
import type { Chips } from './chips';

const SLIDE = 0.1;

/** How much of a bar is filled. It is full if nothing is needed. */
export const shareOf = ([held, needed]: Chips) => (needed > 0 ? held / needed : 1);

/** What the button beside the bar says. With all chips, it leads to the one who waits to be called. */
export const wordsOfEntry = ([held, needed]: Chips) => (needed > 0 && held >= needed ? '去召唤' : '去收集');

/** Shows how many chips the player has, and lets the bar slide there. */
export function showChipCount(bar: UIBarMask, label: Label, chips: Chips) {
  label.text = chips.join('/');
  bar.progressTo(shareOf(chips), null, SLIDE);
}
