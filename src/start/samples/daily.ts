/*
 * Shows today's sign-in and quests in the middle of a day.
 */
import { models } from '../../data/models/models';
import { mgrDailyQuest } from '../../features/events/quests/mgrDailyQuest';
import { mgrSign } from '../../features/events/signIn/mgrSign';
import type { Samples } from '../Sample';

/** One quest is collected, and another is ready to be. */
function playToday() {
  mgrDailyQuest.beginDay();
  const [first, second] = mgrDailyQuest.getCurQuests();
  // Either id is undefined if the day has fewer than two quests.
  for (const id of [first, second]) if (id) models.mQuest.finishQuest(id);
  if (first) mgrDailyQuest.collect(first, false);
}

export default {
  PanelSign: {
    prepare: () => {
      // Keeps the other fields; a `nextTime` of 0 has long passed, so no waiting time is left.
      mgrSign.signData = { ...mgrSign.signData, index: 1, nextTime: 0 };
    },
    isComplete: 'cc_buttonGet',
  },
  PanelQuest: { prepare: playToday },
} satisfies Samples;
