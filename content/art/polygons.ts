/** Outlines with many corners, around 0, 0. */
import { TURN } from '../models/shape/numbers';

/** A place in this direction, with the top at 0. */
const corner = (radius: number, angle: number) =>
  `${(radius * Math.sin(angle)).toFixed(1)},${(-radius * Math.cos(angle)).toFixed(1)}`;
const outline = (corners: readonly string[]) => `M${corners.join(' L')}Z`;

/** A burst of light with this many points. */
export const burst = (radius: number, inner: number, points: number) =>
  outline(
    Array.from({ length: points * 2 }, (_, index) => corner(index % 2 ? inner : radius, (index * Math.PI) / points)),
  );

/** The star of a magic circle: eight points, joined by one line. */
export const eightPointed = (radius: number) =>
  outline(Array.from({ length: 8 }, (_, index) => corner(radius, ((index * 3) / 8) * TURN)));

const cornerOfGem = (radius: number, index: number) => corner(radius, ((index + 0.5) / 8) * TURN);
/** A cut gem, seen from above, is an octagon that lies on one of its sides. */
export const octagon = (radius: number) => outline(Array.from({ length: 8 }, (_, index) => cornerOfGem(radius, index)));
/** One of the eight facets between two such octagons. */
export const facet = (index: number, radius: number, inner: number) =>
  outline([
    cornerOfGem(radius, index),
    cornerOfGem(radius, index + 1),
    cornerOfGem(inner, index + 1),
    cornerOfGem(inner, index),
  ]);
