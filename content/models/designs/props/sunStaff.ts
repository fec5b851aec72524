/** A sun with curled rays. */
import { stuff } from '../../sewing/materials';
import { plate, star } from '../../sewing/metal';
import { FACE, staff } from '../../sewing/props';
import { gem } from '../../shape/forms';
import { sum, v } from '../../shape/vectors';

/**
 * Twelve sides on the gem match the twelve rays. It sits 0.006 in front of the plate's middle and
 * leaves the rays free around it.
 */
export default staff((top) => ({
  gold: plate(star(12, 0.64), top, FACE, 0.056, 0.011, stuff.on('gold')),
  gem: gem(sum(top, v(0, -0.006, 0)), v(0, -1, 0), 0.03, { picture: stuff.on('gem'), sides: 12, depth: 0.55 }),
}));
