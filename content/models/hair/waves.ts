/** Bends all hanging hair together, so that locks wave without cutting through each other. */
import { clamp, smooth, TURN } from '../shape/numbers';
import type { Shape } from '../shape/Shape';
import { v } from '../shape/vectors';

/** The waves start below this height. */
const FROM = 1.27;
const LENGTH = 0.185;
const SIZE = 0.02;
/** How far the tips turn outwards, and at which height. */
const FLICK = 0.03;
const END = 0.75;

export function waved(shape: Shape): Shape {
  shape.move(({ x, y, z }) => {
    const amount = smooth(FROM, FROM - 0.22, y) * SIZE;
    const angle = Math.atan2(x, z + 0.012);
    const out = Math.sin(angle);
    const ahead = Math.cos(angle);
    const turn = ((FROM - y) / LENGTH) * TURN + 1.3 * Math.abs(angle);
    const away = Math.sin(turn) * amount + FLICK * clamp((FROM - y) / (FROM - END)) ** 4;
    const aside = Math.cos(turn) * amount * Math.sign(x) * smooth(0, 0.06, Math.abs(x));
    return v(x + out * away + ahead * aside, y, z + ahead * away - out * aside);
  });
  return shape.smooth();
}
