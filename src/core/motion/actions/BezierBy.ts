import type { XY } from '../../../platform';
import { IntervalAction } from '../IntervalAction';
import type { Movable } from './Movable';

/**
 * Moves along a cubic curve. Its points are relative to the target's position at the start.
 * @public For things that fly along a curve and back.
 */
export class BezierBy extends IntervalAction<Movable> {
  constructor(
    duration: number,
    private readonly points: readonly [control1: XY, control2: XY, end: XY],
  ) {
    super(duration);
  }

  /** The same curve, from its end back to its start. */
  reverse() {
    const [one, two, end] = this.points;
    const fromEnd = ({ x, y }: XY) => ({ x: x - end.x, y: y - end.y });
    return new BezierBy(this.duration, [fromEnd(two), fromEnd(one), fromEnd({ x: 0, y: 0 })]);
  }

  protected start(target: Movable) {
    const { x, y } = target;
    const [one, two, end] = this.points;
    return (t: number) => {
      const a = 3 * t * (1 - t) ** 2;
      const b = 3 * t ** 2 * (1 - t);
      const c = t ** 3;
      target.pos(x + a * one.x + b * two.x + c * end.x, y + a * one.y + b * two.y + c * end.y);
    };
  }
}
