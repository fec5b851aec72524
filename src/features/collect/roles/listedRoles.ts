/** Which characters the lists show, and in which order. */
import type { ContractIdx, RoleContractRow } from '../../../contracts/rows';
import { isListed } from '../../../data/tables/characters';
import { db } from '../../../data/tables/db';
import { CONTRACT_TYPE } from '../../../tables/roles';

type Rows = readonly Readonly<RoleContractRow>[];

/** A new player chooses one of these dolls, so every edition has them. */
const FIRST_DOLLS: readonly ContractIdx[] = [0, 1, 2, 3, 4, 5, 6];

const latestFirst = (rows: Rows): Rows => rows.toSorted((one, other) => other.order - one.order);

/** The dolls, and all other characters, both from the newest to the oldest. */
export function listedRoles(): { dolls: Rows; others: Rows } {
  const isFirst = ({ contractIdx }: Rows[number]) => FIRST_DOLLS.includes(contractIdx);
  const isDoll = (row: Rows[number]) => isFirst(row) || row.type === CONTRACT_TYPE.doll;
  const rows = Object.values(db.get_role_contract_db_map()).filter((row) => isFirst(row) || isListed(row));
  return { dolls: latestFirst(rows.filter(isDoll)), others: latestFirst(rows.filter((row) => !isDoll(row))) };
}
