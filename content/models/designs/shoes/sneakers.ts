/** Sports shoes with thick soles and striped socks. */
import { bodyWeights } from '../../doll/weights';
import { Swatches, solid } from '../../file/Swatches';
import type { Design } from '../../sewing/design';
import { satin, soft } from '../../sewing/materials';
import { plate, star } from '../../sewing/metal';
import { onFoot, sock, thickSole, toeCap, upper } from '../../sewing/shoes';
import { bands, flat } from '../../sewing/swatches';
import { bow, tube } from '../../shape/forms';
import { Shape } from '../../shape/Shape';
import { axesOf, v } from '../../shape/vectors';

/**
 * Layers a sports shoe over a striped sock and adds laces, a bow and a star. The sock has a tall
 * swatch of its own for the stripes; the other parts are solid colours.
 */
const cloth = new Swatches({ sock: [64, 128], shoe: solid, sole: solid, lace: solid });

export default {
  triangles: 3300,
  shapes: async () => {
    // Shared by the laces, the bow and the star, so all of them take the accent colour.
    const lace = cloth.on('lace');
    // Three rows across the foot. At 0.0092 with a radius of 0.0021 they reach down to 0.0071,
    // slightly into the shoe's surface at 0.0075, so they do not float.
    const laces = [0.022, 0.031, 0.04].map((z) =>
      tube(
        [0.036, 0.0475, 0.059].map((x) => onFoot(x, z, 0.0092)),
        0.0021,
        { rings: 6, sides: 5, picture: lace },
      ),
    );
    // The toe cap takes the sole's picture to match it. The star faces along x on the side of the
    // left shoe, and the twin carries it over to the other one.
    const left = Shape.join(
      await sock(0.19, { picture: cloth.on('sock') }),
      await upper({ picture: cloth.on('shoe'), off: 0.0075, back: 0.085, front: 0.058, toes: 0.075 }),
      await thickSole({ picture: cloth.on('sole') }),
      await toeCap({ picture: cloth.on('sole') }),
      ...laces,
      bow(onFoot(0.0475, 0.015, 0.015), v(0, 0.7, 0.7), 0.014, { tails: 0.5, picture: lace }),
      plate(star(), v(0.0775, 0.034, 0.004), axesOf(v(1, 0.1, 0.1)), 0.0105, 0.002, lace),
    );
    return { cloth: left.withTwin().lead(bodyWeights) };
  },
  // The white ground must come first in the sum, or it would cover the bands.
  picture: ({ main, accent }) =>
    cloth.draw(
      {
        sock: flat('#ffffff') + bands(64, main, [16, 12], [40, 12]),
        shoe: soft(main),
        sole: soft('#ffffff'),
        lace: satin(accent),
      },
      128,
    ),
} satisfies Design;
