/*
 * Samples the suit detail pages, which all count as complete at the same list of parts. Three name
 * a suit, two take only a flag, and one has no context at all.
 */
import type { Samples } from '../Sample';
import { takeLotterySuits } from '../takeLotterySuits';

/** The list of the parts slides in last. */
const PARTS = 'cc_reuseScrollParts';

export default {
  PanelSuitDetail: {
    prepare: takeLotterySuits,
    context: { suitIdOrParts: '15' },
    isComplete: PARTS,
  },
  PanelSuitDetailAccompany: { context: { suitId: '9' }, isComplete: PARTS },
  PanelSuitDetailDIY: { context: { suitId: '45' }, isComplete: PARTS },
  PanelSuitDetailDaiRong: {
    context: { bReward: true },
    isComplete: PARTS,
  },
  PanelSuitDetailKeCen: { context: { bResult: true }, isComplete: PARTS },
  PanelSuitDetailYiKeFu: { isComplete: PARTS },
} satisfies Samples;
