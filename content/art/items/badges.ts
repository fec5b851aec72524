import { emoji } from './emoji';
import type { Drawing } from './sticker';

const badges: readonly (readonly [ending: string, badge: Drawing])[] = [
  ['_key', emoji('old-key')],
  ['_chip', emoji('puzzle-piece', { turn: 150 })],
];
/** The badge that distinguishes a key from a chip, by the ending of the item's id. */
export const badgeOf = (id: string): Drawing | undefined => badges.find(([ending]) => id.endsWith(ending))?.[1];
