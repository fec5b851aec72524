import { Logger } from '../../Logger';
import { Mathf } from '../../tools/Mathf';
import { curvePoints } from '../curvePoints';
import { IntervalAction } from '../IntervalAction';
import type { Movable } from './Movable';

/** Moves along a curve through control points x0, y0, x1, y1, ... */
export class BezierTo extends IntervalAction<Movable> {
  private readonly path: readonly number[];

  constructor(duration: number, points: readonly number[], segments = 5, order = 2) {
    super(duration);
    this.path = curvePoints(points, segments, order);
  }

  /** This curve cannot be reversed. @public For movements that lead back. */
  reverse() {
    Logger.error('暂无reverse实现，偷懒而已');
    return null;
  }

  protected start(target: Movable) {
    const { path } = this;
    const last = path.length / 2 - 1;
    return (progress: number) => {
      if (last < 0) return;
      const place = last * Mathf.clamp01(progress);
      const from = 2 * Math.floor(place);
      const to = 2 * Math.ceil(place);
      target.pos(Mathf.lerp(path[from]!, path[to]!, place % 1), Mathf.lerp(path[from + 1]!, path[to + 1]!, place % 1));
    };
  }
}
