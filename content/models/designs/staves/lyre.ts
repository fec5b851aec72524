/** A golden lyre whose crystal lights up when somebody plays. */
import { eyeLights, star4 } from '../../../art/motifs';
import { ART, facets, horn, magicStaff, medal, paint, rim } from '../../sewing/magicStaff';
import { ball, gem, tube } from '../../shape/forms';
import { Shape } from '../../shape/Shape';
import { sum, v } from '../../shape/vectors';

/** A tall stone with eight corners. */
const stone = rim(8, () => 1).map(([x, y]) => [x * 0.62, y] as const);

/**
 * The places in `head` are offsets from `top`, with x to the side and z upwards, so the whole lyre
 * moves along when `lift` changes.
 */
export default magicStaff({
  magic: 'note',
  main: '#ff8fb8',
  light: '#ffe0ea',
  deep: '#d8447c',
  accent: '#ff6fa8',
  lift: 0.075,
  art:
    facets(['#ffeaf2', '#ff8fb8', '#d23f7e'], 8, 0.5) +
    eyeLights(ART * 0.4, ART * 0.3, 90) +
    star4(ART * 0.62, ART * 0.66, 70),
  head: (top) => {
    // One arm is listed, and `side` mirrors it. Its first point has x = 0, so both arms start at
    // the same spot and join at the bottom.
    const horns = [1, -1].map((side) =>
      horn(
        [
          [0, -0.068],
          [0.05, -0.05],
          [0.078, -0.005],
          [0.062, 0.045],
          [0.07, 0.095],
          [0.104, 0.104],
          [0.108, 0.078],
        ].map(([x, z]) => sum(top, v(side * x!, 0, z!))),
        0.0095,
        paint('gold'),
        0.5,
      ),
    );
    // Outer strings begin higher, as the frame curves up there: x = 0.046 starts at -0.0276, x =
    // 0.032 at -0.0332. The stone reaches at most 0.62 * 0.052 = 0.032 sideways, so the inner
    // strings pass at its edge.
    const strings = [-0.046, -0.032, 0.032, 0.046].map((x) => {
      const low = -0.046 + Math.abs(x) * 0.4;
      return tube(
        [v(x, 0, low), v(x, 0, 0.078)].map((at) => sum(top, at)),
        0.0017,
        {
          rings: 3,
          sides: 4,
          picture: paint('white'),
          line: 0.4,
        },
      );
    });
    // The gold balls sit 0.006 below the last points of the arms and, at 0.0105, cover those tips.
    // The two accent gems lie back to back, facing opposite ways, so the top shows one from either
    // side.
    return {
      gold: Shape.join(
        ...horns,
        horn(
          [v(-0.08, 0, 0.08), v(0, 0, 0.088), v(0.08, 0, 0.08)].map((at) => sum(top, at)),
          0.0075,
          paint('gold'),
          0.7,
        ),
        ...[1, -1].map((side) => ball(sum(top, v(side * 0.108, 0, 0.072)), 0.0105, { picture: paint('gold') })),
      ),
      gem: Shape.join(
        medal(stone, sum(top, v(0, 0, 0.012)), 0.052, 0.02),
        gem(sum(top, v(0, -0.006, 0.108)), v(0, -1, 0), 0.0185, { picture: paint('accent') }),
        gem(sum(top, v(0, 0.006, 0.108)), v(0, 1, 0), 0.0185, { picture: paint('accent') }),
      ),
      cloth: Shape.join(...strings),
    };
  },
});
