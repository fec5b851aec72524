/** A golden star. */
import { stuff } from '../../sewing/materials';
import { plate, star } from '../../sewing/metal';
import { FACE, staff } from '../../sewing/props';
import { gem } from '../../shape/forms';
import { sum, v } from '../../shape/vectors';

/**
 * The gem is moved 0.014 along -y, the same way it faces, so that it shows in front of the gold
 * plate.
 */
export default staff((top) => ({
  gold: plate(star(), top, FACE, 0.052, 0.016, stuff.on('gold')),
  gem: gem(sum(top, v(0, -0.014, 0)), v(0, -1, 0), 0.013, { picture: stuff.on('gem') }),
}));
