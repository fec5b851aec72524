import { TAP_DISTANCE } from '../../core/TAP_DISTANCE';
import { Mathf } from '../../core/tools/Mathf';
import { Vec2 } from '../../core/tools/Vec2';
import { host, Rectangle, Script, Sprite, stage, timer, type WheelInput, type XY } from '../../platform';
import { glide } from './glide';

/** The speed of a flick is calculated from this many of the finger's last steps. */
const SAMPLES = 5;
/** If these steps together took longer than this many seconds, they are no flick. */
const FLICK_TIME = 0.5;
/** Content that is pulled beyond its edge follows the finger by this factor. */
const STRETCH = 0.5;
/** If content glides beyond its edge, its distance and its time are cut by this factor. */
const EDGE_BRAKE = 0.05;
/** Seconds in which the content follows a turn of the mouse wheel. */
const WHEEL_TIME = 0.25;
/** Places and progress that are closer than this count as equal. */
const TOLERANCE = 0.0001;

/** A movement without the finger. */
interface AutoScroll {
  readonly start: Vec2;
  readonly way: Vec2;
  readonly seconds: number;
  readonly eased: boolean;
  /** Whether the player's finger has set the content in motion. */
  readonly isThrown: boolean;
  passed: number;
  /** Where the content crossed the edge, if it did. */
  edge: Vec2 | null;
  isOut: boolean;
}

const easeOut = (progress: number) => (progress - 1) ** 5 + 1;
const isZero = ({ x, y }: XY) => Math.abs(x) <= TOLERANCE && Math.abs(y) <= TOLERANCE;

/** How far the content must move to fill its window again. */
function missing(start: number, size: number, room: number) {
  if (size < room) return 0;
  return start > 0 ? -start : Math.max(0, room - start - size);
}

/**
 * Turns its node into a window through which the first child scrolls. The child follows the finger, glides on after a
 * flick, and gently returns if it was pulled too far.
 */
export class ScrollView extends Script {
  // View files and code set the following fields.
  horizontal = false;
  vertical = true;
  /** Whether the content glides on after a flick. */
  inertia = true;
  /** How soon the gliding ends: 0 is late, 1 is at once. */
  brake = 0.5;
  /** Whether the content may be pulled over the edges. */
  elastic = true;
  /** Seconds to return from beyond an edge. */
  bounceDuration = 1;
  /**
   * Whether the window reaches the edges of the screen: left and right if its parent is in the middle of the screen, or
   * the bottom edge if it scrolls up and down.
   */
  isSpread = false;
  /** The room that a spread column leaves free at the bottom of the screen. */
  foot = 0;

  private _content: Sprite | null = null;
  private readonly finger = new Vec2();
  /** Where the content was when it was pressed. */
  private readonly pressedPosition = new Vec2();
  private touched = false;
  private dragged = false;
  /** Whether the finger has moved the content so far that it does not tap. */
  private isCarried = false;
  private samples: { way: Vec2; seconds: number }[] = [];
  private sampleTime = 0;
  private auto: AutoScroll | null = null;

  get node() {
    return this.owner;
  }
  get width() {
    return this.owner.width;
  }
  set width(width: number) {
    this.owner.width = width;
  }
  get height() {
    return this.owner.height;
  }
  set height(height: number) {
    this.owner.height = height;
  }

  /** What scrolls: the first child, unless another node is set. */
  get content(): Sprite {
    if (!this._content) this.content = this.owner.children[0] ?? this.owner.addChild(new Sprite());
    return this._content!;
  }
  set content(content: Sprite) {
    this._content?.offCaller(this);
    this._content = content;
    content.on('resize', this, this.calculateBoundary);
    this.calculateBoundary();
  }
  getContentPosition(out: XY = new Vec2()) {
    const { x, y } = this.content;
    return Object.assign(out, { x, y });
  }
  /** @public For lists that start in the middle. */
  setContentPosition({ x, y }: XY) {
    this.content.pos(x, y);
  }

  /** Whether a finger is on the content. */
  get isTouched() {
    return this.touched;
  }
  /** Whether the finger is moving the content. */
  get isScrolling() {
    return this.dragged;
  }
  get isAutoScrolling() {
    return this.auto !== null;
  }

  protected override onAwake() {
    const { owner } = this;
    this.resetScrollRect();
    owner.on('resize', this, this.resetScrollRect);
    owner.on('mousedown', this, this.press);
    owner.on('mousemove', this, this.drag);
    owner.on('mouseup', this, this.release);
    owner.on('mouseout', this, this.release);
    owner.on('wheel', this, this.roll);
    stage.on('mouseup', this, this.release);
  }
  protected override onStart() {
    if (this.isSpread) this.spread(this.content.width);
    this.calculateBoundary();
  }
  protected override onUpdate() {
    if (this.auto) this.advance(this.auto, timer.delta / 1000);
  }
  protected override onDestroy() {
    this._content?.offCaller(this);
    stage.offCaller(this);
    this.owner.scrollRect = null;
  }

  /** A row that is narrower than the screen is centred. */
  protected spread(needed: number) {
    const { owner } = this;
    if (this.vertical) {
      owner.height = stage.height - this.foot - owner.localToGlobal({ x: 0, y: 0 }).y;
      return;
    }
    const free = Math.max(0, stage.width - needed);
    owner.width = stage.width;
    owner.x = ((owner.parent?.width ?? stage.width) - stage.width + free) / 2;
  }
  resetScrollRect() {
    this.owner.scrollRect = new Rectangle(0, 0, this.width, this.height);
  }
  /** Brings the content back into its window. Content that is smaller than the window goes to its start. */
  calculateBoundary() {
    const { content, width, height } = this;
    if (content.width < width) content.x = 0;
    if (content.height < height) content.y = 0;
    this.move(this.missing());
  }

  // Scrolling by code. Shares run from 0 (top or left) to 1; 0 seconds means at once.

  /** @public For lists that are filled again. */
  scrollToTop(seconds?: number, eased?: boolean) {
    this.scrollToShare(null, 0, seconds, eased);
  }
  scrollToBottom(seconds?: number, eased?: boolean) {
    this.scrollToShare(null, 1, seconds, eased);
  }
  /** @public For lists that run from left to right. */
  scrollToLeft(seconds?: number, eased?: boolean) {
    this.scrollToShare(0, null, seconds, eased);
  }
  /** @public For lists that run from left to right. */
  scrollToRight(seconds?: number, eased?: boolean) {
    this.scrollToShare(1, null, seconds, eased);
  }
  scrollToPercentVertical(share: number, seconds?: number, eased?: boolean) {
    this.scrollToShare(null, share, seconds, eased);
  }
  scrollToPercentHorizontal(share: number, seconds?: number, eased?: boolean) {
    this.scrollToShare(share, null, seconds, eased);
  }
  /** @public For lists that scroll in both directions. */
  scrollTo(share: XY, seconds?: number, eased?: boolean) {
    this.scrollToShare(share.x, share.y, seconds, eased);
  }
  /** Scrolls a place of the content to the middle of the window, as far as the ends allow. */
  centerOn({ x, y }: XY) {
    const { content, width, height } = this;
    this.stopAutoScroll();
    this.move(new Vec2(width / 2 - x - content.x, height / 2 - y - content.y));
    this.calculateBoundary();
  }
  /** Scrolls to a share of each axis. Null leaves that axis alone. */
  private scrollToShare(x: number | null, y: number | null, seconds = 0, eased = true) {
    this.calculateBoundary();
    const { content, width, height } = this;
    const wayTo = (share: number | null, position: number, range: number) =>
      share === null ? 0 : -range * Mathf.clamp01(share) - position;
    const way = new Vec2(wayTo(x, content.x, content.width - width), wayTo(y, content.y, content.height - height));
    this.stopAutoScroll();
    if (seconds > 0) this.startAutoScroll(way, seconds, false, eased);
    else this.move(way);
  }

  /** Stops the content where it is, even beyond an edge. */
  stopAutoScroll() {
    this.auto = null;
  }
  /** Ends a drag as if the finger were lifted. @public For lists that a dialog covers. */
  stopScroll() {
    this.release();
  }

  /** Runs when the content has moved, for subclasses. */
  _onScrolling() {}

  // The finger.

  private press() {
    if (!this.enabled) return;
    if (this.auto && this.isFlying(this.auto)) stage.endTap();
    this.stopAutoScroll();
    this.isCarried = false;
    this.samples = [];
    this.sampleTime = host.runningTime();
    this.touched = true;
    this.finger.setTo(stage.mouseX, stage.mouseY);
    this.getContentPosition(this.pressedPosition);
  }
  private drag() {
    if (!this.touched || !this.enabled) return;
    const way = this.allowed(this.fingerWay());
    if (this.elastic) {
      const out = this.missing();
      way.setTo(way.x * (out.x ? STRETCH : 1), way.y * (out.y ? STRETCH : 1));
    } else {
      way.addSelf(this.missing(way));
    }
    this.move(way);
    if (way.x || way.y) {
      this.dragged = true;
      this._onScrolling();
    }
    if (Mathf.distance(this.content, this.pressedPosition) > TAP_DISTANCE) {
      this.isCarried = true;
      stage.endTap();
    }
    this.addSample(way);
  }
  private release() {
    if (!this.touched) return;
    this.touched = false;
    this.addSample(this.allowed(this.fingerWay()));
    // A finger that trembles while it taps is no flick.
    if (!this.tryBounce() && this.inertia && this.isCarried) this.flick();
    this.dragged = false;
  }

  /** How far the finger has moved since the last call. */
  private fingerWay() {
    const now = new Vec2(stage.mouseX, stage.mouseY);
    const way = now.sub(this.finger);
    this.finger.set(now);
    return way;
  }
  private addSample(way: Vec2) {
    const now = host.runningTime();
    this.samples.push({ way, seconds: (now - this.sampleTime) / 1000 });
    this.samples = this.samples.slice(-SAMPLES);
    this.sampleTime = now;
  }
  private flick() {
    const { brake, content, width, height } = this;
    const seconds = this.samples.reduce((sum, sample) => sum + sample.seconds, 0);
    if (seconds <= 0 || seconds >= FLICK_TIME || brake >= 1) return;
    const speed = new Vec2();
    for (const { way } of this.samples) speed.addSelf(way);
    speed.mulSelf((1 - brake) / seconds);
    if (isZero(speed)) return;
    const range = { x: content.width - width, y: content.height - height };
    const path = glide(speed, range, brake);
    this.startAutoScroll(path.way, path.seconds, true);
  }

  // Moving without the finger.

  /** Follows the mouse wheel up to the edge. From there on, it moves a list around this one. */
  private roll(input: WheelInput) {
    if (!this.enabled) return;
    const { auto, content } = this;
    const { x, y } = input.way;
    // Most wheels only turn up and down, which must also move a row.
    const across = this.vertical || Math.abs(x) > Math.abs(y) ? x : y;
    const way = new Vec2(-across, -y);
    // The next turn may come before the content has followed the last one.
    if (auto && !auto.isThrown) way.addSelf(auto.start).addSelf(auto.way).subSelf(content);
    way.set(this.allowed(way.add(this.missing(way))));
    if (isZero(way)) return;
    input.stopPropagation();
    this.startAutoScroll(way, WHEEL_TIME, false);
  }

  /** Brings the content back from beyond an edge, and returns whether it was there. */
  private tryBounce() {
    const way = this.missing();
    if (!this.elastic || isZero(way)) return false;
    this.startAutoScroll(way, this.bounceDuration, true);
    return true;
  }

  private startAutoScroll(way: Vec2, seconds: number, isThrown: boolean, eased = true) {
    const start = new Vec2(this.content.x, this.content.y);
    const isOut = !isZero(this.missing());
    this.auto = { start, way: this.alongAxes(way), seconds, eased, isThrown, passed: 0, edge: null, isOut };
  }

  /** Whether a finger on the content stops it. Content that code is scrolling can be tapped as if it rested. */
  private isFlying({ isThrown, start, way }: AutoScroll) {
    return isThrown && Mathf.distance(this.content, start.add(way)) > TAP_DISTANCE;
  }
  private advance(auto: AutoScroll, seconds: number) {
    const position = new Vec2(this.content.x, this.content.y);
    // A movement that started beyond an edge leads back, and is not braked.
    const wasOut = auto.isOut;
    auto.isOut = !isZero(this.missing());
    if (auto.isOut && !wasOut) auto.edge ??= position;

    auto.passed += auto.edge ? seconds / EDGE_BRAKE : seconds;
    const share = auto.seconds > 0 ? Math.min(1, auto.passed / auto.seconds) : 1;
    const progress = auto.eased ? easeOut(share) : share;
    let ended = progress >= 1 - TOLERANCE;
    const next = auto.start.add(ended ? auto.way : auto.way.mul(progress));
    if (!this.elastic) {
      const back = this.missing(next.sub(position));
      ended ||= !isZero(back);
      next.addSelf(back);
    } else if (auto.edge) {
      auto.edge.lerp(next, EDGE_BRAKE, next);
    }

    if (ended) this.auto = null;
    this.move(this.inRange(next.subSelf(position)));
    if (ended) this.tryBounce();
    this._onScrolling();
    if (!this.auto) this.dragged = false;
  }

  // Places.

  /** How far the content would have to move, after moving by `way`, to fill the window. */
  private missing(way: XY = Vec2.ZERO) {
    const { content, width, height } = this;
    return new Vec2(
      missing(content.x + way.x, content.width, width),
      missing(content.y + way.y, content.height, height),
    );
  }
  private move(way: Vec2) {
    const { x, y } = this.alongAxes(way);
    if (x || y) this.content.pos(this.content.x + x, this.content.y + y);
  }
  private alongAxes({ x, y }: XY) {
    return new Vec2(this.horizontal ? x : 0, this.vertical ? y : 0);
  }
  /** Content that is smaller than its window does not move. */
  private inRange({ x, y }: XY) {
    const { content, width, height } = this;
    return new Vec2(content.width < width ? 0 : x, content.height < height ? 0 : y);
  }
  private allowed(way: XY) {
    return this.alongAxes(this.inRange(way));
  }
}
