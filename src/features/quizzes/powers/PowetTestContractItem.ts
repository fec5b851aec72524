import type { ContractIdx, RoleContractRow } from '../../../contracts/rows';
import { registry } from '../../../core/registry';
import { db } from '../../../data/tables/db';
import { isInEdition } from '../../../data/tables/editions';
import { mgrAdv } from '../../../services/ads/mgrAdv';
import { ViewBase } from '../../../ui/base/ViewBase';
import { withNodes } from '../../../ui/base/withNodes';
import { addScrollViewClick } from '../../../ui/helper/taps';

/** The ad that lends a locked character to the dress-up room. */
const TRIAL_AD = 'dress_up_room_trial_role';
/** How many entries share one shelf. The first of them draws it. */
const PER_SHELF = 4;

const NODES = {
  cc_spriteBar: 'Sprite',
  cc_spriteHead: 'Sprite',
  cc_spriteFocus: 'Sprite',
  cc_spriteLocked: 'Sprite',
  cc_labelName: 'Label',
  cc_spriteBtnFairy: 'Sprite',
} as const;

interface Context {
  /** `trial` says whether the character is offered for an ad. */
  fOnClickItem(idx: ContractIdx, trial: boolean): void;
  /** Set if no ad is offered here. */
  bBanAd?: boolean;
}

/** A character in the lists of the power contract and the dress-up room. */
export class PowetTestContractItem extends withNodes(ViewBase<Context>, NODES) {
  private contractIdx!: ContractIdx;

  override onCreateComplete() {
    for (const node of [this.spriteHead, this.spriteBtnFairy]) {
      addScrollViewClick(node, () => this.onClick(), null, true);
    }
  }
  private onClick() {
    this.context.fOnClickItem(this.contractIdx, this.spriteBtnFairy.visible);
  }

  refreshItem(idx: ContractIdx, position: number, isSelected: boolean) {
    this.callIfLoaded(() => this.refresh(idx, position, isSelected));
  }
  private refresh(idx: ContractIdx, position: number, isSelected: boolean) {
    this.contractIdx = idx;
    const isLocked = !registry.mgrDressUpRoom.canPerform(idx);
    this.spriteBar.visible = position % PER_SHELF === 0;
    this.spriteFocus.visible = isSelected;
    this.spriteLocked.visible = isLocked;
    const row = db.get_role_contract_db_map()[idx];
    if (!row) return;
    const role = db.get_role_db(row.roleId);
    this.spriteHead.loadImage(role?.head);
    this.labelName.text = role?.name ?? '';
    this.spriteBtnFairy.visible = isLocked && this.hasTrial(row);
  }
  /** This comes last, because each call draws again whether the ad is offered. */
  private hasTrial({ trialVersionIdx }: Readonly<RoleContractRow>) {
    return !this.context.bBanAd && isInEdition({ versionIdx: trialVersionIdx }) && mgrAdv.checkActive(TRIAL_AD);
  }
}

registry.PowetTestContractItem = PowetTestContractItem;
declare module '../../../core/registry' {
  interface Registry {
    PowetTestContractItem: typeof PowetTestContractItem;
  }
}
