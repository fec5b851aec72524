/** A silk fan on which the rain has just ended. */
import { flower, star4 } from '../../../art/motifs';
import { at, disc, down, each, path, ring } from '../../../art/svg';
import { tones } from '../../../kit/theme/color';
import { fanEdge } from '../../sewing/fanEdge';
import { ART, magicStaff, medal, paint, rim } from '../../sewing/magicStaff';
import { beads } from '../../sewing/metal';
import { FACE } from '../../sewing/props';
import { ball, bow, tube } from '../../shape/forms';
import { Shape } from '../../shape/Shape';
import { along, sum, type Vector3, v } from '../../shape/vectors';

/**
 * Builds a flat fan with a painted landscape on it, edged by a gold tube and white beads, with a
 * bow and a tassel below. The outline `leaf` is made once at unit size; the silk takes it through
 * `medal`, the tube and the beads through `edge`. The picture `silk` is put together when the
 * module loads and handed over as `art`.
 */
const SIZE = 0.122;
const leaf = rim(40, fanEdge);
/**
 * Scales the outline onto the plane of the face. The gold tube must get the same size as the silk,
 * or it leaves the silk's edge.
 */
const edge = (middle: Vector3, size: number) => leaf.map(([x, y]) => along(middle, FACE, x * size, y * size, 0));
const MIDDLE = ART / 2;
/**
 * The flat bar runs from -70 to 74, just as far as the outer discs reach (-40 - 30 and 42 + 32),
 * and closes the gaps under them.
 */
const cloud = (x: number, y: number, size: number) =>
  at(
    x,
    y,
    size,
    0,
    each(
      [
        [-40, 8, 30],
        [0, -10, 40],
        [42, 6, 32],
      ],
      ([cx, cy, radius]) => disc(cx, cy, radius, { fill: '#fff' }),
    ),
    path('M-70,10 H74 V36 H-70Z', { fill: '#fff' }),
  );
/**
 * Later layers cover earlier ones. The rings are whole circles around y = 282, and the meadow from
 * 286 down hides their lower halves, which leaves an arch. Their radii step by 18 with a width of
 * 19, so no sky shows between the colours. The stick is a wide dark line under a narrow light one.
 */
const silk =
  path(`M0,0H${ART}V${ART}H0Z`, { fill: down('#5cb8f0', '#a4e4f8', '#f4fffb', '#d6f8e4') }) +
  disc(MIDDLE, 92, 46, { fill: '#ffe27a', stroke: '#fff6c8', 'stroke-width': 12 }) +
  each(
    [
      ['#ff8fa8', 158],
      ['#ffc46a', 140],
      ['#fff08a', 122],
      ['#8fe8b4', 104],
      ['#8fc2ff', 86],
      ['#c0a4f8', 68],
    ],
    ([color, radius]) => ring(MIDDLE, 282, radius, color, 19),
  ) +
  path(`M0,286H${ART}V${ART}H0Z`, { fill: down('#9fe8c4', '#5cc8a0') }) +
  cloud(72, 270, 0.8) +
  cloud(312, 274, 0.72) +
  flower(130, 332, 64, 0, tones.pink) +
  flower(214, 346, 54, 20) +
  flower(270, 322, 44, 40, tones.rose) +
  path(`M${MIDDLE},150 V${ART}`, { stroke: '#f0a63c', 'stroke-width': 9 }) +
  path(`M${MIDDLE},150 V${ART}`, { stroke: '#ffe08a', 'stroke-width': 4 }) +
  star4(86, 120, 46) +
  star4(304, 96, 60);

export default magicStaff({
  magic: 'bubble',
  main: '#6cd0e6',
  light: '#f0feff',
  deep: '#2aa6c8',
  accent: '#ff8fb8',
  shaft: ['#f2fff8', '#a6ecd8', '#5cc4b4'],
  from: -0.13,
  to: 0.1,
  lift: SIZE + 0.004,
  ribbon: ['#ff8fa8', '#ffe27a', '#8fe8b4', '#8fc2ff', '#c0a4f8'],
  art: silk,
  // Silk, edge, beads and bow hang on `top`, but the gold ball and the tassel have fixed places
  // near the staff's lower end, so they stay put when `lift` changes. The tassel starts at -0.17,
  // inside the ball, and widens from 0.004 to 0.015.
  head: (top) => ({
    gold: Shape.join(
      tube(edge(top, SIZE), 0.0056, { rings: 49, sides: 7, isClosed: true, picture: paint('gold') }),
      beads(
        edge(top, SIZE + 0.008).filter((_, i) => i % 2),
        0.0058,
        paint('white'),
      ),
    ),
    cloth: Shape.join(
      medal(leaf, top, SIZE, 0.004),
      bow(sum(top, v(0, -0.012, -SIZE - 0.002)), v(0, -1, 0), 0.04, {
        up: v(0, 0, 1),
        tails: 1.2,
        picture: paint('accent'),
      }),
      ball(v(0, 0, -0.165), 0.0115, { picture: paint('gold') }),
      tube([v(0, 0, -0.17), v(0.004, 0, -0.21), v(0, 0, -0.265)], (share) => 0.004 + 0.011 * share, {
        rings: 9,
        sides: 9,
        picture: paint('ribbon'),
      }),
    ),
  }),
});
