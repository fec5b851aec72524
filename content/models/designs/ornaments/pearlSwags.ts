/** Strings of pearls that hang from the belt. */
import { stuff } from '../../sewing/materials';
import { beads } from '../../sewing/metal';
import { onBelt, ornament, out } from '../../sewing/ornament';
import { gem } from '../../shape/forms';
import { Shape } from '../../shape/Shape';
import { v } from '../../shape/vectors';

const COUNT = 15;
/** Half the distance between the ends of a string. */
const HALF = 0.052;
const swag = (deep: number) =>
  Array.from({ length: COUNT }, (_, i) => {
    const share = (i / (COUNT - 1)) * 2 - 1;
    const place = onBelt(share * HALF, 0, -0.004);
    return place.add(v(0, -deep * (1 - share ** 2), 0.9 * deep * (1 - share ** 2)));
  });

export default ornament(
  () => ({
    gem: Shape.join(
      beads(swag(0.05), (i) => 0.0048 + 0.0016 * (1 - Math.abs(i / 7 - 1)), stuff.on('pearl')),
      beads(swag(0.095), (i) => 0.0048 + 0.0024 * (1 - Math.abs(i / 7 - 1)), stuff.on('pearl')),
    ),
    gold: Shape.join(...[-HALF, 0, HALF].map((x) => gem(onBelt(x, 0.002), out, 0.0125, { picture: stuff.on('gold') }))),
  }),
  1700,
);
