/** Fluffy edges. */
import { type PictureMap, tube } from '../shape/forms';
import { seeded, TURN } from '../shape/numbers';
import type { Shape } from '../shape/Shape';
import type { Vector3 } from '../shape/vectors';

/** A soft, uneven roll along a ring of points. */
export function fur(ring: (angle: number) => Vector3, radius: number, picture: PictureMap, count = 22): Shape {
  const random = seeded(count);
  const points = Array.from({ length: count }, (_, i) => ring((i / count) * TURN));
  const sizes = Array.from({ length: count * 2 }, () => 0.86 + random() * 0.28);
  return tube(points, (along) => radius * sizes[Math.round(along * (sizes.length - 1)) % (sizes.length - 1)]!, {
    isClosed: true,
    rings: count * 2 + 1,
    sides: 7,
    picture,
  });
}
