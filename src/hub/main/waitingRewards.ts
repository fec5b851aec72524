/**
 * Panels with rewards that wait for the player open by themselves on the hub. Each does so only once, so that she can
 * close it in peace.
 */
import { registry } from '../../core/registry';
import { mgrAlert } from '../mgrAlert';

/** The panels with such rewards, in order. Each returns what is waiting there now. */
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

/** What the player has already been shown for each panel. This is not saved. */
const seen = new Map<Rewards, string>();
/** On a new day new rewards wait, even if they look like yesterday's. */
export const forgetSeenRewards = () => seen.clear();

/** Whether a reward for a daily quest, or the gift for all of them, can be taken. */
export function hasDailyReward() {
  const { mgrDailyQuest } = registry;
  return mgrDailyQuest.hasCommitQuest() || mgrDailyQuest.isGiftWaiting;
}

/** Opens the first of these panels that has a new reward. */
export function showRewards(panels = Object.keys(WAITING) as readonly Rewards[]) {
  for (const panel of panels) {
    const waiting = WAITING[panel]();
    if (!waiting || seen.get(panel) === waiting) continue;
    return mgrAlert.openUnasked(panel, undefined, () => seen.set(panel, waiting));
  }
}
