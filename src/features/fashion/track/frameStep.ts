import { Timer } from '../../../core/Timer';

const LONGEST = 0.05;

/**
 * How many seconds this frame counts for. A long frame counts less, so that nobody steps over a part of the way, or
 * over a thing on it.
 */
export const frameStep = () => Math.min(Timer.deltaTime, LONGEST);
