import { clearTween, PROP, tween } from '../../core/motion/tween';
import { Mathf } from '../../core/tools/Mathf';
import { Image, type Sprite, type XY } from '../../platform';

const HAND = 'res/ui/pnl_guide/finger.png';
/** The tip of the finger, as shares of the picture. */
const TIP = { x: 0.18, y: 0.1 };
/** How many seconds the hand takes to appear or disappear. */
const FADE = 0.2;
/** Pixels per second. */
const CALM = 400;
/** Seconds before the first stroke, and from one to the next. */
const PAUSE = 1.5;

/** How far a stroke to both sides reaches. */
const REACH = 150;
const CIRCLE = { radius: 100, points: 36 };

/** A stroke from the middle to both sides, for somebody whom a finger steers. */
export const toBothSides = ({ x, y }: XY): XY[] => [0, -REACH, REACH, 0].map((way) => ({ x: x + way, y }));
/** A circle around the middle, for something that a finger paints. */
export const aroundMiddle = (middle: XY): XY[] =>
  Array.from({ length: CIRCLE.points }, (_, index) => {
    const angle = (2 * Math.PI * index) / CIRCLE.points;
    return { x: middle.x + CIRCLE.radius * Math.cos(angle), y: middle.y + CIRCLE.radius * Math.sin(angle) };
  });

/** A hand appears, slides through the points at this many pixels per second, and disappears. */
export function strokeThrough(points: readonly XY[], speed: number) {
  const stroke = tween<Sprite>();
  for (const [index, point] of points.entries()) {
    const { x, y } = point;
    const before = points[index - 1];
    if (before) stroke.to(Mathf.distance(before, point) / speed, { x, y });
    else stroke.set({ x, y, alpha: 0 }).to(FADE, PROP.ALPHA1);
  }
  return stroke.to(FADE, PROP.ALPHA0);
}

/**
 * Shows a player who cannot read how a game is played: a hand makes the one move that it wants, again and again.
 * Destroy it when she has made that move.
 */
export class MoveHint extends Image {
  /** The hand is in front of everything in `panel`. `way` returns the points of its next stroke on the stage. */
  constructor(
    panel: Sprite,
    private readonly way: () => readonly XY[],
  ) {
    super();
    Object.assign(this, { skin: HAND, anchorX: TIP.x, anchorY: TIP.y, alpha: 0 });
    panel.addChild(this);
    this.play();
  }
  private play() {
    const stroke = () => {
      const panel = this.parent;
      // It closed while something was still moving there that then called for the hand.
      if (!panel) return;
      const points = this.way().map(({ x, y }) => panel.globalToLocal({ x, y }));
      tween<Sprite>(this, true)
        .then(strokeThrough(points, CALM))
        .call(() => this.play())
        .start();
    };
    tween<Sprite>(this, true).delay(PAUSE).call(stroke).start();
  }

  override destroy() {
    clearTween(this);
    super.destroy();
  }
}
