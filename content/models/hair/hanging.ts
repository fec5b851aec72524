/** Locks that run from the parting over the head and hang down. */
import { degrees, mix, smooth } from '../shape/numbers';
import type { Shape } from '../shape/Shape';
import { path, type Vector3, v } from '../shape/vectors';
import { above, type LockOptions, lock, over } from './lock';

interface Hanging extends Partial<LockOptions> {
  /** The height of the tip. */
  readonly end: number;
  /** The distance from the axis of the head where the lock starts to hang, and at the tip. */
  readonly near?: number;
  readonly far?: number;
  /** Head heights off the skin. */
  readonly off?: number;
  /** Where the lock starts on the crown: to the doll's left, in head heights. */
  readonly parting?: number;
}

/** How a lock hangs if it does not say otherwise. */
const USUAL = { near: 0.136, far: 0.15, off: 0.05 };

/** Hair in front of this place is pressed together, so that it ends behind the lobe. */
const BEHIND = -0.114;
const PRESSED = 0.25;
/** Leads a lock that would hang over an ear behind it, or nobody would see her earrings. */
const behindEar = (way: readonly Vector3[]) => fallingBehind(way, () => 1);
/** The same, but below the longest earring the lock falls forwards over her shoulder. */
export const overShoulder = (way: readonly Vector3[]) => fallingBehind(way, (y) => smooth(1.13, 1.25, y));

const fallingBehind = (way: readonly Vector3[], amount: (height: number) => number) =>
  path(way, 30).map(({ x, y, z }) => {
    const back = z < BEHIND ? z : mix(BEHIND, z, PRESSED);
    return v(x, y, mix(z, back, smooth(1.47, 1.345, y) * amount(y)));
  });

/** `turn` is its direction: 0 is in front of the face, 90 over the left ear, 180 behind. */
export function hangingLock(turn: number, options: Hanging): Shape {
  const { end, near, far, off, parting = 0, width = 0.045 } = { ...USUAL, ...options };
  const x = Math.sin(degrees(turn));
  const z = Math.cos(degrees(turn));
  const down = Array.from({ length: 7 }, (_, i) => {
    const radius = mix(near, far, smooth(0, 1, i / 6));
    return v(x * radius, mix(1.29, end, i / 6), -0.014 + z * radius * 0.86);
  });
  const way: Vector3[] = [
    // The lock must start close to the skin, or an edge is visible on the crown.
    above(parting * 0.8, -0.1 - 0.1 * Math.abs(z), Math.min(off, 0.035) + 0.02),
    over(turn, 60, Math.min(off, 0.05) + 0.04),
    over(turn, 34, off + 0.045),
    over(turn, 8, off + 0.038),
    ...down,
  ];
  return lock(behindEar(way), { thickness: width * 0.5, rings: 44, tip: 1.9, dense: 1.3, ...options, width });
}

/** A straight lock beside her cheek, between what is painted there and the ear. */
export function cheekLock(turn: number, end: number, isDark = false): Shape {
  const side = Math.sign(turn);
  const z = 0.14 * Math.cos(degrees(turn));
  const way = [
    above(0, -0.12, 0.05),
    over(turn, 60, 0.09),
    over(turn, 34, 0.085),
    over(turn, 12, 0.055),
    v(side * 0.136, 1.37, z),
    v(side * 0.128, 1.33, z),
    v(side * 0.122, 1.29, z),
    v(side * 0.118, end, z),
  ];
  return lock(way, { width: 0.022, thickness: 0.01, rings: 40, tip: 12, dense: 1.3, isDark });
}

/** A flat lock along the parting. The others start beside it, and would leave a notch in the outline of her head. */
export const crest = (parting: number): Shape =>
  lock(
    [above(parting, 0.2, 0.06), above(parting, 0.06, 0.082), above(parting, -0.1, 0.084), above(parting, -0.24, 0.06)],
    {
      width: 0.03,
      thickness: 0.008,
      rings: 12,
    },
  );

/** Every other lock is this many head heights higher: two at the same height would cut through each other. */
const LIFT = 0.016;
/** The same in metres. */
const AWAY = 0.004;

/** Several locks side by side, from one direction to the other. */
export function curtain(from: number, to: number, count: number, options: (i: number) => Hanging): Shape[] {
  return Array.from({ length: count }, (_, i) => {
    const { near, far, off, ...rest } = { ...USUAL, ...options(i) };
    const turn = from + ((to - from) * i) / (count - 1);
    const higher = i % 2;
    return hangingLock(turn, {
      ...rest,
      near: near + higher * AWAY,
      far: far + higher * AWAY,
      off: off + higher * LIFT,
    });
  });
}
