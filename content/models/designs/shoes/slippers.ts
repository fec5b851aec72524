/** Slippers with a small heel, tied with ribbons up the calf. */
import { bodyWeights } from '../../doll/weights';
import { Swatches, solid } from '../../file/Swatches';
import type { Design } from '../../sewing/design';
import { lacquer, soft } from '../../sewing/materials';
import { onFoot, ribbonsUpTheLeg, sole, upper } from '../../sewing/shoes';
import { flower } from '../../shape/forms';
import { Shape } from '../../shape/Shape';
import { v } from '../../shape/vectors';

/**
 * Joins an upper, a sole, a flower and leg ribbons into a left slipper, then doubles it and adds
 * the body's weights. The ribbons take the shoe's swatch, so they share its colour and lacquer.
 */
const cloth = new Swatches({ shoe: solid, sole: solid, flower: solid, heart: solid });

export default {
  triangles: 3200,
  shapes: async () => {
    const blossom = { picture: cloth.on('flower'), heart: cloth.on('heart') };
    // The upper and sole are awaited inside the list, so the join runs once both are ready. The
    // flower faces mostly up and partly forwards (0.8 and 0.6), along the slope of the foot.
    const left = Shape.join(
      await upper({ picture: cloth.on('shoe') }),
      await sole({ picture: cloth.on('sole') }),
      flower(onFoot(0.049, 0.052, 0.0075), v(0.05, 0.8, 0.6), 0.0175, blossom),
      ribbonsUpTheLeg(cloth.on('shoe')),
    );
    return { cloth: left.withTwin().lead(bodyWeights) };
  },
  picture: ({ deep, trim, accent }) =>
    cloth.draw({ shoe: lacquer(deep), sole: soft('#ffffff'), flower: soft(trim), heart: soft(accent) }, 128),
} satisfies Design;
