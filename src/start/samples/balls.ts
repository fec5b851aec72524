import { CURRENCY } from '../../tables/items';
import { own } from '../own';
import { nothing, type Samples } from '../Sample';

/**
 * Both shows get the same pair, with a different role on each side.
 */
const guests = { myRoleIdx: 1, enemyRoleIdx: 3 };

export default {
  PanelFashionShow3: { context: guests },
  PanelFashionShow4: { context: guests },
  PanelFashionShow3End: { context: { bWin: true, fOnClose: nothing } },
  PanelFashionShow3Contract: {
    context: { fOnClose: nothing },
    // Gives chips and diamonds before the contract panel opens, so that it has amounts to show.
    prepare: () => {
      own('dcgz_chip', 2);
      own(CURRENCY.diamond, 1000);
    },
  },
} satisfies Samples;
