import type { ContractIdx } from '../../../contracts/rows';
import { _mgrBase } from '../../../core/_mgrBase';
import { db } from '../../../data/tables/db';
import { CONTRACT_TYPE } from '../../../tables/roles';

const WALKING: readonly number[] = [CONTRACT_TYPE.doll, CONTRACT_TYPE.doll2, CONTRACT_TYPE.human];

/** The characters who walk in the shows, in the order of their table. */
export function showRoster(): ContractIdx[] {
  const open = db.cop.b_version_open;
  return Object.values(db.get_role_contract_db_map())
    .filter(({ type, versionIdx }) => WALKING.includes(type) && (!versionIdx || open.includes(versionIdx)))
    .map(({ contractIdx }) => contractIdx);
}

/** What the managers of all shows know: the characters whom an ad has lent for one show. */
export abstract class FashionShows extends _mgrBase {
  /** Each manager has a list of its own. */
  static trialedRoleIdxes: readonly ContractIdx[] = [];

  static addTrialedRoleId(idx: ContractIdx) {
    this.trialedRoleIdxes = [...this.trialedRoleIdxes, idx];
  }
  static clearTrialedRoleId() {
    this.trialedRoleIdxes = [];
  }
}
