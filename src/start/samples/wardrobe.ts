import type { Samples } from '../Sample';

export default {
  // This dress is free for an ad.
  PanelPartInfo: {
    context: { partId: '12018' },
    isComplete: 'cc_buttonClose',
  },
} satisfies Samples;
