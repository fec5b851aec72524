/** Two strings of pearls. */
import { beads } from '../../sewing/metal';
import { chain, neckCloth, necklace } from '../../sewing/neck';
import { Shape } from '../../shape/Shape';

export default necklace(
  () => ({
    gem: Shape.join(
      beads(chain(64, 40, 30), 0.0058, neckCloth.on('second')),
      beads(chain(62, 24, 32), 0.0053, neckCloth.on('second')),
    ),
  }),
  2600,
);
