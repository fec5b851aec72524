import type { Samples } from '../Sample';

export default {
  PanelContractInit: {
    context: { bSwitch: false },
    isComplete: (playtest) => playtest.canTap('PanelContractInit/cc_buttonOk'),
  },
} satisfies Samples;
