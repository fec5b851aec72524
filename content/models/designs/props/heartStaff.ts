/** A large heart between little wings. */
import { stuff } from '../../sewing/materials';
import { heart, plate } from '../../sewing/metal';
import { FACE, staff } from '../../sewing/props';
import { ball } from '../../shape/forms';
import { Shape } from '../../shape/Shape';
import { axesOf, sum, v } from '../../shape/vectors';

/**
 * From i = 0 to 2 the feathers of a wing move out and down, shorten from 0.026 to 0.016, and tilt
 * from steeply up (0.9) to slightly down (-0.1). That fans them out, and side mirrors the whole
 * wing.
 */
export default staff((top) => ({
  gem: plate(heart, sum(top, v(0, 0, 0.004)), FACE, 0.046, 0.018, stuff.on('bead')),
  cloth: Shape.join(
    ...[1, -1].flatMap((side) =>
      [0, 1, 2].map((i) =>
        ball(sum(top, v(side * (0.05 + i * 0.006), 0, 0.018 - i * 0.014)), v(0.0075, 0.026 - i * 0.005, 0.004), {
          picture: stuff.on('beadLight'),
          axes: axesOf(v(0, -1, 0), v(side, 0, 0.9 - i * 0.5)),
          columns: 7,
          rows: 6,
        }),
      ),
    ),
  ),
}));
