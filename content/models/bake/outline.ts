/** The toon material draws no outline, so a model brings one: its own surface, a little larger and inside out. */
import { keyOf, Shape } from '../shape/Shape';
import { Vector3 } from '../shape/vectors';

/** The outline's width in metres: 1.7 design pixels in a close-up of the face, more than half a pixel in the hub. */
const WIDTH = 0.0013;

export function outlineOf(shape: Shape): Shape {
  // Corners at the same place must stay together, or the surface tears.
  const sums = new Map<string, Vector3>();
  const keys = shape.corners.map(({ place }) => keyOf(place));
  for (const [i, { normal }] of shape.corners.entries()) {
    sums.set(keys[i]!, (sums.get(keys[i]!) ?? new Vector3()).add(normal));
  }
  const shell = new Shape();
  for (const [i, corner] of shape.corners.entries()) {
    const common = sums.get(keys[i]!)!;
    const out = common.lengthSq() > 0.01 ? common.clone().normalize() : corner.normal;
    const place = corner.place.clone().addScaledVector(out, WIDTH * corner.line);
    shell.corners.push({ ...corner, place, normal: out.clone() });
  }
  shape.eachTriangle((a, b, c) => shell.triangle(a, c, b));
  return shell.only((a, b, c) => a.line > 0 || b.line > 0 || c.line > 0);
}
