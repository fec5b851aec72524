/** Three crystals that grow from a small golden cup. */
import { stuff } from '../../sewing/materials';
import { staff } from '../../sewing/props';
import { ball, gem } from '../../shape/forms';
import { Shape } from '../../shape/Shape';
import { type Vector3, v } from '../../shape/vectors';

/**
 * Grows three crystals of different length and lean out of one shared point, with a golden ball
 * around that point as their cup. The type borrows the swatch names that stuff.on accepts, so a
 * misspelt stone fails to compile.
 */
type Stone = Parameters<typeof stuff.on>[0];
/** A crystal with a tip, from its foot on. */
const crystal = (foot: Vector3, way: Vector3, radius: number, length: number, stone: Stone) =>
  gem(foot, way.normalize(), radius, {
    picture: stuff.on(stone),
    depth: length / radius,
    sides: 6,
    table: 0.02,
    girdle: 0.7,
  });

export default staff(() => {
  // Fixed here instead of taken from the staff's top. The side crystals lean about 30 degrees;
  // crystal normalizes their direction, so its length has no effect on their size.
  const foot = v(0, 0, 0.222);
  return {
    gold: ball(foot, v(0.022, 0.02, 0.012), { picture: stuff.on('gold'), columns: 14 }),
    gem: Shape.join(
      crystal(foot, v(0, 0, 1), 0.024, 0.125, 'gem'),
      crystal(foot, v(-0.55, -0.15, 1), 0.0165, 0.082, 'gemLight'),
      crystal(foot, v(0.55, -0.15, 1), 0.0165, 0.07, 'gemDeep'),
    ),
  };
});
