import type { ContractIdx } from '../../../contracts/rows';
import { randomOne } from '../../../core/tools/picks';
import { isListed } from '../../../data/tables/characters';
import { db } from '../../../data/tables/db';

/** Draws the guardians of a rival's cards, one for each round. The same character may come twice. */
export function drawGuardians(rounds: number): ContractIdx[] {
  const open = Object.values(db.get_role_contract_db_map()).filter(isListed);
  return Array.from({ length: rounds }, () => randomOne(open)?.contractIdx ?? 0);
}
