import type { ContractIdx } from '../../../contracts/rows';
import { randomOne } from '../../../core/tools/picks';
import { listedCharacters } from '../../../data/tables/characters';

/** Draws the guardians of a rival's cards, one for each round. The same character may come twice. */
export function drawGuardians(rounds: number): ContractIdx[] {
  const open = listedCharacters();
  return Array.from({ length: rounds }, () => randomOne(open)?.contractIdx ?? 0);
}
