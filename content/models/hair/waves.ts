/** Bends all hanging hair together, so that locks wave without cutting through each other. */
import { clamp, smooth, TURN } from '../shape/numbers';
import type { Shape } from '../shape/Shape';
import { v } from '../shape/vectors';

interface Waves {
  /** The waves start below this height. */
  readonly from?: number;
  readonly length?: number;
  readonly size?: number;
  /** How far the tips turn outwards. */
  readonly flick?: number;
  readonly end?: number;
}

export function waved(
  shape: Shape,
  { from = 1.27, length = 0.185, size = 0.02, flick = 0.03, end = 0.75 }: Waves = {},
) {
  shape.move(({ x, y, z }) => {
    const amount = smooth(from, from - 0.22, y) * size;
    const angle = Math.atan2(x, z + 0.012);
    const out = Math.sin(angle);
    const ahead = Math.cos(angle);
    const turn = ((from - y) / length) * TURN + 1.3 * Math.abs(angle);
    const away = Math.sin(turn) * amount + flick * clamp((from - y) / (from - end)) ** 4;
    const aside = Math.cos(turn) * amount * Math.sign(x) * smooth(0, 0.06, Math.abs(x));
    return v(x + out * away + ahead * aside, y, z + ahead * away - out * aside);
  });
  return shape.smooth();
}
