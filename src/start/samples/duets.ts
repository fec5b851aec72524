/*
 * Opens the duet and waits for the button that calls a partner.
 */
import type { Samples } from '../Sample';

export default {
  PanelDanceWithMe: { isComplete: 'cc_buttonCallPartner' },
} satisfies Samples;
