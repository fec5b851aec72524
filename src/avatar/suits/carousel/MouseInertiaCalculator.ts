import { Timer } from '../../../core/Timer';
import { Vector2, type XY } from '../../../platform';

/** The speed is calculated from this many of the finger's last moves. */
const MOST_MOVES = 5;

/** Follows a finger, to find out how fast it was when it was lifted. */
export class MouseInertiaCalculator {
  isTouched = false;
  /** The last moves, each with the seconds that it took. */
  private readonly moves: { readonly x: number; readonly y: number; readonly seconds: number }[] = [];
  private readonly pressed = new Vector2();
  private readonly last = new Vector2();
  private lastTime = 0;

  /** How far the finger is from where it first touched. */
  get totalDeltaX() {
    return this.last.x - this.pressed.x;
  }
  /** @public For lists that run up and down. */
  get totalDeltaY() {
    return this.last.y - this.pressed.y;
  }

  onTouchStart(x: number, y: number) {
    this.isTouched = true;
    Object.assign(this.pressed, { x, y });
    Object.assign(this.last, { x, y });
    this.moves.length = 0;
    this.lastTime = Timer.time;
  }
  onTouchMove(x: number, y: number) {
    if (this.isTouched) this.record(x, y);
  }
  onTouchEnd(x: number, y: number) {
    if (!this.isTouched) return;
    this.record(x, y);
    this.isTouched = false;
  }
  private record(x: number, y: number) {
    const { moves, last } = this;
    moves.push({ x: x - last.x, y: y - last.y, seconds: Timer.time - this.lastTime });
    if (moves.length > MOST_MOVES) moves.shift();
    Object.assign(last, { x, y });
    this.lastTime = Timer.time;
  }

  /** The speed in pixels per second. It is 0 if the finger rested, or if everything happened within one frame. */
  get velocity(): Vector2 {
    const velocity = new Vector2();
    this.getVelocity(velocity);
    return velocity;
  }
  getVelocity(out: XY) {
    const seconds = this.moves.reduce((sum, move) => sum + move.seconds, 0);
    out.x = out.y = 0;
    if (seconds <= 0) return;
    for (const { x, y } of this.moves) {
      out.x += x / seconds;
      out.y += y / seconds;
    }
  }
}
