/** Warm mittens with fur. */
import { ARM, HAND, inHand } from '../../doll/bones';
import { fur } from '../../sewing/fur';
import { aroundArm, forHands } from '../../sewing/hands';
import { stuff } from '../../sewing/materials';
import { capsule, ellipsoid, joinedFields } from '../../shape/fields';
import { Shape } from '../../shape/Shape';
import { surfaceOf } from '../../shape/surface';
import { v } from '../../shape/vectors';

export default forHands(async () => {
  const palm = ellipsoid(inHand(0.044, 0.002, 0.002), v(0.05, 0.0295, 0.0178), HAND);
  const wrist = capsule(inHand(-0.02, 0), inHand(0.02, 0), 0.0185, 0.02);
  const thumb = capsule(inHand(0.01, 0.014, 0.002), inHand(0.044, 0.032, 0.007), 0.0125, 0.0095);
  const whole = await surfaceOf(joinedFields(joinedFields(palm, wrist, 0.014), thumb, 0.008), {
    from: v(0.24, 0.82, -0.06),
    to: v(0.42, 1, 0.07),
    cell: 0.0045,
    triangles: 800,
  });
  const ring = aroundArm(0.292, 0.006, 14);
  // The stitches run from the wrist to the fingertips, on the back of the hand and on the palm.
  const [, aside] = HAND;
  for (const corner of whole.corners) {
    const from = corner.place.clone().sub(inHand(-0.03, 0));
    [corner.u, corner.v] = stuff.on('knit')(0.5 + from.dot(aside) / 0.085, from.dot(ARM) / 0.13);
  }
  return {
    cloth: Shape.join(whole, fur(ring, 0.0105, stuff.on('feltLight'))),
  };
}, 2000);
