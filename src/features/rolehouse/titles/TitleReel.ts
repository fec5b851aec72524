import type { Done } from '../../../contracts/shared';
import { clearTween, tween } from '../../../core/motion/tween';
import { Mathf } from '../../../core/tools/Mathf';
import type { Sprite } from '../../../platform';
import { mgrLotteryTitle } from './mgrLotteryTitle';

/** A picture enters the window from above, and leaves it below. */
const ABOVE = -50;
const WAY = 145;
const MIDDLE = 47;
const STEPS = { least: 10, most: 20 };

/** Seconds for the next step. They grow in the second and in the last third of the way. */
function slowDown(seconds: number, share: number): number {
  if (share >= 1 / 3 && seconds < 0.15) return 0.15;
  if (share >= 2 / 3 && seconds < 0.2) return 0.2;
  return share >= 2 / 3 ? 0.3 : seconds;
}

/** One of the lottery's three turning windows. */
export class TitleReel {
  constructor(
    private readonly picture: Sprite,
    private readonly slot: number,
  ) {}

  /** Turns past random titles, and stops at the one that was drawn. */
  spin(stopped: Done) {
    const steps = Mathf.random(STEPS.least, STEPS.most);
    this.show(mgrLotteryTitle.getItemUrl());
    this.step(0, steps, 0.1, stopped);
  }
  private step(done: number, steps: number, seconds: number, stopped: Done) {
    const { picture } = this;
    picture.y = ABOVE;
    const motion = tween(picture, true);
    if (done === steps) {
      this.show(mgrLotteryTitle.getRewardsUrl(this.slot));
      motion
        .to(seconds / 2, { y: MIDDLE })
        .call(stopped)
        .start();
      return;
    }
    motion
      .to(seconds, { y: ABOVE + WAY })
      .call(() => {
        const next = done + 1;
        this.show(mgrLotteryTitle.getItemUrl());
        this.step(next, steps, next < steps ? slowDown(seconds, next / steps) : seconds, stopped);
      })
      .start();
  }
  private show(url: string) {
    if (url) this.picture.loadImage(url);
    else this.picture.texture = null;
  }
  stop() {
    clearTween(this.picture);
  }
}
