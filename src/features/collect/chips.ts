/**
 * What counts as the chips of each character, pet and staff, how many are needed, and what the player gets with them.
 */
import type { ContractIdx, ItemId, PartId } from '../../contracts/rows';
import type { Done } from '../../contracts/shared';
import { registry } from '../../core/registry';
import { Mathf } from '../../core/tools/Mathf';
import { CHARACTERS } from '../../data/constants/CHARACTERS';
import {
  PETID_NAME_MAP as PET,
  ROLEIDX_NAME_MAP as ROLE,
  STAFFID_NAME_MAP as STAFF,
} from '../../data/constants/collectIds';
import { DANCE_ANSWER_ANIM_ID, SHOE_TYPE, type ShoeType } from '../../data/constants/features';
import { models } from '../../data/models/models';
import { isCharacter } from '../../data/tables/characters';
import { db } from '../../data/tables/db';
import { mgrGame } from '../../hub/game/mgrGame';
import { mgrPet, nameOfPet } from './pets/mgrPet';

export type Chips = [held: number, needed: number];

/** Something that is won chip by chip: a character, a pet or a staff. */
export interface Whole {
  readonly isThere: () => boolean;
  /**
   * Gives the character, pet or staff with the last chip. Without this, it must still be paid for, on a page of its
   * own.
   */
  readonly bring?: Done;
  /** What the player reads beside the last chip, if the character comes with it. */
  readonly news?: string;
  readonly chips: () => Chips;
  /** The chip as an item. With `isCounted`, these items are what counts; otherwise the item is only a picture. */
  readonly chipId: ItemId | undefined;
  readonly isCounted?: true;
  readonly addChip: (isByAd: boolean) => void;
  /** The garments that come with the chips, one for each. */
  readonly gifts?: readonly PartId[];
}

/** Surplus chips, for instance from a code, are not counted. */
const countTo = (needed: number, held: number): Chips => [Math.min(held, needed), needed];

const inItems = (chipId: ItemId, needed: number) =>
  ({
    chipId,
    isCounted: true,
    chips: (): Chips => countTo(needed, models.mItem.getItemCount(chipId)),
    addChip: () => models.mItem.addItem(chipId, 1),
  }) as const;

// Characters.

/** Tells the player where to find a character whose chips she has. */
export const CAN_BE_CALLED = '碎片已集齐，能在【更换娃娃】缔结契约啦';
const PET_CAN_BE_CALLED = '碎片已集齐，能在【收集屋】召唤它啦';

/** The shoes whose pieces are the chips of a character. */
const SHOES: Readonly<Record<number, ShoeType>> = {
  [ROLE.QYWJ]: SHOE_TYPE.WAN_JUN,
  [ROLE.SZRQ]: SHOE_TYPE.RUI_QIAO,
  [ROLE.SNQQ]: SHOE_TYPE.SHAO_NV_QIONG_QU,
};

/** Some characters can also be won on a second board, whose chips count apart. */
const SECOND_BOARDS = {
  zou_son_yi_chip: [ROLE.ZSY, 4],
  ningheng_chip: [ROLE.NH, 16],
  kecen_key: [ROLE.KC, 4],
} as const satisfies Record<ItemId, readonly [ContractIdx, needed: number]>;
type SecondBoard = keyof typeof SECOND_BOARDS;

/** For these, a player who has all chips must still pay for the contract, on the character's page. */
const WITH_CONTRACT: readonly ContractIdx[] = [ROLE.LJW, ROLE.RX, ROLE.TZZ, ROLE.ZY, ROLE.CGZ];

/** A character, or a power that the tests give. */
export function roleInChips(idx: ContractIdx): Whole {
  const row = db.get_role_contract_db_map()[idx];
  const { chip, chips: needed = 0, chipsAre, gifts } = CHARACTERS[idx] ?? {};
  const shoe = SHOES[idx];
  const canCome = row && isCharacter(row) && !WITH_CONTRACT.includes(idx);
  const role = {
    isThere: () => mgrGame.isContractUnlock(idx),
    bring: canCome ? () => mgrGame.contractUnlock(idx) : undefined,
    news: canCome ? CAN_BE_CALLED : undefined,
    gifts,
    chipId: row?.chipId,
  };
  if (chip && !chipsAre) return { ...role, ...inItems(chip, needed) };
  if (shoe !== undefined) {
    const isFound = (piece: number) => registry.mgrShoe.checkPieceUnlock(shoe, piece);
    return {
      ...role,
      chips: () => [Mathf.makeArray(needed).filter(isFound).length, needed],
      addChip: () => registry.mgrShoe.randomAddPiece(shoe),
    };
  }
  if (chipsAre === 'dances') {
    return {
      ...role,
      chips: () => countTo(needed, mgrGame.getRecordDanceCount(DANCE_ANSWER_ANIM_ID)),
      addChip: () => mgrGame.addRecordDanceCount(DANCE_ANSWER_ANIM_ID),
    };
  }
  return {
    ...role,
    chips: () => countTo(row?.unlockTestCount ?? 0, registry.mgrRoleTest.getRoleTestedCount(idx)),
    addChip: (isByAd) => registry.mgrRoleTest.addRoleTestedCount(idx, isByAd),
  };
}
const onSecondBoard = (chipId: SecondBoard): Whole => {
  const [idx, needed] = SECOND_BOARDS[chipId];
  return { ...roleInChips(idx), gifts: undefined, ...inItems(chipId, needed) };
};

// Pets and staves.

const PET_CHIPS = 4;
const PETS: Readonly<Record<number, ItemId>> = {
  [PET.BWCL]: 'pet_bwcl_chip',
  [PET.WYMX]: 'pet_bear_energy',
  [PET.DNDH]: 'pet_dndh_chip',
  [PET.PYQ]: 'pet_pyq_chip',
  [PET.TWD]: 'pet_twd_chip',
  [PET.TUZI]: 'beautiful_rabbit_chip',
};
/** Pets that come with their last chip. The deer too needs only its chips; the others must be paid for at the end. */
const COMING_PETS: readonly number[] = [PET.TWD, PET.TUZI];

export function petInChips(petId: number): Whole {
  const name = nameOfPet(petId);
  const comes = COMING_PETS.includes(petId);
  return {
    isThere: () => mgrPet.isOwned(name),
    bring: comes ? () => mgrPet.setPetAdUnlocked(name) : undefined,
    news: comes ? PET_CAN_BE_CALLED : undefined,
    ...inItems(PETS[petId]!, PET_CHIPS),
  };
}

/** The staves that are won in chips. The others are won whole, or by what the player does in their games. */
const STAVES = {
  [STAFF.KCFZ]: ['kecen_staves_chip', 6],
  [STAFF.PZFZ]: ['peizheng_staves_chip', 9],
  [STAFF.ALZS]: ['alzs_chip', 4],
  [STAFF.YGZFZ]: ['ygz_staves_chip', 3],
  [STAFF.TGH]: ['candy_box_chip', 4],
} as const satisfies Record<ItemId, readonly [ItemId, needed: number]>;
export type StaffInChips = keyof typeof STAVES;
export const isInChips = (staffId: ItemId): staffId is StaffInChips => staffId in STAVES;
/** Staves that come with their last chip. The others are freed by an ad or diamonds. */
const COMING_STAVES: readonly ItemId[] = [STAFF.KCFZ, STAFF.YGZFZ, STAFF.TGH];

export const staffInChips = (staffId: StaffInChips): Whole => ({
  isThere: () => models.mItem.isOwned(staffId),
  bring: COMING_STAVES.includes(staffId) ? () => models.mItem.addItem(staffId, 1) : undefined,
  ...inItems(STAVES[staffId][0], STAVES[staffId][1]),
});

/** Everything that is won in chips. */
export const allInChips = (): Whole[] => [
  ...Object.values(db.get_role_contract_db_map()).map(({ contractIdx }) => roleInChips(contractIdx)),
  ...(Object.keys(SECOND_BOARDS) as SecondBoard[]).map(onSecondBoard),
  ...Object.keys(PETS).map((petId) => petInChips(Number(petId))),
  ...(Object.keys(STAVES) as StaffInChips[]).map(staffInChips),
];

export const chipsOfRole = (idx: ContractIdx) => roleInChips(idx).chips();
export const chipsOfPet = (petId: number) => petInChips(petId).chips();
export const chipsOfStaff = (staffId: StaffInChips) => staffInChips(staffId).chips();
export const chipsOnSecondBoard = (chipId: SecondBoard) => onSecondBoard(chipId).chips();

/** The chains of these characters have one lock that is open from the start. */
const FIRST_LOCK_OPEN: readonly ContractIdx[] = [ROLE.RX, ROLE.TZZ, ROLE.ZY];
/** The chips of a character as the player sees them, including a lock that was open from the start. */
export function shownChipsOfRole(idx: ContractIdx): Chips {
  const [held, needed] = chipsOfRole(idx);
  return FIRST_LOCK_OPEN.includes(idx) ? [held + 1, needed + 1] : [held, needed];
}
