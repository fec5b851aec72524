import type { ItemInfo } from '../../../contracts/shared';
import { _G } from '../../../core/_G';
import { Timer } from '../../../core/Timer';
import { formatTime } from '../../../core/tools/dates';
import { db } from '../../../data/tables/db';
import type { Label } from '../../../platform';
import { ITEM_TYPE } from '../../../tables/items';
import { ViewBase } from '../../../ui/base/ViewBase';

/** Seconds between two updates of the time. */
const TICK = 0.5;

/**
 * The marks of a present: the open blossom, the closed one, the tick for a taken present, and the time that is left.
 */
const MARKS = ['on', 'off', 'getted', 'time'] as const;
type Mark = (typeof MARKS)[number];

/** One of the day's presents. It is in a blossom that opens when the present is ripe. */
export class SignItem extends ViewBase<void> {
  private ripeTime = 0;

  private part(name: Mark | 'icon' | 'count') {
    return this.resNode.getChildByName(name)!;
  }
  private showMarks(...shown: readonly Mark[]) {
    this.unschedule(this.tick);
    for (const mark of MARKS) this.part(mark).visible = shown.includes(mark);
  }

  fillItem({ itemId, count }: ItemInfo) {
    const item = db.get_item_db(itemId);
    if (!item) return;
    this.part('icon').loadImage(item.icon);
    (this.part('count') as Label).text = item.type === ITEM_TYPE.wear ? item.name : `x${count}`;
  }

  fillCanGet() {
    this.showMarks('on');
  }
  fillGetted() {
    this.showMarks('off', 'getted');
  }
  fillEmpty() {
    this.showMarks('off');
  }
  fillCountDown(seconds: number) {
    this.showMarks('off', 'time');
    this.ripeTime = Timer.time + seconds;
    this.schedule(TICK, this.tick);
    this.showTime();
  }
  private readonly tick = () => {
    if (Timer.time < this.ripeTime) return this.showTime();
    this.fillCanGet();
    _G.sendMsg('SIGN_REFRESH_ITEM');
  };
  private showTime() {
    (this.part('time') as Label).text = formatTime(this.ripeTime - Timer.time);
  }
}
