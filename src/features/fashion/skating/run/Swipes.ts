import type { Done } from '../../../../contracts/shared';
import type { PointerInput, Sprite } from '../../../../platform';

/** A move needs more than this many pixels of the stage. */
const moveEffectDis = 50;

interface Moves {
  doLeft: Done;
  doRight: Done;
  doUp: Done;
  doDown: Done;
}

/** Turns what a finger does on a node into moves. A long swipe makes several. */
export class Swipes {
  /** Where the finger went down, or made its last move. */
  private from: { x: number; y: number } | null = null;

  constructor(
    private readonly node: Sprite,
    private readonly moves: Moves,
  ) {
    node.on('mousedown', this, this.press);
    node.on('mousemove', this, this.move);
    node.on('mouseup', this, this.release);
    node.on('mouseout', this, this.release);
  }
  private press({ stageX: x, stageY: y }: PointerInput) {
    this.from = { x, y };
  }
  private release() {
    this.from = null;
  }
  private move({ stageX, stageY }: PointerInput) {
    if (!this.from) return;
    const x = stageX - this.from.x;
    const y = stageY - this.from.y;
    if (Math.max(Math.abs(x), Math.abs(y)) <= moveEffectDis) return;
    this.from = { x: stageX, y: stageY };
    // A diagonal swipe can make two moves.
    if (x > moveEffectDis) this.moves.doRight();
    if (x < -moveEffectDis) this.moves.doLeft();
    if (y < -moveEffectDis) this.moves.doUp();
    if (y > moveEffectDis) this.moves.doDown();
  }

  dispose() {
    this.node.offCaller(this);
  }
}
