/*
 * Supplies sample contexts for five DIY panels; `satisfies` checks them against Samples yet keeps
 * their exact types. The main panel takes its customer, style and reward from the constants, while
 * the two modelId contexts pick from GARMENT.
 */
import { CURRENCY } from '../../tables/items';
import type { Samples } from '../Sample';

const CUSTOMER = 3;
/** A style that uses every kind of wish. */
const STYLE = 15;
const REWARD = { minReward: 50, items: [CURRENCY.coin], amounts: [200] };
const GARMENT = { quest: 6, ads: 11 };

export default {
  PanelDIYOperationMain: {
    context: { roleId: CUSTOMER, styleId: STYLE, rewardsData: REWARD, bFree: false },
    isComplete: 'cc_buttonNext',
  },
  PanelDIYPartAdv: { context: { modelId: GARMENT.ads } },
  PanelDIYPartFree: { context: { partIcon: 'res/icon/color/4013.png' } },
  PanelDIYPartInfo: {
    context: { name: '草莓粉', icon: 'res/icon/color/4001.png', desc: '甜甜的粉，闻起来像草莓。' },
  },
  PanelDIYPartUnlockDesc: { context: { modelId: GARMENT.quest } },
} satisfies Samples;
