/** The owners of goals. Level tracks use the goal's id. */
export const GOAL_TYPE = { QUEST: 'QUEST', SWITCH: 'SWITCH', TRACK: '' } as const;
