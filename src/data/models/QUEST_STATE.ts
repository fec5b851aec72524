/** How far the player is with a quest. */
export const QUEST_STATE = {
  NONE: 0,
  /** The quest is taken on, and its goals count. */
  UPDATABLE: 1,
  /** A limit was passed. */
  FAIL: 2,
  /** The reward waits. */
  COMMITABLE: 3,
  FINISHED: 4,
} as const;
export type QuestState = (typeof QUEST_STATE)[keyof typeof QUEST_STATE];
