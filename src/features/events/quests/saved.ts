/** What the daily quests keep in the save record, besides what the quest model knows. */
import { saveKeys } from '../../../core/save/keys';
import * as shape from '../../../core/save/shape';

export const SAVED = saveKeys({
  /** Whether today's gift for all quests was taken. */
  DAILY_QUEST_AWARD: shape.flag(false),
  /** Whether the tickets that come with it were given. The player gets them before she chooses the gift. */
  DAILY_QUEST_TICKETS: shape.flag(false),
});
