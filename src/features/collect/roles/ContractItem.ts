import type { ContractIdx } from '../../../contracts/rows';
import type { Power } from '../../../contracts/shared';
import { registry } from '../../../core/registry';
import { db } from '../../../data/tables/db';
import { mgrGame } from '../../../hub/game/mgrGame';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { CONTRACT_TYPE } from '../../../tables/roles';
import { ViewBase } from '../../../ui/base/ViewBase';
import { withNodes } from '../../../ui/base/withNodes';
import { showCharacter } from './characterCard';

const NODES = {
  cc_spriteIcon: 'Sprite',
  cc_spriteBoderDoll: 'Sprite',
  cc_spriteBoderHuman: 'Sprite',
  cc_roleName: 'Label',
  cc_spriteFocus: 'Sprite',
  cc_advFlag: 'Sprite',
  cc_powerFlag: 'Sprite',
} as const;

/** A character in the lists from which the player calls one. */
export class ContractItem extends withNodes(ViewBase<void>, NODES) {
  static readonly RESOURCE = 'res/prefab/ContractItem.json';

  constructor(readonly contractIndex: ContractIdx) {
    super();
    this.create();
  }
  override onCreateComplete() {
    const row = db.get_role_contract_db(this.contractIndex);
    if (row) showCharacter(this, row);
    for (const mark of [this.spriteFocus, this.advFlag, this.powerFlag]) mark.visible = false;
  }

  set isFocus(isShown: boolean) {
    this.spriteFocus.visible = isShown;
  }
  /** Whether an ad gives the character at once. */
  get isAdv() {
    return this.advFlag.visible;
  }

  /**
   * Draws whether an ad for the character is offered. This starts the pause of the ad point, even if no ad is needed.
   */
  checkAdvFlag() {
    const isOffered = mgrAdv.checkActive('switch_role');
    const isDoll = db.get_role_contract_db(this.contractIndex)?.type === CONTRACT_TYPE.doll;
    this.advFlag.visible = isOffered && isDoll && !mgrGame.isContractUnlock(this.contractIndex);
  }
  checkPowerFlag(power: Power) {
    this.powerFlag.visible = registry.mgrPowerTest.hasRolePower(this.contractIndex, power);
  }
}
