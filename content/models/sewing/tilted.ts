import type { Euler } from 'three';
import type { Shape } from '../shape/Shape';
import type { Vector3 } from '../shape/vectors';

/** Tilts a shape around 0, 0, 0 and then puts it at a place. */
export function tilted(shape: Shape, tilt: Euler, place: Vector3): Shape {
  for (const { normal } of shape.corners) normal.applyEuler(tilt);
  return shape.move((point) => point.clone().applyEuler(tilt).add(place));
}
