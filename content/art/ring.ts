import { type Attributes, oval } from './svg';

/** A line along a circle. */
export const ring = (x: number, y: number, radius: number, color: string, width: number, more: Attributes = {}) =>
  oval(x, y, radius, radius, { fill: 'none', stroke: color, 'stroke-width': width, ...more });
