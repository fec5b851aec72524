/** The statistics of levels, which start on one screen and end on another. */
import type { ValueOf } from '../../tables/types';
import { GameStatistics } from './GameStatistics';

/** A client's level is `clientLevel` plus its index; `client` lasts from the call until the thanks. */
export const LEVEL_STAGE = {
  client: 7507,
  clientLevel: 12000,
  special: 40007,
  butterfly: 57002,
  candyBox: 57003,
  candyBoxTalk: 67011,
};

/** The progress of a client's level. */
export const LEVEL_STEP = { accepted: 0, started: 1, shownAsItIs: 2, shownWithBonus: 3, clientAnswered: 4 } as const;
type LevelStep = ValueOf<typeof LEVEL_STEP>;
const STEP_OF_LEVEL = 11000;

/** The first level has index 0, and is not counted. */
export function countLevelStep(index: number, step: LevelStep) {
  if (index > 0) GameStatistics.statisCommonEvent(STEP_OF_LEVEL + index, step);
}
