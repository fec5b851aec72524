import { type Attributes, contour, disc } from './svg';

/** A line along a circle. */
export const ring = (x: number, y: number, radius: number, color: string, width: number, more: Attributes = {}) =>
  disc(x, y, radius, contour(color, width, { ...more }));
