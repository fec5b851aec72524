import type { Playtest } from '../playtest';
import type { Samples } from '../Sample';
import { takeLotterySuits } from '../takeLotterySuits';
import { withoutShare } from '../withoutShare';

/** The parts slide in last. */
const canScroll = (page: string) => (playtest: Playtest) =>
  playtest.canTap(`PanelSuitDetail${page}/cc_reuseScrollParts`);

export default {
  PanelSuitDetail: {
    prepare: takeLotterySuits,
    context: { suitIdOrParts: '15' },
    isComplete: canScroll(''),
  },
  PanelSuitDetailAccompany: { context: { suitId: '9' }, isComplete: canScroll('Accompany') },
  PanelSuitDetailDIY: { context: { suitId: '45' }, isComplete: canScroll('DIY') },
  PanelSuitDetailDaiRong: {
    context: { bReward: true },
    prepare: withoutShare,
    isComplete: canScroll('DaiRong'),
  },
  PanelSuitDetailKeCen: { context: { bResult: true }, isComplete: canScroll('KeCen') },
  PanelSuitDetailYiKeFu: { isComplete: canScroll('YiKeFu') },
} satisfies Samples;
