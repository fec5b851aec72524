/** Wings painted on clear film, each in an area of 512 x 512 with the doll's back on the left. */
import { star4 } from '../../art/motifs';
import { contour, each, group, path, round } from '../../art/svg';

type Spark = readonly [x: number, y: number, size: number];
interface Film {
  readonly outline: string;
  readonly veins: readonly string[];
  readonly sparks: readonly Spark[];
  readonly inner: string;
  readonly outer: string;
  readonly edge: string;
}
export const film = ({ outline, veins, sparks, inner, outer, edge }: Film) =>
  path(outline, {
    fill: round(['#fff/.75', `${inner}/.64`, `${outer}/.82`], 0, 0.9, 1.1),
    stroke: '#fff',
    'stroke-width': 9,
    'stroke-linejoin': 'round',
  }) +
  path(outline, contour(edge, 3)) +
  group(
    contour('#fff', 4.5, { 'stroke-linecap': 'round', opacity: 0.85 }),
    each(veins, (vein) => path(vein)),
  ) +
  each(sparks, ([x, y, size]) => star4(x, y, size * 20));
