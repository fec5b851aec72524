/** How far the player has come with several suits. */
import type { SuitId } from '../../../contracts/rows';
import { mgrSuit } from '../mgrSuit';

/** Counts the parts of these suits. A part of two suits counts for both. */
export function collected(suitIds: readonly SuitId[]): [owned: number, all: number] {
  const counts = suitIds.map((suitId) => mgrSuit.getSuitTypeTitle(suitId));
  return [0, 1].map((which) => counts.reduce((sum, count) => sum + count[which]!, 0)) as [number, number];
}

/** Percent of all players who are said to have fewer parts. This is the player's own share, and a little more. */
export function shareOfPlayers(owned: number, all: number): number {
  return Math.min(99, Math.floor((100 * owned) / all) + 5);
}
