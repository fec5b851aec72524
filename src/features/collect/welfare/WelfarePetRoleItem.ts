/*
 * Fills one entry of the list with a character's card and the marks for her focus, lock and pet,
 * and reports a tap through the `choose` callback of its context.
 */
import type { ContractIdx } from '../../../contracts/rows';
import { PET_STATE } from '../../../data/constants/collectIds';
import { db } from '../../../data/tables/db';
import { mgrGame } from '../../../hub/game/mgrGame';
import { ViewBase } from '../../../ui/base/ViewBase';
import { withNodes } from '../../../ui/base/withNodes';
import { addScrollViewClick } from '../../../ui/helper/taps';
import { mgrPet } from '../pets/mgrPet';
import { showCharacter } from '../roles/characterCard';

const NODES = {
  cc_spriteIcon: 'Sprite',
  cc_spriteBoderDoll: 'Sprite',
  cc_spriteBoderHuman: 'Sprite',
  cc_roleName: 'Label',
  cc_spriteFocus: 'Sprite',
  cc_owned: 'Sprite',
  cc_lockFlag: 'Sprite',
  cc_testFlag: 'Sprite',
  cc_labelTest: 'Label',
} as const;

interface Context {
  readonly choose: (idx: ContractIdx) => void;
}

/** A character who can get the deer. */
export class WelfarePetRoleItem extends withNodes(ViewBase<Context>, NODES) {
  private contractIdx!: ContractIdx;

  override onCreateComplete() {
    // The index is read at the time of the tap, so this one handler stays right after refreshItem
    // has given the entry another character.
    addScrollViewClick(this.resNode, () => this.context.choose(this.contractIdx));
  }
  refreshItem(idx: ContractIdx, isFocused: boolean) {
    this.callIfLoaded(() => this.refresh(idx, isFocused));
  }
  private refresh(idx: ContractIdx, isFocused: boolean) {
    this.contractIdx = idx;
    const row = db.get_role_contract_db_map()[idx];
    // Without a row the entry keeps what it showed before, but a tap already reports the new
    // index.
    if (!row) return;
    const isUnlocked = mgrGame.isContractUnlock(idx);
    showCharacter(this, row);
    this.testFlag.visible = !!row.testFlagImage && !isUnlocked;
    if (this.testFlag.visible) this.testFlag.loadImage(row.testFlagImage);
    this.labelTest.text = row.testFlagName ?? '';
    // The character under contract shows no lock, even if she is not unlocked.
    this.lockFlag.visible = mgrGame.contractIndex !== idx && !isUnlocked;
    this.spriteFocus.visible = isFocused;
    this.owned.visible = mgrPet.getPetState(idx) !== PET_STATE.LOCKED;
  }
}
