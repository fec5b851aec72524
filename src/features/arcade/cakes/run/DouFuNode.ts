import { Sprite } from '../../../../platform';

/** A box with its position at the middle of its foot. Boxes higher in the tower are drawn in front. */
export class DouFuNode extends Sprite {
  constructor(
    width: number,
    height: number,
    private readonly orderInFront = 0,
  ) {
    super();
    Object.assign(this, { width, height, pivotX: width / 2, pivotY: height });
    this.mouseEnabled = false;
  }

  override get y() {
    return super.y;
  }
  override set y(y: number) {
    super.y = y;
    this.zOrder = Math.round(-y) + this.orderInFront;
  }
  setXY(x: number, y: number) {
    this.x = x;
    this.y = y;
  }

  get top() {
    return this.y - this.pivotY;
  }
  get left() {
    return this.x - this.pivotX;
  }
  get right() {
    return this.left + this.width;
  }

  /** For developers: draws the outline of the box. */
  show_debug_rect() {
    this.graphics.clear();
    this.graphics.drawRect(0, 0, this.width, this.height, null, '#0000ff', 2);
  }
}
