/*
 * Contexts for the shoe panels. The choice is shown for RUI_QIAO and the result for WAN_JUN, as a
 * failure with piece -1. Role indexes are strings here, while the step of the egg tip is a number.
 */
import { COLOR_EGGS_QUEST, SHOE_TYPE } from '../../data/constants/features';
import { nothing, type Samples } from '../Sample';

export default {
  PanelShoe: { context: { bWanJun: true }, isComplete: 'cc_buttonFind' },
  PanelShoeSelect: {
    context: { type: SHOE_TYPE.RUI_QIAO, selectShoeRoleIdx: '2' },
    isComplete: 'cc_templetePartItem',
  },
  PanelShoeSelectResult: {
    context: { type: SHOE_TYPE.WAN_JUN, bSuccess: false, piece: -1 },
    isComplete: 'cc_buttonContinue',
  },
  PanelShoeSelectRole: { context: { fOnClick: nothing } },
  PanelShoeUnlockRole: { context: { shoeRoleIdx: '7' } },
  PanelShoeColorEggTip: { context: { questId: COLOR_EGGS_QUEST.HUAI_BIAO, stepIdx: 1 } },
} satisfies Samples;
