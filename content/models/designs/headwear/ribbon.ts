/** A large bow beside the parting. */
import { Swatches } from '../../file/Swatches';
import { over, way } from '../../hair/lock';
import type { Design } from '../../sewing/design';
import { hairband } from '../../sewing/hairband';
import { fade, printed } from '../../sewing/swatches';
import { bow } from '../../shape/forms';
import { Shape } from '../../shape/Shape';
import { v } from '../../shape/vectors';

const cloth = new Swatches({ silk: [256, 256] });

export default {
  triangles: 1400,
  shapes: () => {
    const picture = cloth.on('silk');
    return {
      cloth: Shape.join(
        // Its ends lie on the hair, which comes forward below the bow.
        bow(over(40, 56, 0.17), way(28, 34), 0.085, {
          up: v(-0.5, 1, 0),
          tails: 0.6,
          below: (drop) => 0.55 * drop,
          picture,
        }),
        hairband(84, 0.0052, picture),
      ),
    };
  },
  picture: ({ main, deep }) =>
    cloth.draw({ silk: fade(256, main, deep) + printed(256, 256, 'dot', 20, 58, '#fff') }, 128),
} satisfies Design;
