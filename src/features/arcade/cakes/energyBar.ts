/** The energy of the staff on its bar, which all screens of the endless cakes show. */
import type { Done } from '../../../contracts/shared';
import type { Label, XY } from '../../../platform';
import type { UIBarMask } from '../../../ui/components/UIBarMask';
import { playBezierToBySpeed } from '../../../ui/effects/flights';
import { PeiZhengEnergy } from './PeiZhengEnergy';

const INVISIBLE = 'res/alpha_0.png';
const SPARKS = '314';
/** Pixels a second. */
const SPEED = 500;

interface EnergyBar {
  readonly barMask: UIBarMask;
  readonly labelPercent: Label;
}
export function showEnergy({ barMask, labelPercent }: EnergyBar, energy: number) {
  barMask.progress = PeiZhengEnergy.percentOf(energy) / 100;
  labelPercent.text = percentText(energy);
}
export const percentText = (energy: number) => `${Math.floor(Math.min(100, PeiZhengEnergy.percentOf(energy)))}%`;

/** Sends sparks from a point of the stage to the end of a bar. `arrived` runs for each spark. */
export function flyEnergy(from: XY, bar: UIBarMask, count: number, scale: number, arrived?: Done) {
  const to = bar.node.localToGlobal({ x: bar.progressPosition, y: bar.node.height / 2 });
  for (let spark = 0; spark < count; spark++) {
    playBezierToBySpeed(INVISIBLE, from, to, SPEED, scale, arrived, SPARKS);
  }
}
