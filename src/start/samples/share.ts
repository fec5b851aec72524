import type { Samples } from '../Sample';

export default {
  PanelShare: { context: { shareIdx: 5, desc: '把漂亮的造型分享给好朋友吧！' } },
} satisfies Samples;
