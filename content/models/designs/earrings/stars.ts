/** A star and its trail of smaller ones. */
import { below, earrings, hook, OUT } from '../../sewing/ears';
import { stuff } from '../../sewing/materials';
import { plate, star } from '../../sewing/metal';
import { Shape } from '../../shape/Shape';

export default earrings(() => ({
  gold: Shape.join(hook(0.07), plate(star(), below(0.024), OUT, 0.0165, 0.005, stuff.on('gold'))),
  gem: Shape.join(
    plate(star(4, 0.36), below(0.05), OUT, 0.0105, 0.0035, stuff.on('beadLight')),
    plate(star(4, 0.36), below(0.072), OUT, 0.0125, 0.004, stuff.on('bead')),
  ),
}));
