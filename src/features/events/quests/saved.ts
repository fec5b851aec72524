/** What the daily quests keep in the save record, besides what the quest model knows. */
import { saveKeys } from '../../../core/save/keys';
import * as shape from '../../../core/save/shape';

export const SAVED = saveKeys({
  /** The gift for all quests of today was taken. */
  DAILY_QUEST_AWARD: shape.flag(false),
  /** So were the tickets that come with it. They are given before the gift is chosen. */
  DAILY_QUEST_TICKETS: shape.flag(false),
});
