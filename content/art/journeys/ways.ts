/** The ways of the card game, as drawings from the lowest to the highest. */
import { WAY_PICTURES, type WayName } from '../../../src/features/card/paths/way';
import { journey, type Land } from './journey';
import { crystalPeaks, glowWood, lanternNight, meadow, newYearTown, party, starSky, sweets } from './lands';

/** The seed decides where small things lie beside the road. */
const drawWay = (way: WayName, seed: number, ...lands: readonly Land[]) => {
  const draw = journey(lands, seed);
  return Array.from({ length: WAY_PICTURES[way] }, (_, index) => () => draw(index));
};
export const ways = {
  journey: drawWay('journey', 15, meadow, sweets, glowWood, crystalPeaks, starSky),
  party: drawWay('party', 15, party),
  lanterns: drawWay('lanterns', 19, lanternNight),
  newYear: drawWay('newYear', 19, newYearTown),
} satisfies Record<WayName, (() => string)[]>;
