/*
 * Samples the manicure panels, from the shop to the finished hand. Contexts that need a table row
 * or a dressed hand are getters, so that work is done when the context is read and not when the
 * module loads.
 */
import { db } from '../../data/tables/db';
import { sManicureAvatar } from '../../features/craft/manicure/hand/sManicureAvatar';
import { CURRENCY } from '../../tables/items';
import { nothing, type Samples } from '../Sample';

const FIRST_VISITOR = 1;
/**
 * The row must exist: the exclamation mark only silences the type check, and a missing row would
 * reach the panels as undefined.
 */
const stageData = () => db.get_manicure_stage_db(FIRST_VISITOR)!;

export default {
  PanelManicureShop: { isComplete: 'cc_buttonStart' },
  PanelManicureShopResult: {
    get context() {
      const itemInfo = [
        { itemId: CURRENCY.coin, count: 300 },
        { itemId: CURRENCY.coin, count: 80 },
      ];
      // Nails of one colour with a pattern, and a ring.
      const hand = new sManicureAvatar().showParts([1003, 2012, 3104, 5001, 7004, 8001]);
      // The parts come from the hand itself, so the panel gets what the hand reports as used, not
      // the raw list of ids.
      return { stageId: 1, itemInfo, parts: hand.getUsedParts() };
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
