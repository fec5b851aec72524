import type { ContractIdx } from '../../contracts/rows';
import { _mgrBase } from '../../core/_mgrBase';
import { mgrGame } from '../game/mgrGame';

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
