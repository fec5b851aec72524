/** The player's progress with several suits. */
import type { SuitId } from '../../../contracts/rows';
import { mgrSuit } from '../mgrSuit';

/** Counts the parts of these suits. A part of two suits counts for both. */
export function collected(suitIds: readonly SuitId[]): [owned: number, all: number] {
  let owned = 0;
  let all = 0;
  for (const suitId of suitIds) {
    const counts = mgrSuit.getSuitTypeTitle(suitId);
    owned += counts[0];
    all += counts[1];
  }
  return [owned, all];
}

/** The percentage of all players who are said to have fewer parts: the player's own share, plus a little. */
export function shareOfPlayers(owned: number, all: number): number {
  return Math.min(99, Math.floor((100 * owned) / all) + 5);
}
