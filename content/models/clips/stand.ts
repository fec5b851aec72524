/**
 * How the doll stands: the pose with which all clips start and end, breathing and swaying a little. `clip` adds the
 * legs.
 */
import { smooth, TURN } from '../shape/numbers';
import { planted } from './feet';
import type { Pose } from './pose';

const wave = (share: number, times = 1, later = 0) => Math.sin((share * times + later) * TURN);

export const stand = (t: number): Pose => ({
  hips: [0, 0, 1.6 * wave(t)],
  spine: [0.5 * wave(t, 2), 0, -0.2 * wave(t)],
  chest: [0.8 * wave(t, 2, 0.1), 1.5 * wave(t), -0.8 * wave(t)],
  neck: [0, 0, 0.8 * wave(t, 1, 0.1)],
  head: [1.2 * wave(t, 2, 0.2), 2 * wave(t, 1, 0.1), 2.4 + 2 * wave(t, 1, 0.15)],
  collarL: [0, 0, 0.8 * wave(t, 2)],
  collarR: [0, 0, -0.8 * wave(t, 2)],
  armL: [6, 0, -17 + 1.6 * wave(t, 2, 0.1)],
  armR: [6, 0, 17 - 1.6 * wave(t, 2, 0.1)],
  elbowL: [-10, -14, 10 + 1.5 * wave(t, 2, 0.2), 8],
  elbowR: [-10, 14, -10 - 1.5 * wave(t, 2, 0.2), -8],
  // Turned a little, so that one sees her fingers and not the edge of her hand.
  handL: [0, 0, 24 + 3 * wave(t, 2, 0.3), 12],
  handR: [0, 0, -24 - 3 * wave(t, 2, 0.3), -12],
});

/** The seconds in which the doll breathes twice. */
const BREATHS = 4;
/** Seconds of waiting. */
export const WAITING = 12;
/**
 * While the doll waits, she shifts her weight from one leg to the other: the hip rises over the leg that carries her,
 * the shoulders balance it, and her head follows.
 */
export function waiting(share: number): Pose {
  const now = share * WAITING;
  /** 1 while the left leg carries her, and -1 for the right one. */
  const weightAt = (second: number) =>
    smooth(0.9, 2.7, second) - 2 * smooth(5.2, 7.3, second) + smooth(9.9, 11.8, second);
  const weight = weightAt(now);
  const later = weightAt(now - 0.2);
  const looks = smooth(3, 3.7, now) * smooth(5.4, 4.6, now);
  const pose = stand(now / BREATHS);
  const more = (bone: keyof typeof pose, x: number, y: number, z: number): Pose => {
    const [a, b, c] = pose[bone]!;
    return { [bone]: [a + x, b + y, c + z] };
  };
  const moved: Pose = {
    ...pose,
    // With a larger angle the hem of a long gown would leave the floor.
    ...more('hips', 0, -2.5 * weight, 2.2 * weight),
    ...more('spine', 0, 1.5 * weight, -2 * weight),
    ...more('chest', 0, 1.5 * later, -3.4 * later),
    ...more('head', 2 * looks, 9 * looks, 4.4 * later),
    ...more('armL', 0, 0, 2.2 * later),
    ...more('armR', 0, 0, 2.2 * later),
    shift: [0.021 * weight, -0.003 * Math.abs(weight), 0],
  };
  return planted(moved, 0.021 * weight);
}

const BREATHING = ['spine', 'chest', 'neck', 'head'] as const;
const atRest = stand(0);
/** A figure that holds a pose still breathes: the trunk moves as it does while she stands. */
export function breathing(pose: Pose, t: number): Pose {
  const now = stand(t);
  const living = BREATHING.flatMap((bone) => {
    const turn = pose[bone];
    return turn ? [[bone, turn.map((angle = 0, i) => angle + (now[bone]![i] ?? 0) - (atRest[bone]![i] ?? 0))]] : [];
  });
  return { ...pose, ...Object.fromEntries(living) };
}
