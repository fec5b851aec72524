import type { ContractIdx } from '../../../contracts/rows';
import { POWER } from '../../../contracts/shared';
import { _G } from '../../../core/_G';
import { _mgrBase } from '../../../core/_mgrBase';
import { registry } from '../../../core/registry';
import { FileRecord } from '../../../core/save/FileRecord';
import { PETID_NAME_MAP } from '../../../data/constants/collectIds';
import { listedCharacters } from '../../../data/tables/characters';
import { mgrGame } from '../../../hub/game/mgrGame';
import { isPetOwned } from '../pets/ownedPets';
import { SAVED } from './saved';

type Gift = 'pet' | 'ningheng' | 'fire';

const KEYS = { pet: SAVED.pet_adv_count, ningheng: SAVED.ningheng_adv_count, fire: SAVED.fire_adv_count };

/** Counts the ads watched for a pet, a character and the power of fire. A new day does not reset them. */
export class mgrWelfare extends _mgrBase {
  /** Counts an ad that was watched for the gift. */
  static countAd(gift: Gift) {
    this.setCount(gift, this.getCount(gift) + 1);
  }
  private static getCount(gift: Gift) {
    return FileRecord.getData(KEYS[gift]);
  }
  private static setCount(gift: Gift, count: number) {
    FileRecord.setData(KEYS[gift], count);
    _G.sendMsg('WELFARE_ADV_COUNT_CHANGE', gift);
  }

  static getPetAdvCount() {
    return this.getCount('pet');
  }
  static getNingHengAdvCount() {
    return this.getCount('ningheng');
  }
  static getFireAdvCount() {
    return this.getCount('fire');
  }
  static resetPetAdvCount() {
    this.setCount('pet', 0);
  }
  static resetFireAdvCount() {
    this.setCount('fire', 0);
  }

  /** The player's characters who can get the gifts. */
  static get receivers(): readonly ContractIdx[] {
    return listedCharacters().filter((idx) => mgrGame.isContractUnlock(idx));
  }
  /** Once the deer has come to one of them, its own page calls it for all others, too. */
  static isAllUnlockRoleHasPet() {
    return isPetOwned(PETID_NAME_MAP.BWCL);
  }
  static isAllUnlockRoleHasFire() {
    return this.receivers.every((idx) => registry.mgrPowerTest.hasRolePower(idx, POWER.fire));
  }
}

registry.mgrWelfare = mgrWelfare;
declare module '../../../core/registry' {
  interface Registry {
    mgrWelfare: typeof mgrWelfare;
  }
}
