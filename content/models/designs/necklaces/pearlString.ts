/** Two strings of pearls. */
import { beads } from '../../sewing/metal';
import { chain, neckCloth, necklace } from '../../sewing/neck';
import { Shape } from '../../shape/Shape';

export default necklace(() => ({
  gem: Shape.join(beads(chain(64, 40, 34), 0.0052, neckCloth.on('second')), beads(chain(62, 24, 40), 0.0046, neckCloth.on('second'))),
}), 2600);
