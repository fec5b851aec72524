/** Fluffy edges. */
import { type PictureMap, tube } from '../shape/forms';
import { seeded } from '../shape/numbers';
import type { Shape } from '../shape/Shape';
import type { Vector3 } from '../shape/vectors';

/** A soft, uneven roll along a ring of points. */
export function fur(ring: readonly Vector3[], radius: number, picture: PictureMap): Shape {
  const count = ring.length;
  const random = seeded(count);
  const sizes = Array.from({ length: count * 2 - 1 }, () => 0.86 + random() * 0.28);
  return tube(ring, (along) => radius * sizes[Math.round(along * sizes.length) % sizes.length]!, {
    isClosed: true,
    rings: count * 2 + 1,
    sides: 7,
    picture,
  });
}
