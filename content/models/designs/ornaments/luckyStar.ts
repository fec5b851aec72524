/** A star with a tail of small ones. */
import { stuff } from '../../sewing/materials';
import { plate, star } from '../../sewing/metal';
import { ahead, onBosom, ornament } from '../../sewing/ornament';
import { Shape } from '../../shape/Shape';

const tail = [
  [0.036, -0.034, 0.014],
  [0.046, -0.066, 0.0105],
  [0.042, -0.094, 0.008],
] as const;

export default ornament(() => ({
  gold: Shape.join(
    plate(star(), onBosom(), ahead, 0.036, 0.006, stuff.on('gold')),
    ...tail.map(([x, up, size]) => plate(star(), onBosom(x, up), ahead, size, 0.004, stuff.on('gold'))),
  ),
  gem: plate(star(), onBosom(0, 0, 0.003), ahead, 0.026, 0.011, stuff.on('bead')),
}));
