/** A lollipop with a swirl. */
import { stuff } from '../../sewing/materials';
import { staff } from '../../sewing/props';
import { ball, tube } from '../../shape/forms';
import { Shape } from '../../shape/Shape';
import { sum, v } from '../../shape/vectors';

/**
 * The disc and both swirls are placed from top, so the candy moves as one when the staff's end
 * moves.
 */
export default staff((top) => {
  // A spiral of about two turns that ends at 0.044, inside the disc's radius of 0.05. Its y
  // shrinks from 0.013 to 0.008 on the way out, following the disc as it thins, so the tube stays
  // half sunk in it.
  const swirl = (side: number) =>
    Array.from({ length: 26 }, (_, i) => {
      const angle = i * 0.52;
      const far = 0.003 + i * 0.00165;
      return sum(top, v(Math.cos(angle) * far, side * (0.0135 - far * 0.12), Math.sin(angle) * far));
    });
  return {
    gem: ball(top, v(0.05, 0.014, 0.05), { picture: stuff.on('beadLight'), columns: 20, rows: 10 }),
    cloth: Shape.join(
      ...[1, -1].map((side) => tube(swirl(side), 0.0042, { rings: 40, sides: 5, picture: stuff.on('bead') })),
    ),
  };
}, 2200);
