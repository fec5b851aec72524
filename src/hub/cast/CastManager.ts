import type { ContractIdx } from '../../contracts/rows';
import { _mgrBase } from '../../core/_mgrBase';
import { db } from '../../data/tables/db';
import { CONTRACT_TYPE } from '../../tables/roles';

const PERFORMING: readonly number[] = [CONTRACT_TYPE.doll, CONTRACT_TYPE.doll2, CONTRACT_TYPE.human];

/** The characters who can walk in a show or dance, in the order of their table. */
export function performers(): ContractIdx[] {
  const open = db.cop.b_version_open;
  return Object.values(db.get_role_contract_db_map())
    .filter(({ type, versionIdx }) => PERFORMING.includes(type) && (!versionIdx || open.includes(versionIdx)))
    .map(({ contractIdx }) => contractIdx);
}

/** What the managers of all shows and dances know: the characters whom an ad has lent for one of them. */
export abstract class CastManager extends _mgrBase {
  /** Each manager has a list of its own. */
  static trialedRoleIdxes: readonly ContractIdx[] = [];

  static addTrialedRoleId(idx: ContractIdx) {
    this.trialedRoleIdxes = [...this.trialedRoleIdxes, idx];
  }
  static clearTrialedRoleId() {
    this.trialedRoleIdxes = [];
  }
}
