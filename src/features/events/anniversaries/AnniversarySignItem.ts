import { formatTime } from '../../../core/tools/dates';
import { ViewBase } from '../../../ui/base/ViewBase';
import { withNodes } from '../../../ui/base/withNodes';
import { showItem } from '../../../ui/helper/icons';
import { mgrAnniversary, type OnlineReward } from './mgrAnniversary';

const NODES = {
  cc_spriteIcon: 'Sprite',
  cc_labelCount: 'Label',
  cc_labelTime: 'Label',
  cc_spriteGet: 'Sprite',
} as const;

/** A present for time spent in the game. It is grey until it can be taken. */
export class AnniversarySignItem extends withNodes(ViewBase<void>, NODES) {
  private seconds = 0;

  fillData(reward: OnlineReward, isTaken: boolean, day: number) {
    this.callIfLoaded(() => {
      this.unschedule(this.countDown);
      showItem(reward, this.labelCount, this.spriteIcon);
      this.spriteGet.visible = isTaken;
      const isToday = day === mgrAnniversary.curOnlineData.dayId;
      this.showTime(isTaken || !isToday ? 0 : reward.time - mgrAnniversary.curDayOnlineTime);
      if (this.seconds > 0) this.schedule(1, this.countDown);
    });
  }
  private readonly countDown = () => {
    this.showTime(this.seconds - 1);
    if (this.seconds <= 0) this.unschedule(this.countDown);
  };
  private showTime(seconds: number) {
    this.seconds = seconds;
    this.spriteIcon.gray = seconds > 0;
    this.labelTime.visible = seconds > 0;
    this.labelTime.text = formatTime(seconds);
  }
}
