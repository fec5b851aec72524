/** Skating is played in three phases, each a game of its own. */
export const SKATING_PHASE = { first_phase: 1, second_phase: 2, third_phase: 3 } as const;
