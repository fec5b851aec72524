/** Repeats things: in a circle, in rows, along a cord that hangs down between two points, or along an edge. */
import type { Point } from '../../src/tables/types';
import { mix, TURN } from '../models/shape/numbers';
import { at, oval, times, turned } from './svg';

/**
 * Draws its children `count` times around a point, at equal angles. What is drawn upwards points away from the point.
 */
export const around = (x: number, y: number, count: number, ...children: string[]) =>
  times(count, (index) => at(x, y, 1, (360 * index) / count, ...children));
/** The same around 0, 0, where each thing may differ from the others. */
export const inCircle = (count: number, draw: (index: number) => string) =>
  times(count, (index) => turned((360 * index) / count, draw(index)));
/**
 * Draws something at `count` evenly spread places on the edge of an oval, clockwise from its right end. Nothing is
 * turned. With a `start` of 0.5, the first thing is half a step further.
 */
export const onOval = (
  x: number,
  y: number,
  rx: number,
  ry: number,
  count: number,
  draw: (x: number, y: number, index: number) => string,
  start = 0,
) =>
  times(count, (index) => {
    const angle = ((index + start) / count) * TURN;
    return draw(x + Math.cos(angle) * rx, y + Math.sin(angle) * ry, index);
  });
/** Draws something along an arch, the upper half of an oval. The first and the last thing are at its feet. */
export const onArch = (
  x: number,
  y: number,
  rx: number,
  ry: number,
  count: number,
  draw: (x: number, y: number, index: number) => string,
) =>
  times(count, (index) => {
    const angle = (Math.PI * index) / (count - 1);
    return draw(x - Math.cos(angle) * rx, y - Math.sin(angle) * ry, index);
  });
/** Draws something along the front edge of a disc, seen from above: the lower half of an oval, from the left. */
export const alongFront = (
  x: number,
  y: number,
  rx: number,
  ry: number,
  count: number,
  draw: (x: number, y: number, index: number) => string,
) =>
  times(count, (index) => {
    const angle = (Math.PI * (index + 0.5)) / count;
    return draw(x - Math.cos(angle) * rx, y + Math.sin(angle) * ry, index);
  });
/** Draws something in rows and columns. The first thing stands at `x`, `y`. */
export const inGrid = (
  x: number,
  y: number,
  stepX: number,
  stepY: number,
  columns: number,
  rows: number,
  draw: (x: number, y: number, index: number) => string,
) =>
  times(columns * rows, (index) => draw(x + (index % columns) * stepX, y + Math.floor(index / columns) * stepY, index));
/**
 * Draws something in rows, like the pattern of a wallpaper: every other row is half a step further right. The first
 * thing stands at `x`, `y`.
 */
export const staggered = (
  x: number,
  y: number,
  stepX: number,
  stepY: number,
  columns: number,
  rows: number,
  draw: (x: number, y: number, index: number) => string,
) =>
  times(columns * rows, (index) => {
    const row = Math.floor(index / columns);
    return draw(x + ((index % columns) + (row % 2) / 2) * stepX, y + row * stepY, index);
  });
/** The twelve hours of a clock's face around 0, 0: dots, of which every third is larger. */
export const hours = (radius: number, size: number, fill: string) =>
  inCircle(12, (hour) => {
    const dot = hour % 3 ? size : 1.9 * size;
    return oval(0, -radius, dot, dot, { fill });
  });

/** The line of a cord. Its middle hangs down by `sag`. */
export const cord = ([x0, y0]: Point, [x1, y1]: Point, sag: number) =>
  `M${x0},${y0} Q${(x0 + x1) / 2},${(y0 + y1) / 2 + 2 * sag} ${x1},${y1}`;

/** Draws something at `count` evenly spread places of the cord. `turn` is the cord's slope there, in degrees. */
export const alongCord = (
  [x0, y0]: Point,
  [x1, y1]: Point,
  sag: number,
  count: number,
  draw: (x: number, y: number, index: number, turn: number) => string,
) =>
  times(count, (index) => {
    const share = (index + 0.5) / count;
    const turn = (Math.atan2(y1 - y0 + 4 * sag * (1 - 2 * share), x1 - x0) * 180) / Math.PI;
    return draw(mix(x0, x1, share), mix(y0, y1, share) + 4 * sag * share * (1 - share), index, turn);
  });

/** The outline of a cloth with scallops along its upper edge, which starts at `y`. `bend` is twice their height. */
export function scalloped(width: number, height: number, y: number, scallop: number, bend: number): string {
  const edge = times(width / scallop, (i) => ` Q${(i + 0.5) * scallop},${y - bend} ${(i + 1) * scallop},${y}`);
  return `M0,${height} V${y}${edge} V${height}Z`;
}
