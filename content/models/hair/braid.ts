/** Strands that wind around each other. */
import { smooth, TURN } from '../shape/numbers';
import { ringOf } from '../shape/ringOf';
import { Shape } from '../shape/Shape';
import { cross, path, sum, towards, type Vector3, v } from '../shape/vectors';
import { lock } from './lock';

interface Wound {
  readonly strands: number;
  readonly width: number;
  /** How far the strands are from the middle line. */
  readonly reach: (along: number) => number;
  /** Whole turns from root to tip. */
  readonly turns: number;
  readonly rings?: number;
  readonly thickness?: number;
  readonly tip?: number;
  readonly axis?: Vector3;
}
/** Ringlets and ropes, which wind around a falling curve. */
export function wound(points: readonly Vector3[], options: Wound): Shape {
  const { strands, width, reach, turns, rings = 30, thickness = width * 0.72, tip = 2, axis } = options;
  const COUNT = Math.max(40, Math.round(turns * 10));
  const line = path(points, COUNT);
  return Shape.join(
    ...ringOf(strands, (start, strand) => {
      const way = line.map((middle, i) => {
        const along = i / (COUNT - 1);
        const angle = start + along * TURN * turns;
        const ahead = towards(line[Math.max(i - 1, 0)]!, line[Math.min(i + 1, COUNT - 1)]!);
        const side = cross(ahead, v(0, 0, 1)).normalize();
        const front = cross(ahead, side);
        const far = reach(along);
        return middle
          .clone()
          .addScaledVector(side, Math.cos(angle) * far)
          .addScaledVector(front, Math.sin(angle) * far);
      });
      const profile = (along: number) => (0.45 + 0.55 * smooth(0, 0.25, along)) * Math.max(1 - along ** tip, 0) ** 0.9;
      return lock(way, { width, thickness, rings, inside: 0.9, isDark: strand % 2 === 1, profile, axis });
    }),
  );
}

/** The width of one strand of a plait. */
const STRAND = 0.022;
/** A plait of three strands, with a brush at its end. */
export function plait(points: readonly Vector3[]): Shape {
  const before = points.at(-2)!;
  const end = points.at(-1)!;
  const beyond = end.clone().lerp(before, -0.9);
  const brush = (shift: number) =>
    lock(
      [
        end,
        end
          .clone()
          .lerp(beyond, 0.5)
          .add(v(shift * 1.6, 0, 0.006)),
        sum(beyond, v(shift, 0, 0)),
      ],
      {
        width: STRAND * 0.5,
        rings: 8,
        inside: 0.9,
        profile: (at) => (0.5 + 0.5 * smooth(0, 0.4, at)) * Math.max(1 - at ** 2.4, 0) ** 0.8,
      },
    );
  const strands = wound(points, {
    strands: 3,
    width: STRAND,
    turns: 3.6,
    rings: 46,
    tip: 30,
    reach: (along) => STRAND * (0.52 - 0.14 * along),
  });
  return Shape.join(strands, brush(0.009), brush(-0.009), brush(0));
}
