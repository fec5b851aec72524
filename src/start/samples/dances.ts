import type { Samples } from '../Sample';

export default {
  PanelDanceDraw: { isComplete: (playtest) => playtest.canTap('PanelDanceDraw/cc_buttonColor0') },
} satisfies Samples;
