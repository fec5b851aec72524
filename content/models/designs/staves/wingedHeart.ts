/** A heart of blue crystal, carried by a crown and two white wings. It beats. */
import { heart as drawnHeart, eyeLights, star4 } from '../../../art/motifs';
import { ART, facets, horn, magicStaff, medal, paint } from '../../sewing/magicStaff';
import { heart } from '../../sewing/metal';
import { ball } from '../../shape/forms';
import { Shape } from '../../shape/Shape';
import { axesOf, sum, v } from '../../shape/vectors';

/**
 * Builds a heart-shaped crystal with four feathers on either side and a small crown above it. The
 * crystal's picture layers facets, a drawn heart and lights around `MIDDLE`, half the picture's
 * size. `head` places the parts around `top` and returns them as gold, gem and cloth.
 */
const MIDDLE = ART / 2;

export default magicStaff({
  magic: 'hearts',
  main: '#8fc2ff',
  light: '#e4f2ff',
  deep: '#4f86ec',
  accent: '#ff8fc0',
  shaft: ['#ffffff', '#cfe4ff', '#8fc2ff'],
  art:
    facets(['#e6f4ff', '#7fb8ff', '#3f74e4'], 12, 0.46) +
    drawnHeart(MIDDLE, MIDDLE - 14, 132, { fill: '#ff9ccb', stroke: '#fff', 'stroke-width': 7 }) +
    eyeLights(MIDDLE - 96, MIDDLE - 84, 110) +
    star4(MIDDLE + 96, MIDDLE + 20, 70),
  head: (top) => {
    // From the top feather to the lowest, the half length shrinks from 0.05 to 0.0275 and the
    // slope falls from 0.95 to -0.31, so the wing fans out from steeply up to slightly down.
    const feathers = [1, -1].flatMap((side) =>
      [0, 1, 2, 3].map((i) =>
        ball(sum(top, v(side * (0.098 + i * 0.004), 0.004, 0.04 - i * 0.021)), v(0.0125, 0.05 - i * 0.0075, 0.006), {
          picture: paint(i % 2 ? 'light' : 'white'),
          axes: axesOf(v(0, -1, 0), v(side, 0, 0.95 - i * 0.42)),
        }),
      ),
    );
    // The outer points stand 0.002 lower than the middle one, following a soft arch.
    const crown = [-1, 0, 1].map((i) =>
      ball(sum(top, v(i * 0.024, 0, 0.082 - Math.abs(i) * 0.002)), v(0.007, 0.007, 0.018), {
        picture: paint('gold'),
        columns: 8,
        rows: 5,
      }),
    );
    return {
      gold: Shape.join(
        horn(
          [v(-0.033, 0, 0.066), v(0, -0.006, 0.058), v(0.033, 0, 0.066)].map((at) => sum(top, at)),
          0.007,
        ),
        ...crown,
      ),
      gem: medal(heart, top, 0.078, 0.026),
      cloth: Shape.join(...feathers),
    };
  },
});
