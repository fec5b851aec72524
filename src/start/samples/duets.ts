import type { Samples } from '../Sample';

export default {
  PanelDanceWithMe: { isComplete: (playtest) => playtest.canTap('PanelDanceWithMe/cc_buttonCallPartner') },
} satisfies Samples;
