/** A wreath of flowers and leaves. */
import { Swatches } from '../../file/Swatches';
import { over, way } from '../../hair/lock';
import type { Design } from '../../sewing/design';
import { flat } from '../../sewing/swatches';
import { ball, flower, tube } from '../../shape/forms';
import { degrees } from '../../shape/numbers';
import { Shape } from '../../shape/Shape';
import { axesOf, v } from '../../shape/vectors';

const cloth = new Swatches({ large: [64, 64], small: [64, 64], heart: [64, 64], leaf: [64, 64] });
/** How high the wreath sits, which is higher in front than behind. */
const rise = (turn: number) => 33 + 12 * Math.cos(degrees(turn));
const OFF = 0.135;

export default {
  triangles: 4000,
  shapes: () => {
    const leaf = cloth.on('leaf');
    const blossoms = Array.from({ length: 12 }, (_, i) => {
      const turn = i * 30;
      const place = over(turn, rise(turn), OFF + 0.02);
      return flower(place, way(turn, rise(turn) - 8), i % 2 ? 0.019 : 0.028, {
        picture: cloth.on(i % 2 ? 'small' : 'large'),
        heart: cloth.on('heart'),
      });
    });
    const leaves = Array.from({ length: 12 }, (_, i) => {
      const turn = i * 30 + 15;
      const out = way(turn, rise(turn));
      return ball(over(turn, rise(turn) + (i % 2 ? 5 : -5), OFF + 0.01), v(0.006, 0.017, 0.004), {
        picture: leaf,
        axes: axesOf(out, v(i % 2 ? 0.8 : -0.8, 1, 0)),
        columns: 6,
        rows: 3,
      });
    });
    const stem = Array.from({ length: 24 }, (_, i) => over(i * 15, rise(i * 15), OFF - 0.01));
    return {
      cloth: Shape.join(
        tube(stem, 0.0042, { isClosed: true, rings: 25, sides: 5, picture: leaf }),
        ...leaves,
        ...blossoms,
      ),
    };
  },
  picture: ({ main, trim, accent }) =>
    cloth.draw({ large: flat(main), small: flat(trim), heart: flat(accent), leaf: flat('#7cc88a') }, 128),
} satisfies Design;
