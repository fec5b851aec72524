/** Things around the doll's neck. */

import { onBust } from '../doll/figure';
import { trunkWeights } from '../doll/weights';
import { degrees, TURN } from '../shape/numbers';
import { type Vector3, v } from '../shape/vectors';
import type { Design, Shapes } from './design';
import { stuffPicture } from './materials';

/** A chain that hangs lower in front. `back` and `front` are degrees above the chest. */
export const chain = (back: number, front: number, count = 30, off = 0.004) =>
  Array.from({ length: count }, (_, i) => {
    const angle = (i / count) * TURN;
    const ahead = (1 + Math.cos(angle)) / 2;
    return onBust(angle, degrees(back + (front - back) * ahead ** 3), off);
  });
/** A ring of points close around the neck. */
export const choker = (y = 1.232, off = 0.0022, count = 20): Vector3[] =>
  Array.from({ length: count }, (_, i) => {
    const angle = (i / count) * TURN;
    return v(Math.sin(angle) * (0.0308 + off), y, Math.cos(angle) * (0.0308 + off) - 0.0085);
  });

export const necklace = (shapes: () => Shapes, triangles = 1600): Design => ({
  triangles,
  shapes: () =>
    Object.fromEntries(
      Object.entries(shapes()).map(([surface, shape]) => [surface, shape.lead(trunkWeights)]),
    ) as Shapes,
  picture: stuffPicture,
});
