/*
 * Shows one prize on the wheel, with a light over it that the wheel switches on and lets fade. The
 * wheel runs the light from slot to slot with setFocused and fadeOutFocus, and calls blink on the
 * winner.
 */
import type { Done } from '../../../contracts/shared';
import { clearTween, PROP, tween } from '../../../core/motion/tween';
import { db } from '../../../data/tables/db';
import { iconOf } from '../../../data/tables/items';
import type { Sprite } from '../../../platform';
import { ViewBase } from '../../../ui/base/ViewBase';
import { withNodes } from '../../../ui/base/withNodes';
import { growIn } from '../../../ui/effects/entrances';

const NODES = { cc_focus: 'Sprite', cc_icon: 'Sprite', cc_count: 'Label' } as const;

const BLINK = 0.25;
const BLINKS = 3;

/** A prize on the wheel of the doll's room. */
export class DressUpRoomLotteryItem extends withNodes(ViewBase<{ readonly idx: number }>, NODES) {
  override onCreateComplete() {
    this.focus.alpha = 0;
    // The wheel always shows the usual prizes, even when a double coupon draws from others.
    const row = db.get_dress_up_room_lottery_db_map()[1]?.[this.context.idx];
    // Without a row the slot keeps its place on the wheel, but gets no icon or amount.
    if (!row) return;
    this.icon.loadImage(iconOf(row.rewardItemId));
    this.count.text = `*${row.rewardAmount}`;
  }
  fadeOutFocus(seconds: number) {
    this.callIfLoaded(() => tween(this.focus, true).to(seconds, PROP.ALPHA0).start());
  }
  setFocused() {
    this.callIfLoaded(() => {
      // A fade from the previous lap may still be running and would dim the light again.
      clearTween(this.focus);
      this.focus.alpha = 1;
    });
  }
  blink() {
    this.callIfLoaded(() => {
      // One blink lasts half a second, so three take 1.5 seconds and end with the prize visible.
      const once = tween<Sprite>().to(BLINK, PROP.ALPHA0).to(BLINK, PROP.ALPHA1);
      tween(this.resNode, true).repeat(BLINKS, once).start();
    });
  }
  /** Pops up after a delay. */
  scaleOut(delay: number, done: Done) {
    this.callIfLoaded(() => {
      growIn(this.resNode, { delay, seconds: 0.15, grown: done });
    });
  }
}
