/** Puts the doll's feet where they belong. */
import { MathUtils } from 'three';
import { ANKLE, placeOf, SIDES, type Side } from '../doll/bones';
import { clamp, smooth } from '../shape/numbers';
import { type Vector3, v } from '../shape/vectors';
import type { Pose, Turn } from './pose';
import { rotation } from './rotation';

const PELVIS = placeOf('Bip001 Pelvis');
/** The joint of the left hip. */
export const HIP = placeOf('Bip001 L Thigh');
const THIGH = HIP.distanceTo(placeOf('Bip001 L Calf'));
const CALF = placeOf('Bip001 L Calf').distanceTo(placeOf('Bip001 L Foot'));
export const LEG = THIGH + CALF;

/**
 * Bends a leg so that its ankle reaches a place, in metres from the middle between the feet. `pitch` lifts the heel.
 * Pass the turn of the hips, and how far the doll is shifted.
 */
export function legTo(side: Side, ankle: Vector3, pitch: number, hips: Turn = [0, 0, 0], shift = v(0, 0, 0)): Pose {
  const joint = placeOf(`Bip001 ${side} Thigh`).clone().sub(PELVIS);
  const way = ankle.clone().sub(shift).sub(PELVIS).applyQuaternion(rotation(hips, 'hips').invert()).sub(joint);
  const length = Math.min(way.length(), LEG * 0.9995);
  const aside = Math.asin(way.x / way.length());
  const ahead = Math.atan2(-way.z, -way.y);
  const bend = Math.acos((THIGH ** 2 + length ** 2 - CALF ** 2) / (2 * THIGH * length));
  const thigh = MathUtils.radToDeg(ahead - bend);
  const knee = MathUtils.radToDeg(Math.PI - Math.acos((THIGH ** 2 + CALF ** 2 - length ** 2) / (2 * THIGH * CALF)));
  return {
    [`thigh${side}`]: [thigh, 0, MathUtils.radToDeg(aside)],
    [`knee${side}`]: [knee, 0, 0],
    [`foot${side}`]: [pitch - thigh - knee - hips[0], 0, 0],
  };
}

/**
 * Where the feet stand, and how many degrees the toes point outwards. The right leg is relaxed: its heel is up a
 * little.
 */
const STANCE = {
  L: { ankle: v(0.047, ANKLE, -0.004), outwards: 9 },
  R: { ankle: v(-0.05, ANKLE + 0.005, 0.024), outwards: -18 },
};
/** How high the doll can rise on her toes. If she is higher, she has left the floor. */
const TOES = 0.03;
/** How many degrees a foot points down for each metre that its heel is up. */
const POINTS = 500;

/** How deep the doll squats, in metres. If she is lower, she sinks through the floor, and her feet go with her. */
const SQUAT = 0.15;

/** The pose, with legs that it does not mention on the floor, even if the hips move `weight` metres to her left. */
export function planted(pose: Pose, weight = 0): Pose {
  const { hips, shift: [, up] = [0, 0, 0] } = pose;
  const heel = clamp(up, 0, TOES);
  const leaps = up > 0 ? Math.max(0, up - TOES) : up * smooth(-SQUAT, -2 * SQUAT, up);
  const legs = SIDES.filter((side) => !pose[`thigh${side}`]).map((side): Pose => {
    const { ankle, outwards } = STANCE[side];
    const raised = ankle.y - ANKLE + heel;
    const place = v(ankle.x, ankle.y + heel + leaps, ankle.z + 0.5 * heel);
    const leg = legTo(side, place, raised * POINTS + clamp(leaps * 400, 0, 30), hips, v(weight, up, 0));
    return pointing(leg, side, outwards);
  });
  return Object.assign({}, ...legs, pose);
}

/** The leg with its foot turned to the side by this many degrees. */
export function pointing(leg: Pose, side: Side, angle: number): Pose {
  const [pitch, , roll] = leg[`foot${side}`]!;
  return { ...leg, [`foot${side}`]: [pitch, angle, roll] };
}
