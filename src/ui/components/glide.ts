/** How content glides on after a flick. */
import { Vec2 } from '../../core/tools/Vec2';
import type { XY } from '../../platform';

/** Pixels of distance for each pixel per second of speed. */
const WAY_PER_SPEED = 0.7;
/** Long content glides a little less far than its length suggests. */
const LINEAR_LOSS = 1.4e-5;
const SQUARE_LOSS = 8e-9;

/** What the content's length adds to the distance, as a share of that length. */
function shareOfRange(range: number, brake: number) {
  const loss = brake > 0 ? 1 + LINEAR_LOSS * range + SQUARE_LOSS * range ** 2 : 1;
  return (1 - brake) ** 2 / loss;
}

/**
 * The distance and the time of a glide. `speed` is in pixels per second; `range` is how much larger the content is than
 * its window.
 */
export function glide(speed: Vec2, range: XY, brake: number): { way: Vec2; seconds: number } {
  const flick = speed.mul(WAY_PER_SPEED);
  const direction = flick.normalize();
  const extra = new Vec2(
    direction.x * range.x * shareOfRange(range.x, brake),
    direction.y * range.y * shareOfRange(range.y, brake),
  );
  let way = flick.add(extra);
  let seconds = (speed.mag() / 5) ** 0.25;
  let stretch = extra.mag() / flick.mag();
  if (brake > 0 && stretch > 7) {
    stretch = Math.sqrt(stretch);
    way = flick.mul(1 + stretch);
  }
  if (brake > 0 && stretch > 3) seconds *= 3;
  if (brake === 0 && stretch > 1) seconds *= stretch;
  return { way, seconds };
}
