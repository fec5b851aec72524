/*
 * Sets up the shared chip offer with this girl's role, ad, words and price, and tells the opener
 * when the contract animation starts.
 */
import type { PanelContexts } from '../../../contracts/panels';
import { SMTTZZ_CONTRACT_IDX } from '../../../data/constants/features';
import { ChipOfferPanel } from '../../../hub/chips/ChipOfferPanel';

/** After each life, the player can get one more chip of the pianist. */
export class PanelZhenzhenLifeContract extends ChipOfferPanel<PanelContexts['PanelZhenzhenLifeContract']> {
  protected override readonly hasFrame = true;

  constructor(context: PanelContexts['PanelZhenzhenLifeContract']) {
    super(context, {
      role: SMTTZZ_CONTRACT_IDX,
      ad: 'zhenzhen_life_chip_get',
      words: {
        stay: '你愿意一直陪我练习钢琴吗？',
        nextTime: '很好，下次成功时再见吧。',
        contract: '很好，现在可以和我缔结契约了',
      },
      // The price rises by 60 with each chip: 300 for 0 chips, 540 for 4.
      priceOf: (chips) => 300 + 60 * chips,
    });
  }

  protected override playContractAnim() {
    // The ending card passes a callback here that closes it. The entry screen passes none, so the
    // call is optional.
    super.playContractAnim();
    this.context.fOnContract?.();
  }
}
