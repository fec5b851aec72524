/*
 * Draws a freehand red line: a press sets the starting point, and each drag that goes far enough
 * adds a segment and becomes the start of the next one.
 */
import { Logger } from '../../core/Logger';
import { Mathf } from '../../core/tools/Mathf';
import type { XY } from '../../platform';
import { DrawingBoard } from './DrawingBoard';

const WIDTH = 10;
const INK = '#ff0000';

/** Draws a line with the finger. */
export class DebugDrawLine extends DrawingBoard {
  /** The end of the line so far. */
  private last: XY = { x: 0, y: 0 };

  protected override press(point: XY) {
    this.last = point;
    Logger.log('DrawLine开始位置', point);
  }
  protected override drag(point: XY) {
    const distance = Mathf.distance(this.last, point);
    Logger.log('移动距离', distance);
    // Moves below 5 are skipped without touching `last`, so slow movement adds up: 3 and then 3
    // more in the same direction make 6, which is drawn.
    if (distance < WIDTH / 2) return;
    Logger.log('DrawLine画线');
    // The round dot at the end fills the notch where two segments meet at an angle.
    this.board.graphics.drawCircle(point.x, point.y, WIDTH / 2, INK);
    this.board.graphics.drawLine(this.last.x, this.last.y, point.x, point.y, INK, WIDTH);
    this.last = point;
  }
}
