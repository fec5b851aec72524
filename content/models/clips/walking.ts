/**
 * Lets a figure step by itself. The caller says where it is and which way it looks at each moment; a foot on the floor
 * then stays where it is until its next step.
 */
import { ANKLE, SIDES, SIGN, type Side } from '../doll/bones';
import { clamp, mix, smooth } from '../shape/numbers';
import { v } from '../shape/vectors';
import { HIP, LEG, legTo, planted, pointing } from './feet';
import type { BoneName, Pose } from './pose';
import { turnedBy } from './rotation';

/** Metres from the middle of the floor, and how many degrees the figure is turned. */
export interface Stand {
  readonly x: number;
  readonly z: number;
  readonly yaw: number;
}
export type Way = (seconds: number) => Stand;

/** A leg is never quite straight. */
const LONGEST = LEG - 0.001;

/** How far each foot is from the middle line, and how many degrees its tip points outwards. */
const WIDTH = 0.05;
const OUTWARDS = 10;
/** A foot takes a step only if it would be this far from its place, in metres or degrees. */
const WORTH = { way: 0.035, turn: 14 };
const LIFT = { least: 0.025, most: 0.05, share: 0.25 };
/** A figure that turns faster than this, in degrees per second, turns on the balls of her feet. */
const PIVOT = { from: 170, to: 330 };
/** The largest angle between the direction of a foot and that of its figure. */
const MOST_TWIST = 38;
/** A raised heel moves the ankle up and ahead, and tilts the foot. */
const HEEL = { most: 0.09, ahead: 0.8, pitch: 500 };
/** How far a foot stays behind a fast figure, in metres: it goes along from the first distance on. */
const BEHIND = { from: 0.13, most: 0.2 };
const within = (way: number) => {
  const { from, most } = BEHIND;
  return way > from ? (from + (most - from) * (1 - Math.exp((from - way) / (most - from)))) / way : 1;
};
/** Above this height the figure has left the floor. */
const FLOOR = 0.025;

interface Step {
  readonly from: number;
  readonly to: number;
  readonly start: Stand;
  readonly end: Stand;
}
function home(side: Side, { x, z, yaw }: Stand): Stand {
  const [aside, , ahead] = turnedBy([SIGN[side] * WIDTH, 0, 0], yaw);
  return { x: x + aside, z: z + ahead, yaw };
}

/** The steps of one foot. The feet take turns, and a foot that is already in its place stays there. */
function stepsOf(side: Side, way: Way, seconds: number, pace: number): readonly Step[] {
  const steps: Step[] = [];
  let now = home(side, way(0));
  for (let from = side === 'L' ? 0 : pace; from < seconds - pace / 2; from += 2 * pace) {
    const to = from + pace;
    // A foot comes down where the figure will be in the middle of the time for which it stays.
    const next = home(side, way(Math.min(seconds, to + pace / 2)));
    const isWorthIt =
      Math.hypot(next.x - now.x, next.z - now.z) > WORTH.way || Math.abs(next.yaw - now.yaw) > WORTH.turn;
    if (!isWorthIt) continue;
    steps.push({ from, to, start: now, end: next });
    now = next;
  }
  return steps;
}
function footAt(steps: readonly Step[], time: number, start: Stand): Stand & { readonly lift: number } {
  const step = steps.findLast(({ from }) => from <= time);
  if (!step) return { ...start, lift: 0 };
  const share = clamp((time - step.from) / (step.to - step.from));
  const part = smooth(0, 1, share);
  const length = Math.hypot(step.end.x - step.start.x, step.end.z - step.start.z);
  return {
    x: mix(step.start.x, step.end.x, part),
    z: mix(step.start.z, step.end.z, part),
    yaw: mix(step.start.yaw, step.end.yaw, part),
    lift: Math.sin(share * Math.PI) * Math.min(LIFT.most, LIFT.least + LIFT.share * length),
  };
}

/**
 * The legs of a moving figure, at any moment. `pace` is the time for a step. The pose at that moment says how the hips
 * are turned and how high they are.
 */
export function legsOn(way: Way, seconds: number, pace: number): (time: number, pose: Pose) => Pose {
  const steps = { L: stepsOf('L', way, seconds, pace), R: stepsOf('R', way, seconds, pace) };
  const TICK = 1 / 60;
  return (time, { hips = [0, 0, 0], shift = [0, 0, 0] }) => {
    const now = way(time);
    const speed = Math.abs(way(Math.min(seconds, time + TICK)).yaw - way(Math.max(0, time - TICK)).yaw) / (2 * TICK);
    const pivots = smooth(PIVOT.from, PIVOT.to, speed);
    const up = shift[1];
    const airborne = Math.max(0, up - FLOOR);
    const legs = SIDES.map((side): Pose => {
      const foot = footAt(steps[side], time, home(side, way(0)));
      const [seenX, , seenZ] = turnedBy([foot.x - now.x, 0, foot.z - now.z], -now.yaw);
      const aside = SIGN[side] * WIDTH;
      const near = within(Math.hypot(seenX - aside, seenZ)) * (1 - pivots);
      const x = mix(aside, seenX, near);
      const z = seenZ * near;
      const twist = clamp(mix(foot.yaw - now.yaw, 0, pivots), -MOST_TWIST, MOST_TWIST) + SIGN[side] * OUTWARDS;
      const reach = Math.hypot(x - SIGN[side] * HIP.x, z);
      const tooHigh = HIP.y + up - airborne - ANKLE - Math.sqrt(Math.max(0, LONGEST ** 2 - reach ** 2));
      const heel = clamp(tooHigh, 0, HEEL.most);
      const ankle = v(x, ANKLE + heel + foot.lift + airborne, z + heel * HEEL.ahead * (z > 0.06 ? 0 : 1));
      const pitch = heel * HEEL.pitch + foot.lift * 300 + airborne * 260;
      return pointing(legTo(side, ankle, pitch, hips, v(0, up, 0)), side, twist);
    });
    return Object.assign({}, ...legs);
  };
}

/** The seconds between the normal stance and the first or the last step. */
const SETTLES = 0.25;
/** Metres in that time. A figure that is faster is already moving, and comes from outside the picture. */
const STANDS = 0.04;

/** How many degrees a pose bends a leg until it alone says what the leg does. */
const OWN = { from: 4, to: 16 };

/**
 * A figure that its pose moves and turns walks there on its own feet. Where it starts or ends at rest, it stands as
 * always. While the pose itself lifts or bends a leg, that leg does only that.
 */
export function walking(seconds: number, pace: number, at: (share: number) => Pose): (share: number) => Pose {
  const way: Way = (time) => {
    const { root = [0, 0, 0], shift: [x, , z] = [0, 0, 0] } = at(time / seconds);
    return { x, z, yaw: root[1] };
  };
  const legs = legsOn(way, seconds, pace);
  const isAtRest = (from: number, to: number) => Math.hypot(way(from).x - way(to).x, way(from).z - way(to).z) < STANDS;
  const beginsAtRest = isAtRest(0, SETTLES);
  const endsAtRest = isAtRest(seconds - SETTLES, seconds);
  return (share) => {
    const pose = at(share);
    const time = share * seconds;
    const sets = beginsAtRest ? smooth(0, SETTLES, time) : 1;
    const walks = sets * (endsAtRest ? smooth(seconds, seconds - SETTLES, time) : 1);
    const { hips, shift } = pose;
    const standing = planted({ hips, shift });
    const stepping = legs(time, pose);
    const moved = SIDES.flatMap((side) => {
      const leg = [`thigh${side}`, `knee${side}`, `foot${side}`] as const;
      const bent = (bone: BoneName) => Math.abs((pose[bone]?.[0] ?? 0) - standing[bone]![0]);
      const own = pose[leg[0]] ? smooth(OWN.from, OWN.to, Math.max(bent(leg[0]), bent(leg[1]))) : 0;
      return leg.map((bone) => {
        const turn = standing[bone]!.map((angle = 0, i) => mix(angle, stepping[bone]![i]!, walks));
        return [bone, own ? turn.map((angle, i) => mix(angle, pose[bone]?.[i] ?? 0, own)) : turn];
      });
    });
    return { ...pose, ...Object.fromEntries(moved) };
  };
}
