import { Euler, Quaternion } from 'three';
import type { Triple } from '../../../src/tables/types';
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

/** A place on the floor or above it, turned around the doll by this many degrees. */
export function turnedBy([x, y, z]: Triple, angle: number): Triple {
  const cos = Math.cos(degrees(angle));
  const sin = Math.sin(degrees(angle));
  return [x * cos + z * sin, y, z * cos - x * sin];
}
