/** A towel wrapped around freshly washed hair. */
import { fromHead } from '../../doll/head';
import { Swatches } from '../../file/Swatches';
import { wound } from '../../hair/braid';
import { over } from '../../hair/lock';
import type { Design } from '../../sewing/design';
import { fade } from '../../sewing/swatches';
import { ball, tube } from '../../shape/forms';
import { Shape } from '../../shape/Shape';
import { v } from '../../shape/vectors';

const cloth = new Swatches({ towel: [256, 256] });

export default {
  triangles: 3000,
  shapes: () => {
    const picture = cloth.on('towel');
    const around = (u: number) => picture(0.5, 0.1 + 0.8 * Math.abs(2 * u - 1));
    // Two folds on each side from the neck to the crown. They cross over the forehead.
    const folds = [1, -1].flatMap((side) => {
      const fold = (way: readonly (readonly [turn: number, up: number])[], off: number, radius: number) =>
        tube(
          way.map(([turn, up]) => over(side * turn, up, off + (side > 0 ? 0.012 : 0))),
          (along) => radius * (0.75 + 0.25 * Math.sin(Math.PI * along)),
          { rings: 20, sides: 9, picture: (u) => around(side > 0 ? u : (u + 0.5) % 1) },
        );
      return [
        fold(
          [
            [160, 30],
            [130, 26],
            [88, 36],
            [45, 46],
            [8, 54],
            [-35, 70],
            [-90, 82],
          ],
          0.1,
          0.037,
        ),
        fold(
          [
            [165, 44],
            [110, 52],
            [60, 62],
            [20, 74],
            [-30, 86],
          ],
          0.13,
          0.042,
        ),
      ];
    });
    // The ends of the towel are twisted, and lie over the crown.
    const twist = wound(
      [
        over(0, 62, 0.13),
        fromHead(0, 1.2, 0.06),
        fromHead(0.03, 1.3, -0.12),
        fromHead(0.06, 1.22, -0.36),
        over(170, 42, 0.12),
      ],
      { strands: 2, width: 0.044, reach: () => 0.026, turns: 1.6, rings: 26, tip: 9 },
    );
    for (const corner of twist.corners) {
      [corner.u, corner.v] = picture(0.5, 0.1 + 0.8 * Math.abs(4 * (corner.u % 0.5) - 1));
    }
    return {
      cloth: Shape.join(
        ball(fromHead(0, 0.86, -0.17), v(0.182, 0.122, 0.158), { columns: 24, rows: 14, picture }),
        ...folds,
        twist,
      ),
    };
  },
  picture: ({ light, main }) => cloth.draw({ towel: fade(256, '#ffffff', light, main) }, 256),
} satisfies Design;
