import type { PanelContexts } from '../../../../contracts/panels';
import { ROLEIDX_NAME_MAP } from '../../../../data/constants/collectIds';
import { ChipOfferPanel } from '../../../../hub/chips/ChipOfferPanel';

/** After winning a new-year show, the player can get one more chip of 铎琮公主. */
export class PanelFashionShow3Contract extends ChipOfferPanel<PanelContexts['PanelFashionShow3Contract']> {
  protected override readonly hasFrame = true;

  constructor(context: PanelContexts['PanelFashionShow3Contract']) {
    super(context, {
      role: ROLEIDX_NAME_MAP.DCGZ,
      ad: 'fashion_show3_chip_get',
      words: {
        stay: '别离开\n和我一起玩耍吧！',
        nextTime: '很好，下次成功时再见吧。',
        contract: '很好，现在可以和我缔结契约了',
      },
      priceOf: (chips) => 300 + 60 * chips,
    });
  }

  override dispose() {
    super.dispose();
    this.context.fOnClose?.();
  }
}
