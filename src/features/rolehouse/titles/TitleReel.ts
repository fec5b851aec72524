import type { Done } from '../../../contracts/shared';
import { clearTween, tween } from '../../../core/motion/tween';
import { Mathf } from '../../../core/tools/Mathf';
import type { Sprite } from '../../../platform';
import { mgrLotteryTitle } from './mgrLotteryTitle';

/** Each picture comes into the window from above, and leaves it at the bottom as the next one comes. */
const ABOVE = -34;
const MIDDLE = 47;
const BELOW = 120;
const STEPS = { least: 4, most: 7 };
/**
 * How many seconds each title takes in the first third of the way, in the second and in the last. Faster ones would
 * flash more than three times a second.
 */
const PACE = [0.4, 0.5, 0.6] as const;

/** One of the three turning windows of the lottery. */
export class TitleReel {
  constructor(
    private readonly picture: Sprite,
    private readonly slot: number,
  ) {}

  /** Shows random titles passing by, and stops at the one that was drawn. */
  spin(stopped: Done) {
    const { picture } = this;
    const motion = tween(picture, true);
    const steps = Mathf.random(STEPS.least, STEPS.most);
    for (let done = 0; done < steps; done++) {
      motion
        .call(() => picture.loadImage(mgrLotteryTitle.getItemUrl()))
        .set({ y: ABOVE })
        .to(PACE[Math.floor((done / steps) * PACE.length)]!, { y: BELOW });
    }
    motion
      .call(() => picture.loadImage(mgrLotteryTitle.getRewardsUrl(this.slot)))
      .set({ y: ABOVE })
      .to(PACE.at(-1)! / 2, { y: MIDDLE })
      .call(stopped)
      .start();
  }
  stop() {
    clearTween(this.picture);
  }
}
