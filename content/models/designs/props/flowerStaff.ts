/** A flower in full bloom with two leaves. */
import { stuff } from '../../sewing/materials';
import { staff } from '../../sewing/props';
import { ball, flower } from '../../shape/forms';
import { Shape } from '../../shape/Shape';
import { axesOf, sum, v } from '../../shape/vectors';

/**
 * The smaller flower sits 0.01 in front of the large one and covers its heart. Six petals over
 * seven keep the two from lining up. The leaves are mirrored by side, which flips both their place
 * and their lean.
 */
export default staff((top) => ({
  cloth: Shape.join(
    flower(top, v(0, -1, 0), 0.052, { petals: 7, picture: stuff.on('felt'), heart: stuff.on('gold') }),
    flower(sum(top, v(0, -0.01, 0)), v(0, -1, 0), 0.032, {
      petals: 6,
      picture: stuff.on('feltLight'),
      heart: stuff.on('gold'),
    }),
    ...[1, -1].map((side) =>
      ball(sum(top, v(side * 0.03, 0, -0.058)), v(0.0125, 0.03, 0.004), {
        picture: stuff.on('feltDeep'),
        axes: axesOf(v(0, -1, 0), v(side, 0, 0.5)),
        columns: 8,
        rows: 6,
      }),
    ),
  ),
}));
