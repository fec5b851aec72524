import { ARM, FOREARM, SHOULDER, SIGN, UPPER_ARM } from '../doll/bones';
import { bodyWeights, scaled, shares } from '../doll/weights';
import { smooth } from '../shape/numbers';
import { type Vector3, v } from '../shape/vectors';

const WRIST = UPPER_ARM + FOREARM;
/** From here on, the arm turns with the hand. */
const CUFF = WRIST - 0.014;
/** How far from the middle of her arm a sleeve may be, in metres, before the hips are closer to it than the arm. */
const CLOSE = 0.036;
/** A sleeve bends softly up to this far from the elbow, twice as far as the skin, so that it does not fold over. */
const BEND = 0.044;
/** How much of the sleeve's end stays with the upper arm when she lifts her hand, so that it hangs down. */
const SAG = 0.3;

/**
 * The weights for a sleeve that is wide at its end, and hangs down there. All of it follows the arm above it, but
 * neither the hand nor the fingers.
 */
export function wideSleeveWeights({ x, y, z }: Vector3) {
  const side = x < 0 ? 'R' : 'L';
  const place = v(Math.abs(x), y, z).sub(SHOULDER);
  const down = place.dot(ARM);
  const beyondElbow = down - UPPER_ARM;
  const along = Math.abs(beyondElbow) < BEND ? UPPER_ARM + beyondElbow / 2 : Math.min(down, CUFF);
  const onArm = place.addScaledVector(ARM, -down).clampLength(0, CLOSE).addScaledVector(ARM, along).add(SHOULDER);
  const sag = SAG * smooth(UPPER_ARM, WRIST, down);
  const own = bodyWeights(onArm.setX(SIGN[side] * onArm.x));
  return shares([...scaled(own, 1 - sag), [`Bip001 ${side} UpperArm`, sag]]);
}
