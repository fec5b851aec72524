/** A sceptre of jade that grants small wishes. It is bent like a wave, and its head is a lucky cloud. */
import { flower } from '../../../art/motifs';
import { oval, path, round, times } from '../../../art/svg';
import { tones } from '../../../kit/theme/color';
import { ART, magicStaff, medal, paint, rim } from '../../sewing/magicStaff';
import { circle } from '../../sewing/metal';
import { FACE } from '../../sewing/props';
import { ball, bow, tube } from '../../shape/forms';
import { Shape } from '../../shape/Shape';
import { sum, v } from '../../shape/vectors';

/** Three lobes, and a point between the two bottom ones. */
export const cloud = rim(48, (angle) => 0.74 + 0.26 * Math.abs(Math.cos(angle * 1.5)) ** 0.7);
const SIZE = 0.112;
const MIDDLE = ART / 2;
const swirl = (turn: number) =>
  path('M0,-66 C-64,-76 -70,-158 -10,-160 C42,-160 48,-102 10,-100 C-12,-100 -16,-126 2,-130', {
    fill: 'none',
    stroke: '#ffd25c',
    'stroke-width': 12,
    'stroke-linecap': 'round',
    transform: `translate(${MIDDLE} ${MIDDLE}) rotate(${turn})`,
  });

export const jade =
  oval(MIDDLE, MIDDLE, ART, ART, { fill: round(['#ffffff', '#c4f6de', '#6ad0a8', '#3fae8c']) }) +
  times(3, (i) => swirl(i * 120)) +
  flower(MIDDLE, MIDDLE, 150, 0, tones.pink);

export default magicStaff({
  magic: 'petals',
  main: '#8fe0bc',
  light: '#e6fff2',
  deep: '#3fae8c',
  accent: '#f0485a',
  shaft: ['#f2fff8', '#a6ecca', '#5cc49c'],
  from: -0.14,
  to: 0.17,
  girth: 2.2,
  bend: (height) => 0.034 * Math.sin(height * 14),
  lift: 0.07,
  art: jade,
  head: (top) => {
    const edge = cloud.map(([x, y]) => sum(top, v(x * SIZE, -0.003, y * SIZE)));
    return {
      gold: Shape.join(
        tube(edge, 0.0048, { rings: 73, sides: 6, isClosed: true, picture: paint('gold') }),
        tube(circle(v(0, 0, -0.006), FACE, 0.017), 0.0035, {
          rings: 21,
          sides: 5,
          isClosed: true,
          picture: paint('gold'),
        }),
      ),
      gem: medal(cloud, top, SIZE, 0.024),
      cloth: Shape.join(
        bow(v(0, -0.012, -0.155), v(0, -1, 0), 0.042, { up: v(0, 0, 1), tails: 0.5, picture: paint('accent') }),
        ball(v(0, 0, -0.18), 0.014, { picture: paint('gold') }),
        tube([v(0, 0, -0.185), v(0, 0, -0.22), v(0, 0, -0.265)], (along) => 0.006 + 0.014 * along, {
          rings: 9,
          sides: 9,
          picture: paint('accent'),
        }),
      ),
    };
  },
});
