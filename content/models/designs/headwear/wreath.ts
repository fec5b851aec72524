/** A wreath of flowers and leaves. */
import { over, way } from '../../hair/lock';
import type { Design } from '../../sewing/design';
import { stuff, stuffPicture } from '../../sewing/materials';
import { ball, flower, tube } from '../../shape/forms';
import { degrees, mix, smooth } from '../../shape/numbers';
import { Shape } from '../../shape/Shape';
import { axesOf, v } from '../../shape/vectors';

/** How high the wreath is; it is higher in front than behind. */
const rise = (turn: number) => 33 + 12 * Math.cos(degrees(turn));
/** Behind it is closer to her head: it lies on pinned-up hair, and thicker hair falls over it. */
const off = (turn: number) => mix(0.1, 0.135, smooth(-0.4, 0.5, Math.cos(degrees(turn))));

export default {
  triangles: 4000,
  shapes: () => {
    const leaf = stuff.on('leaf');
    const blossoms = Array.from({ length: 12 }, (_, i) => {
      const turn = i * 30;
      const place = over(turn, rise(turn), off(turn) + 0.02);
      return flower(place, way(turn, rise(turn) - 8), i % 2 ? 0.019 : 0.028, {
        picture: stuff.on(i % 2 ? 'feltLight' : 'felt'),
        heart: stuff.on('gold'),
      });
    });
    const leaves = Array.from({ length: 12 }, (_, i) => {
      const turn = i * 30 + 15;
      const out = way(turn, rise(turn));
      return ball(over(turn, rise(turn) + (i % 2 ? 5 : -5), off(turn) + 0.01), v(0.006, 0.017, 0.004), {
        picture: leaf,
        axes: axesOf(out, v(i % 2 ? 0.8 : -0.8, 1, 0)),
        columns: 6,
        rows: 3,
      });
    });
    const stem = Array.from({ length: 24 }, (_, i) => over(i * 15, rise(i * 15), off(i * 15) - 0.01));
    return {
      cloth: Shape.join(
        tube(stem, 0.0042, { isClosed: true, rings: 25, sides: 5, picture: leaf }),
        ...leaves,
        ...blossoms,
      ),
    };
  },
  picture: stuffPicture,
} satisfies Design;
