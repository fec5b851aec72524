import { OPTION, tween } from '../../core/motion/tween';
import type { Sprite, XY } from '../../platform';

const SLIDE = 0.3;

/** A node that waits outside the screen, slides to its place, and back. */
export class SlidingNode {
  private readonly home: XY;
  private readonly hidden: XY;

  /** `aside` and `below` say how far away the node waits. */
  constructor(
    private readonly node: Sprite,
    { aside = 0, below = 0 }: { aside?: number; below?: number },
  ) {
    this.home = { x: node.x, y: node.y };
    this.hidden = { x: node.x + aside, y: node.y + below };
    node.pos(this.hidden.x, this.hidden.y);
    node.visible = false;
  }
  slideIn(delay = 0) {
    this.node.visible = true;
    tween(this.node, true).delay(delay).to(SLIDE, this.home, OPTION.BACK_OUT).start();
  }
  slideOut() {
    tween(this.node, true).to(SLIDE, this.hidden, OPTION.BACK_OUT).hide().start();
  }
}
