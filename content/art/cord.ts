/** Cords that hang down between two points, for flags, lamps and lanterns. */
import type { Point } from '../../src/tables/types';
import { times } from './svg';

/** The line of a cord. Its middle hangs down by `sag`. */
export const cord = ([x0, y0]: Point, [x1, y1]: Point, sag: number) =>
  `M${x0},${y0} Q${(x0 + x1) / 2},${(y0 + y1) / 2 + 2 * sag} ${x1},${y1}`;

/** Draws something at `count` evenly spread places of the cord. */
export const alongCord = (
  [x0, y0]: Point,
  [x1, y1]: Point,
  sag: number,
  count: number,
  draw: (x: number, y: number, index: number) => string,
) =>
  times(count, (index) => {
    const share = (index + 0.5) / count;
    return draw(x0 + (x1 - x0) * share, y0 + (y1 - y0) * share + 4 * sag * share * (1 - share), index);
  });
