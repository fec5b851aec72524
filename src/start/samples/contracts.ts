/*
 * Opens the contract panel with `bSwitch` off and waits for its button.
 */
import type { Samples } from '../Sample';

export default {
  PanelContractInit: {
    context: { bSwitch: false },
    isComplete: 'cc_buttonOk',
  },
} satisfies Samples;
