import { emoji } from './emoji';
import type { Drawing } from './sticker';

/** The badge that distinguishes a key from a chip, by the ending of the item's id. */
export function badgeOf(id: string): Drawing | undefined {
  if (id.endsWith('_key')) return emoji('old-key');
  return id.endsWith('_chip') ? emoji('puzzle-piece', { turn: 150 }) : undefined;
}
