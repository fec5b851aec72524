import type { Done } from '../../contracts/shared';
import { clearTween, OPTION, tween } from '../../core/motion/tween';
import { Mathf } from '../../core/tools/Mathf';
import { Vec2 } from '../../core/tools/Vec2';
import { Script, type Sprite, stage, timer, type XY } from '../../platform';

/** Seconds between two steps, whatever the frame rate. */
const STEP = 0.02;
/** The finger's speed is calculated from this many of its last steps. */
const SAMPLES = 5;
/** Between these speeds, in pixels per second, a glide grows from half a second to a full one. */
const SLOW = 100;
const FAST = 3000;

/** Lets the player drag a node. When released, it goes back to its place, or glides on. */
export class UIDrag extends Script {
  // View files and code set the following fields.
  movable = true;
  /** Whether the node glides on when it is released. */
  inertia = false;
  /** The share of the distance to the finger that each step covers. */
  lerpRatio = 1;
  /** This value is passed to the two callbacks. */
  userData: unknown;
  minBoundary: XY | null = null;
  maxBoundary: XY | null = null;
  /** Runs at the press. If it returns true, the node is not dragged, and the release moves nothing back. */
  onTouchStartCallback: ((drag: UIDrag, userData: unknown) => boolean | void) | null = null;
  /** Runs at the release. If it is set, a node with inertia glides only if this returns true. */
  onTouchEndCallback: ((drag: UIDrag, userData: unknown) => boolean | void) | null = null;

  isTouched = false;
  private target: Sprite | null = null;
  /** Where the target was when it was pressed. */
  private origin: Vec2 | null = null;
  private place = new Vec2();
  /** The offset from the finger to the target, on the stage. */
  private holdOffset: Vec2 | null = null;
  /** The offset from the finger on the stage to the target in its parent. */
  private parentOffset = new Vec2();
  private readonly finger = new Vec2();
  private moves: Vec2[] = [];

  /** What moves: the component's own node, unless another one is set. */
  get dragTarget() {
    return this.target ?? this.owner;
  }
  /** @public For handles that move something else. */
  setDragTarget(target: Sprite) {
    this.target = target;
  }
  /** @public For things that must stay in a frame. */
  setBoundary(max: XY, min: XY) {
    this.maxBoundary = max;
    this.minBoundary = min;
  }
  /** Makes the node jump to this offset from the finger when it is pressed. */
  setOffset(x: number, y: number) {
    this.holdOffset = new Vec2(x, y);
  }

  /** The finger's speed in pixels per second. */
  get velocity() {
    const sum = this.moves.reduce((total, move) => total.addSelf(move), new Vec2());
    return sum.mulSelf(1 / (STEP * Math.max(1, this.moves.length)));
  }

  protected override onAwake() {
    this.owner.on('mousedown', this, this.press);
    stage.on('mouseup', this, this.cancelDrag);
    stage.on('mouseout', this, this.cancelDrag);
  }
  protected override onDestroy() {
    stage.offCaller(this);
  }

  private press() {
    if (this.isTouched) return;
    this.isTouched = true;
    const { dragTarget, finger, holdOffset } = this;
    finger.setTo(stage.mouseX, stage.mouseY);
    this.origin = new Vec2(dragTarget.x, dragTarget.y);
    this.place = this.origin.clone();
    if (holdOffset) {
      this.place = finger.add(holdOffset);
      dragTarget.parent?.globalToLocal(this.place);
      dragTarget.pos(this.place.x, this.place.y);
    }
    this.place.sub(finger, this.parentOffset);
    clearTween(dragTarget);
    this.moves = [];
    if (this.onTouchStartCallback?.(this, this.userData) === true) this.origin = null;
    else timer.loop(STEP * 1000, this, this.step);
  }

  private step() {
    if (!this.movable || !this.origin) return;
    const now = new Vec2(stage.mouseX, stage.mouseY);
    this.moves = [...this.moves, now.sub(this.finger)].slice(-SAMPLES);
    this.finger.set(now);
    this.place.lerp(now.add(this.parentOffset), this.lerpRatio, this.place);
    const { x, y } = this.inBoundary(this.place);
    this.dragTarget.pos(x, y);
  }

  /** Ends the drag as if the finger were lifted. */
  cancelDrag() {
    timer.clear(this, this.step);
    if (!this.isTouched) return;
    this.isTouched = false;
    const mayGlide = !this.onTouchEndCallback || this.onTouchEndCallback(this, this.userData) === true;
    if (mayGlide && this.movable && this.inertia) this.glide();
    else this.backToOrigin();
  }
  backToOrigin() {
    if (this.origin) this.dragTarget.pos(this.origin.x, this.origin.y);
    this.origin = null;
  }

  private glide() {
    const { dragTarget, velocity } = this;
    const seconds = Mathf.lerpFromInverseLerp(0.5, 1, SLOW, FAST, velocity.mag());
    const way = velocity.mul(seconds ** 2 / 2);
    this.scrollTo(way.addSelf(dragTarget), seconds);
  }
  scrollTo(place: XY, seconds: number, done: Done = () => {}) {
    const { x, y } = this.inBoundary(place);
    tween(this.dragTarget, true).to(seconds, { x, y }, OPTION.EXPO_OUT).call(done).start();
  }
  /** Moves the node by a share of the distance. @public For things that follow the finger softly. */
  lerpTo(place: XY, ratio = 0.02) {
    const { dragTarget } = this;
    const { x, y } = this.inBoundary(new Vec2(dragTarget.x, dragTarget.y).lerp(place, ratio));
    dragTarget.pos(x, y);
  }

  private inBoundary({ x, y }: XY) {
    const { minBoundary: min, maxBoundary: max } = this;
    return min && max ? new Vec2(x, y).clampf(min, max) : new Vec2(x, y);
  }
}
