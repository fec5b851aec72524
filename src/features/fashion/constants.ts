/** Skating is played in three phases, each a game of its own. */
export const SKATING_PHASE = { first_phase: 1, second_phase: 2, third_phase: 3 } as const;

/** What happens in a skating run, in this order. */
export const FASHION_SKATING_STATE = { init: 1, avatarMoving: 2, display: 3, finish: 4 } as const;
