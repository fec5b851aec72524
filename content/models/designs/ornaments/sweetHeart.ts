/** A glass heart in gold with two pearls. */
import { stuff } from '../../sewing/materials';
import { heart, plate } from '../../sewing/metal';
import { ahead, onBelt, ornament } from '../../sewing/ornament';
import { ball } from '../../shape/forms';
import { Shape } from '../../shape/Shape';

export default ornament(() => ({
  gold: plate(heart, onBelt(), ahead, 0.046, 0.007, stuff.on('gold')),
  gem: Shape.join(
    plate(heart, onBelt(0, 0.001, 0.004), ahead, 0.036, 0.013, stuff.on('bead')),
    ...[-0.056, 0.056].map((x) => ball(onBelt(x), 0.009, { picture: stuff.on('pearl') })),
  ),
}));
