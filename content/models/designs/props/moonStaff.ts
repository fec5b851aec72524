/** A moon with a hanging star. */
import { stuff } from '../../sewing/materials';
import { moon, plate, star, wire } from '../../sewing/metal';
import { FACE, staff } from '../../sewing/props';
import { Shape } from '../../shape/Shape';
import { sum, v } from '../../shape/vectors';

/**
 * The places form a chain from top to moon to star, so raising the moon raises the star and its
 * thread as well.
 */
export default staff((top) => {
  const middle = sum(top, v(0, 0, 0.012));
  // The star's middle and also the thread's lower end; the thread starts 0.03 above it.
  const hang = sum(middle, v(0.012, 0, 0.006));
  return {
    gold: Shape.join(
      moon(middle, FACE, 0.058, stuff.on('gold')),
      wire([sum(hang, v(0, 0, 0.03)), hang], 0.0012, stuff.on('gold')),
    ),
    gem: plate(star(), hang, FACE, 0.019, 0.008, stuff.on('beadLight')),
  };
});
