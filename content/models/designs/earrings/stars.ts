/** A star and its trail of smaller ones. */
import { below, earMetal, earrings, hook, OUT } from '../../sewing/ears';
import { plate, star } from '../../sewing/metal';
import { Shape } from '../../shape/Shape';

export default earrings(() => ({
  gold: Shape.join(...hook(0.07), plate(star(), below(0.024), OUT, 0.0165, 0.005, earMetal.on('gold'))),
  gem: Shape.join(
    plate(star(4, 0.36), below(0.05), OUT, 0.0105, 0.0035, earMetal.on('second')),
    plate(star(4, 0.36), below(0.072), OUT, 0.0125, 0.004, earMetal.on('first')),
  ),
}));
