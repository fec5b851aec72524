/** The surface under the locks: a shell over the skull, so that no skin is visible between them. */
import { fromHead, headShape, toHead } from '../doll/head';
import { smooth } from '../shape/numbers';
import type { Shape } from '../shape/Shape';
import { v } from '../shape/vectors';

/** Where hair starts, in head heights above the chin, by the place seen from above. */
type Hairline = (x: number, z: number) => number;
export const usualHairline: Hairline = (x, z) =>
  0.16 + 0.71 * smooth(-0.22, 0.24, z) - 0.1 * smooth(0.2, 0.42, Math.abs(x)) * smooth(0, 0.3, z);

export function scalp(off: number, hairline: Hairline = usualHairline): Shape {
  const shape = headShape(24).only((...corners) =>
    corners.every(({ place }) => {
      const { x, y, z } = toHead(place);
      return y > hairline(x, z);
    }),
  );
  const middle = v(0, 0.5, 0);
  for (const corner of shape.corners) {
    const place = toHead(corner.place);
    // The edge of the shell sinks into the skin.
    const cover = smooth(0, 0.15, place.y - hairline(place.x, place.z));
    const out = place.clone().sub(middle);
    const far = out.length();
    const { x, y, z } = out.multiplyScalar((far + off * cover - 0.012 * (1 - cover)) / far).add(middle);
    corner.place.copy(fromHead(x, y, z));
    corner.u = 0.25 + place.x * 0.4;
    corner.v = 0.1;
  }
  return shape.smooth();
}
