/** A large silk bow with long ends. */
import { ahead, first, onBelt, ornament, second } from '../../sewing/ornament';
import { ball, bow } from '../../shape/forms';
import { Shape } from '../../shape/Shape';

export default ornament(() => ({
  satin: Shape.join(
    bow(onBelt(), ahead[2], 0.078, { tails: 1.9, picture: first }),
    bow(onBelt(0, 0.002, 0.012), ahead[2], 0.046, { tails: 0, picture: second }),
    ball(onBelt(0, 0.002, 0.022), 0.011, { picture: first }),
  ),
}));
