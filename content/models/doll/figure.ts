/** The form of the doll's body as distance fields. Close-fitting clothes are the same fields, a little larger. */
import { capsule, common, ellipse, ellipsoid, type Field, joined, joinedFields, lastInside } from '../shape/fields';
import { curve, mix } from '../shape/numbers';
import { type Vector3, v } from '../shape/vectors';
import { ARM, HAND, inHand, SHOULDER, WRIST } from './bones';

// Half the width, half the depth and the middle of the trunk, by height.
const trunkWidth = curve(
  [0.76, 0.078],
  [0.8, 0.09],
  [0.845, 0.0925],
  [0.9, 0.08],
  [0.955, 0.0635],
  [1, 0.0645],
  [1.06, 0.0745],
  [1.11, 0.079],
  [1.145, 0.078],
  [1.175, 0.07],
  [1.2, 0.05],
);
const trunkDepth = curve(
  [0.76, 0.056],
  [0.8, 0.066],
  [0.845, 0.068],
  [0.9, 0.058],
  [0.955, 0.0485],
  [1, 0.05],
  [1.06, 0.057],
  [1.11, 0.058],
  [1.145, 0.052],
  [1.175, 0.042],
  [1.2, 0.032],
);
const trunkMiddle = curve(
  [0.76, -0.006],
  [0.845, -0.006],
  [0.955, 0.002],
  [1.06, 0.005],
  [1.11, 0.005],
  [1.175, -0.006],
  [1.2, -0.01],
);
const trunk: Field = (x, y, z) =>
  common(ellipse(x, z - trunkMiddle(y), trunkWidth(y), trunkDepth(y)), Math.max(0.785 - y, y - 1.192), 0.03);

const neck = capsule(v(0, 1.16, -0.012), v(0, 1.31, -0.004), 0.0318, 0.029);
const neckToShoulder = capsule(v(0, 1.196, -0.014), v(0.082, 1.16, -0.008), 0.022, 0.02);
const seat = ellipsoid(v(0.042, 0.825, -0.03), v(0.046, 0.05, 0.042));
/** Trunk and neck. */
export const torso: Field = (x, y, z) => {
  const side = Math.abs(x);
  const withSeat = joined(trunk(x, y, z), seat(side, y, z), 0.03);
  return joined(joined(withSeat, neck(x, y, z), 0.022), neckToShoulder(side, y, z), 0.026);
};

// The arm is one tube whose radius follows the distance from the shoulder, so that no joint bulges.
export const armRadius = curve(
  [-0.02, 0.0245],
  [0.02, 0.0258],
  [0.06, 0.0248],
  [0.11, 0.0218],
  [0.155, 0.0198],
  [0.19, 0.02],
  [0.235, 0.018],
  [0.285, 0.0138],
  [0.318, 0.0122],
);
const armFlatness = curve([0.16, 1], [0.32, 1.14]);
const armTube: Field = (x, y, z) => {
  const px = x - SHOULDER.x;
  const py = y - SHOULDER.y;
  const down = px * ARM.x + py * ARM.y;
  const across = py * ARM.x - px * ARM.y;
  const radius = armRadius(down);
  const round = ellipse(across, z - SHOULDER.z, radius, radius * armFlatness(down));
  return common(round, Math.max(-0.015 - down, down - 0.318), 0.012);
};

const palm = joinedFields(
  ellipsoid(inHand(0.021, 0), v(0.0255, 0.017, 0.0092), HAND),
  capsule(WRIST, inHand(0.012, 0), 0.0138, 0.012),
  0.012,
);
/** The joints and the tip of each finger of the left hand, and its radius at the palm. */
export const fingers = (
  [
    [0.0132, 0.02, 0.036, 0.003, 0.0049],
    [0.0046, 0.0072, 0.042, 0.005, 0.005],
    [-0.0042, -0.0052, 0.04, 0.007, 0.0049],
    [-0.0126, -0.0172, 0.033, 0.008, 0.0045],
  ] as const
).map(([atPalm, atTip, length, bend, radius]) => ({
  knuckle: inHand(0.034, atPalm),
  joint: inHand(0.034 + length * 0.5, mix(atPalm, atTip, 0.5), bend * 0.3),
  tip: inHand(0.034 + length * 0.96, atTip, bend),
  radius,
}));
export const thumb = { joint: inHand(0.024, 0.0225, 0.005), tip: inHand(0.041, 0.0285, 0.007) };
const fingerForms = fingers.map(({ knuckle, joint, tip, radius }) =>
  joinedFields(
    capsule(knuckle, joint, radius, radius * 0.94),
    capsule(joint, tip, radius * 0.94, radius * 0.72),
    0.002,
  ),
);
const thumbForm = joinedFields(
  capsule(inHand(0.006, 0.009, 0.002), thumb.joint, 0.0078, 0.0064),
  capsule(thumb.joint, thumb.tip, 0.0064, 0.0046),
  0.003,
);
const hand: Field = (x, y, z) => {
  // Fingers hardly melt into each other, or they would become a mitten.
  const grown = fingerForms.reduce((all, finger) => joined(all, finger(x, y, z), 0.001), 1000);
  return joined(joined(palm(x, y, z), grown, 0.005), thumbForm(x, y, z), 0.007);
};
const handMiddle = inHand(0.035, 0);
/** The left arm with its hand. */
export const arm: Field = (x, y, z) => {
  const tube = armTube(x, y, z);
  const away = Math.hypot(x - handMiddle.x, y - handMiddle.y, z - handMiddle.z);
  return away < 0.075 ? joined(tube, hand(x, y, z), 0.008) : Math.min(tube, away - 0.045);
};
const shoulder = ellipsoid(v(0.092, 1.156, -0.006), v(0.0265, 0.03, 0.0285));
/** The left arm with its shoulder. */
export const wholeArm = joinedFields(shoulder, arm, 0.014);

const legAside = curve([0.08, 0.0445], [0.18, 0.0452], [0.32, 0.0488], [0.43, 0.0452], [0.6, 0.0492], [0.8, 0.0495]);
const legWidth = curve(
  [0.07, 0.0168],
  [0.125, 0.0162],
  [0.18, 0.0196],
  [0.25, 0.0282],
  [0.315, 0.0316],
  [0.375, 0.0292],
  [0.43, 0.0274],
  [0.475, 0.0296],
  [0.54, 0.036],
  [0.64, 0.0432],
  [0.74, 0.0475],
  [0.82, 0.048],
);
const legDepth = curve(
  [0.07, 0.0205],
  [0.11, 0.0195],
  [0.18, 0.0232],
  [0.26, 0.031],
  [0.325, 0.034],
  [0.39, 0.0318],
  [0.43, 0.0325],
  [0.47, 0.034],
  [0.54, 0.0385],
  [0.64, 0.0455],
  [0.74, 0.051],
  [0.82, 0.054],
);
const legMiddle = curve(
  [0.07, -0.007],
  [0.15, -0.01],
  [0.26, -0.011],
  [0.33, -0.008],
  [0.4, 0.0005],
  [0.45, 0.004],
  [0.62, 0.002],
  [0.8, -0.002],
);
const shank: Field = (x, y, z) =>
  common(ellipse(x - legAside(y), z - legMiddle(y), legWidth(y), legDepth(y)), Math.max(0.062 - y, y - 0.83), 0.014);
const heel = ellipsoid(v(0.0445, 0.048, -0.016), v(0.0168, 0.027, 0.02));
const instep = capsule(v(0.0445, 0.078, -0.003), v(0.0475, 0.028, 0.042), 0.0156, 0.0145);
const toes = ellipsoid(v(0.0485, 0.0185, 0.055), v(0.021, 0.0125, 0.029));
export const foot = joinedFields(joinedFields(heel, instep, 0.022), toes, 0.018);
/** The left leg with its foot. */
export const leg = joinedFields(shank, foot, 0.016);

/** Trunk and legs. */
export const armless: Field = (x, y, z) =>
  y < 0.95 ? joined(torso(x, y, z), leg(Math.abs(x), y, z), 0.022) : torso(x, y, z);
/** The whole body up to the neck. */
export const body: Field = (x, y, z) => {
  const side = Math.abs(x);
  const rest = armless(x, y, z);
  if (side <= 0.03 || y <= 0.7) return rest;
  return joined(rest, wholeArm(side, y, z), 0.02);
};
/** Trunk and shoulders without arms: the surface for capes and collars. */
export const bust: Field = (x, y, z) => joined(torso(x, y, z), shoulder(Math.abs(x), y, z), 0.02);

/** The height from which directions on the bust start. */
const CHEST = 1.1;
/** A point on the bust, in a direction from within the chest: 0 in front, 90 degrees up at the neck. */
export function onBust(angle: number, up: number, off: number, field: Field = bust): Vector3 {
  const way = v(Math.sin(angle) * Math.cos(up), Math.sin(up), Math.cos(angle) * Math.cos(up));
  const far = lastInside(0.02, 0.2, 18, (at) => field(way.x * at, CHEST + way.y * at, way.z * at) < off);
  return v(way.x * far, CHEST + way.y * far, way.z * far);
}

/** How far the skin of the trunk, or a place `beyond` it, is from its axis, in a direction (0 in front) and height. */
export function radiusOf(angle: number, y: number, beyond: number): number {
  const x = Math.sin(angle);
  const z = Math.cos(angle);
  return lastInside(0, 0.3, 20, (radius) => torso(x * radius, y, z * radius) < beyond);
}
