/** A thin band with a star in front and smaller ones beside it. */
import { ribbonRing } from '../../sewing/bands';
import { stuff } from '../../sewing/materials';
import { plate, star } from '../../sewing/metal';
import { choker, necklace } from '../../sewing/neck';
import { Shape } from '../../shape/Shape';
import { axesOf, v } from '../../shape/vectors';

export default necklace(() => ({
  gold: Shape.join(
    ribbonRing(choker(1.228), 0.006, stuff.on('gold')),
    ...[-2, -1, 0, 1, 2].map((i) => {
      const angle = i * 0.42;
      const place = v(Math.sin(angle) * 0.036, 1.219 - (i ? 0 : 0.004), Math.cos(angle) * 0.036 - 0.0085);
      return plate(
        star(),
        place,
        axesOf(v(Math.sin(angle), 0, Math.cos(angle))),
        i ? 0.0075 : 0.0125,
        0.003,
        stuff.on(i ? 'beadLight' : 'gold'),
      );
    }),
  ),
}));
