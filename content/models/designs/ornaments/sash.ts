/** A large silk bow with long ends. */
import { stuff } from '../../sewing/materials';
import { onBelt, ornament, out } from '../../sewing/ornament';
import { ball, bow } from '../../shape/forms';
import { Shape } from '../../shape/Shape';

export default ornament(() => ({
  satin: Shape.join(
    bow(onBelt(), out, 0.086, { tails: 1.2, picture: stuff.on('silk'), below: (drop) => 0.85 * drop }),
    bow(onBelt(0, 0.002, 0.012), out, 0.05, { tails: 0, picture: stuff.on('silkLight') }),
    ball(onBelt(0, 0.002, 0.022), 0.011, { picture: stuff.on('silk') }),
  ),
}));
