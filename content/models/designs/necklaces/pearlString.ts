/** Two strings of pearls. */
import { stuff } from '../../sewing/materials';
import { beads } from '../../sewing/metal';
import { chain, necklace } from '../../sewing/neck';
import { Shape } from '../../shape/Shape';

export default necklace(
  () => ({
    gem: Shape.join(
      beads(chain(64, 40), 0.0058, stuff.on('pearl')),
      beads(chain(62, 24, 32), 0.0053, stuff.on('pearl')),
    ),
  }),
  2600,
);
