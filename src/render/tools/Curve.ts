import { Mathf } from '../../core/tools/Mathf';
import type { Transform, Vector3 } from '../../platform';

const AXES = ['x', 'y', 'z'] as const;

/**
 * A smooth path through the positions of some nodes. Each section between two of them takes the same share of the way.
 */
export class Curve {
  /** One coordinate of the Catmull-Rom segment from `p1` to `p2`, at the share `u`. */
  static interpolate(u: number, p0: number, p1: number, p2: number, p3: number) {
    const cubic = 3 * p1 - p0 - 3 * p2 + p3;
    const square = 2 * p0 - 5 * p1 + 4 * p2 - p3;
    return 0.5 * (cubic * u ** 3 + square * u ** 2 + (p2 - p0) * u + 2 * p1);
  }

  /** A curve needs at least one point. */
  constructor(readonly points: readonly Transform[]) {}

  /** Writes the position at a share of the way, 0 to 1, into `out`. */
  getPosition(share: number, out: Vector3, inWorld = false) {
    const segments = this.points.length - 1;
    const way = Mathf.clamp01(share) * segments;
    const segment = Math.min(Math.floor(way), segments - 1);
    const p0 = this.placeOf(segment - 1, inWorld);
    const p1 = this.placeOf(segment, inWorld);
    const p2 = this.placeOf(segment + 1, inWorld);
    const p3 = this.placeOf(segment + 2, inWorld);
    for (const axis of AXES) out[axis] = Curve.interpolate(way - segment, p0[axis], p1[axis], p2[axis], p3[axis]);
  }
  /** The sum of the straight distances between the points. @public For things that fly at constant speed. */
  getLength(inWorld = false) {
    let length = 0;
    for (let index = 1; index < this.points.length; index++) {
      length += this.placeOf(index - 1, inWorld).distance(this.placeOf(index, inWorld));
    }
    return length;
  }
  /** Beyond its ends the curve repeats the first and the last point. */
  private placeOf(index: number, inWorld: boolean) {
    const point = this.points[Mathf.clamp(index, 0, this.points.length - 1)]!;
    return inWorld ? point.position : point.localPosition;
  }
}
