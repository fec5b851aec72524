import type { ContractIdx } from '../../../contracts/rows';
import { randomOne } from '../../../core/tools/picks';
import { db } from '../../../data/tables/db';
import { isInEdition } from '../../../data/tables/editions';
import { CONTRACT_TYPE } from '../../../tables/roles';

/** Powers and the deer guard nobody. */
const GUARDIANS: readonly number[] = [CONTRACT_TYPE.doll, CONTRACT_TYPE.doll2, CONTRACT_TYPE.human];

/** Draws who stands by a rival's cards, a character for each round. The same one may come again. */
export function drawGuardians(rounds: number): ContractIdx[] {
  const open = Object.values(db.get_role_contract_db_map()).filter(
    (contract) => GUARDIANS.includes(contract.type) && isInEdition(contract),
  );
  return Array.from({ length: rounds }, () => randomOne(open)?.contractIdx ?? 0);
}

/** The character who stands by a card, if there is one. */
export function guardianRow(guardian: ContractIdx | undefined) {
  const role = guardian === undefined ? undefined : db.get_role_contract_db(guardian)?.roleId;
  return role ? db.get_role_db(role) : undefined;
}
