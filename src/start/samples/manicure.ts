import { db } from '../../data/tables/db';
import type { ManicureStageRow } from '../../tables/manicure';
import { nothing, type Samples } from '../Sample';

const FIRST_VISITOR = 1;
const stageData = () => db.get_manicure_stage_db(FIRST_VISITOR) as ManicureStageRow;

export default {
  PanelManicureShopSelect: { context: { stageId: 1 } },
  PanelManicureItemBuyDialog: { context: { partId: 2015, fOnYes: nothing, fOnCancel: nothing } },
  PanelManicureItemGet: { context: { partId: 4001 } },
  PanelManicure: {
    get context() {
      return { stageData: stageData(), fOnCancel: nothing };
    },
    isComplete: (playtest) => playtest.canTap('PanelManicure/cc_imageIcon'),
  },
  PanelManicureResult: {
    get context() {
      return { stageData: stageData() };
    },
  },
  PanelManicurePreview: { isComplete: (playtest) => playtest.canTap('PanelManicurePreview/cc_buttonStart') },
} satisfies Samples;
