import type { Samples } from '../Sample';

export default {
  PanelSuitDetail: {
    context: { suitIdOrParts: '15' },
    isComplete: (playtest) => playtest.canTap('PanelSuitDetail/cc_reuseScrollParts'),
  },
} satisfies Samples;
