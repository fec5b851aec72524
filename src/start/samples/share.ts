import { CURRENCY } from '../../tables/items';
import type { Samples } from '../Sample';

export default {
  PanelShare: { context: { shareIdx: 5, desc: '把漂亮的造型分享给好朋友吧！', descWithoutShare: '真漂亮！' } },
  PanelVideoShareReward: { context: { gifts: [{ itemId: CURRENCY.diamond, count: 10 }], isFirst: true } },
} satisfies Samples;
