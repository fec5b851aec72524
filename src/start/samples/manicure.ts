import { db } from '../../data/tables/db';
import { sManicureAvatar } from '../../features/craft/manicure/hand/sManicureAvatar';
import { CURRENCY } from '../../tables/items';
import type { ManicureStageRow } from '../../tables/manicure';
import { nothing, type Samples } from '../Sample';

const FIRST_VISITOR = 1;
const stageData = () => db.get_manicure_stage_db(FIRST_VISITOR) as ManicureStageRow;

/** What the customer got: nails of one colour with a pattern, and a ring. */
const handOf = (...partIds: readonly number[]) => new sManicureAvatar().showParts(partIds).getUsedParts();

export default {
  PanelManicureShop: { isComplete: 'cc_buttonStart' },
  PanelManicureShopResult: {
    get context() {
      const itemInfo = [
        { itemId: CURRENCY.coin, count: 300 },
        { itemId: CURRENCY.coin, count: 80 },
      ];
      return { stageId: 1, itemInfo, parts: handOf(1003, 2012, 3104, 5001, 7004, 8001) };
    },
    isComplete: 'cc_buttonSure',
  },
  PanelManicureShopSuitDetail: { context: { suitId: '1006' } },
  PanelManicureShopSelect: { context: { stageId: 1 } },
  PanelManicureItemBuyDialog: { context: { partId: 2015, fOnYes: nothing, fOnCancel: nothing } },
  PanelManicureItemGet: { context: { partId: 4001 } },
  PanelManicure: {
    get context() {
      return { stageData: stageData(), fOnCancel: nothing };
    },
    isComplete: 'cc_imageIcon',
  },
  PanelManicureResult: {
    get context() {
      return { stageData: stageData() };
    },
  },
  PanelManicurePreview: { isComplete: 'cc_buttonStart' },
} satisfies Samples;
