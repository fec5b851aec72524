import type { PanelContexts } from '../../../contracts/panels';
import { ROLEIDX_NAME_MAP } from '../../../data/constants/collectIds';
import { ChipOfferPanel } from '../../../hub/chips/ChipOfferPanel';

/** After winning a summer run, the player can get one more chip of the summer fairy. */
export class PanelSummerParkourContract extends ChipOfferPanel<PanelContexts['PanelSummerParkourContract']> {
  constructor(context: PanelContexts['PanelSummerParkourContract']) {
    super(context, {
      role: ROLEIDX_NAME_MAP.PWJSB,
      ad: 'summer_parkour_chip_get',
      words: {
        stay: '你相信光吗？\n要不要和我缔结契约？',
        nextTime: '很好，下次成功时再见吧。',
        contract: '很好，现在可以和我缔结契约了。',
      },
      priceOf: () => 300,
    });
  }

  protected override playContractAnim() {
    super.playContractAnim();
    this.context.fOnContract();
  }
}
