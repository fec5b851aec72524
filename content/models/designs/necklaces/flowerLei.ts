/** Fresh flowers on a string. */
import { stuff } from '../../sewing/materials';
import { chain, necklace } from '../../sewing/neck';
import { flower } from '../../shape/forms';
import { Shape } from '../../shape/Shape';

export default necklace(
  () => ({
    cloth: Shape.join(
      ...chain(60, 20, 17, 0.013).map((place, i) =>
        flower(place, place.clone().setY(0.02), i % 2 ? 0.017 : 0.0215, {
          picture: stuff.on(i % 2 ? 'feltLight' : 'felt'),
          heart: stuff.on('gold'),
        }),
      ),
    ),
  }),
  3000,
);
