/** A velvet band with a bow and a bell. */
import { ribbonRing } from '../../sewing/bands';
import { stuff } from '../../sewing/materials';
import { choker, necklace } from '../../sewing/neck';
import { ball, bow } from '../../shape/forms';
import { Shape } from '../../shape/Shape';
import { v } from '../../shape/vectors';

export default necklace(() => ({
  cloth: Shape.join(
    ribbonRing(choker(), 0.011, stuff.on('silkDeep')),
    bow(v(0, 1.23, 0.03), v(0, 0, 1), 0.021, { tails: 0.7, picture: stuff.on('silkDeep') }),
    ball(v(0, 1.218, 0.036), 0.0062, { picture: stuff.on('gold') }),
  ),
}));
