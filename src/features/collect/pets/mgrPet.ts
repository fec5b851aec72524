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

/** The states by pet, and for each pet by character. */
type States = Record<string, Record<string, PetState>>;

export const nameOfPet = (petId: number) => PET_INDEX_TO_NAME[petId as keyof typeof PET_INDEX_TO_NAME];

/**
 * Which pets each character has, and which one stands beside her on the hub. Only one pet is shown at a time, beside
 * one character. If no pet is named, the deer is meant.
 */
export class mgrPet extends _mgrBase {
  static override onload() {
    if (FileRecord.getData(SAVED.pets_data_new)) return;
    const states: States = Object.fromEntries(Object.values(PET_NAME).map((pet) => [pet, {}]));
    this.setStates({ ...states, [PET_NAME.BXCL]: FileRecord.getData(SAVED.pets_data) });
  }
  private static get states(): States {
    return FileRecord.getData(SAVED.pets_data_new) ?? {};
  }
  private static setStates(states: States) {
    FileRecord.setData(SAVED.pets_data_new, states);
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
    const { states } = this;
    for (const ofPet of Object.values(states)) {
      for (const [idx, state] of Object.entries(ofPet)) if (state === PET_STATE.SHOW) ofPet[idx] = PET_STATE.HIDE;
    }
    this.setStates(states);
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
    const { states } = this;
    if (idx !== null) this.setStates({ ...states, [pet]: { ...states[pet], [idx]: state } });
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
