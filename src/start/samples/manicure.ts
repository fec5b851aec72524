import { nothing, type Samples } from '../Sample';

export default {
  PanelManicureShopSelect: { context: { stageId: 1 } },
  PanelManicureItemBuyDialog: { context: { partId: 2015, fOnYes: nothing, fOnCancel: nothing } },
  PanelManicureItemGet: { context: { partId: 4001 } },
} satisfies Samples;
