/** Gloves, and things worn on wrist and finger. They are made for the left hand and mirrored. */
import { ARM, FOREARM, HAND, inHand, SHOULDER, UPPER_ARM } from '../doll/bones';
import { arm } from '../doll/figure';
import { bodyWeights } from '../doll/weights';
import { common, type Field, lastInside } from '../shape/fields';
import type { PictureMap } from '../shape/forms';
import { smooth } from '../shape/numbers';
import { ringOf } from '../shape/ringOf';
import type { Shape } from '../shape/Shape';
import { surfaceOf } from '../shape/surface';
import { along, type Vector3, v } from '../shape/vectors';
import type { Design, Shapes } from './design';
import { eachShape } from './eachShape';
import { stuffPicture } from './materials';

/** A glove from `from` along the arm (0.165 is the elbow, 0.315 the wrist) down to the fingertips or to `to`. */
export async function glove(from: number, picture: PictureMap, { to = 0.45, triangles = 1050 } = {}): Promise<Shape> {
  const field: Field = (x, y, z) => {
    const down = (x - SHOULDER.x) * ARM.x + (y - SHOULDER.y) * ARM.y;
    // The edge of a glove is a little thicker, and its arm as well, so that a bent elbow stays inside.
    const thick = 0.0034 + Math.max(down < from + 0.02 ? 0.0015 : 0, 0.0022 * smooth(0.3, 0.24, down));
    return common(arm(x, y, z) - thick, Math.max(from - down, down - to), 0.003);
  };
  const shape = await surfaceOf(field, {
    from: v(0.16, 0.82, -0.05),
    to: v(0.42, 1.12, 0.06),
    cell: 0.0034,
    triangles,
  });
  return shape.of(picture);
}

/** The middle of the arm, at a distance from the shoulder. */
const inArm = (at: number) => inHand(at - UPPER_ARM - FOREARM, 0);

/** Points around the arm, at a place along it. */
export function aroundArm(at: number, off: number, count = 16): Vector3[] {
  const middle = inArm(at);
  return ringOf(count, (angle) => {
    const way = along(v(0, 0, 0), HAND, 0, Math.sin(angle), Math.cos(angle));
    const placeAt = (far: number) => middle.clone().addScaledVector(way, far);
    const far = lastInside(0, 0.05, 14, (at) => {
      const { x, y, z } = placeAt(at);
      return arm(x, y, z) < off;
    });
    return placeAt(far);
  });
}
/** A point on the back of the hand or wrist. */
export const onBack = (at: number, out: number) => along(inArm(at), HAND, 0, 0, -out);
export const BACK = HAND[2].clone().negate();

export const forHands = (left: () => Shapes | Promise<Shapes>, triangles = 2600): Design => ({
  triangles,
  shapes: async () => eachShape(await left(), (shape) => shape.withTwin().lead(bodyWeights)),
  picture: stuffPicture,
});
