import type { ContractIdx } from '../../contracts/rows';
import { db } from '../../data/tables/db';
import { isInEdition } from '../../data/tables/editions';
import { mgrAdv } from '../../services/ads/mgrAdv';
import { ViewBase } from '../../ui/base/ViewBase';
import { withNodes } from '../../ui/base/withNodes';
import { addScrollViewClick } from '../../ui/helper/taps';
import type { CastManager } from './CastManager';

/** The ads that lend a character for one show or dance. */
export type TrialAd = 'fashion_show_trial_role' | 'dance_with_me_trial_role';

const NODES = {
  cc_spriteBtn: 'Sprite',
  cc_spriteHead: 'Sprite',
  cc_spriteFocus: 'Sprite',
  cc_spriteLock: 'Sprite',
  cc_spriteBtnFairy: 'Sprite',
} as const;

interface Context {
  /** `hasTrial` says whether the item shows its trial button. */
  readonly fOnClickItem: (roleIdx: ContractIdx, hasTrial: boolean) => void;
  /** The manager, which knows who is lent. */
  readonly manager: Pick<typeof CastManager, 'canPerform'>;
  readonly trialAd: TrialAd;
}

/** A character in the list of those who can perform. */
export abstract class PerformerItem extends withNodes(ViewBase<Context>, NODES) {
  private roleIdx!: ContractIdx;

  override onCreateComplete() {
    addScrollViewClick(this.spriteBtn, () => this.context.fOnClickItem(this.roleIdx, this.spriteBtnFairy.visible));
  }

  refreshItem(roleIdx: ContractIdx, isFocused: boolean) {
    this.callIfLoaded(() => {
      this.roleIdx = roleIdx;
      const { manager, trialAd } = this.context;
      const row = db.get_role_contract_db_map()[roleIdx];
      const isLocked = !manager.canPerform(roleIdx);
      this.spriteHead.loadImage(row?.headIcon);
      this.spriteFocus.visible = isFocused;
      this.spriteLock.visible = isLocked;
      // `checkActive` may start a pause, so it is asked only for a character who can be lent.
      const canBeLent = isLocked && isInEdition({ versionIdx: row?.trialVersionIdx });
      this.spriteBtnFairy.visible = canBeLent && mgrAdv.checkActive(trialAd);
    });
  }
}
