import type { ContractIdx } from '../../../contracts/rows';
import { _G } from '../../../core/_G';
import { _mgrBase } from '../../../core/_mgrBase';
import { registry } from '../../../core/registry';
import { FileRecord } from '../../../core/save/FileRecord';
import { isMarked, mark } from '../../../core/save/marks';
import {
  PET_INDEX_TO_NAME,
  PET_NAME,
  PET_STATE,
  type PetName,
  type PetState,
} from '../../../data/constants/collectIds';
import { db } from '../../../data/tables/db';
import { mgrGame } from '../../../hub/game/mgrGame';
import { tellIfAway } from '../../../hub/game/tellIfAway';
import { SAVED } from './saved';

type States = Record<string, PetState>;

export const nameOfPet = (petId: number) => PET_INDEX_TO_NAME[petId as keyof typeof PET_INDEX_TO_NAME];

/**
 * Which pets each character has, and which one stands beside her on the hub. Only one pet is shown at a time, beside
 * one character. If no pet is named, the deer is meant.
 */
export class mgrPet extends _mgrBase {
  private static states: Record<string, States> = {};
  /** The deer's states in the old format. They only follow the new ones until the next start. */
  private static deerStates: States = {};

  static override onload() {
    this.deerStates = FileRecord.getData(SAVED.pets_data);
    const states = FileRecord.getData(SAVED.pets_data_new);
    if (states) {
      this.states = states;
      return;
    }
    this.states = Object.fromEntries(Object.values(PET_NAME).map((pet) => [pet, {}]));
    this.states[PET_NAME.BXCL] = this.deerStates;
    this.saveData();
  }
  static saveData() {
    FileRecord.setData(SAVED.pets_data, this.deerStates);
    FileRecord.setData(SAVED.pets_data_new, this.states);
  }

  static getPetState(idx: ContractIdx, pet: PetName = PET_NAME.BXCL): PetState {
    return this.states[pet]?.[idx] ?? PET_STATE.LOCKED;
  }
  /** Whether the player has the pet, however it came to her. */
  static isOwned(pet: PetName): boolean {
    return this.isPetAdUnlocked(pet) || this.hasCome(pet);
  }
  /** Whether any character has the pet, even if she is not the one under contract. */
  static hasCome(pet: PetName): boolean {
    return Object.values(this.states[pet] ?? {}).some((state) => state !== PET_STATE.LOCKED);
  }
  /** Whether the pet stands on the hub, beside the character under contract. */
  static isShow(pet?: PetName): boolean {
    const { contractIndex } = mgrGame;
    return contractIndex !== null && this.getPetState(contractIndex, pet) === PET_STATE.SHOW;
  }
  /** Sends all pets home. */
  static hide() {
    let isChanged = false;
    for (const states of Object.values(this.states)) {
      for (const [idx, state] of Object.entries(states)) {
        if (state !== PET_STATE.SHOW) continue;
        states[idx] = PET_STATE.HIDE;
        isChanged = true;
      }
    }
    if (isChanged) this.saveData();
  }
  /** Puts the pet beside a character, and sends the others home. */
  static override call(idx?: ContractIdx, pet?: PetName) {
    this.hide();
    this.setState(PET_STATE.SHOW, idx, pet);
  }
  /** Gives the pet to a character, without showing it. */
  static unlock(idx?: ContractIdx, pet?: PetName) {
    this.setState(PET_STATE.HIDE, idx, pet);
  }
  private static setState(state: PetState, idx = mgrGame.contractIndex, pet: PetName = PET_NAME.BXCL) {
    if (idx === null) return;
    this.states[pet] ??= {};
    this.states[pet][idx] = state;
    this.saveData();
  }

  /** Whether the pet was unlocked permanently, whatever its states say. */
  static isPetAdUnlocked(pet: PetName): boolean {
    return isMarked(SAVED.pet_ad_unlock_data, pet);
  }
  static setPetAdUnlocked(pet: PetName) {
    mark(SAVED.pet_ad_unlock_data, pet);
    _G.sendMsg('PET_UNLOCK');
    tellIfAway(() => Object.values(db.get_collect_pet_db_map()).find(({ petId }) => nameOfPet(petId) === pet)?.name);
  }

  /** Does nothing. @public For pets whose quests depend on the character. */
  static checkQuestState(_idx: ContractIdx) {}
}

registry.mgrPet = mgrPet;
declare module '../../../core/registry' {
  interface Registry {
    mgrPet: typeof mgrPet;
  }
}
