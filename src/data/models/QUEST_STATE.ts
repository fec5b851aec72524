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
export type QuestState = (typeof QUEST_STATE)[keyof typeof QUEST_STATE];
