import { GameStatistics } from '../../data/statistics/GameStatistics';

/** Statistics event: a step in the game of the lucky cat. */
const CAT_GAME = 7911;
const STEP = { invited: 0, tapped: 1, over: 2 } as const;

export const countCatGame = (step: keyof typeof STEP) => GameStatistics.statisCommonEvent(CAT_GAME, STEP[step]);
