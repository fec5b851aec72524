import type { Samples } from '../Sample';

export default {
  PanelShop: { context: { curToggle: 1 }, isComplete: (playtest) => playtest.canTap('PanelShop/cc_buttonBuy') },
} satisfies Samples;
