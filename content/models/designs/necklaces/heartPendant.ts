/** A heart on a golden chain. */
import { stuff } from '../../sewing/materials';
import { heart, plate, wire } from '../../sewing/metal';
import { chain, necklace } from '../../sewing/neck';
import { Shape } from '../../shape/Shape';
import { axesOf, sum, v } from '../../shape/vectors';

export default necklace(() => {
  const line = chain(64, 22);
  const front = sum(line[0]!, v(0, -0.012, 0.006));
  return {
    gold: Shape.join(
      wire(line, 0.0015, stuff.on('gold'), true),
      plate(heart, front, axesOf(v(0, 0.25, 1)), 0.0185, 0.004, stuff.on('gold')),
    ),
    gem: plate(heart, sum(front, v(0, 0.0006, 0.002)), axesOf(v(0, 0.25, 1)), 0.0145, 0.0055, stuff.on('bead')),
  };
}, 1200);
