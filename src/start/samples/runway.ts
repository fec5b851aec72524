/*
 * Contexts for four fashion show panels. The transition and the show use the same pair of roles, 1
 * against 28, so that they fit together; the last two show a win and its diamonds.
 */
import { JUMP_PANEL } from '../../tables/codes';
import { CURRENCY } from '../../tables/items';
import type { Samples } from '../Sample';

const pair = { myRoleIdx: 1, enemyRoleIdx: 28 };

export default {
  PanelFashionShowTransition: { context: { ...pair, jumpPanel: JUMP_PANEL.FASHION_SHOW } },
  // The first round has begun.
  PanelFashionShow: { context: pair, isComplete: 'cc_buttonItem1' },
  PanelFashionShowResult: { context: { bSuccess: true } },
  PanelFashionShowReward: { context: { dropRewards: [{ itemId: CURRENCY.diamond, count: 20 }] } },
} satisfies Samples;
