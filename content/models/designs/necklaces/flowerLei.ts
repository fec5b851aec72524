/** Fresh flowers on a string. */
import { chain, neckCloth, necklace } from '../../sewing/neck';
import { flower } from '../../shape/forms';
import { Shape } from '../../shape/Shape';

export default necklace(() => ({
  cloth: Shape.join(
    ...chain(60, 20, 23, 0.013).map((place, i) => flower(place, place.clone().setY(0.02), i % 2 ? 0.013 : 0.0165, { picture: neckCloth.on(i % 2 ? 'second' : 'first'), heart: neckCloth.on('gold') })),
  ),
}), 3000);
