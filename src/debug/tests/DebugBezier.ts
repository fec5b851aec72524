import { Logger } from '../../core/Logger';
import { curvePoints } from '../../core/motion/curvePoints';
import { bezierTo, clearTween, tween } from '../../core/motion/tween';
import { Mathf } from '../../core/tools/Mathf';
import type { Sprite, XY } from '../../platform';
import { showUpTo } from '../../ui/helper/showUpTo';
import { create_btn } from '../kit/widgets';
import { addDot } from './addDot';
import { DrawingBoard } from './DrawingBoard';

const STARTS = [0, 100, 200, 300];
const DOT = 20;
/** How close a tap must be to a control point to grab it. */
const REACH = 50;
const SECONDS = 2;
const PIECES = 10;

/** Bends a curve by its control points, and lets something follow it. */
export class DebugBezier extends DrawingBoard {
  private points: readonly Sprite[] = [];
  private pointCount = STARTS.length;
  private held: Sprite | null = null;
  private mover!: Sprite;

  override buildUi() {
    super.buildUi();
    this.mover = addDot(this.board, 0, 0, DOT);
    this.points = STARTS.map((place) => addDot(this.board, place, place, DOT));
    this.node.addChild(create_btn('2次曲线', this, () => this.usePoints(3))).pos(80, 10);
    this.node.addChild(create_btn('3次曲线', this, () => this.usePoints(4))).pos(190, 10);
    this.showCurve();
  }
  private usePoints(count: number) {
    this.pointCount = count;
    showUpTo(this.points, count);
    this.showCurve();
  }

  protected override press(pointer: XY) {
    this.held = this.points.find((point) => point.visible && Mathf.distance(point, pointer) <= REACH) ?? null;
  }
  protected override drag({ x, y }: XY) {
    if (!this.held) return;
    this.held.pos(x, y);
    this.showCurve();
  }

  private showCurve() {
    const controls = this.points.slice(0, this.pointCount).flatMap(({ x, y }) => [x, y]);
    tween(this.mover, true)
      .then(bezierTo(SECONDS, controls, PIECES))
      .start();

    const curve = curvePoints(controls, PIECES, this.pointCount - 1);
    const { graphics } = this.board;
    graphics.clear();
    for (let i = 0; i < curve.length; i += 2) {
      const x = curve[i]!;
      const y = curve[i + 1]!;
      Logger.log(x.toFixed(3), y.toFixed(3));
      graphics.drawCircle(x, y, 3, '#0000ff');
    }
    graphics.drawLines(curve, '#ff0000', 2);
  }

  override dispose() {
    clearTween(this.mover);
    super.dispose();
  }
}
