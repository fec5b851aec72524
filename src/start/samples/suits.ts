/*
 * Plain contexts for suit and part panels; PanelSuitAward takes a bare string where the others
 * take an object.
 */
import type { Samples } from '../Sample';

export default {
  PanelPartLottery: { context: { bDailyQuest: true } },
  PanelPartLotteryProgress: { context: { suitKey: 0 } },
  PanelPartTryAdv: { context: { partId: '12008' } },
  PanelSuitAward: { context: '15' },
  PanelSuitDialog: { context: { itemId: '12008', count: 1 } },
} satisfies Samples;
