/** A towel wrapped around freshly washed hair. */

import { fromHead } from '../../doll/head';
import { Swatches } from '../../file/Swatches';
import { over } from '../../hair/lock';
import type { Design } from '../../sewing/design';
import { fade } from '../../sewing/swatches';
import { ball, tube } from '../../shape/forms';
import { Shape } from '../../shape/Shape';
import { v } from '../../shape/vectors';

const cloth = new Swatches({ towel: [256, 256] });

export default {
  triangles: 2400,
  shapes: () => {
    const picture = cloth.on('towel');
    const roll = (lift: number, off: number, radius: number) => {
      const ring = Array.from({ length: 20 }, (_, i) =>
        over(180 + i * 18, 36 + lift - 16 * Math.cos((i / 20) * Math.PI * 2), off),
      );
      return tube(ring, radius, {
        isClosed: true,
        rings: 29,
        sides: 9,
        picture: (u) => picture(0.5, 0.1 + 0.8 * Math.abs(2 * u - 1)),
      });
    };
    return {
      cloth: Shape.join(
        ball(fromHead(0, 0.86, -0.14), v(0.16, 0.115, 0.15), { columns: 24, rows: 14, picture }),
        roll(0, 0.1, 0.034),
        roll(17, 0.12, 0.03),
        ball(fromHead(0.02, 1.2, -0.06), v(0.07, 0.055, 0.07), { columns: 16, rows: 10, picture }),
        tube(
          [fromHead(0.02, 1.3, -0.06), fromHead(0.12, 1.36, 0), fromHead(0.24, 1.26, 0.04)],
          (along) => 0.028 * (1 - along * 0.75),
          { rings: 9, sides: 8, picture },
        ),
      ),
    };
  },
  picture: ({ light, main }) => cloth.draw({ towel: fade(256, '#ffffff', light, main) }, 256),
} satisfies Design;
