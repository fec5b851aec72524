import type { Samples } from '../Sample';

export default {
  PanelSuitAward: { context: '15' },
} satisfies Samples;
