/** A silk fan with a painted twig. */
import { line } from '../../../art/svg';
import { Swatches, solid } from '../../file/Swatches';
import type { Design } from '../../sewing/design';
import { fanEdge } from '../../sewing/fanEdge';
import { metal, satin } from '../../sewing/materials';
import { wire } from '../../sewing/metal';
import { FACE, held, stick } from '../../sewing/props';
import { fade, scattered } from '../../sewing/swatches';
import { sheet, tube } from '../../shape/forms';
import { TURN } from '../../shape/numbers';
import { Shape } from '../../shape/Shape';
import { along, v } from '../../shape/vectors';

/**
 * Builds a flat fan from two facing sheets, a wire rim, a stick and a tassel, and paints its silk.
 * The meshes ask this set for their swatches by name and picture fills the same names, so a new
 * name has to be added in all three places.
 */
const cloth = new Swatches({ silk: [256, 256], gold: solid, tassel: solid });

/** Half its width in a direction. */
const reach = (angle: number) => 0.104 * fanEdge(angle);
/** A twig on which the blossoms grow. */
const twig = (color: string) =>
  line(
    'M20,196 C70,186 96,150 128,128 S190,96 214,52 M96,156 C120,166 150,164 172,178 M150,110 C146,84 130,70 112,62',
    color,
    6,
  );

export default {
  triangles: 1500,
  shapes: () => {
    const middle = v(0, 0, 0.142);
    // Turns polar values into a place on the fan: u = 0 points along the second direction of FACE,
    // and down runs from the middle to the edge. Sides 1 and -1 lie 0.003 apart, and side 0 is the
    // plane between them.
    const disc = (side: number) => (u: number, down: number) =>
      along(
        middle,
        FACE,
        Math.sin(u * TURN) * down * reach(u * TURN),
        Math.cos(u * TURN) * down * reach(u * TURN),
        side * 0.0015,
      );
    // Forty points match the forty columns of the sheets, so the wire follows their edge. i / 40
    // stops short of 1, as the closed wire joins the last point to the first itself.
    const rim = Array.from({ length: 40 }, (_, i) => disc(0)(i / 40, 1));
    // Lays the painting flat over the disc instead of wrapping it around. The middle takes (0.5,
    // 0.5), and u = 0.25 at the edge takes (1, 0.5). The uneven reach is left out, so the silk
    // fills a full circle of the picture.
    const flatly = (u: number, down: number) =>
      cloth.on('silk')(0.5 + Math.sin(u * TURN) * down * 0.5, 0.5 - Math.cos(u * TURN) * down * 0.5);
    const options = { columns: 40, rows: 2, picture: flatly };
    // The stick ends at 0.13, a little below the fan's middle, and is thicker than the gap between
    // the sheets. The tassel starts at the stick's lower end, -0.05, and widens from 0.002 to
    // 0.007.
    return held({
      cloth: Shape.join(
        sheet(disc(1), { ...options, isTurned: true }),
        sheet(disc(-1), options),
        wire(rim, 0.0042, cloth.on('gold'), true),
        stick(-0.05, 0.13, 0.0046, cloth.on('gold')),
        tube([v(0, 0, -0.05), v(0.004, 0, -0.075), v(0, 0, -0.125)], (down) => 0.002 + 0.005 * down, {
          rings: 7,
          sides: 7,
          picture: cloth.on('tassel'),
        }),
      ),
    });
  },
  // The silk is painted in the order of the sum: the fade first, then the twig, then the blossoms
  // over it.
  picture: ({ main, light, under, trim, accent, deep }) =>
    cloth.draw(
      {
        silk: fade(256, light, under) + twig(deep) + scattered(256, 250, 'blossom', 11, [40, 66], main, '#fff', trim),
        gold: metal(accent),
        tassel: satin(deep),
      },
      256,
    ),
} satisfies Design;
