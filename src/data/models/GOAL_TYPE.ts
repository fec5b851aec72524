/** Who waits for a goal. A level track needs no type, because it finds its goals by their ids. */
export const GOAL_TYPE = { QUEST: 'QUEST', SWITCH: 'SWITCH', TRACK: '' } as const;
