import { JumpBy } from './JumpBy';
import type { Movable } from './Movable';

/** Moves to a place in hops. */
export class JumpTo extends JumpBy {
  protected override start(target: Movable) {
    return this.jump(target, this.x - target.x, this.y - target.y);
  }
}
