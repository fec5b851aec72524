/** Whom a goal is counted for: the note that comes back with `GOAL_STATE_CHANGE` holds it as `type`, the id as `data`. */
export const GOAL_TYPE = { QUEST: 'QUEST', SWITCH: 'SWITCH' } as const;
