import { _G } from '../../../../core/_G';
import { clearTween } from '../../../../core/motion/tween';
import { Mathf } from '../../../../core/tools/Mathf';
import { Sprite, type XY } from '../../../../platform';

const WHITE = '#ffffff';
const RADIUS = 10;

/** A node whose children are only visible where dots and lines were drawn. */
export class MaskClipper extends Sprite {
  readonly drawNode = new Sprite();

  constructor() {
    super();
    this.mask = this.drawNode;
    this.clear();
  }

  drawDot(x: number, y: number, radius = RADIUS) {
    this.drawNode.graphics.drawCircle(x, y, radius, WHITE);
  }
  drawDotWithWorldPos(x: number, y: number, radius = RADIUS) {
    const point = this.globalToLocal({ x, y });
    this.drawDot(point.x, point.y, radius);
  }

  /** Draws a dot every `step` units. With `jitter`, the radius of each varies by up to this much. */
  drawLine(from: XY, to: XY, radius = 0, jitter = 0, start = 0, step = 1) {
    const length = Mathf.distance(from, to);
    for (let way = start; way <= length; way += step) {
      const share = length ? way / length : 0;
      const change = jitter ? Mathf.random(2 * jitter + 1) - 1 - jitter : 0;
      this.drawDot(from.x + (to.x - from.x) * share, from.y + (to.y - from.y) * share, radius + change);
    }
  }
  drawLineWithWorldSpace(
    x1: number,
    y1: number,
    x2: number,
    y2: number,
    radius?: number,
    jitter?: number,
    start?: number,
    step?: number,
  ) {
    const from = this.globalToLocal({ x: x1, y: y1 });
    this.drawLine(from, this.globalToLocal({ x: x2, y: y2 }), radius, jitter, start, step);
  }

  clear() {
    this.drawNode.graphics.clear();
    // An empty mask would show everything.
    this.drawNode.graphics.drawRect(-1e5, -1e5, 1, 1, WHITE);
  }
  /** Does nothing. @public For a mask that shows what is outside of it. */
  setMaskInverted(_isInverted: boolean) {}

  reuse() {
    this.visible = true;
  }
  unuse() {
    this.visible = false;
    clearTween(this);
    this.removeSelf();
  }
  putback() {
    _G.poolManager.put(this);
  }
  dispose() {
    this.destroy();
  }
}
