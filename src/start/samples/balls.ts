import { models } from '../../data/models/models';
import { CURRENCY } from '../../tables/items';
import { nothing, type Samples } from '../Sample';

const guests = { myRoleIdx: 1, enemyRoleIdx: 3 };

export default {
  PanelFashionShow3: { context: guests },
  PanelFashionShow4: { context: guests },
  PanelFashionShow3End: { context: { bWin: true, fOnClose: nothing } },
  PanelFashionShow3Contract: {
    context: { fOnClose: nothing },
    prepare: () => {
      models.mItem.addItem('dcgz_chip', 2);
      models.mItem.addItem(CURRENCY.diamond, 1000);
    },
  },
} satisfies Samples;
