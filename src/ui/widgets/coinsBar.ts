import { tween } from '../../core/motion/tween';
import { registry } from '../../core/registry';
import { iconOf } from '../../data/tables/items';
import type { XY } from '../../platform';
import { CURRENCY } from '../../tables/items';
import { ViewBase } from '../base/ViewBase';
import { withNodes } from '../base/withNodes';
import { middleOf } from '../helper/places';

const OUT_X = -300;

/** How many coins one flying picture stands for, and the most pictures for one reward. */
const COINS_PER_ICON = 20;
const MOST_ICONS = 20;

/** The number counts up in this many steps, each of this many seconds. */
const STEPS = 20;
const STEP_SECONDS = 0.04;

const NODES = {
  cc_spriteCoinIcon: 'Sprite',
  cc_labelCointsCount: 'Label',
  cc_spriteTimes: 'Sprite',
  cc_labelTimes: 'Label',
} as const;

/** The coins won in a game so far. New ones fly in while the number counts up. */
export class coinsBar extends withNodes(ViewBase, NODES) {
  private curCoinsCount = 0;

  constructor() {
    super();
    this.create();
  }
  override onCreateComplete() {
    this.labelTimes.font = registry.GConfig.bmf_over;
    this.registerMsg({
      ADD_COINS_HUDONG_GAME: ({ count, itemId, startP, numTimes }) => {
        if (count && itemId === CURRENCY.coin) this.showCoins(count, startP, numTimes);
      },
    });
  }
  /** Sets the count to 0. */
  init() {
    this.callIfLoaded(() => this.showCount(0));
  }
  moveIn() {
    this.slideTo(0);
  }
  moveOut() {
    this.slideTo(OUT_X);
  }
  private slideTo(x: number) {
    this.callIfLoaded(() => tween(this.node, true).to(0.3, { x }).start());
  }

  /** Shows how coins fly in that have already been given. `times` is only displayed, and multiplies nothing. */
  showCoins(count: number, start: XY, times = 1) {
    this.callIfLoaded(() => {
      this.showReward(count, start, times);
      this.countUp(count);
    });
  }
  private showReward(count: number, start: XY, times: number) {
    if (times > 1) {
      this.spriteTimes.visible = true;
      this.labelTimes.text = `${times}`;
    }
    const icon = iconOf(CURRENCY.coin);
    const icons = Math.ceil(Math.min(count / COINS_PER_ICON, MOST_ICONS));
    registry.mgrAlert.playIconTo(start, icons, icon, middleOf(this.spriteCoinIcon));
  }
  /** Counts the number up. Several counts may run at once; each adds exactly its own amount. */
  private countUp(count: number) {
    const step = Math.floor(count / STEPS);
    let left = STEPS;
    const tick = () => {
      left -= 1;
      const isLast = left === 0;
      this.showCount(this.curCoinsCount + (isLast ? count - step * (STEPS - 1) : step));
      if (!isLast) return;
      this.unschedule(tick);
      this.spriteTimes.visible = false;
    };
    this.schedule(STEP_SECONDS, tick);
  }
  private showCount(count: number) {
    this.curCoinsCount = count;
    this.labelCointsCount.text = `${Math.ceil(count)}`;
  }
}
