/** Large hearts on a short chain. */
import { below, earrings, hook, OUT } from '../../sewing/ears';
import { stuff } from '../../sewing/materials';
import { heart, plate } from '../../sewing/metal';
import { Shape } from '../../shape/Shape';

export default earrings(() => ({
  gold: hook(0.018),
  gem: Shape.join(
    plate(heart, below(0.034), OUT, 0.0185, 0.0058, stuff.on('bead')),
    plate(heart, below(0.06), OUT, 0.0095, 0.0035, stuff.on('beadLight')),
  ),
}));
