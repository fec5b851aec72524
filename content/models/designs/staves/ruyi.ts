/** A sceptre of jade that grants small wishes. It is bent like a wave, and its head is a lucky cloud. */
import { flower } from '../../../art/motifs';
import { contour, disc, path, round, times } from '../../../art/svg';
import { tones } from '../../../kit/theme/color';
import { ART, magicStaff, medal, paint, rim } from '../../sewing/magicStaff';
import { ball, bow, tube } from '../../shape/forms';
import { Shape } from '../../shape/Shape';
import { sum, type Vector3, v } from '../../shape/vectors';

/** Three lobes, and a point between the two bottom ones. */
export const cloud = rim(48, (angle) => 0.74 + 0.26 * Math.abs(Math.cos(angle * 1.5)) ** 0.7);
const SIZE = 0.112;
/** The second cloud, at its foot. */
const SMALL = 0.052;
const MIDDLE = ART / 2;
/**
 * The curl is drawn above the point 0,0. SVG applies the rotation first and the shift after it, so
 * the curl turns around the picture's middle; the other order would throw it aside.
 */
const swirl = (turn: number) =>
  path(
    'M0,-66 C-64,-76 -70,-158 -10,-160 C42,-160 48,-102 10,-100 C-12,-100 -16,-126 2,-130',
    contour('#ffd25c', 17, { 'stroke-linecap': 'round', transform: `translate(${MIDDLE} ${MIDDLE}) rotate(${turn})` }),
  );

/**
 * The turns 0, 120 and 240 degrees are those at which the cloud's outline is widest, so each lobe
 * gets one curl. The disc's radius is the full picture size, which covers the corners too.
 */
export const jade =
  disc(MIDDLE, MIDDLE, ART, { fill: round(['#f0fff6', '#a4eecb', '#52c498', '#2f9c7c']) }) +
  times(3, (i) => swirl(i * 120)) +
  flower(MIDDLE, MIDDLE, 116, 0, tones.pink);

export default magicStaff({
  magic: 'petals',
  main: '#8fe0bc',
  light: '#e6fff2',
  deep: '#3fae8c',
  accent: '#f0485a',
  shaft: ['#f2fff8', '#a6ecca', '#5cc49c'],
  from: -0.14,
  to: 0.17,
  girth: 2.7,
  // A sine through zero at height 0 pushes the shaft one way above it and the other way below:
  // about 0.029 at 0.17 and -0.039 at -0.14.
  bend: (height) => 0.042 * Math.sin(height * 14),
  lift: 0.07,
  art: jade,
  // The large cloud follows `top`, while the small one and the tassel keep fixed places at the
  // lower end.
  head: (top) => {
    const foot = v(0, -0.012, -0.165);
    // The rim walks the same outline as the jade, so it must be given the same middle and size as
    // the `medal` it frames. It sits 0.003 towards the front.
    const rimOf = (middle: Vector3, size: number) =>
      tube(
        cloud.map(([x, y]) => sum(middle, v(x * size, -0.003, y * size))),
        0.0048,
        { rings: 73, isClosed: true, picture: paint('gold') },
      );
    return {
      gold: Shape.join(rimOf(top, SIZE), rimOf(foot, SMALL)),
      gem: Shape.join(medal(cloud, top, SIZE, 0.024), medal(cloud, foot, SMALL, 0.012)),
      cloth: Shape.join(
        bow(v(0, -0.012, -0.222), v(0, -1, 0), 0.042, { up: v(0, 0, 1), tails: 0.5, picture: paint('accent') }),
        ball(v(0, 0, -0.24), 0.012, { picture: paint('gold') }),
        tube([v(0, 0, -0.245), v(0, 0, -0.27), v(0, 0, -0.305)], (along) => 0.006 + 0.014 * along, {
          rings: 9,
          sides: 9,
          picture: paint('accent'),
        }),
      ),
    };
  },
});
