/** Lets the doll walk without sliding. */
import type { ClipFile } from '../../../src/platform/files3d/write';
import { ANKLE, SIDES, SIGN, type Side } from '../doll/bones';
import { mix, smooth, TURN } from '../shape/numbers';
import { v } from '../shape/vectors';
import { legTo } from './feet';
import { repeated } from './lazyClip';
import { together } from './moves';
import { clip, type Pose, type Turn } from './pose';
import { stand } from './stand';

interface Gait {
  /** How fast the game moves the doll, in metres per second. */
  readonly speed: number;
  /** The time for a step with each foot. */
  readonly seconds: number;
  /** How far each foot lands from the middle line. */
  readonly width?: number;
  /** How much the hips swing, in degrees. */
  readonly sway?: number;
  /** How far the arms swing, in degrees. */
  readonly swing?: number;
  /** How high a foot is lifted. */
  readonly lift?: number;
}

/** The fraction of the time for which a foot stays on the ground. */
const GROUNDED = 0.58;
/** How far ahead a foot lands. Instead, she pushes off far behind her, so that no knee comes through her skirt. */
const AHEAD = 0.12;
/** The doll rolls over her toes: the heel rises, and the ankle moves this far ahead of where it stood. */
const HEEL = { up: 0.095, ahead: 0.075, pitch: 48 };
const LANDING = -8;

/** A walk on the spot: the foot on the ground moves back exactly as fast as the game moves the doll ahead. */
export function gait({ speed, seconds, width = 0.03, sway = 4, swing = 17, lift = 0.03 }: Gait): ClipFile {
  const travel = speed * seconds * GROUNDED;
  const foot = (side: Side, share: number) => {
    const now = (share + (side === 'L' ? 0 : 0.5)) % 1;
    const x = SIGN[side] * width;
    if (now < GROUNDED) {
      const part = now / GROUNDED;
      const heel = smooth(0.45, 1, part);
      const z = AHEAD - travel * part + HEEL.ahead * heel;
      return { ankle: v(x, ANKLE + HEEL.up * heel, z), pitch: HEEL.pitch * heel + LANDING * smooth(0.14, 0, part) };
    }
    const part = (now - GROUNDED) / (1 - GROUNDED);
    const up = HEEL.up * smooth(0.7, 0, part) + lift * Math.sin(part * Math.PI);
    return {
      ankle: v(x, ANKLE + up, mix(AHEAD - travel + HEEL.ahead, AHEAD, smooth(0, 1, part))),
      pitch: mix(HEEL.pitch, LANDING, smooth(0, 0.9, part)),
    };
  };
  const at = (share: number): Pose => {
    const wave = Math.sin(share * TURN + 0.5);
    const stride = Math.cos(share * TURN);
    const twice = Math.cos(share * 2 * TURN);
    const hips: Turn = [0, sway * 1.4 * stride, sway * wave];
    const shift = v(0.012 * wave, -0.01 - 0.008 * twice, 0);
    const legs = SIDES.map((side) => {
      const { ankle, pitch } = foot(side, share);
      return legTo(side, ankle, pitch, hips, shift);
    });
    const arms = swing * stride;
    return {
      ...stand(0),
      hips,
      spine: [1, -sway * 0.7 * stride, -sway * 0.5 * wave],
      chest: [-2, -sway * 1.1 * stride, -sway * 0.5 * wave],
      head: [0, sway * 0.5 * stride, 1.5 * wave],
      armL: [6 + arms, 0, -14],
      armR: [6 - arms, 0, 14],
      elbowL: [-12 + Math.min(0, arms * 0.7), -10, 8],
      elbowR: [-12 + Math.min(0, -arms * 0.7), 10, -8],
      ...together(...legs),
      shift: [shift.x, shift.y, 0],
    };
  };
  return repeated(clip(seconds, at, Math.ceil(seconds * 26)));
}
