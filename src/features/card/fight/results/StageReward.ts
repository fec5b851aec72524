import type { ItemInfo } from '../../../../contracts/shared';
import { models } from '../../../../data/models/models';
import { mgrAlert } from '../../../../hub/mgrAlert';
import type { ItemCount } from '../../../../tables/types';

/** The ad point that pays the reward several times. */
export const MORE_AD = 'card_stage_reward_double';

export const currencyOf = ([itemId, count]: ItemCount): ItemInfo => ({ itemId, count: Math.trunc(count) || 1 });

/**
 * The currency that a won fight pays, once, or several times for an ad. The player already has the single reward: it
 * comes with the win.
 */
export class StageReward {
  readonly currency: ItemInfo;
  private paidTimes = 1;
  private shownTimes = 0;

  constructor(promised: ItemCount) {
    this.currency = currencyOf(promised);
  }

  /** Shows this many times the reward, and pays what is missing: an ad may end after the reward was taken. */
  pay(times = 1) {
    const { itemId, count } = this.currency;
    if (times > this.paidTimes) models.mItem.addItem(itemId, count * (times - this.paidTimes));
    this.paidTimes = Math.max(times, this.paidTimes);
    const hidden = times - this.shownTimes;
    if (hidden <= 0) return;
    this.shownTimes = times;
    mgrAlert.alertSingleItem({ itemId, count: count * hidden });
  }
}
