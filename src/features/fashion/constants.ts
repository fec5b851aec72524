/** Skating has three phases, each a game of its own. */
export const SKATING_PHASE = { first_phase: 1, second_phase: 2, third_phase: 3 } as const;
/** Statistics stages from the choice of a phase to its end. In the first phase, each level has its own. */
export const SKATING_STATISTICS = {
  [SKATING_PHASE.first_phase]: null,
  [SKATING_PHASE.second_phase]: 52008,
  [SKATING_PHASE.third_phase]: 52009,
} as const;

/** Until the player has won a skating stage, this is her time there, in seconds. */
export const NO_TIME = 100;

/** The states of a run, in order. */
export const FASHION_SKATING_STATE = { init: 1, avatarMoving: 2, display: 3, finish: 4 } as const;
