import { IntervalAction } from '../IntervalAction';
import type { Movable } from './Movable';

/** Moves by an offset in hops. The top of each hop lies `height` away from the straight line. */
export class JumpBy extends IntervalAction<Movable> {
  constructor(
    duration: number,
    protected readonly x: number,
    protected readonly y: number,
    private readonly height: number,
    private readonly jumps: number,
  ) {
    super(duration);
  }

  protected start(target: Movable) {
    return this.jump(target, this.x, this.y);
  }

  protected jump(target: Movable, dx: number, dy: number) {
    const { x, y } = target;
    return (progress: number) => {
      const hop = (progress * this.jumps) % 1;
      target.pos(x + dx * progress, y + dy * progress + 4 * this.height * hop * (1 - hop));
    };
  }
}
