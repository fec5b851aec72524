import type { ItemId } from '../../contracts/rows';
import type { Done } from '../../contracts/shared';
import { _G } from '../../core/_G';
import { bezierFromTo, clearTween, jumpTo, OPTION, PROP, scaleTo, tween } from '../../core/motion/tween';
import { Mathf } from '../../core/tools/Mathf';
import { models } from '../../data/models/models';
import { Image, Sprite, type XY } from '../../platform';
import type { Particle } from '../../render/models/Particle';
import { playTrail, TRAIL_EFFECT } from '../effects/trail';

type Clicked = (icon: DropIcon, auto?: boolean) => void;

/** The picture of an item that bursts out of a place, may wait for a tap, and flies to where it is counted. Pooled. */
export class DropIcon extends Sprite {
  /** Callers may store their own values here. @public For games that drop rewards. */
  readonly userData: Record<string, unknown> = {};
  private readonly picture = this.addChild(new Image());
  private trail: Particle | null = null;
  private clicked: Clicked | null = null;
  private carried: { itemId: ItemId; count: number; reason: number | undefined } | null = null;

  constructor() {
    super();
    this.width = this.height = 1;
    this.picture.anchorX = this.picture.anchorY = 0.5;
  }

  setIcon(picture: string) {
    this.picture.skin = picture;
    return this;
  }
  /**
   * Sets an item that the player gets when the icon returns to its pool.
   * @public For games that drop rewards.
   */
  setAutoAddItem(itemId: ItemId, count: number, reason?: number) {
    this.carried = { itemId, count, reason };
  }

  /** Bursts out downwards, and flies on in a curve. */
  burstOutAndJumpTo(from: XY, to: XY, scale: number, done: Done = () => {}) {
    const distance = Mathf.random(50, 150);
    const angle = Mathf.random(100 * Math.PI) / 100;
    const burst = { x: from.x + distance * Math.cos(angle), y: from.y + distance * Math.sin(angle) };
    const seconds = 0.6 + 0.02 * Mathf.random(-10, 10);
    Object.assign(this, scaleTo(1.5 * scale), { x: from.x, y: from.y });
    tween<Sprite>(this, true)
      .to(0.2, burst, OPTION.SINE_OUT)
      .parallel(bezierFromTo(seconds, burst, to, 0.3), tween<Sprite>().to(seconds, scaleTo(scale)))
      .call(done)
      .call(() => this.putBack())
      .start();
  }

  /** Drops beside its place, bounces, and jumps on with a trail. @public For games that drop rewards. */
  jumpOutAndJumpTo(from: XY, to: XY, scale: number, done: Done = () => {}, randomDelay = false) {
    Object.assign(this, scaleTo(1.5 * scale), { x: from.x, y: from.y });
    this.drop({ x: from.x + beside(), y: from.y + Mathf.random(10, 150) })
      .call(() => this.showTuowei())
      .delay(randomDelay ? Mathf.random(5, 15) / 100 : 0.1)
      .parallel(jumpTo(0.6, to.x, to.y, 50), tween<Sprite>().to(0.6, scaleTo(scale)))
      .to(0.1, PROP.ALPHA0)
      .call(done)
      .call(() => this.putBack())
      .start();
  }

  /**
   * Drops beside a place and waits for a tap. After `autoClick` seconds it taps itself.
   * @public For games that drop rewards.
   */
  playJumpFrom(
    x: number,
    y: number,
    clicked: Clicked | null,
    landed?: ((icon: DropIcon) => void) | null,
    autoClick = 0,
    scale = 0.6,
    offset?: { readonly offsetX: number; readonly offsetY: number },
  ) {
    Object.assign(this, scaleTo(scale), { x, y });
    this.clicked = clicked;
    const place = offset
      ? { x: x + offset.offsetX, y: y + offset.offsetY }
      : { x: x + beside(), y: y + Mathf.random(10, 100) };
    const motion = this.drop(place).call(() => landed?.(this));
    if (autoClick > 0) motion.delay(autoClick).call(() => this.autoClick());
    motion.start();
  }

  /** Falls to a place and bounces there, squashed like a ball. */
  private drop({ x, y }: XY) {
    const { scaleX: scale } = this;
    const jitter = 0.01 * Mathf.random(-10, 10);
    const height = Mathf.random(40, 70);
    this.standOnEdge(true);
    return tween<Sprite>(this, true)
      .parallel(jumpTo(0.5 + jitter, x, y, height), squash(3, 0.1, 0.2 * scale, scale))
      .parallel(jumpTo(0.3 + jitter, x, y, height / 3), squash(1, 0.15, 0.7 * scale, scale))
      .call(() => this.standOnEdge(false));
  }
  /** Anchors the picture at its bottom edge, so that squashing leaves that edge in place. */
  private standOnEdge(stands: boolean) {
    this.picture.anchorY = stands ? 1 : 0.5;
    this.picture.y = stands ? this.picture.height / 2 : 0;
  }

  /** @public For games that drop rewards. */
  playFlyTo(x: number, y: number) {
    tween<Sprite>(this, true)
      .then(jumpTo(0.6, x, y, 50))
      .to(0.1, { ...PROP.SCALE1_2, ...PROP.ALPHA0 })
      .call(() => this.putBack())
      .start();
  }
  /** Keeps hopping on the spot. @public For games that drop rewards. */
  playHappyJump() {
    const { x, y } = this;
    tween<Sprite>(this)
      .call(() => this.standOnEdge(true))
      .parallel(jumpTo(0.5, x, y, 50), squash(3, 0.1, 0.2, 1))
      .parallel(jumpTo(0.3, x, y, 50 / 3), squash(1, 0.15, 0.7, 1))
      .call(() => this.standOnEdge(false))
      .delay(1)
      .union()
      .repeatForever()
      .start();
  }

  /** Shows the trail, if there is a scene for effects. */
  showTuowei() {
    this.trail ??= playTrail(this, TRAIL_EFFECT);
  }
  private clearTrail() {
    if (this.trail) _G.poolManager.put(this.trail);
    this.trail = null;
  }

  /** @public For games that drop rewards. */
  onClick() {
    this.click();
  }
  autoClick() {
    this.click(true);
  }
  private click(auto?: boolean) {
    const { clicked } = this;
    this.clicked = null;
    if (clicked) clicked(this, auto);
    else this.putBack();
  }

  putBack() {
    const { carried } = this;
    this.carried = null;
    if (carried) models.mItem.give(carried, carried.reason);
    _G.poolManager.put(this);
  }
  reuse() {
    this.visible = true;
  }
  unuse() {
    clearTween(this);
    this.removeSelf();
    this.visible = false;
    this.alpha = 1;
    this.clicked = null;
    this.carried = null;
    this.standOnEdge(false);
    this.setIcon('');
    this.clearTrail();
  }
  dispose() {
    this.clearTrail();
    this.destroy();
  }
}

/** A random distance to the left or to the right. */
const beside = () => Mathf.randomPlusOrMinus() * Mathf.random(10, 120);

/** Grows thin and tall and back again, this many times. */
function squash(times: number, seconds: number, width: number, scale: number) {
  const step = tween<Sprite>()
    .to(seconds, { scaleX: width, scaleY: 1.2 * scale })
    .to(seconds, scaleTo(scale));
  return tween<Sprite>().repeat(times, step);
}
