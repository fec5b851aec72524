import type { ContractIdx, ItemId, SuitId } from '../../contracts/rows';
import type { Done } from '../../contracts/shared';
import { _mgrBase } from '../../core/_mgrBase';
import { registry } from '../../core/registry';
import { randomOne } from '../../core/tools/picks';
import { CANDY_BOX_RETURN, type ROLE_SYSTEM_TYPE, ROLEIDX_NAME_MAP } from '../../data/constants/collectIds';
import { db } from '../../data/tables/db';
import { offerDueChips } from '../../hub/chips/dueOffers';
import { mgrGame } from '../../hub/game/mgrGame';
import { mgrAlert } from '../../hub/mgrAlert';
import type { ValueOf } from '../../tables/types';
import { chipsOfPet, chipsOfRole, petInChips, roleInChips, type StaffInChips, staffInChips } from './chips';
import { giveChip, isSpareChip, lacksChips, lacksChipsOf, newsOfChip, onItemChange, watchChips } from './giveChip';
import { callPet } from './pets/visits';
import * as progress from './progress';

type RoleSystemType = ValueOf<typeof ROLE_SYSTEM_TYPE>;

/** The hub's play bubble never mentions later characters. */
const LAST_IN_BUBBLE = ROLEIDX_NAME_MAP.JGZ;
/** The characters whose chips are in the school's gift bags, in the order in which they are offered. */
const IN_GIFT_BAGS = [ROLEIDX_NAME_MAP.ZSY, ROLEIDX_NAME_MAP.AYDR];

/**
 * The collections: how full they are, and what the player is collecting now. A game that she plays for it leads back to
 * the collection when it closes. The hub and the main screen of the collections reset this.
 */
export class mgrCollect extends _mgrBase {
  private static curCollectRoleIdx: ContractIdx | null = null;
  private static curCollectPetId: number | null = null;
  private static curCollectStaffId: ItemId | null = null;
  private static curCollectSuitId: SuitId | null = null;
  private static roleSystemType: RoleSystemType | 0 | null = null;

  /** Where the candy-box game returns to. Any caller may set it. */
  static candyBoxType: ValueOf<typeof CANDY_BOX_RETURN> = CANDY_BOX_RETURN.hub;
  /** For developers: suit lists show names. @public For the developers' console. */
  static bCollectDev = false;

  static override start() {
    watchChips();
    this.registerMsg({ ITEM_CHANGE: onItemChange });
    offerDueChips();
  }

  // What the player is collecting now.

  static getCollectRoleIdx() {
    return this.curCollectRoleIdx;
  }
  static setCollectRoleIdx(idx: ContractIdx) {
    this.curCollectRoleIdx = idx;
    // The page of a suit may have led to her. Games would still give the parts of that suit, and not her chips.
    this.resetCurCollectSuitId();
  }
  static resetCurCollectRoleIdx() {
    this.curCollectRoleIdx = null;
  }
  /** The pet that is being collected, 1 to 6. */
  static getCollectPetId() {
    return this.curCollectPetId;
  }
  static setCollectPetId(petId: number) {
    this.curCollectPetId = petId;
  }
  static resetCurCollectPetId() {
    this.curCollectPetId = null;
  }
  static getCollectStaffId() {
    return this.curCollectStaffId;
  }
  static setCollectStaffId(staffId: ItemId) {
    this.curCollectStaffId = staffId;
  }
  static resetCurCollectStaffId() {
    this.curCollectStaffId = null;
  }
  static getCollectSuitId() {
    return this.curCollectSuitId;
  }
  static setCollectSuitId(suitId: SuitId) {
    this.curCollectSuitId = suitId;
  }
  static resetCurCollectSuitId() {
    this.curCollectSuitId = null;
  }
  /** The screen from which the player started to collect a character, as a `ROLE_SYSTEM_TYPE`. */
  static getRoleSystemType() {
    return this.roleSystemType;
  }
  static setRoleSystemType(type: RoleSystemType) {
    this.roleSystemType = type;
  }
  static resetRoleSystemType() {
    this.roleSystemType = 0;
  }
  /** Forgets what the player was collecting. */
  static resetAll() {
    this.resetCurCollectRoleIdx();
    this.resetCurCollectPetId();
    this.resetCurCollectStaffId();
    this.resetCurCollectSuitId();
    this.resetRoleSystemType();
  }

  // How full the collections are.

  static readonly getRoleCurrentAndNeedChipCount = chipsOfRole;
  /** @public For a bar that shows a pet's chips. */
  static readonly getPetCurrentAndNeedChipCount = chipsOfPet;
  static readonly getRoleCollectProgress = progress.progressOfRoles;
  static readonly getSuitCollectProgress = progress.progressOfSuits;
  static readonly getHouseCollectProgress = progress.progressOfHouses;
  static readonly getStaffCollectProgress = progress.progressOfStaves;
  static readonly getPetCollectProgress = progress.progressOfPets;

  // Chips. None is given or sold to a player who has them all, or who already has what they win.

  static readonly lacksChipsOf = lacksChipsOf;
  static readonly isSpareChip = isSpareChip;
  static readonly newsOfChip = newsOfChip;
  static lacksChipsOfRole(idx: ContractIdx) {
    return lacksChips(roleInChips(idx));
  }
  /**
   * Gives the next chip with everything that comes with it, and returns what is to be shown; null if no chip is needed.
   */
  static giveChipOfRole(idx: ContractIdx, isByAd?: boolean) {
    return giveChip(roleInChips(idx), isByAd);
  }
  static lacksChipsOfPet(petId: number) {
    return lacksChips(petInChips(petId));
  }
  static giveChipOfPet(petId: number) {
    return giveChip(petInChips(petId));
  }
  static lacksChipsOfStaff(staffId: StaffInChips) {
    return lacksChips(staffInChips(staffId));
  }
  static giveChipOfStaff(staffId: StaffInChips) {
    return giveChip(staffInChips(staffId));
  }

  // Offers, and calling a pet.

  /** A random character who is still locked, for the hub's play bubble. */
  static randomNoUnlockContractIdx(): ContractIdx | null {
    const all = Object.values(db.get_role_contract_db_map()).map(({ contractIdx }) => contractIdx);
    return randomOne(all.filter((idx) => idx <= LAST_IN_BUBBLE && !mgrGame.isContractUnlock(idx)));
  }
  /** The character whose chips are in the school's gift bags now; undefined if the player has all of them. */
  static get roleInGiftBags(): ContractIdx | undefined {
    return IN_GIFT_BAGS.find((idx) => !mgrGame.isContractUnlock(idx));
  }
  /** Offers a chip from the school's gift bag while one of its characters is locked. `done` runs if it is taken. */
  static tryShowRoleReward(hideGetButton = false, done?: Done) {
    const roleIdx = this.roleInGiftBags;
    if (roleIdx === undefined) return;
    mgrAlert.openPanelLoading('PanelCollectOverRole', {
      bHideGetButton: hideGetButton,
      desc: hideGetButton ? '契约碎片在入学礼包中哦' : '',
      roleIdx,
      fOnClick1: (got) => {
        if (got) done?.();
      },
      fOnClick2: () => done?.(),
    });
  }
  static readonly callPet = callPet;
}

registry.mgrCollect = mgrCollect;
declare module '../../core/registry' {
  interface Registry {
    mgrCollect: typeof mgrCollect;
  }
}
