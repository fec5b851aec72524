/*
 * Plays cinema 51_tgg without its mask until the click tip appears.
 */
import type { Samples } from '../Sample';

export default {
  vCinemaDialog: {
    context: { cinemaId: '51_tgg', bHideMask: true },
    isComplete: (playtest) => playtest.find('vCinemaDialog/cc_nodeClickTip') !== null,
  },
} satisfies Samples;
