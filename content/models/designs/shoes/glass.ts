/** Glass slippers with a diamond. */
import { bodyWeights } from '../../doll/weights';
import { Swatches, solid } from '../../file/Swatches';
import type { Design } from '../../sewing/design';
import { glass, stone } from '../../sewing/materials';
import { sole, upper } from '../../sewing/shoes';
import { gem } from '../../shape/forms';
import { Shape } from '../../shape/Shape';
import { v } from '../../shape/vectors';

/**
 * Makes a slipper whose upper and sole share one glass swatch, and a group of three stones for its
 * front. The two are kept apart so that they can be returned under different names, gem and glass.
 */
const cloth = new Swatches({ glass: solid, stone: solid });

export default {
  triangles: 2600,
  shapes: async () => {
    const slipper = Shape.join(
      await upper({ picture: cloth.on('glass'), back: 0.058, front: 0.014, toes: 0.05 }),
      await sole({ picture: cloth.on('glass'), heel: 0.032, thick: 0.0038 }),
    );
    // The small stones sit 0.0115 to either side of the large one, slightly lower and further
    // back, and tilt away from it.
    const stones = Shape.join(
      gem(v(0.049, 0.041, 0.057), v(0.05, 0.8, 0.6), 0.0115, { picture: cloth.on('stone'), tall: 1.2 }),
      gem(v(0.0605, 0.036, 0.052), v(0.5, 0.7, 0.5), 0.0058, { picture: cloth.on('stone') }),
      gem(v(0.0375, 0.036, 0.052), v(-0.5, 0.7, 0.5), 0.0058, { picture: cloth.on('stone') }),
    );
    // Both parts need the same twin and the same weights, or the stones would come loose from the
    // slipper as the foot moves.
    return { gem: stones.withTwin().lead(bodyWeights), glass: slipper.withTwin().lead(bodyWeights) };
  },
  picture: ({ light, main }) => cloth.drawLayer({ glass: glass(light, main), stone: stone(main) }, 128),
} satisfies Design;
