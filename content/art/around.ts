import { at, times } from './svg';

/** Draws its children `count` times around a point, at equal angles. */
export const around = (x: number, y: number, count: number, ...children: string[]) =>
  times(count, (index) => at(x, y, 1, (index * 360) / count, ...children));
