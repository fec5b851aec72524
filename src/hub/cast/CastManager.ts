import type { ContractIdx } from '../../contracts/rows';
import { _mgrBase } from '../../core/_mgrBase';
import { mgrGame } from '../game/mgrGame';

/** What the managers of shows, dances and the doll's room share: the characters whom ads have lent. */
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
  /** Takes back who has performed. Everybody else stays until her turn: an ad may end after the player has begun. */
  static clearTrialedRoleId(...performed: readonly (ContractIdx | null)[]) {
    this.trialedRoleIdxes = this.trialedRoleIdxes.filter((idx) => !performed.includes(idx));
  }
}
