import type { Done } from '../../../contracts/shared';
import { clearTween, tween } from '../../../core/motion/tween';
import { Mathf } from '../../../core/tools/Mathf';
import type { Sprite } from '../../../platform';
import { mgrLotteryTitle } from './mgrLotteryTitle';

/** Each picture comes into the window from above, and leaves it at the bottom. */
const ABOVE = -50;
const WAY = 145;
const MIDDLE = 47;
const STEPS = { least: 10, most: 20 };

/** How many seconds the next step takes. Steps get slower after one third of the way, and again after two thirds. */
function slowDown(seconds: number, share: number): number {
  if (share >= 1 / 3 && seconds < 0.15) return 0.15;
  if (share >= 2 / 3 && seconds < 0.2) return 0.2;
  return share >= 2 / 3 ? 0.3 : seconds;
}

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
    let seconds = 0.1;
    for (let done = 0; done < steps; done++) {
      seconds = slowDown(seconds, done / steps);
      motion
        .call(() => picture.loadImage(mgrLotteryTitle.getItemUrl()))
        .set({ y: ABOVE })
        .to(seconds, { y: ABOVE + WAY });
    }
    motion
      .call(() => picture.loadImage(mgrLotteryTitle.getRewardsUrl(this.slot)))
      .set({ y: ABOVE })
      .to(seconds / 2, { y: MIDDLE })
      .call(stopped)
      .start();
  }
  stop() {
    clearTween(this.picture);
  }
}
