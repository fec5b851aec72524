/** Striped stockings over the knee, with loafers. */
import { times } from '../../../art/svg';
import { bodyWeights } from '../../doll/weights';
import { Swatches, solid } from '../../file/Swatches';
import type { Design } from '../../sewing/design';
import { lacquer, satin, soft } from '../../sewing/materials';
import { onFoot, onLeg, sock, sole, upper } from '../../sewing/shoes';
import { bands, flat } from '../../sewing/swatches';
import { bow } from '../../shape/forms';
import { Shape } from '../../shape/Shape';
import { v } from '../../shape/vectors';

/**
 * Draws a long sock up to 0.56 with a loafer over it and two bows. The sock's swatch is 512 tall
 * to leave room for ten stripes along the leg.
 */
const cloth = new Swatches({ sock: [64, 512], shoe: solid, sole: solid, bow: solid });

export default {
  triangles: 3300,
  shapes: async () => {
    // The shoe's offset of 0.0075 must stay above the sock's 0.0055, or the stocking would show
    // through. The upper bow sits at 0.55, just below the sock's edge, and faces roughly the way
    // of its angle.
    const left = Shape.join(
      await sock(0.56, { picture: cloth.on('sock') }, 0.0055),
      await upper({ picture: cloth.on('shoe'), off: 0.0075, toes: 0.036 }),
      await sole({ picture: cloth.on('sole'), heel: 0.016 }),
      bow(onFoot(0.0485, 0.047, 0.0105), v(0, 0.75, 0.65), 0.017, { tails: 0, picture: cloth.on('bow') }),
      bow(onLeg(0.5, 0.55, 0.007), v(0.5, 0, 1), 0.024, { tails: 0.8, picture: cloth.on('bow') }),
    );
    return { cloth: left.withTwin().lead(bodyWeights) };
  },
  // Stripes of 24 start every 52 from 20 on. The tenth runs from 488 to 512 and ends exactly at
  // the swatch's edge, so a change of count or spacing has to fit that height.
  picture: ({ main, deep, accent }) =>
    cloth.draw(
      {
        sock: flat('#ffffff') + times(10, (i) => bands(64, main, [i * 52 + 20, 24])),
        shoe: lacquer(deep),
        sole: soft('#7a4a64'),
        bow: satin(accent),
      },
      128,
    ),
} satisfies Design;
