import { ARM, FOREARM, SHOULDER, UPPER_ARM } from '../doll/bones';
import { bodyWeights } from '../doll/weights';
import { type Vector3, v } from '../shape/vectors';

/** Metres beyond the wrist, where the fingers start. */
const PALM = 0.02;

/**
 * The weights for a sleeve that hangs down below the hand. It must not curl up with the fingers when the doll makes a
 * fist.
 */
export function wideSleeveWeights({ x, y, z }: Vector3) {
  const place = v(Math.abs(x), y, z);
  const beyond = place.clone().sub(SHOULDER).dot(ARM) - (UPPER_ARM + FOREARM + PALM);
  if (beyond > 0) place.addScaledVector(ARM, -beyond);
  return bodyWeights(v(Math.sign(x) * place.x, place.y, place.z));
}
