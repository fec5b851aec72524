/** Trousers, which hang a little away from the legs. */
import { armless, leg } from '../doll/figure';
import { trunkWeights } from '../doll/weights';
import { common, type Field } from '../shape/fields';
import type { PictureMap } from '../shape/forms';
import { bell, clamp, mix } from '../shape/numbers';
import type { Shape } from '../shape/Shape';
import { surfaceOf } from '../shape/surface';
import { v } from '../shape/vectors';
import { KNEE } from './skirtBones';

const TOP = 0.945;

interface Trousers {
  readonly bottom: number;
  /** How far they are from the skin at the hips and at the hem. */
  readonly off?: number;
  readonly wide?: number;
  readonly picture: PictureMap;
}
export async function trousers({ bottom, off = 0.007, wide = off, picture }: Trousers): Promise<Shape> {
  const field: Field = (x, y, z) => {
    // There is more cloth at the knee, which would come through when it bends.
    const knee = 0.005 * bell(y - KNEE, 0.035);
    const away = mix(wide, off, clamp((y - bottom) / (0.82 - bottom))) + knee;
    const cloth = y < 0.76 ? leg(Math.abs(x), y, z) : armless(x, y, z);
    return common(cloth - away, Math.max(bottom - y, y - TOP), 0.003);
  };
  const shape = await surfaceOf(field, {
    from: v(-0.14, bottom - 0.02, -0.12),
    to: v(0.14, TOP + 0.02, 0.12),
    cell: 0.0045,
    triangles: 1800,
  });
  for (const corner of shape.corners) {
    const { x, y, z } = corner.place;
    [corner.u, corner.v] = picture(Math.abs(Math.atan2(Math.abs(x) - 0.046, z)) / Math.PI, (TOP - y) / (TOP - bottom));
  }
  return shape.lead(trunkWeights);
}
