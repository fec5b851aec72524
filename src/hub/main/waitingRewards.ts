/** The rewards that wait for her show themselves at home: each of them once, for else she has closed it in vain. */
import { registry } from '../../core/registry';
import { mgrAlert } from '../mgrAlert';

/** The panels that give them, in their order, with what waits there now. */
const WAITING = {
  PanelSign: () => {
    const { mgrSign } = registry;
    return mgrSign.canGetAward() && `${mgrSign.signData.day}/${mgrSign.signData.index}`;
  },
  PanelQuest: () => hasDailyReward() && `${registry.mgrDailyQuest.getCompleteCount()}`,
  PanelAnniversarySign1: () => {
    const { mgrTwoAnniversary } = registry;
    return mgrTwoAnniversary.canGetAward && `${mgrTwoAnniversary.doneCount}`;
  },
} as const;
type Rewards = keyof typeof WAITING;

/** What she has seen of it in this run. */
const seen = new Map<Rewards, string>();

/** Whether a quest of the day, or the gift for all of them, waits to be collected. */
export function hasDailyReward() {
  const { mgrDailyQuest } = registry;
  return mgrDailyQuest.hasCommitQuest() || mgrDailyQuest.isGiftWaiting;
}

/** Opens the first of these panels where something new waits. */
export function showRewards(panels = Object.keys(WAITING) as readonly Rewards[]) {
  for (const panel of panels) {
    const waiting = WAITING[panel]();
    if (!waiting || seen.get(panel) === waiting) continue;
    return mgrAlert.openUnasked(panel, undefined, () => seen.set(panel, waiting));
  }
}
