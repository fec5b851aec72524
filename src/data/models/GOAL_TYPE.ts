/** Whom a goal is counted for. Level tracks find theirs by the goal's id. */
export const GOAL_TYPE = { QUEST: 'QUEST', SWITCH: 'SWITCH', TRACK: '' } as const;
