/** The ways of the card game, as drawings from the lowest to the highest. */
import { WAY_PICTURES, type WayName } from '../../../src/features/card/paths/way';
import { journey } from './journey';
import { crystalPeaks, glowWood, lanternNight, meadow, newYearTown, party, starSky, sweets } from './lands';

const LANDS = {
  journey: [meadow, sweets, glowWood, crystalPeaks, starSky],
  party: [party],
  lanterns: [lanternNight],
  newYear: [newYearTown],
} as const;

const drawWay = (way: WayName) => {
  const draw = journey(LANDS[way], 7 + LANDS[way][0].rows);
  return Array.from({ length: WAY_PICTURES[way] }, (_, index) => () => draw(index));
};
export const ways = {
  journey: drawWay('journey'),
  party: drawWay('party'),
  lanterns: drawWay('lanterns'),
  newYear: drawWay('newYear'),
} satisfies Record<WayName, (() => string)[]>;
