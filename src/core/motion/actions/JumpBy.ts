import type { XY } from '../../../platform';
import { IntervalAction } from '../IntervalAction';
import type { Movable } from './Movable';

/** Moves by an offset in hops. The top of each hop is `height` away from the straight line. */
export class JumpBy extends IntervalAction<Movable> {
  /** The offset of the latest jump. */
  private offset: XY;

  constructor(
    duration: number,
    protected readonly x: number,
    protected readonly y: number,
    private readonly height: number,
    private readonly jumps: number,
  ) {
    super(duration);
    this.offset = { x, y };
  }

  /**
   * Returns the same hops backwards. A `JumpTo` knows its way back only after it has started.
   * @public For movements that lead back.
   */
  reverse() {
    return new JumpBy(this.duration, -this.offset.x, -this.offset.y, this.height, this.jumps);
  }

  protected start(target: Movable) {
    return this.jump(target, this.x, this.y);
  }

  protected jump(target: Movable, dx: number, dy: number) {
    const { x, y } = target;
    this.offset = { x: dx, y: dy };
    return (progress: number) => {
      const hop = (progress * this.jumps) % 1;
      target.pos(x + dx * progress, y + dy * progress + 4 * this.height * hop * (1 - hop));
    };
  }
}
