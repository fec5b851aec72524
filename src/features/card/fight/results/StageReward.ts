import type { ItemId } from '../../../../contracts/rows';
import { db } from '../../../../data/tables/db';
import { mgrAlert } from '../../../../hub/mgrAlert';
import type { Label, Sprite } from '../../../../platform';
import type { ItemCount } from '../../../../tables/types';

/** The currency that a won fight pays, once or for an ad several times. */
export class StageReward {
  readonly itemId: ItemId;
  readonly count: number;
  private paidTimes = 0;

  constructor([itemId, count]: ItemCount) {
    this.itemId = itemId;
    this.count = Math.trunc(count) || 1;
  }

  showIn(icon: Sprite, label: Label) {
    icon.loadImage(db.get_item_db(this.itemId)?.icon ?? '');
    label.text = `*${this.count}`;
  }
  /** Pays up to so many times the reward. What was paid before counts, so that an ad which ends late pays the rest. */
  pay(times = 1) {
    const missing = times - this.paidTimes;
    if (missing <= 0) return;
    this.paidTimes = times;
    mgrAlert.addAndAlert({ itemId: this.itemId, count: this.count * missing });
  }
}
