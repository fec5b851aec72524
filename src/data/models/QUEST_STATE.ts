import type { ValueOf } from '../../tables/types';

/** The player's progress with a quest. */
export const QUEST_STATE = {
  NONE: 0,
  /** The player has accepted the quest, and its goals count. */
  UPDATABLE: 1,
  /** A limit was exceeded. */
  FAIL: 2,
  /** The reward is ready. */
  COMMITABLE: 3,
  FINISHED: 4,
} as const;
export type QuestState = ValueOf<typeof QUEST_STATE>;
