import type { Done } from '../../../../contracts/shared';
import { tween } from '../../../../core/motion/tween';
import { type PointerInput, type Sprite, stage, type XY } from '../../../../platform';

const FLY_BACK = 0.3;

interface Acts {
  /** The finger picks up the thing. */
  press(point: XY): void;
  move(point: XY): void;
  /** The finger lets go, or is interrupted. */
  release(): void;
}

/** A finger takes a thing from its place and moves it over the screen. */
export class Dragging {
  /** Where the finger has moved the thing; null if the thing was only touched. */
  last: XY | null = null;
  private isHeld = false;
  private isFlying = false;

  constructor(
    private readonly source: Sprite,
    private readonly acts: Acts,
  ) {
    source.on('mousedown', this, this.press);
    stage.on('mousemove', this, this.move);
    stage.on('mouseup', this, this.release);
    stage.on('mouseout', this, this.release);
  }

  private press({ stageX: x, stageY: y }: PointerInput) {
    if (this.isFlying || this.isHeld) return;
    this.isHeld = true;
    this.last = null;
    this.acts.press({ x, y });
  }
  private move({ stageX: x, stageY: y }: PointerInput) {
    if (!this.isHeld) return;
    this.last = { x, y };
    this.acts.move(this.last);
  }
  release() {
    if (!this.isHeld) return;
    this.isHeld = false;
    this.acts.release();
  }

  /** The thing flies back to its place. Touches are ignored until it is there. */
  flyBack(thing: Sprite, home: XY, done: Done) {
    this.isFlying = true;
    const land = () => {
      this.isFlying = false;
      done();
    };
    tween(thing, true).to(FLY_BACK, { x: home.x, y: home.y }).call(land).start();
  }

  dispose() {
    this.source.offCaller(this);
    stage.offCaller(this);
  }
}
