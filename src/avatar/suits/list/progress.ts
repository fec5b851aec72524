/** The player's progress with several suits. */
import type { SuitId } from '../../../contracts/rows';
import { mgrSuit } from '../mgrSuit';

/** Counts the parts of these suits. A part of two suits counts for both. */
export function collected(suitIds: readonly SuitId[]): [owned: number, all: number] {
  const counts = suitIds.map((suitId) => mgrSuit.getSuitTypeTitle(suitId));
  return [0, 1].map((which) => counts.reduce((sum, count) => sum + count[which]!, 0)) as [number, number];
}

/** The percentage of all players who are said to have fewer parts: the player's own share, plus a little. */
export function shareOfPlayers(owned: number, all: number): number {
  return Math.min(99, Math.floor((100 * owned) / all) + 5);
}
