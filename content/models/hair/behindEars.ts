/** Tucks hanging hair behind her ears, or nobody would see her earrings. From the front its outline stays the same. */
import { mix, smooth } from '../shape/numbers';
import { Shape } from '../shape/Shape';
import { v } from '../shape/vectors';

/** Hair in front of this place is pressed together, so that it ends behind the lobe. */
const BEHIND = -0.115;
const PRESSED = 0.34;

export function behindEars(...shapes: readonly Shape[]): Shape {
  const shape = Shape.join(...shapes);
  shape.move(({ x, y, z }) => {
    // From the temples it runs back over the ear, and below the longest earring forwards again over the shoulder.
    const amount = smooth(1.42, 1.335, y) * smooth(1.15, 1.24, y) * smooth(0.06, 0.1, Math.abs(x));
    return v(x, y, z < BEHIND ? z : mix(z, BEHIND + (z - BEHIND) * PRESSED, amount));
  });
  return shape.smooth();
}
