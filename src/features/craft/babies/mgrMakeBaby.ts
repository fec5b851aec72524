import type { BabyRoleId } from '../../../contracts/rows';
import { _G } from '../../../core/_G';
import { _mgrBase } from '../../../core/_mgrBase';
import { Logger } from '../../../core/Logger';
import { registry } from '../../../core/registry';
import { FileRecord } from '../../../core/save/FileRecord';
import { isMarked, mark } from '../../../core/save/marks';
import { calcWheelTarget, randomOne } from '../../../core/tools/picks';
import { ROLEIDX_NAME_MAP } from '../../../data/constants/collectIds';
import { db } from '../../../data/tables/db';
import type { BabyFoodId, BabyId, BabyPartId } from '../../../tables/make-baby';
import { type Baby, type MakingBaby, SAVED } from './saved';

/** The character who looks after the room. The babies bring her chips. */
export const HOST = ROLEIDX_NAME_MAP.YGZ;

/**
 * Magic dolls, the babies of two fairies: the one that is being made, those who are here, and what ads have unlocked
 * for them.
 */
export class mgrMakeBaby extends _mgrBase {
  static getMakingBabyData(): MakingBaby | null {
    return FileRecord.getData(SAVED.MAKING_BABY_DATA);
  }
  /** Null means that no baby is being made. */
  static saveMakingBabyData(making: MakingBaby | null) {
    FileRecord.setData(SAVED.MAKING_BABY_DATA, making);
  }
  /** Ends the making of this baby. If the player has already begun to make another one, that one goes on. */
  static endMaking({ finishTime }: MakingBaby) {
    if (this.getMakingBabyData()?.finishTime === finishTime) this.saveMakingBabyData(null);
  }
  static reduceFinishTime(seconds: number) {
    const making = this.getMakingBabyData();
    if (making) this.saveMakingBabyData({ ...making, finishTime: making.finishTime - seconds });
  }

  /** The babies, oldest first. A baby's index in this list is its identity. */
  static getBabyDatas(): Baby[] {
    return FileRecord.getData(SAVED.BABY_DATAS);
  }
  static saveBabyData(baby: Baby) {
    FileRecord.setData(SAVED.BABY_DATAS, [...this.getBabyDatas(), baby]);
  }
  static babyChangeParts(idx: number, parts: NonNullable<Baby['parts']>) {
    const babies = this.getBabyDatas();
    const baby = babies[idx];
    if (!baby) return;
    FileRecord.setData(SAVED.BABY_DATAS, babies.with(idx, { ...baby, parts }));
    _G.sendMsg('MAKE_BABY_PART_CHANGE', { idx, parts });
  }

  /** Which baby it is. This is drawn once, because the baby also waits for its name after a restart. */
  static revealBaby(making: MakingBaby): BabyId | null {
    if (making.babyId) return making.babyId;
    const babyId = this.calcBabyResult(making.roleId1, making.roleId2);
    if (babyId) this.saveMakingBabyData({ ...making, babyId });
    return babyId;
  }
  /** Draws the baby of two parents. Their order counts. */
  static calcBabyResult(roleId1: BabyRoleId, roleId2: BabyRoleId): BabyId | null {
    const candidates = db.get_make_baby_result_db_map()[roleId1]?.[roleId2];
    const babyId = candidates && calcWheelTarget(candidates, 'weight')?.babyId;
    if (!babyId) Logger.warn('mgrMakeBaby.calcBabyResult no baby', roleId1, roleId2);
    return babyId ?? null;
  }
  /** Draws a family name that starts with the letter and suits the star sign; '' if there is none. */
  static calcBabyFirstName(letter: string, constellationId: number): string {
    const name = randomOne(db.get_make_baby_first_name_db_map()[letter]?.[`${constellationId}`]);
    if (!name) Logger.warn('mgrMakeBaby.calcBabyFirstName no name', letter, constellationId);
    return name ?? '';
  }
  /** Makes a given name of two different pieces; '' if the parents have none. */
  static calcBabySecondName(roleId1: BabyRoleId, roleId2: BabyRoleId): string {
    const pieces = db.get_make_baby_second_name_db_map()[roleId1]?.[roleId2] ?? [];
    const first = randomOne(pieces) ?? '';
    if (!first) Logger.warn('mgrMakeBaby.calcBabySecondName no name', roleId1, roleId2);
    return first + (randomOne(pieces.filter((piece) => piece !== first)) ?? '');
  }

  // What ads have unlocked.

  static isFoodAdvGet(foodId: BabyFoodId): boolean {
    return isMarked(SAVED.MAKE_BABY_ADV_GET_FOOD_IDS, foodId);
  }
  static setFoodAdvGet(foodId: BabyFoodId) {
    mark(SAVED.MAKE_BABY_ADV_GET_FOOD_IDS, foodId);
  }
  static isPartAdvGet(partId: BabyPartId): boolean {
    return isMarked(SAVED.MAKE_BABY_ADV_GET_PART_IDS, partId);
  }
  static setPartAdvGet(partId: BabyPartId) {
    mark(SAVED.MAKE_BABY_ADV_GET_PART_IDS, partId);
  }
  /** The parents whom an ad has unlocked here. */
  static get adUnlockRole() {
    return FileRecord.getData(SAVED.KEY_MAKE_BAKY_AD_DATA);
  }
  static unlockRole(roleId: BabyRoleId) {
    if (mark(SAVED.KEY_MAKE_BAKY_AD_DATA, roleId)) {
      registry.mgrClassRoom.statisRoleUnlock(null, null, null, roleId);
    }
  }
  /** A character unlocked in a lesson is also unlocked here, and the other way round. */
  static isRoleUnlock(roleId: BabyRoleId): boolean {
    const isKnown = !!db.get_make_baby_role_db_map()[roleId];
    return isKnown && registry.mgrClassRoom.checkIfRoleUnlock(null, null, null, roleId);
  }
}

registry.mgrMakeBaby = mgrMakeBaby;
declare module '../../../core/registry' {
  interface Registry {
    mgrMakeBaby: typeof mgrMakeBaby;
  }
}
