import { Euler, Quaternion } from 'three';
import { ARM } from '../doll/bones';
import { degrees } from '../shape/numbers';
import { mirrored } from '../shape/vectors';
import type { BoneName, Turn } from './pose';

/** A bone's turn as a quaternion. */
export function rotation([x, y, z, twist = 0]: Turn, bone: BoneName): Quaternion {
  const turn = new Quaternion().setFromEuler(new Euler(degrees(x), degrees(y), degrees(z), 'XYZ'));
  const axis = bone.endsWith('R') ? mirrored(ARM) : ARM;
  return turn.multiply(new Quaternion().setFromAxisAngle(axis, degrees(twist)));
}
