/** Bends an arm so that the hand is where a pose wants it. */
import { Euler, MathUtils, Matrix4, Quaternion } from 'three';
import type { Triple } from '../../../src/tables/types';
import { ARM, FOREARM, HAND, SHOULDER, UPPER_ARM } from '../doll/bones';
import { clamp } from '../shape/numbers';
import { cross, towards, v } from '../shape/vectors';
import type { Pose, Turn } from './pose';

/** An elbow points down, outwards and a little back. */
const ELBOW_SIDE = v(0.6, -1, -0.25);

export function turnOf(rotation: Quaternion): Turn {
  const { x, y, z } = new Euler().setFromQuaternion(rotation, 'XYZ');
  return [MathUtils.radToDeg(x), MathUtils.radToDeg(y), MathUtils.radToDeg(z)];
}

/** The left arm with the wrist at a place, and with the fingers and the palm pointing in these directions. */
export function leftHand(wrist: Triple, fingers: Triple, palm: Triple): Pose {
  const goal = v(...wrist);
  const ahead = towards(SHOULDER, goal);
  const distance = SHOULDER.distanceTo(goal);
  const cosine = clamp((UPPER_ARM ** 2 + distance ** 2 - FOREARM ** 2) / (2 * UPPER_ARM * distance), -1, 1);
  const aside = ELBOW_SIDE.clone()
    .projectOnPlane(ahead)
    .setLength(Math.sqrt(1 - cosine ** 2));
  const upperArm = aside.addScaledVector(ahead, cosine);
  const forearm = towards(SHOULDER.clone().addScaledVector(upperArm, UPPER_ARM), goal);

  const atShoulder = new Quaternion().setFromUnitVectors(ARM, upperArm);
  const atElbow = new Quaternion().setFromUnitVectors(upperArm, forearm).multiply(atShoulder);
  const along = v(...fingers).normalize();
  const out = v(...palm)
    .projectOnPlane(along)
    .normalize();
  const wanted = new Matrix4().makeBasis(along, cross(out, along), out);
  const atWrist = new Quaternion()
    .setFromRotationMatrix(wanted.multiply(new Matrix4().makeBasis(...HAND).invert()))
    .normalize();
  return {
    armL: turnOf(atShoulder),
    elbowL: turnOf(atShoulder.clone().invert().multiply(atElbow)),
    handL: turnOf(atElbow.clone().invert().multiply(atWrist)),
  };
}
