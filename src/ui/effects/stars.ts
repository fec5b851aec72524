/** Rows of stars that tell how good something is. The children of the row are the stars. */
import { Logger } from '../../core/Logger';
import { clearTween, OPTION, PROP, tween } from '../../core/motion/tween';
import type { Sprite } from '../../platform';
import type { UIHVLayout } from '../components/UIHVLayout';
import { showUpTo } from '../helper/showUpTo';

/** Seconds between two stars that appear or vanish. */
const STEP = 0.15;
/** Seconds in which one star appears or vanishes. */
const POP = 0.2;
/** How many stars the best parts have. */
const MOST_STARS = 5;

function starsOf(row: UIHVLayout, max: number) {
  const stars = row.node.children;
  if (max <= stars.length) return stars.slice(0, max);
  Logger.error('UIHelper.setStars error: max > numChildren.');
  return null;
}

export function setStars(row: UIHVLayout, count: number, max = MOST_STARS, animate = false, delay = 0) {
  const stars = starsOf(row, max);
  if (!stars) return;
  showUpTo(stars, count);
  row.updateLayout(0, true);
  if (animate) popUp(stars.slice(0, count), delay);
}
function popUp(stars: readonly Sprite[], delay: number) {
  for (const [index, star] of stars.entries()) {
    Object.assign(star, PROP.SCALE0);
    tween(star)
      .delay(delay + STEP * index)
      .to(POP, PROP.SCALE1, OPTION.BACK_OUT)
      .start();
  }
}

/** Changes the number of visible stars: new ones pop up from the first on, others vanish from the last. */
export function changeStars(row: UIHVLayout, count: number, max: number, delay = 0) {
  const stars = starsOf(row, max);
  if (!stars) return;
  const coming = stars.slice(0, count).filter((star) => !star.visible);
  const going = stars.slice(count).filter((star) => star.visible);
  for (const star of stars.slice(0, count)) {
    clearTween(star);
    Object.assign(star, PROP.SCALE1, { visible: true });
  }
  // The other stars make room while the new ones are still too small to be seen.
  if (coming.length > 0) row.updateLayout(POP, true);
  popUp(coming, delay);
  for (const [index, star] of going.reverse().entries()) {
    tween(star, true)
      .delay(delay + STEP * index)
      .to(POP, PROP.SCALE0, OPTION.BACK_IN)
      .hide()
      .set(PROP.SCALE1)
      .call(() => row.updateLayout(POP))
      .start();
  }
}
