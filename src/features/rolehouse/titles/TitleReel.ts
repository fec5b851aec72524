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
