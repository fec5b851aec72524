/** How far the player has come with each character and pet: what counts as their chips, and how many they need. */
import type { ContractIdx, ItemId } from '../../contracts/rows';
import { registry } from '../../core/registry';
import { ROLEIDX_NAME_MAP as ROLE } from '../../data/constants/collectIds';
import { DANCE_ANSWER_ANIM_ID, type ShoeType } from '../../data/constants/features';
import { models } from '../../data/models/models';
import { db } from '../../data/tables/db';
import { mgrGame } from '../../hub/game/mgrGame';

export type Chips = [held: number, needed: number];

const DANCES = 3;
const PET_CHIPS = 4;

/** The characters whose chips are items. */
const BY_ITEMS: Readonly<Record<number, readonly [ItemId, needed: number]>> = {
  [ROLE.QX]: ['qiuxuan_chip', 4],
  [ROLE.AYDR]: ['dairong_chip', 9],
  [ROLE.LJW]: ['lanjiaowei_key', 4],
  [ROLE.RX]: ['ruanxiao_key', 5],
  [ROLE.TZZ]: ['tanzhenzhen_key', 5],
  [ROLE.ZY]: ['zhuoyun_key', 5],
  [ROLE.YKF]: ['yikefu_chip', 6],
  [ROLE.ZSY]: ['zou_song_yi_chip', 6],
  [ROLE.CGZ]: ['chan_gong_zhu_chip', 4],
  [ROLE.MJKC]: ['meng_jing_ke_cen_chip', 6],
  [ROLE.HJTGZ]: ['huanjing_tang_gong_zhu_chip', 6],
  [ROLE.GZKC]: ['gongzhukecen_chip', 6],
  [ROLE.JGZ]: ['jgz_gemstone', 6],
  [ROLE.LTWJ]: ['ltwj_chip', 6],
  [ROLE.TMKC]: ['tm_kc_chip', 6],
  [ROLE.XZY]: ['new_zhuoyun_chip', 4],
  [ROLE.PWJSB]: ['pwjsb_chip', 5],
  [ROLE.SMTTZZ]: ['smttzz_chip', 5],
  [ROLE.DCGZ]: ['dcgz_chip', 5],
  [ROLE.DaGZ]: ['jgz_chip', 4],
};
/** The characters whose chips are the pieces of a shoe. */
const BY_SHOES: Readonly<Record<number, readonly [ShoeType, pieces: number]>> = {
  [ROLE.QYWJ]: [0, 4],
  [ROLE.SZRQ]: [1, 6],
  [ROLE.SNQQ]: [2, 6],
};
const PETS: Readonly<Record<number, ItemId>> = {
  1: 'pet_bwcl_chip',
  2: 'pet_bear_energy',
  3: 'pet_dndh_chip',
  4: 'pet_pyq_chip',
  5: 'pet_twd_chip',
};

/** The chips of a character. All who are not named above are won by tests. */
export function chipsOfRole(idx: ContractIdx): Chips {
  if (BY_ITEMS[idx]) {
    const [itemId, needed] = BY_ITEMS[idx];
    return [models.mItem.getItemCount(itemId), needed];
  }
  if (BY_SHOES[idx]) {
    const [shoe, pieces] = BY_SHOES[idx];
    const found = Array.from({ length: pieces }, (_, piece) => registry.mgrShoe.checkPieceUnlock(shoe, piece));
    return [found.filter(Boolean).length, pieces];
  }
  if (idx === ROLE.JJW) return [Math.min(DANCES, mgrGame.getRecordDanceCount(DANCE_ANSWER_ANIM_ID)), DANCES];
  return [registry.mgrRoleTest.getRoleTestedCount(idx), db.get_role_contract_db(idx)?.unlockTestCount ?? 0];
}

/** Gives the player one more chip of a character. */
export function addChipOfRole(idx: ContractIdx, paidByAd = false) {
  if (BY_ITEMS[idx]) models.mItem.addItem(BY_ITEMS[idx][0], 1);
  else if (BY_SHOES[idx]) registry.mgrShoe.randomAddPiece(BY_SHOES[idx][0]);
  else registry.mgrRoleTest.addRoleTestedCount(idx, paidByAd);
}

/** The chain of these characters has one lock that opens by itself. */
const FIRST_LOCK_OPEN: readonly ContractIdx[] = [ROLE.RX, ROLE.TZZ, ROLE.ZY];
const hasOpenLock = (idx: ContractIdx) => FIRST_LOCK_OPEN.includes(idx);
/** The chips of a character as the player sees them, with the lock that was open from the start. */
export function shownChipsOfRole(idx: ContractIdx): Chips {
  const [held, needed] = chipsOfRole(idx);
  return hasOpenLock(idx) ? [held + 1, needed + 1] : [held, needed];
}

/** The chips of a pet. The rabbit has none: a dream brings it. */
export function chipsOfPet(petId: number): Chips {
  const itemId = PETS[petId];
  return itemId ? [models.mItem.getItemCount(itemId), PET_CHIPS] : [0, 0];
}
export function addChipOfPet(petId: number) {
  if (PETS[petId]) models.mItem.addItem(PETS[petId], 1);
}
