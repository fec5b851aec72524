/** A wreath of flowers and leaves. */
import { over, way } from '../../hair/lock';
import type { Design } from '../../sewing/design';
import { stuff, stuffPicture } from '../../sewing/materials';
import { ball, flower, tube } from '../../shape/forms';
import { degrees, mix, smooth } from '../../shape/numbers';
import { Shape } from '../../shape/Shape';
import { axesOf, v } from '../../shape/vectors';

/** How high the wreath is; behind it is a little higher, where all hairstyles are about equally thick. */
const rise = (turn: number) => 49 - 4 * Math.cos(degrees(turn));
/** Its flowers and leaves lie on the thickest hair, which is thinner over the forehead. */
const off = (turn: number) => mix(0.17, 0.145, smooth(0.3, 0.9, Math.cos(degrees(turn))));
/** The stem lies on thin hair, and is hidden in thicker one. */
const STEM = 0.04;

export default {
  triangles: 4000,
  shapes: () => {
    const leaf = stuff.on('leaf');
    const blossoms = Array.from({ length: 12 }, (_, i) => {
      const turn = i * 30;
      const place = over(turn, rise(turn), off(turn) + 0.01);
      return flower(place, way(turn, rise(turn) - 20), i % 2 ? 0.019 : 0.028, {
        picture: stuff.on(i % 2 ? 'feltLight' : 'felt'),
        heart: stuff.on('gold'),
      });
    });
    const leaves = Array.from({ length: 12 }, (_, i) => {
      const turn = i * 30 + 15;
      const out = way(turn, rise(turn));
      return ball(over(turn, rise(turn) + (i % 2 ? 5 : -5), off(turn)), v(0.006, 0.017, 0.004), {
        picture: leaf,
        axes: axesOf(out, v(i % 2 ? 0.8 : -0.8, 1, 0)),
        columns: 6,
        rows: 3,
      });
    });
    const stem = Array.from({ length: 24 }, (_, i) => over(i * 15, rise(i * 15), off(i * 15) - STEM));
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
