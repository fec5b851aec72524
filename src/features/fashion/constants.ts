/** Skating is played in three phases, each a game of its own. */
export const SKATING_PHASE = { first_phase: 1, second_phase: 2, third_phase: 3 } as const;
/** Statistics: the stages that last from the choice of a phase to its end. The first phase counts its stages. */
export const SKATING_STATISTICS = { [SKATING_PHASE.second_phase]: 52008, [SKATING_PHASE.third_phase]: 52009 } as const;

/** What happens in a skating run, in this order. */
export const FASHION_SKATING_STATE = { init: 1, avatarMoving: 2, display: 3, finish: 4 } as const;
