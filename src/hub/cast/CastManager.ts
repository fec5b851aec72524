import type { ContractIdx } from '../../contracts/rows';
import { _mgrBase } from '../../core/_mgrBase';
import { isListed } from '../../data/tables/characters';
import { db } from '../../data/tables/db';
import { mgrGame } from '../game/mgrGame';

/** The characters who can perform in a show or dance, in the order of their table. */
export function performers(): ContractIdx[] {
  return Object.values(db.get_role_contract_db_map())
    .filter(isListed)
    .map(({ contractIdx }) => contractIdx);
}

/** What the managers of shows, dances and the doll's room share: the characters whom ads have lent for a visit. */
export abstract class CastManager extends _mgrBase {
  /** Each manager has its own list. */
  static trialedRoleIdxes: readonly ContractIdx[] = [];

  static addTrialedRoleId(idx: ContractIdx) {
    this.trialedRoleIdxes = [...this.trialedRoleIdxes, idx];
  }
  /** Whether the player has this character, or an ad has lent her. */
  static canPerform(idx: ContractIdx) {
    return mgrGame.isContractUnlock(idx) || this.trialedRoleIdxes.includes(idx);
  }
  static clearTrialedRoleId() {
    this.trialedRoleIdxes = [];
  }
}
